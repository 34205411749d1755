import { CallBackDurationUpdateAction } from '../../../app/actions';
import { fillBar } from '../../../app/utils/fill-bar';
import type { ImageNode, Label } from '../../../engine/ui';
import { type Experience, gainExp, isComplete, neededFor } from './experience';

interface Bar {
  lvNum_txt: Label;
  expNum_txt: Label;
  expBarNum_txt: Label;
  expPro_img: ImageNode;
}

/** Seconds in which all would flow in if points could be split. */
const flow = 2;

/** Lets the experience of a fight flow into the player's level. The records have it already. */
export class ExpBar {
  private rest: number;

  constructor(
    private readonly view: Bar,
    private shown: Experience,
    private readonly gain: number,
    /** Whether a full level is left at once. */
    private readonly isEnough = false,
  ) {
    this.rest = gain;
    view.expNum_txt.text = isComplete(shown) ? '' : `+${gain}`;
    this.show();
  }

  /** Lasts so many seconds; what has not flowed in by then comes at once. */
  fill(seconds: number, onLevelUp: () => void, onEnd?: () => void): CallBackDurationUpdateAction<this> {
    const add = (amount: number) => {
      const { level } = this.shown;
      this.rest -= amount;
      this.shown = gainExp(this.shown, amount, this.isEnough);
      this.show();
      if (this.shown.level > level) onLevelUp();
    };
    return new CallBackDurationUpdateAction(
      this,
      seconds,
      (delta) => add(Math.min(Math.max(Math.floor((this.gain / flow) * delta), 1), this.rest)),
      () => {
        add(this.rest);
        onEnd?.();
      },
    );
  }

  private show(): void {
    const { level, exp } = this.shown;
    const needed = neededFor(level);
    const { lvNum_txt, expBarNum_txt, expPro_img } = this.view;
    if (lvNum_txt.text !== String(level)) lvNum_txt.text = String(level);
    expBarNum_txt.text = `${Math.floor(exp)}/${needed}`;
    fillBar(expPro_img, exp / needed);
  }
}
