import type { BaseApp } from '../../app/base-app';
import { clockFormat } from '../../app/utils/calendar';
import type { ViewOf } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';

/** From here on the seconds are large, heard and felt. */
export const lastSeconds = 10;
/** Milliseconds. */
const vibration = 100;

/** Draws what is left of a time: minutes and seconds, and at the end large seconds that jump out. */
export class ClockFace {
  /** Where the second one of two large digits stands. */
  private readonly besides: number;

  constructor(
    private readonly app: BaseApp,
    private readonly view: ViewOf<'Ghost/GhostTime'>,
  ) {
    this.besides = view.d1.centerX;
    view.dBox.visible = false;
  }

  show(seconds: number): void {
    const { mBox, dBox } = this.view;
    const isLast = seconds <= lastSeconds;
    mBox.visible = !isLast;
    dBox.visible = isLast;
    if (isLast) this.showLast(seconds);
    else this.showUsual(seconds);
  }

  private showUsual(seconds: number): void {
    const { m10, m1, s10, s1 } = this.view;
    const digits = clockFormat(seconds).replace(':', '');
    [m10, m1, s10, s1].forEach((image, i) => {
      image.skin = this.app.assetSystem.LoadGhostAsset(`_${digits[i]}`);
    });
  }

  private showLast(seconds: number): void {
    const { d10, d1, ani1 } = this.view;
    const tens = Math.floor(seconds / 10);
    d10.visible = tens > 0;
    d10.skin = this.app.assetSystem.LoadGhostAsset(String(tens));
    d1.skin = this.app.assetSystem.LoadGhostAsset(String(seconds % 10));
    d1.centerX = tens > 0 ? this.besides : 0;
    ani1.play();
    this.app.platformSystem.zhendong(vibration);
    this.app.audioSystem.playSound(SoundDefine.SFX_Tick);
  }
}
