import { SkillType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { InterruptDurationAction } from '../entity/actions/interrupt-action';
import type { WeaponSlot } from '../entity/components/weapon-slot';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { interruptSkill } from './interrupt-skill';

/** What a fighter does to cast a skill. */
export abstract class SkillOrder extends InterruptDurationAction {
  skill!: SkillInfo;
  slot!: WeaponSlot;

  constructor(
    readonly battleData: BattleData,
    readonly source: BattleEntity,
  ) {
    super();
  }

  protected get isNormal(): boolean {
    return this.skill.skillConfig.SkillType === SkillType.normal;
  }

  /** How fast the caster attacks now; skills have a pace of their own. */
  protected get pace(): number {
    return this.isNormal ? this.source.attributeComponent.attackSpeedValue : 1;
  }

  override execute(_delta: number): void {
    if (this.isNormal) this.setMotionSpeed(this.pace);
  }

  override complete(): void {
    this.setMotionSpeed(1);
    super.complete();
  }

  override Interrupt(): void {
    super.Interrupt();
    const { statusComponent, buffComponent } = this.source;
    this.setMotionSpeed(1);
    this.endAttack();
    statusComponent.spasticity = 0;
    statusComponent.attackMotion = 'None';
    interruptSkill(this.skill, this.battleData);
    buffComponent.RemoveAllBuffBySkill(this.skill);
  }

  protected endAttack(): void {
    const { statusComponent, weaponComponent } = this.source;
    statusComponent.isNormalAttacking = false;
    statusComponent.isSkillAttacking = false;
    weaponComponent.CurrentSkillId = null;
  }

  private setMotionSpeed(speed: number): void {
    const { motionComponent } = this.source;
    motionComponent.motionSpeed = speed;
    motionComponent.commit();
  }

  protected startMotion(motion: string): void {
    if (motion) this.source.statusComponent.attackMotion = motion;
  }
}

/** One phase of a cast. Every fighter has one order of each kind and uses it again and again. */
export abstract class PhaseOrder extends SkillOrder {
  /** Where the skill's row has its seconds. Normal attacks take fewer, the faster their caster attacks. */
  protected abstract readonly time: 'PreCastTime' | 'CastTime' | 'SpasticityTime';

  queue(slot: WeaponSlot, skill: SkillInfo): void {
    // of a cast that this one replaces nothing goes on but the cooldown
    this.source.RemoveOrder(this);
    if (this.slot) this.slot.isUpdateCd = true;
    this.clear();
    this.slot = slot;
    this.skill = skill;
    this.duration = skill.skillConfig[this.time] / this.pace;
    this.source.AddOrder(this);
  }
}
