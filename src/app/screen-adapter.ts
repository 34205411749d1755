import { engine } from '../engine';
import { GameConfig, GlobalConfig } from './config';

/** The box named `adapter` that holds a full-screen view's parts. */
interface AdapterBox {
  top: number;
  bottom: number;
}

/** The part of notch and banner that the lowest stages can spare. */
const spare = 0.65;

/** Keeps full-screen views clear of the notch and the banner. Each view is adapted once, when it is built. */
export const ScreenAdapter = {
  /** Leaves both free, as nearly all screens do. */
  fit(adapter: AdapterBox, stageHeight = engine.stage.height): void {
    const { top, bottom } = marginsOn(stageHeight);
    ScreenAdapter.TopAddAdapter(adapter, top);
    ScreenAdapter.BottomAdapter(adapter, bottom);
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
