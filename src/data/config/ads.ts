import { JsonProperty, Serializable } from '../../app/serializer';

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
@Serializable()
export class AdUIStyleConfig {
  /** 1 transparency, 2 late appearance, 3 width. */
  @JsonProperty() style_type = 0;
  /** 1 the control itself, 2 its node "adNormal", else its node "adSpecial". */
  @JsonProperty() ui = 0;
  /** JSON: "alpha", "delay_time" in seconds, or "visible". */
  @JsonProperty() param = '';
}

/** A row of the ad table: what a button or a screen asks of the ad gate. */
@Serializable()
export class AdConfig {
  /** The scene key, as "Lobby.openShop". */
  @JsonProperty() ID = '';
  /** An `AdType`; 0 or below for no ad. */
  @JsonProperty() type = 0;
  /** Above 0, all rows of the group share one cool-down. */
  @JsonProperty() group = 0;
  /** Cool-down in seconds. */
  @JsonProperty() cd = 0;
  /** Percent of the requests that show the ad. */
  @JsonProperty() rate = 0;
  /** 1: the game stands still during the ad. */
  @JsonProperty() pause = 0;
  /** 1: the game is masked during the ad. */
  @JsonProperty() mask = 0;
  @JsonProperty() delay_time = 0;
  @JsonProperty({ type: { category: 'Array', subType: AdUIStyleConfig } }) style: AdUIStyleConfig[] = [];
}
