/** The screen, in pixels of the design canvas. */
export const GameConfig = {
  width: 750,
  height: 1334,
  /** The design width fills the screen; the height follows the screen's ratio. */
  scaleMode: 'fixedwidth',
  screenMode: 'vertical',
  alignV: 'top',
  alignH: 'center',
  /** Opens the engine's debug panel at the start. */
  debug: false,
} as const;

export enum LanguageType {
  None = 0,
  zh_cn = 1,
  zh_tw = 2,
  en = 3,
  Max = 4,
}

/** Where the build is distributed. The native shell answers with a member's name. */
export enum ChannelPlatform {
  DEFAULT = 0,
  VELOMAR = 1,
  KESTOVA = 2,
  BRANDEL = 3,
  MIRAFEN = 4,
  SOLVANE = 5,
  DUNCARO = 6,
  PELLORA = 7,
  RANTEVO = 8,
  CALDERIN = 9,
  FORNAVE = 10,
  NELVARO = 11,
  TESSARIN = 12,
  IOS = 13,
}

/** Settings that hold from the first moment; some change while the game runs. */
export const GlobalConfig = {
  /** Folder of the configuration tables. */
  RES: 'config/',
  /** The game's server, for commands that ask one; it plays without. */
  API_URL: 'https://localhost/',
  /** What every full-screen view leaves free at the top (status bar, notch) and at the bottom, in design pixels. */
  NotchHeight: 60,
  BannerHeight: 100,
  /** Whether a banner can come: only the native app shows one. */
  hasBanner: false,
  /** The language as long as the player has chosen none. */
  LanguageType: LanguageType.zh_cn,
  channelPlatform: ChannelPlatform.KESTOVA,
  /** Shows the developer panel on each stage and grants every ad at once. */
  openGm: false,
  /** Lets ad buttons hide a control and show it late. */
  openDelayShow: true,
  /** Height of the page divided by its width. */
  screenRatio: GameConfig.height / GameConfig.width,
};
