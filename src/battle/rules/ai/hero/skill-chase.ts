import type { AIConfig } from '../../../../data/config/fighters';
import type { Target } from '../../entity/registry/distances';
import { ChaseBase } from '../chase-base';
import type { SkillIndex } from '../skill-conditions';
import { BTRunningStatus } from '../tree';
import { SetNavePath, standStill } from '../walking';
import type { AIEntityWorkingData } from '../working-data';
import { addCombo } from './combo';

type Test = (data: AIEntityWorkingData) => boolean;
type Range = `Skill${'Search' | 'Attack'}Range_${SkillIndex}` & keyof AIConfig;

/** Between two edges: nobody comes nearer to a boss, who may be wider than the reach. */
const touch = 0.1;

/** How somebody goes after a target to use one skill. A test that fails ends the chase. */
export interface Chase {
  skill: SkillIndex;
  /** How near the target's edge must be. */
  casts: Range;
  /** The target's centre must be so near. */
  fromCentre?: boolean;
  /** Keeps within this range during the cast. */
  follows?: Range;
  /** Begins the cast without a halt. */
  onTheRun?: boolean;
  /** Strikes several times at will. */
  combo?: boolean;
  /** Tested always, at each start or step of the chase, and when the target is near enough. */
  always?: Test;
  first?: Test;
  near?: Test;
}

export const canMove: Test = ({ player }) => player.statusComponent.isCanMove;

/** Whatever holds somebody ends the chase. Once he strikes, only what ends the blow does: a hit or a stiff moment doesn't. */
export const isFree: Test = (data) =>
  data.isAttacking ? !data.player.statusComponent.isStun : canMove(data);

/** Picks a target, runs there, casts, and waits until the cast is over. */
export class SkillChase extends ChaseBase {
  constructor(
    name: string,
    protected readonly chase: Chase,
  ) {
    super(name);
  }

  protected override onEnter(data: AIEntityWorkingData): void {
    this.GetTarget(data);
    const { target } = data;
    if (target && !isWithin(data, target, `SkillSearchRange_${this.chase.skill}`)) SetNavePath(data, target);
  }

  protected override onExecute(data: AIEntityWorkingData): number {
    const { always, first, near } = this.chase;
    const { target } = data;
    if (!target || target.currentAttribute.IsDead || always?.(data) === false)
      return BTRunningStatus.FINISHED;
    if (data.isAttacking) return this.attend(data, target);
    if (first?.(data) === false) return BTRunningStatus.FINISHED;
    if (!this.isNear(data, target)) {
      data.chaseTime += data.delta;
      SetNavePath(data, target);
      return BTRunningStatus.EXECUTING;
    }
    if (near?.(data) === false) return BTRunningStatus.FINISHED;
    this.begin(data);
    return BTRunningStatus.EXECUTING;
  }

  protected override onExit(data: AIEntityWorkingData, status: number): void {
    if (status === BTRunningStatus.FINISHED) this.forgetChase(data);
  }

  private begin(data: AIEntityWorkingData): void {
    const { skill, onTheRun, combo } = this.chase;
    const { player } = data;
    if (!onTheRun) standStill(player);
    const blow = player.skillComponent.getSkillByIndex(skill)!;
    const comboTime = combo ? addCombo(player, blow) : 0;
    this.cast(data, skill);
    if (combo) data.attackingTime = comboTime;
  }

  private attend(data: AIEntityWorkingData, target: Target): number {
    // a blow lasts a frame or two longer than its phases say: who went his way then would turn his back to the enemy
    if (this.isCastOver(data) && !data.player.statusComponent.isNormalAttacking)
      return BTRunningStatus.FINISHED;
    const { follows } = this.chase;
    if (follows && !isWithin(data, target, follows)) SetNavePath(data, target);
    return BTRunningStatus.EXECUTING;
  }

  protected isNear(data: AIEntityWorkingData, target: Target): boolean {
    const { casts, fromCentre } = this.chase;
    if (!fromCentre) return isWithin(data, target, casts);
    const { aIConfig, moveComponent } = data.player;
    const isTouching = moveComponent.IsInRange(target.moveComponent, moveComponent.r + touch);
    return (
      isTouching || moveComponent.pos.distanceToSquared(target.moveComponent.pos) < aIConfig![casts] ** 2
    );
  }
}

function isWithin({ player }: AIEntityWorkingData, { moveComponent }: Target, range: Range): boolean {
  return player.moveComponent.IsInRange(moveComponent, player.aIConfig![range]);
}
