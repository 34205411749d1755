import { BaseAction } from '../../../../app/actions/base-action';
import { GetRandomNumber } from '../../../../app/utils/random';
import { type BossScene, bossScene } from '../../../../data/config/skill-codes';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { Vector3 } from '../../../../engine/core/maths';
import { GameState } from '../../entity/game-state';
import type { BattleEntity } from '../../fighter/battle-entity';
import { SkillExecutor } from '../../skill/skill-executor';

/** How far the camera swings at each moment of a scene. */
const shake = 0.35;

/** What a boss shows without casting it: the motion and the moments of a skill that strikes nobody. */
class SceneAction extends BaseAction {
  private readonly skill: SkillInfo | null;
  private time = 0;
  private shown = 0;

  constructor(
    protected readonly boss: BattleEntity,
    scene: BossScene,
    /** Whose camera shows it. */
    private readonly watched: BattleEntity,
  ) {
    super();
    this.skill = boss.skillComponent.GetSkillByConfigId(bossScene(boss.roleConfig.ID, scene));
  }

  override frameUpdate(delta: number): void {
    if (!this.skill) {
      this.complete();
      return;
    }
    const { HitTimes, CastMotion, CastTime } = this.skill.skillConfig;
    if (!this.isStart && CastMotion) this.move(CastMotion);
    this.isStart = true;
    this.time += delta;
    for (; this.time >= (HitTimes[this.shown] ?? Number.POSITIVE_INFINITY); this.shown++) {
      SkillExecutor.ExecuteSkill(this.boss, this.boss, this.skill, this.shown);
      this.watched.moveComponent.shake(shake);
      this.watched.moveComponent.commit();
    }
    if (this.time >= CastTime) this.complete();
  }

  protected move(motion: string): void {
    this.boss.motionComponent.motion = motion;
    this.boss.motionComponent.commit();
  }
}

/** The boss arrives, and the player watches him until the camera has come back. */
export class BossComes extends SceneAction {
  constructor(boss: BattleEntity) {
    super(boss, 'comes', boss);
  }

  override frameUpdate(delta: number): void {
    const { battleData } = this.boss;
    if (battleData.isNotThisState(GameState.BossShow)) {
      this.complete();
      return;
    }
    if (!this.isStart) battleData.playerInfo.lookCompnent.LookBoss();
    super.frameUpdate(delta);
  }

  override complete(): void {
    super.complete();
    if (this.isStart) this.boss.battleData.playerInfo.lookCompnent.resetLookEntity();
    this.move('Stand');
  }
}

/** He lies where he fell, and bursts before he could sink. */
export class BossFalls extends SceneAction {
  constructor(boss: BattleEntity) {
    super(boss, 'falls', boss.battleData.playerInfo);
  }
}

/** Seconds in which everybody watches the boss fall, and until the last one believes it. */
const held = 2.1;
const slowest = 0.7;
/** Of a jump for joy. */
const jump = 2;

const way = new Vector3();

/** Somebody who has beaten a boss stops, sees him fall and cheers, as often as there is time before the result. */
export class Cheer extends BaseAction {
  private left = held + GetRandomNumber(0, slowest);
  private jumps = 2;

  constructor(private readonly fighter: BattleEntity) {
    super();
  }

  override frameUpdate(delta: number): void {
    if (!this.isStart) this.watch();
    this.isStart = true;
    this.left -= delta;
    if (this.left > 0) return;
    this.left = jump;
    this.jumps -= 1;
    const { statusComponent, motionComponent, soundComponent } = this.fighter;
    statusComponent.attackMotion = 'Victory';
    motionComponent.PlayAction();
    soundComponent.soundId = 'cheer';
    soundComponent.commit();
    if (this.jumps === 0) this.complete();
  }

  /** He stays where he is, and neither buttons nor plans move him. */
  private watch(): void {
    const { fighter } = this;
    const { statusComponent, moveComponent, battleData } = fighter;
    fighter.CleanAction();
    fighter.behaviorTree = null;
    statusComponent.cleanAll();
    statusComponent.spasticity = 1;
    statusComponent.isSkillAttacking = true;
    moveComponent.rotateDirection = way
      .subVectors(battleData.bossInfo!.moveComponent.pos, moveComponent.pos)
      .setY(0)
      .normalize();
  }
}
