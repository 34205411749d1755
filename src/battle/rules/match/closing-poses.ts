/*
 * Plays the closing moments of a battle on one fighter. Once executed, the action stops him, shows
 * the victory pose after a short delay, and at its end lets him stand and moves the battle's flow
 * on. The two kinds differ in what their constructors set off, which happens as soon as the action
 * is made and doesn't wait for the pose.
 */
import { EMath } from '../../../app/utils/e-math';
import { InterruptDurationAction } from '../entity/actions/interrupt-action';
import { CameraMoveType } from '../entity/kinds';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from './battle-data';

/** Seconds until somebody who stops fighting takes the pose. */
const poseDelay = 0.1;
const confetti = 'Battle/Prefabs/SpecialEffects/confetti';

/** Somebody celebrates, and then the battle goes on to its next state. */
abstract class ClosingPose extends InterruptDurationAction {
  override canInterrupt = false;
  private time = 0;
  private readonly state: number;

  constructor(
    protected readonly battleData: BattleData,
    protected readonly target: BattleEntity,
    duration: number,
    islock = true,
  ) {
    super();
    this.duration = duration;
    // Remembered so that `complete` moves the flow on only from this state; if the battle has left
    // it meanwhile, no state is skipped.
    this.state = battleData.state;
    target.statusComponent.prepareState = islock;
  }

  override execute(): void {
    this.target.statusComponent.cleanAll();
    this.target.CleanAction();
    // Without a tree no plan of his can start something new over the pose.
    this.target.behaviorTree = null;
  }

  override frameUpdate(delta: number): void {
    // Taken before the time is added, so the pose is shown once, in the frame that crosses the
    // delay, say from 0.09 to 0.11. It also comes before the call to `super`, which may complete
    // the action and let him stand.
    const isPosing = this.time >= poseDelay;
    this.time += delta;
    if (!isPosing && this.time >= poseDelay) this.show('Victory');
    super.frameUpdate(delta);
  }

  override complete(): void {
    super.complete();
    this.show('Stand');
    if (this.battleData.isThisState(this.state)) this.battleData.flowData.GoNextState();
  }

  private show(motion: string): void {
    this.target.motionComponent.motion = motion;
    this.target.motionComponent.commit();
  }
}

/** The last one standing turns to the camera. */
export class PlayWinAction extends ClosingPose {
  constructor(battleData: BattleData, winner: BattleEntity, duration: number, islock = true) {
    super(battleData, winner, duration, islock);
    winner.moveComponent.forward = EMath.back;
    winner.moveComponent.commit();
    winner.PlayerFollowFx(confetti, duration);
    winner.commit();
    winner.soundComponent.soundId = 'cheer';
    winner.soundComponent.commit();
  }
}

/** The player's camera goes over to the boss who has fallen. */
export class BossDeadAction extends ClosingPose {
  constructor(battleData: BattleData, player: BattleEntity, duration: number, islock = true) {
    super(battleData, player, duration, islock);
    player.cameraComponent.moveType = CameraMoveType.Lerp;
    player.lookCompnent.LookBoss();
  }
}
