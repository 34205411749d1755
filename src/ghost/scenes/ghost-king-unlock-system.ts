import { CameraData } from '../../battle/rules/match/camera-data';
import { GhostTipData } from '../../battle/rules/match/ghost/ghost-tip-data';
import { GuideStep } from '../../data/guide-step';
import { engine } from '../../engine';
import { Vector3 } from '../../engine/core/maths';
import { SoundDefine } from '../../services/audio/sound-define';
import { CutScene } from './cut-scene';

/** Milliseconds between the end of the scene and the hunt. */
const pause = 1000;
const lookUp = new Vector3(-25, 0, 0);

/** The ghost king breaks free, and the hunt begins. */
export class GhostKingUnlockSystem extends CutScene {
  protected time = 2;

  override async doInit(): Promise<void> {
    this.raiseKing(0);
    this.LookBoss();
    this.changeToCGCamera();
    await super.doInit();
  }

  override async doStart(): Promise<void> {
    this.run();
    this.pose('Victory');
    this.app.audioSystem.playSound(SoundDefine.SFX_KING_UNLOCK);
    await super.doStart();
  }

  override async doStop(): Promise<void> {
    if (this.isAwaited) engine.timers.once(pause, this, this.begin);
    await super.doStop();
  }

  private LookBoss(): void {
    const { lookCompnent } = this.battleData.playerInfo;
    this.app.guideSystem.guideUpTo(GuideStep.Transform);
    lookCompnent.LookBoss();
    lookCompnent.lookEntity.cameraComponent.reset();
  }

  private changeToCGCamera(): void {
    const { ghostGc } = this.battleData.mapInfo.cameraData;
    if (ghostGc) {
      ghostGc.rotationEuler = lookUp;
      ghostGc.commit();
    }
    this.showCamera(CameraData.GHOST_GC);
  }

  private begin(): void {
    if (!this.isAwaited) return;
    const { flowData, playerInfo } = this.battleData;
    this.king.statusComponent.prepareState = false;
    flowData.GoNextState();
    playerInfo.lookCompnent.resetLookEntity();
    this.showCamera(CameraData.FOLLOW_CAMERA);
    this.ShowStart();
  }

  private ShowStart(): void {
    const { battlePrepareData, GhostTipData: tips } = this.battleData;
    const isMini = battlePrepareData.isGhostMini;
    tips.addTip(isMini ? GhostTipData.GHOSTKING_COME : GhostTipData.Kill_ALL_GHOSTMINI, true);
    this.app.audioSystem.playSound(SoundDefine.SFX_GHOST_START);
  }
}
