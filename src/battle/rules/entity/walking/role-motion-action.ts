import { BaseAction } from '../../../../app/actions/base-action';
import type { BattleEntity } from '../../fighter/battle-entity';
import { RoleType } from '../kinds';

/** Walking speed at which the clip of the steps plays as it was made. */
const clipSpeed = 4.5;

/** What a warrior shows while he strikes and runs, by what he would show standing. */
const runningAttacks = new Map<string, string>();

function whileRunning(attack: string): string {
  let running = runningAttacks.get(attack);
  if (running === undefined) {
    running = attack.includes('Atk') ? `Run${attack}` : attack;
    runningAttacks.set(attack, running);
  }
  return running;
}

/** Picks the motion that a fighter shows. */
export class RoleMotionAction extends BaseAction {
  private readonly strikesRunning: boolean;

  constructor(private readonly entity: BattleEntity) {
    super();
    this.strikesRunning = entity.roleConfig.IsWarrior && entity.roleType === RoleType.Hero;
  }

  frameUpdate(): void {
    const { motionComponent, statusComponent, attributeComponent, moveComponent } = this.entity;
    const motion = this.pickMotion();
    const pace = attributeComponent.moveSpeedValue / clipSpeed;
    motionComponent.motion = motion;
    if (motion === 'Move') motionComponent.motionSpeed = pace;
    else if (!statusComponent.isNormalAttacking) motionComponent.motionSpeed = 1;
    const isWalking = statusComponent.isMove > 0 && statusComponent.isCanMove;
    motionComponent.stepSpeed = isWalking ? pace * Math.max(moveComponent.skillRate, 0) : 0;
    motionComponent.commit();
  }

  private pickMotion(): string {
    const { isDead, isStun, isHited, attackMotion, isMove } = this.entity.statusComponent;
    if (isDead) return 'Die';
    if (isStun) return 'Stand';
    if (isHited > 0) return 'Hited';
    if (attackMotion !== 'None')
      return this.strikesRunning && isMove > 0 ? whileRunning(attackMotion) : attackMotion;
    return isMove > 0 ? 'Move' : 'Stand';
  }
}
