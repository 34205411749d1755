import { GhostTipData } from '../../battle/rules/match/ghost/ghost-tip-data';
import { engine } from '../../engine';
import { SoundDefine } from '../../services/audio/sound-define';
import { CutScene } from './cut-scene';

/** Milliseconds in which the end is announced. */
const announcement = 2000;

/** The player has caught all minis, and celebrates as the ghost king. */
export class GhostKingWinSystem extends CutScene {
  protected time = 3;

  override async doInit(): Promise<void> {
    this.holdKing();
    this.battleData.GhostTipData.addTip(GhostTipData.GameOver, true);
    this.app.audioSystem.playSound(SoundDefine.SFX_GHOST_END);
    engine.timers.once(announcement, this, this.celebrate);
    await super.doInit();
  }

  private celebrate(): void {
    if (!this.isAwaited) return;
    this.pose('Victory');
    this.app.audioSystem.playSound(SoundDefine.SFX_KING_UNLOCK);
    this.battleData.playerInfo.lookCompnent.LookBoss();
    this.king.cameraComponent.lookFace();
    this.run();
  }

  override async doStop(): Promise<void> {
    if (this.isAwaited) {
      this.battleData.flowData.GoNextState();
      this.battleData.playerInfo.lookCompnent.resetLookEntity();
    }
    await super.doStop();
  }
}
