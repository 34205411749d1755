import type { BaseSystem } from '../../app/base-system';
import type { ItemInfo } from '../../data/records/item-info';
import type * as guide from '../../guide';
import type * as lobby from '../../lobby';

/** What battles and the campaign open although it stands above them. Start-up hands it in. */
export type Above = Pick<typeof lobby, 'LobbyStage' | 'LobbyStageData'> &
  Pick<typeof guide, 'TextDelayShowSystem' | 'TextDelayShowData'> & {
    /** Shows an item with its attributes. */
    EquipDesSystem: new (
      item: ItemInfo,
    ) => BaseSystem;
  };

export const above = {} as Above;
