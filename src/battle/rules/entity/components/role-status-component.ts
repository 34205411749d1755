import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';

/** What somebody can do just now. Effects count up when they arrive and down when they go: above 0, a state holds. */
export class RoleStatusComponent extends LogicData {
  static readonly STUN_CHANGE = notice('stun-change');
  static readonly IS_MOVE_CHANGE = notice('isMove-change');
  static readonly IS_DEAD_CHANGE = notice('isDead-change');

  invincible = 0;
  immuneInterrupt = 0;
  immuneHitMotion = 0;
  immuneStun = 0;
  immuneDeBuff = 0;
  /** Hit reactions that are running. */
  isHited = 0;
  isNormalAttacking = false;
  isSkillAttacking = false;
  /** The motion that the current cast asks for. */
  attackMotion = 'None';
  /** Stands still in time: nothing of it goes on. */
  prepareState = false;
  private _stun = 0;
  private _spasticity = 0;
  private _isMove = 0;
  private _isDead = false;

  get stun(): number {
    return this._stun;
  }

  set stun(count: number) {
    if (count !== this._stun) this.changeProperty(RoleStatusComponent.STUN_CHANGE);
    this._stun = count;
  }

  /** Above 0 a cast keeps its caster in place. */
  get spasticity(): number {
    return this._spasticity;
  }

  set spasticity(value: number) {
    this._spasticity = Math.max(value, 0);
  }

  /** 1 while it wants to walk, else 0. */
  get isMove(): number {
    return this._isMove;
  }

  set isMove(isMove: number) {
    if (isMove !== this._isMove) this.changeProperty(RoleStatusComponent.IS_MOVE_CHANGE);
    this._isMove = isMove;
  }

  get isDead(): boolean {
    return this._isDead;
  }

  set isDead(isDead: boolean) {
    if (isDead !== this._isDead) this.changeProperty(RoleStatusComponent.IS_DEAD_CHANGE);
    this._isDead = isDead;
  }

  get isAlive(): boolean {
    return !this._isDead;
  }

  get isStun(): boolean {
    return this._stun > 0;
  }

  get isCanInterrupt(): boolean {
    return this.invincible <= 0 && this.immuneInterrupt <= 0;
  }

  get isCanHited(): boolean {
    return this.invincible <= 0 && this.immuneHitMotion <= 0;
  }

  get isCanAddDeBuff(): boolean {
    return this.invincible <= 0 && this.immuneDeBuff <= 0;
  }

  /** A normal attack can be followed at once, a skill can't. */
  get isCanCastSkill(): boolean {
    return this._stun <= 0 && this.isHited <= 0 && !this._isDead && !this.isSkillAttacking;
  }

  get isCanMove(): boolean {
    return this._stun <= 0 && this._spasticity <= 0 && this.isHited <= 0 && !this._isDead;
  }

  /** Makes somebody fit for a victory pose. */
  cleanAll(): void {
    this.stun = 0;
    this.spasticity = 0;
    this.invincible = 0;
    this.immuneInterrupt = 0;
    this.isMove = 0;
    this.isHited = 0;
    this.attackMotion = 'None';
    this.isDead = false;
  }
}
