import type { FxConfig } from '../../../data/config/skills';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { Actor } from './actor';
import type { BuffInfo } from './buff-info';
import { PassingEntity } from './passing-entity';

/** A visual effect: where it is, and for how long. */
export class FxEntity extends PassingEntity {
  /** On whose behalf it is seen. */
  source!: Actor;
  /** Who it is placed at, or follows. */
  target!: Actor;
  skill!: SkillInfo;
  config!: FxConfig;
  /** The buff that it shows. */
  buff: BuffInfo | null = null;

  begin(source: Actor, target: Actor, skill: SkillInfo, config: FxConfig, buff: BuffInfo | null): void {
    this.beginAnew();
    Object.assign(this, { source, target, skill, config, buff });
  }

  protected override leave(): void {
    const { fxComponent } = this.source.battleData;
    fxComponent.removeFx(this);
    fxComponent.commit();
  }
}
