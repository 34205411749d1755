import { DelayAction } from '../../app/actions';
import { EMath } from '../../app/utils/e-math';
import { GameState } from '../../battle/rules/entity/game-state';
import type { BattleEntity } from '../../battle/rules/fighter/battle-entity';
import { GhostTipData } from '../../battle/rules/match/ghost/ghost-tip-data';
import { engine } from '../../engine';
import { Vector3 } from '../../engine/core/maths';
import { scriptsOf } from '../../engine/scene';
import { SoundDefine } from '../../services/audio/sound-define';
import { LookHideItemMediator } from '../house/look-hide-system';
import { CutScene } from './cut-scene';
import { GhostAliveCameraAction } from './ghost-alive-camera-action';

/** Milliseconds for each of the two announcements. */
const announcements = [2000, 1000] as const;
/** Seconds: until what hides the mini is gone, until its disguise falls, and for which it is seen. */
const [untilClear, untilBare, shown] = [0.1, 0.4, 1.5];
const eye = new Vector3();

/** The time is up: the ghost king learns where the minis were whom he has not found. */
export class LookAliveGhostMini extends CutScene {
  protected time = Number.POSITIVE_INFINITY;
  private GhostMini: BattleEntity[] = [];

  override async doInit(): Promise<void> {
    const { entityComponent, GhostTipData: tips } = this.battleData;
    this.GhostMini = entityComponent.getAliveGhostMini();
    tips.addTip(GhostTipData.GameOver, true);
    this.app.audioSystem.playSound(SoundDefine.SFX_GHOST_END);
    engine.timers.once(announcements[0], this, () => {
      if (!this.isAwaited) return;
      tips.addTip(GhostTipData.DECODE, true);
      engine.timers.once(announcements[1], this, this.LookNextGhostMini);
    });
    await super.doInit();
  }

  private LookNextGhostMini(): void {
    if (!this.isAwaited) return;
    const mini = this.GhostMini.shift();
    if (mini) this.LookGhostMini(mini);
    else this.stage.removeBean(this);
  }

  private LookGhostMini(mini: BattleEntity): void {
    const { moveComponent, statusComponent, modelComponent } = mini;
    const { parallelQueue, playerInfo, mapInfo } = this.battleData;
    mini.behaviorTree = null;
    moveComponent.path = null;
    statusComponent.isMove = 0;
    moveComponent.forward = EMath.back;
    moveComponent.rotateDirection = EMath.back;
    moveComponent.commit();
    mini.cameraComponent.lookFace();
    playerInfo.lookCompnent.lookEntity = mini;
    playerInfo.lookCompnent.commit();
    const after = (seconds: number, run: () => void) =>
      parallelQueue.addAction(new DelayAction(seconds, null, run));
    after(untilClear, () => this.hideWall(mini));
    after(untilClear + untilBare, () => {
      modelComponent.resetModel();
      this.app.audioSystem.playSound(SoundDefine.SFX_Cheer);
      const winOffset = mapInfo.cameraData.winOffset ?? new Vector3();
      const isLast = this.GhostMini.length === 0;
      parallelQueue.addAction(
        new GhostAliveCameraAction(shown, this, this.LookNextGhostMini, winOffset, isLast),
      );
    });
  }

  private hideWall({ moveComponent }: BattleEntity): void {
    const { followCamera } = this.battleData.mapInfo.cameraData;
    if (!followCamera?.camera) return;
    const node = engine.world.castRay(followCamera.camera.position, eye.copy(moveComponent.pos).setY(1));
    if (node && scriptsOf(node).some((script) => script instanceof LookHideItemMediator))
      node.visible = false;
  }

  override async doStop(): Promise<void> {
    if (this.isAwaited) this.battleData.flowData.insertState(GameState.GhostKingLose);
    await super.doStop();
  }
}
