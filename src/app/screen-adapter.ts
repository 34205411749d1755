import { GlobalConfig } from './config';

/** The box named `adapter` that holds a full-screen view's parts. */
interface AdapterBox {
  top: number;
  bottom: number;
}

/** Keeps full-screen views clear of the notch and the banner. Each view is adapted once, when it is built. */
export const ScreenAdapter = {
  /** Leaves both free, as nearly all screens do. */
  fit(adapter: AdapterBox): void {
    ScreenAdapter.TopAddAdapter(adapter, GlobalConfig.NotchHeight);
    ScreenAdapter.BottomAdapter(adapter, GlobalConfig.BannerHeight);
  },

  TopAddAdapter(adapter: AdapterBox, height: number): void {
    adapter.top += height;
  },

  BottomAdapter(adapter: AdapterBox, height: number): void {
    adapter.bottom += height;
  },
};
