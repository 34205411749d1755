import { BaseSystem } from '../../../app/base-system';
import { LogicData } from '../../../app/logic-data';
import type { WeaponSkinTrialConfig } from '../../../data/config/items';
import { WeaponSkinTrialMediator } from './weapon-skin-trial-mediator';

export class WeapSkinTrialData extends LogicData {
  constructor(readonly trialconfig: WeaponSkinTrialConfig) {
    super();
  }
}

/** Offers a weapon skin for the coming battle. Either way, the battle follows. */
export class WeaponSkinTrialSystem extends BaseSystem<WeapSkinTrialData> {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/WeaponSkinTrial.atlas');
    this.addMediator(new WeaponSkinTrialMediator());
    await super.doInit();
  }
}
