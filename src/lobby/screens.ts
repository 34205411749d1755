import type { AnyStage } from '../app/base-stage';
import type { BaseSystem } from '../app/base-system';
import type { WeaponType } from '../data/config/items';
import type { ItemInfo } from '../data/records/item-info';
import { ItemUtils } from '../data/records/item-utils';
import type { RewardData } from '../data/records/reward-data';
import { ComingSystem } from '../services/navigation/coming-soon';

type Screen<Data = undefined> = new () => BaseSystem<Data>;

/** Screens of other features that the lobby opens, as long as they are still to come. A feature puts its own here. */
export const screens = {
  GMSystem: ComingSystem as Screen,
  NewbieEquipSystem: ComingSystem as Screen,
  EquipSuitSystem: ComingSystem as Screen,
  /** Opens on the skins of a kind of weapon. */
  WeaponSkinSystem: ComingSystem as Screen<WeaponType>,
  EquipDesSystem: ComingSystem as new (item: ItemInfo) => BaseSystem,
  /** These two hand something over, which waits or is given at once while there is no screen for it. */
  OfflineSystem: null as Screen | null,
  RewardSystem: null as Screen<RewardData> | null,
};

/** Shows a reward, which the player then takes. Without a screen for it he gets it at once. */
export function openReward(stage: AnyStage, reward: RewardData): void {
  if (screens.RewardSystem) {
    stage.addSystem(new screens.RewardSystem(), reward);
    return;
  }
  ItemUtils.GetReward(stage.app, reward.rewardList);
  reward.handler?.();
}
