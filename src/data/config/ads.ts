import { row } from './row';

/** Kinds of ads, as the native app numbers them. */
export enum AdType {
  InfomationFlow = 0,
  Banner = 1,
  ScreenInsertion = 2,
  ScreenVideo = 3,
  RewardedVideo = 4,
  InfoBanner = 5,
  InfoInter = 6,
  InfoSplash = 7,
  MisdirectionInter = 8,
  ReopenInter = 9,
}

/** How the control that leads to an ad is drawn. */
export interface AdUIStyleConfig {
  /** 1 transparency, 2 late appearance, 3 width. */
  readonly style_type: number;
  /** 1 the control itself, 2 its node "adNormal", else its node "adSpecial". */
  readonly ui: number;
  /** JSON: "alpha", "delay_time" in seconds, or "visible". */
  readonly param: string;
}
const styles: readonly AdUIStyleConfig[] = [];

/** What a button or a screen asks of the ad gate. */
export class AdConfig extends row({
  /** The scene key, as "Lobby.openShop". */
  ID: '',
  /** An `AdType`; 0 or below for no ad. */
  type: 0,
  /** Above 0, all rows of the group share one cool-down. */
  group: 0,
  /** Cool-down in seconds. */
  cd: 0,
  /** Percent of the requests that show the ad. */
  rate: 0,
  /** 1: the game stands still during the ad. */
  pause: 0,
  /** 1: the game is masked during the ad. */
  mask: 0,
  style: styles,
}) {}
