import type { BaseSystem } from '../../app/base-system';
import type { WeaponType } from '../../data/config/items';
import type { ItemInfo } from '../../data/records/item-info';
import type * as guide from '../../guide';
import type * as lobby from '../../lobby';
import type * as shop from '../../shop';
import { ComingSystem } from './coming-soon';

type Screen<Data = undefined> = new () => BaseSystem<Data>;

type Screens = Pick<typeof lobby, 'LobbyStage' | 'LobbyStageData'> &
  Pick<typeof guide, 'TextDelayShowSystem' | 'TextDelayShowData'> &
  Pick<typeof shop, 'createRewardScreen' | 'NewbieEquipSystem' | 'OfflineSystem'> & {
    EquipDesSystem: new (item: ItemInfo) => BaseSystem;
    EquipSuitSystem: Screen;
    GMSystem: Screen;
    /** Draws the player's side in hide-and-seek. */
    GhostRandomSystem: Screen;
    /** Opens on the skins of a kind of weapon. */
    WeaponSkinSystem: Screen<WeaponType>;
  };

const coming: Partial<Screens> = {
  EquipDesSystem: ComingSystem,
  EquipSuitSystem: ComingSystem,
  GMSystem: ComingSystem,
  GhostRandomSystem: ComingSystem,
  WeaponSkinSystem: ComingSystem,
};

/** Screens and stages, by name, that are opened from below their own folder. `src/start/registry.ts` puts them here. */
export const screens = coming as Screens;
