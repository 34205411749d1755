import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import type { BattleEntity } from '../../fighter/battle-entity';

export enum SlotType {
  Attack = 0,
  Skill_1 = 1,
  Skill_2 = 2,
  Skill_3 = 3,
  Assist = 4,
  /** How many there are. */
  Max = 5,
}

/** A skill that is ready, or cools down. A chain of attacks lets the slot offer its next step for a while. */
export class WeaponSlot extends LogicData {
  static readonly SKILL_CHANGE = notice('skill-change');
  static readonly CD_CHANGE = notice('cd-change');

  /** Whether the cooldown runs. During a cast it waits. */
  isUpdateCd = false;
  /** Seconds, as all times here. */
  maxCd = 0;
  /** Until the slot offers the next step, and until it returns to the first one. */
  stepSkillChangeTime = 0;
  stepSkillEndTime = 0;
  private _cd = 0;
  private _orignSkill: SkillInfo | null = null;
  private current: SkillInfo | null = null;

  constructor(
    private readonly owner: BattleEntity,
    readonly index: number,
  ) {
    super();
  }

  /** Until the skill is ready: at 0 or less. */
  get cd(): number {
    return this._cd;
  }

  set cd(seconds: number) {
    if (seconds !== this._cd) this.changeProperty(WeaponSlot.CD_CHANGE);
    this._cd = seconds;
  }

  /** The skill that the slot returns to. */
  get orignSkill(): SkillInfo | null {
    return this._orignSkill;
  }

  set orignSkill(skill: SkillInfo | null) {
    this._orignSkill = skill;
    this.changeProperty(WeaponSlot.SKILL_CHANGE);
  }

  /** The skill that the slot offers. */
  get skillInfo(): SkillInfo | null {
    return this.current ?? this._orignSkill;
  }

  set skillInfo(skill: SkillInfo | null) {
    if (skill === this.current) return;
    this.current = skill;
    if (skill) this.maxCd = skill.skillConfig.CD;
    this.changeProperty(WeaponSlot.SKILL_CHANGE);
  }

  resetCd(seconds: number): void {
    this.maxCd = seconds;
    this.cd = seconds;
  }

  CDAdd(seconds: number): void {
    this.cd += seconds;
    if (this._cd < 0) this.cd = 0;
    if (this._cd > this.maxCd) this.cd = this.maxCd;
  }

  reset(): void {
    this.skillInfo = this._orignSkill;
    this.stepSkillChangeTime = -1;
    this.commit();
  }

  frameUpdate(delta: number): void {
    if (this.isUpdateCd) this.coolDown(delta);
    if (this.stepSkillChangeTime > 0) {
      this.stepSkillChangeTime -= delta;
      if (this.stepSkillChangeTime <= 0) this.offerNextStep();
    }
    if (this.stepSkillEndTime > 0) {
      this.stepSkillEndTime -= delta;
      if (this.stepSkillEndTime <= 0) this.reset();
    }
  }

  /** Goes below 0 for a frame before it ends. */
  private coolDown(delta: number): void {
    if (this._cd === 0) return;
    this.isUpdateCd = this._cd > 0;
    this._cd = this.isUpdateCd ? this._cd - delta : 0;
    this.changeProperty(WeaponSlot.CD_CHANGE);
    this.commit();
  }

  private offerNextStep(): void {
    this.stepSkillChangeTime = 0;
    const next = this.skillInfo?.skillConfig.NextStepId ?? '';
    this.skillInfo = this.owner.skillComponent.GetSkillByConfigId(next);
  }
}
