/*
 * Runs a cast as orders of its caster: wind-up, strikes and recovery, or a single step for an
 * instant skill. The wind-up aims, turns the caster and sets a cooldown that stands still; the
 * strikes look for targets at their hit times; the recovery frees the caster and casts the next
 * cached skill. Slot, skill and the caster's components are shared by the phases, so what one
 * sets, such as the halted cooldown, another may have to put back.
 */
import { CastInterrupt, IndicateType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { Vector3 } from '../../../engine/core/maths';
import type { WeaponSlot } from '../entity/components/weapon-slot';
import { SetSkillTarget } from './aim';
import { FindEntitys } from './find-entity';
import { SkillExecutor } from './skill-executor';
import { PhaseOrder, SkillOrder } from './skill-order';

const way = new Vector3();
/** Aims at whose point a caster turns. */
const turning: readonly IndicateType[] = [
  IndicateType.Auto_Near_Point,
  IndicateType.Point,
  IndicateType.Direction,
  IndicateType.RandomEnemy,
];

/** The wind-up. An interruption makes the skill ready again. */
export class PreCastOrder extends PhaseOrder {
  protected readonly time = 'PreCastTime';

  override queue(slot: WeaponSlot, skill: SkillInfo): void {
    super.queue(slot, skill);
    const { statusComponent, weaponComponent } = this.source;
    const { ID, NextStepId, NextStarTime, NextEndTime } = skill.skillConfig;
    statusComponent.isNormalAttacking = this.isNormal;
    statusComponent.isSkillAttacking = !this.isNormal;
    // Without a next step the slot keeps the times that it had.
    if (NextStepId) {
      slot.stepSkillChangeTime = NextStarTime;
      slot.stepSkillEndTime = NextEndTime;
    }
    weaponComponent.CurrentSkillId = ID;
  }

  override execute(delta: number): void {
    super.execute(delta);
    const { source, skill, battleData } = this;
    const { SpeedRate, PreCastInterrupt, PreCastMotion } = skill.skillConfig;
    const { moveComponent, statusComponent } = source;
    this.setCD();
    // The aim comes before setDirection, which turns the caster towards the targetPoint found
    // here.
    SetSkillTarget(skill, moveComponent, battleData.entityComponent, source);
    this.setDirection();
    moveComponent.skillRate += SpeedRate;
    // Only switched on here; CastOrder.execute sets it anew to 1 or 0 when the strikes begin.
    if (PreCastInterrupt & CastInterrupt.Spasticity) statusComponent.spasticity = 1;
    this.startMotion(PreCastMotion);
    SkillExecutor.ExecuteSkillPreCast(source, source, skill);
  }

  /** It begins to run when the cast is over. */
  private setCD(): void {
    const { slot, source } = this;
    const { CD } = this.skill.skillConfig;
    // A normal attack cools down faster with its pace: a CD of 1 at pace 2 becomes 0.5. Other
    // skills go by cdReduceRate, where 0.25 turns a CD of 10 into 10 / 1.25 = 8.
    slot.resetCd(this.isNormal ? CD / this.pace : CD / (1 + source.attributeComponent.cdReduceRate.value));
    slot.isUpdateCd = false;
    slot.commit();
  }

  private setDirection(): void {
    const { skillConfig, targetPoint } = this.skill;
    const { moveComponent } = this.source;
    if (!turning.includes(skillConfig.Indicate)) return;
    way.subVectors(targetPoint, moveComponent.pos).setY(0).normalize();
    // If the target point is straight above, below or at the caster, nothing is left of the way
    // without its height, and he keeps his facing.
    if (way.lengthSq() > 0) moveComponent.rotateDirection = way;
  }

  override complete(): void {
    // Takes back the SpeedRate of the wind-up before the strikes add theirs. With a SpeedRate of
    // -0.5 both phases run at 0.5; without this the second would run at 0.
    this.source.moveComponent.skillRate = 1;
    super.complete();
  }

  override Interrupt(): void {
    const { slot } = this;
    slot.isUpdateCd = true;
    slot.cd = 0;
    slot.commit();
    this.source.moveComponent.skillRate = 1;
    super.Interrupt();
  }
}

/** The hits, each at its moment. */
export class CastOrder extends PhaseOrder {
  protected readonly time = 'CastTime';
  /** Seconds since it began. */
  private timer = 0;
  private hitTimes = 0;

  override clear(): void {
    super.clear();
    this.timer = 0;
    this.hitTimes = 0;
  }

  override execute(delta: number): void {
    super.execute(delta);
    const { SpeedRate, CastInterrupt: bits, CastMotion } = this.skill.skillConfig;
    const { moveComponent, statusComponent } = this.source;
    moveComponent.skillRate += SpeedRate;
    this.startMotion(CastMotion);
    statusComponent.spasticity = bits & CastInterrupt.Spasticity ? 1 : 0;
  }

  /**
   * Strikes at most once a frame, even if two hits are due together. Hit times shrink with the
   * pace: 0.21 at pace 2 is due after 0.105 seconds, which at 60 frames a second means the 7th
   * frame.
   */
  override frameUpdate(delta: number): void {
    if (this.isInterrupt) return;
    super.frameUpdate(delta);
    this.timer += delta;
    const due = this.skill.skillConfig.HitTimes[this.hitTimes];
    if (due === undefined || this.timer <= due / this.pace) return;
    // Counted before the strike: if the strike ends the cast and clear sets the count to 0, a
    // later increment would leave it at 1.
    this.hitTimes += 1;
    this.hit(this.hitTimes - 1);
  }

  private hit(index: number): void {
    const { source, skill } = this;
    // Read before the search, so FindEntitys has to fill this same array; a new one put on the
    // skill would go unseen here.
    const { skillTarget } = skill;
    FindEntitys(source, skill, index);
    // With nobody found the skill is done to the caster, so that effects meant for himself still
    // work.
    if (skillTarget.length === 0) SkillExecutor.ExecuteSkill(source, source, skill, index);
    // a hit that ends the cast still reaches everyone whom it found
    else for (const target of skillTarget) SkillExecutor.ExecuteSkill(source, target, skill, index);
  }

  override complete(): void {
    super.complete();
    this.resetHero();
  }

  override Interrupt(): void {
    this.resetHero();
    super.Interrupt();
  }

  private resetHero(): void {
    const { moveComponent, statusComponent } = this.source;
    // The slot keeps its cd, unlike after a broken wind-up; it merely starts to run.
    this.slot.isUpdateCd = true;
    moveComponent.skillRate = 1;
    statusComponent.attackMotion = 'None';
  }
}

/** The recovery. Then follows what was asked for meanwhile. */
export class SpasticityOrder extends PhaseOrder {
  protected readonly time = 'SpasticityTime';

  override execute(delta: number): void {
    super.execute(delta);
    this.source.statusComponent.spasticity = 1;
  }

  /**
   * Frees the caster and takes this order away before it asks for a cached skill, so that the next
   * cast doesn't start beside an unfinished recovery.
   */
  override complete(): void {
    const { source, slot } = this;
    slot.isUpdateCd = true;
    source.statusComponent.spasticity = 0;
    source.statusComponent.attackMotion = 'None';
    this.endAttack();
    super.complete();
    source.RemoveOrder(this);
    const next = source.GetCacheOrder();
    if (next) this.castNext(next);
  }

  private castNext(skill: SkillInfo): void {
    const { source, slot, battleData } = this;
    SetSkillTarget(skill, source.moveComponent, battleData.entityComponent, source);
    if (battleData.IsPlayer(source)) battleData.skillUserCount.add(skill.skillConfig);
    // Without this the end of that cast would find the same entry again and repeat it.
    source.RemoveCacheOrder(skill);
    source.Cast(slot, skill);
  }

  override Interrupt(): void {
    this.slot.isUpdateCd = true;
    super.Interrupt();
  }
}

/** A cast without phases, which only reaches its caster. */
export class InstantOrder extends SkillOrder {
  override frameUpdate(_delta: number): void {
    const { source, skill } = this;
    if (this.isInterrupt || this.isComplete) return;
    this.isComplete = true;
    // With an aim other than Self the order is complete as well, just without effect.
    if (skill.skillConfig.Indicate === IndicateType.Self) SkillExecutor.ExecuteSkill(source, source, skill);
  }
}
