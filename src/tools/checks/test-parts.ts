import { EMath } from '../../app/utils/e-math';
import { CastPool } from '../../battle/view/world/cast/cast-system';
import { ConfigData } from '../../data/config/config-data';
import { SkillComponent } from '../../data/stats/skill-component';
import { SkillInfo } from '../../data/stats/skill-info';
import { TestBase } from './test-base';

const skill = '10007';
/** Whatever is higher is out of sight. */
const parked = 500;

/** Whoever gets a skill twice has the levels of both. */
export class TestSkillComponent extends TestBase {
  protected override readonly name = 'TestSkillComponent';

  protected override TestAll(): void {
    const skills = new SkillComponent();
    for (const [given, expected] of [
      [5, 5],
      [4, 9],
    ] as const) {
      skills.AddSkill(new SkillInfo(skill, given));
      this.assert(skills.GetSkillByConfigId(skill)?.level === expected);
    }
  }
}

/** Whether the lines that ghosts say are there. */
export class TestChat extends TestBase {
  protected override readonly name = 'TestChat';

  protected override TestAll(): void {
    this.assert(ConfigData.ChatConfigs.length > 0, '未加载 ChatConfigs');
  }
}

/** Whether everything that flies or warns is seen, and nothing else. */
export class TestCast extends TestBase {
  protected override readonly name = 'TestCast';

  protected override TestAll(): void {
    for (const { castEntity, owner } of CastPool.all) {
      if (castEntity) this.assert(owner.position.y !== EMath.FAR.y);
      else this.assert(owner.position.y > parked, '没有CastEnttiy的 CastItemMediator 还在战场 ');
    }
  }
}
