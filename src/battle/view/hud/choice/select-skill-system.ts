import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';
import { AdSelectSkillMediator } from './ad-select-skill-mediator';
import { SelectSkillMediator } from './select-skill-mediator';

/** The choice before the fight. In the later battles of a series it is another one. */
export class SelectSkillSystem extends BaseSystem<undefined, BattleData> {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load(['res/atlas/SelectSkill.atlas', 'Texture/image_blackBg.png']);
    const isLater = this.stageData.currentBattleCount > 1;
    this.addMediator(isLater ? new AdSelectSkillMediator() : new SelectSkillMediator());
    await super.doInit();
  }
}
