import type { Object3D } from 'three';
import { EMath } from '../../app/utils/e-math';
import { CameraData } from '../../battle/rules/match/camera-data';
import { GhostData } from '../../battle/rules/match/ghost/ghost-data';
import { placesOf, standAt } from '../../battle/rules/match/places';
import { GhostKingFXData } from '../../battle/view/world/role/ghost-king-fx-data';
import { engine } from '../../engine';
import { MathUtils } from '../../engine/core/maths';
import { animatorOf, destroyNode, findChild } from '../../engine/scene';
import { SoundDefine } from '../../services/audio/sound-define';
import { CutScene } from './cut-scene';

/** Milliseconds. */
const pause = 500;
/** He begins to sink with so many seconds left, so fast; then he is out of sight. */
const ActionTime = 4;
const speed = -2;
const hidden = -4;
/** The vortex closes in the last seconds. */
const closing = 2;
/** The coffin stands on the floor while he floats. */
const coffinBelow = 0.5;

/** Dawn: the ghost king goes back to where he came from, and his coffin closes over him. */
export class GhostKingLoseSystem extends CutScene {
  protected time = 6;
  private height = GhostData.GHOST_KING_UP_HIGHT;
  private Xuanwo: Object3D | null = null;
  private FenYin: Object3D | null = null;

  override async doInit(): Promise<void> {
    this.removeBossFx();
    engine.timers.once(pause, this, this.begin);
    await super.doInit();
  }

  private removeBossFx(): void {
    const { king } = this;
    for (const fx of this.battleData.fxComponent.GetFxEntity(king, king)) fx.die();
  }

  private begin(): void {
    if (!this.isAwaited) return;
    this.LookBoss();
    this.raiseKing(this.height);
    void this.CreateFxs();
    this.showCamera(CameraData.GHOST_GC);
    this.run();
    this.app.audioSystem.playSound(SoundDefine.SFX_KING_INIT);
  }

  private LookBoss(): void {
    const { king, battleData } = this;
    const throne = placesOf(battleData).Spawns[0];
    this.holdKing();
    if (throne) standAt(king, throne);
    this.turnKing(EMath.forward);
    this.pose('Down');
    this.removeBossFx();
    battleData.playerInfo.lookCompnent.LookBoss();
    king.cameraComponent.lookFace();
  }

  private async CreateFxs(): Promise<void> {
    const [xuanwo, fenyin] = await Promise.all([
      this.placeAtKing(GhostKingFXData.Xuanwo_end),
      this.placeAtKing(GhostKingFXData.Fenyin),
    ]);
    this.Xuanwo = xuanwo;
    this.FenYin = fenyin;
    if (!fenyin) return;
    const chest = findChild<Object3D>(fenyin, GhostKingFXData.Fenyin);
    if (chest) animatorOf(chest)?.play(GhostKingFXData.Fenyin_Action_Return);
    this.updateFenYinPos();
  }

  private updateFenYinPos(): void {
    this.FenYin?.position.setY(this.height - coffinBelow);
  }

  override frameUpdate(delta: number): void {
    if (this.time - delta < ActionTime) {
      this.height += speed * delta;
      this.raiseKing(this.height);
      this.updateFenYinPos();
    }
    this.Xuanwo?.scale.setScalar(MathUtils.clamp(this.time / closing, 0.01, 1));
    super.frameUpdate(delta);
  }

  override async doStop(): Promise<void> {
    if (this.isAwaited) {
      this.raiseKing(hidden);
      this.battleData.flowData.GoNextState();
      this.battleData.playerInfo.lookCompnent.resetLookEntity();
    }
    for (const node of [this.Xuanwo, this.FenYin]) if (node) destroyNode(node);
    await super.doStop();
  }
}
