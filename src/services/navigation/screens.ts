import type { BaseSystem } from '../../app/base-system';
import type { WeaponType } from '../../data/config/items';
import type { ItemInfo } from '../../data/records/item-info';
import type * as guide from '../../guide';
import type * as lobby from '../../lobby';
import type * as shop from '../../shop';

type Screen<Data = undefined> = new () => BaseSystem<Data>;

export type Screens = Pick<typeof lobby, 'LobbyStage' | 'LobbyStageData'> &
  Pick<typeof guide, 'TextDelayShowSystem' | 'TextDelayShowData'> &
  Pick<typeof shop, 'createRewardScreen' | 'NewbieEquipSystem' | 'OfflineSystem'> & {
    EquipDesSystem: new (item: ItemInfo) => BaseSystem;
    EquipSuitSystem: Screen;
    /** Comes with the developers' tools, before anybody asks for it. */
    GMSystem: Screen;
    /** Draws the player's side in hide-and-seek. */
    GhostRandomSystem: Screen;
    /** Opens on the skins of a kind of weapon. */
    WeaponSkinSystem: Screen<WeaponType>;
  };

/** Screens and stages, by name, that are opened from below their own folder. `src/start/registry.ts` puts them here. */
export const screens = {} as Screens;
