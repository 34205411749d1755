import { LogicData } from '../../../app/logic-data';
import type { WeaponSkinTrialConfig } from '../../../data/config/items';
import { feature } from '../../../services/feature';
import { WeaponSkinTrialMediator } from './weapon-skin-trial-mediator';

export class WeapSkinTrialData extends LogicData {
  constructor(readonly trialconfig: WeaponSkinTrialConfig) {
    super();
  }
}

/** Offers a weapon skin for the coming battle. Either way, the battle follows. */
export class WeaponSkinTrialSystem extends feature<WeapSkinTrialData>({
  files: ['res/atlas/WeaponSkinTrial.atlas'],
  createMediator: () => new WeaponSkinTrialMediator(),
}) {}
