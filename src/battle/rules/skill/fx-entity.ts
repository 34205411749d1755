import type { FxConfig } from '../../../data/config/skills';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { TransformEntity } from '../entity/transform-entity';
import type { Actor } from './actor';
import type { BuffInfo } from './buff-info';

/** A visual effect: where it is, and for how long. Used again after its end, as casts are. */
export class FxEntity extends TransformEntity {
  /** On whose behalf it is seen. */
  source!: Actor;
  /** Who it is placed at, or follows. */
  target!: Actor;
  skill!: SkillInfo;
  config!: FxConfig;
  /** The buff that it shows. */
  buff: BuffInfo | null = null;
  isOver = false;

  /** Begins a new life. */
  begin(source: Actor, target: Actor, skill: SkillInfo, config: FxConfig, buff: BuffInfo | null): void {
    this.commit();
    this.actionQueue.actionList.length = 0;
    Object.assign(this, { source, target, skill, config, buff, isOver: false });
  }

  override frameUpdate(delta: number): void {
    super.frameUpdate(delta);
    this.lifeTime -= delta;
    if (this.lifeTime <= 0) this.die();
  }

  override die(): void {
    if (this.isOver) return;
    this.isOver = true;
    const { fxComponent } = this.source.battleData;
    fxComponent.removeFx(this);
    fxComponent.commit();
    super.die();
  }
}
