import { BaseMediator } from '../../app/base-mediator';
import type { Updatable } from '../../app/updatable';
import { SoundComponent } from '../../battle/rules/entity/components/sound-component';
import { GameState } from '../../battle/rules/entity/game-state';
import { fearOf, heardThroughWalls } from '../../battle/rules/match/ghost/dread';
import { sideOf } from '../../battle/view/world/sound-at';
import { Vector3 } from '../../engine/core/maths';
import { SoundDefine } from '../../services/audio/sound-define';
import type { GhostTipSystem } from './ghost-tip-system';

/** How long the king's steps are, and how loud to himself. The whole house listens to them. */
const stride = 3;
const feet = [SoundDefine.SFX_KING_STEP, SoundDefine.SFX_KING_OTHER_STEP];
const ownVolume = 0.4;
/** At least so loud is he to whoever watches him through the keyhole. */
const volumeWhenWatched = 0.5;

/** How far the picture trembles, in metres, when he treads next to a mini. */
const tremor = 0.16;

/**
 * Those who hide hear the ghost king long before they see him: his steps grow louder, and fade again, and so does what he
 * does to others. Near him the floor trembles. He hears his steps, too.
 */
export class FootstepsMediator extends BaseMediator<GhostTipSystem> implements Updatable {
  private readonly last = new Vector3();
  private steps = 0;

  override doInit(): Promise<void> {
    const { bossInfo, battlePrepareData } = this.stageData;
    this.runFrames(this);
    if (battlePrepareData.isGhostMini)
      this.listen(bossInfo!.soundComponent, SoundComponent.PLAY_SOUND, this.OnDeed);
    return super.doInit();
  }

  /** Through the walls. Who is nearer hears it anyway. */
  private OnDeed(sound: string, _causer: unknown): void {
    const { bossInfo, playerInfo } = this.stageData;
    const { pos } = bossInfo!.moveComponent;
    const { audioSystem } = this.app;
    if (audioSystem.weakenSound(playerInfo.moveComponent.pos, pos) > 0) return;
    audioSystem.playSound(sound, 1, this.volumeForMinis, { side: sideOf(this.stageData, pos) });
  }

  private get volumeForMinis(): number {
    return Math.max(heardThroughWalls(this.stageData.playerInfo), this.watchedVolume);
  }

  private get watchedVolume(): number {
    const { bossInfo, playerInfo } = this.stageData;
    return playerInfo.lookCompnent.lookEntity === bossInfo ? volumeWhenWatched : 0;
  }

  frameUpdate(): void {
    const { bossInfo, playerInfo, state } = this.stageData;
    const { pos } = bossInfo!.moveComponent;
    if (state !== GameState.Fight || pos.distanceTo(this.last) < stride) return;
    this.last.copy(pos);
    const volume = playerInfo === bossInfo ? ownVolume : this.volumeForMinis;
    const side = sideOf(this.stageData, pos);
    const step = feet[this.steps++ % feet.length]!;
    if (volume > 0) this.app.audioSystem.playSound(step, 1, volume, { side });
    const fear = playerInfo === bossInfo ? 0 : fearOf(playerInfo);
    if (fear === 0) return;
    playerInfo.moveComponent.shake(tremor * fear);
    playerInfo.moveComponent.commit();
  }
}
