import { BaseSystem } from '../../app/base-system';
import { BossSkillTest } from './boss-skill-test';
import { GMMediator } from './gm-mediator';

/** The developers' own panel, over the lobby and every battle once F4 was pressed. */
export class GMSystem extends BaseSystem {
  override doInit(): Promise<void> {
    this.addMediator(new GMMediator());
    return super.doInit();
  }

  ChangeBossSkillTest(): void {
    if (!this.getBean(BossSkillTest)) this.addMediator(new BossSkillTest());
  }
}
