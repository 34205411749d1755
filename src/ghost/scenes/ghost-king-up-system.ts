import type { Object3D } from 'three';
import { EMath } from '../../app/utils/e-math';
import { CameraData } from '../../battle/rules/match/camera-data';
import { GhostData } from '../../battle/rules/match/ghost/ghost-data';
import { GhostTipData } from '../../battle/rules/match/ghost/ghost-tip-data';
import { GhostKingFXData } from '../../battle/view/world/role/ghost-king-fx-data';
import { engine } from '../../engine';
import { destroyNode } from '../../engine/scene';
import { SoundDefine } from '../../services/audio/sound-define';
import { CutScene } from './cut-scene';

const depth = -4;
/** Seconds that he still lies below, and that he rises for. */
const stillTime = 1;
const riseTime = 1.8;
/** Milliseconds between the end of the scene and the time to hide. */
const pause = 1000;

/** The ghost king rises out of the floor. Those who have to hide watch it. */
export class GhostKingUpSystem extends CutScene {
  protected time = stillTime + riseTime;
  private deltaTime = stillTime;
  private upTime = riseTime;
  private height = depth;
  private readonly speed = (GhostData.GHOST_KING_UP_HIGHT - depth) / riseTime;
  private Xuanwo: Object3D | null = null;

  override async doInit(): Promise<void> {
    this.raiseKing(depth);
    this.LookBoss();
    this.changeToCGCamera();
    void this.createXuanwo();
    await super.doInit();
  }

  override async doStart(): Promise<void> {
    this.run();
    this.app.audioSystem.playSound(SoundDefine.SFX_KING_INIT);
    await super.doStart();
  }

  override async doStop(): Promise<void> {
    if (this.Xuanwo) destroyNode(this.Xuanwo);
    this.leave();
    await super.doStop();
  }

  protected leave(): void {
    if (this.isAwaited) engine.timers.once(pause, this, this.goOn);
  }

  private goOn(): void {
    if (!this.isAwaited) return;
    const { flowData, playerInfo, GhostTipData: tips } = this.battleData;
    flowData.GoNextState();
    playerInfo.lookCompnent.resetLookEntity();
    this.showCamera(CameraData.FOLLOW_CAMERA);
    tips.addTip(GhostTipData.GO_TO_HIDE, true);
  }

  protected changeToCGCamera(): void {
    this.showCamera(CameraData.GHOST_GC);
  }

  protected LookBoss(): void {
    const { lookCompnent } = this.battleData.playerInfo;
    this.holdKing();
    this.turnKing(EMath.forward);
    lookCompnent.LookBoss();
    lookCompnent.lookEntity.cameraComponent.lookFace();
  }

  private async createXuanwo(): Promise<void> {
    this.Xuanwo = await this.placeAtKing(GhostKingFXData.Xuanwo_start);
  }

  override frameUpdate(delta: number): void {
    if (this.deltaTime > 0) {
      this.deltaTime -= delta;
      if (this.deltaTime <= 0) this.pose('Trapped');
    } else if (this.upTime > 0) {
      this.upTime -= delta;
      this.height = Math.min(this.height + this.speed * delta, GhostData.GHOST_KING_UP_HIGHT);
      this.raiseKing(this.height);
    }
    super.frameUpdate(delta);
  }
}
