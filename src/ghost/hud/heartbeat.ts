import type { Updatable } from '../../app/updatable';
import { EMath } from '../../app/utils/e-math';
import { fearOf } from '../../battle/view/world/role/fear';
import { createView } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { ScreenMediator } from '../../services/screen-mediator';
import type { GhostTipSystem } from './ghost-tip-system';

/** Seconds between two beats, when the king can just be heard and when he is there. */
const [calm, wild] = [1.3, 0.42];
/** From here on the phone trembles, too; milliseconds. */
const panic = 0.6;
const tremble = 25;

/** Whoever sits still as a chair hears his own heart, the faster the nearer the ghost king is. */
export class HeartbeatMediator extends ScreenMediator<GhostTipSystem> implements Updatable {
  readonly view = createView('Ghost/Fear');
  /** Seconds until the next beat. */
  private rest = 0;

  override doInit(): Promise<void> {
    this.app.layerSystem.addTo3DSpriteLayer(this.view);
    this.app.updateSystem.regist(this);
    return super.doInit();
  }

  override doStop(): Promise<void> {
    this.app.updateSystem.unregist(this);
    return super.doStop();
  }

  frameUpdate(delta: number): void {
    this.rest -= delta;
    if (this.rest > 0) return;
    const fear = fearOf(this.stageData.playerInfo);
    if (fear <= 0) return;
    this.rest = EMath.Lerp(calm, wild, fear);
    this.view.alpha = EMath.Lerp(0.35, 1, fear);
    this.view.ani1.play();
    this.app.audioSystem.playSound(SoundDefine.SFX_HEART, 1, EMath.Lerp(0.3, 1, fear));
    if (fear > panic) this.app.platformSystem.zhendong(tremble);
  }
}
