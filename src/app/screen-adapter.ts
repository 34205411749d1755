import type { UINode } from '../engine/ui';
import { GameConfig, GlobalConfig } from './config';

/** The box named `adapter` that holds a full-screen view's parts. */
interface AdapterBox {
  top: number;
  bottom: number;
}

/** The part of notch and banner that the lowest stages can spare. */
const spare = 0.65;

/** The app can't spare any of it, so its stage is never as low as a page's. */
export const lowestInApp = 1180;

/** Keeps full-screen views clear of the notch and the banner. */
export const ScreenAdapter = {
  /** Leaves both free, as nearly all screens do, also when the phone is unfolded or its browser shows its bars. */
  fit(adapter: UINode): void {
    const screen = adapter.parent!;
    let kept: AdapterBox = { top: 0, bottom: 0 };
    const follow = () => {
      const margins = marginsOn(screen.height);
      ScreenAdapter.TopAddAdapter(adapter, margins.top - kept.top);
      ScreenAdapter.BottomAdapter(adapter, margins.bottom - kept.bottom);
      kept = margins;
    };
    follow();
    screen.on('resize', adapter, follow);
  },

  TopAddAdapter(adapter: AdapterBox, height: number): void {
    adapter.top += height;
  },

  BottomAdapter(adapter: AdapterBox, height: number): void {
    adapter.bottom += height;
  },
};

/**
 * In a page, a browser's bars make the stage lower than usual. What it lacks comes from the room for notch and banner
 * first, as there is neither.
 */
function marginsOn(stageHeight: number): AdapterBox {
  const { NotchHeight: top, BannerHeight: bottom, hasBanner } = GlobalConfig;
  const lacking = hasBanner ? 0 : Math.max(0, GameConfig.height - stageHeight);
  const kept = 1 - Math.min(spare, lacking / (top + bottom));
  return { top: top * kept, bottom: bottom * kept };
}
