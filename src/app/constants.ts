/** Red, green, blue and alpha from 0 to 1: the colours of a model are multiplied with it. */
export interface ColorFactor {
  readonly r: number;
  readonly g: number;
  readonly b: number;
  readonly a: number;
}

const TRANSLUCENCE_COLOR: ColorFactor = { r: 1, g: 1, b: 1, a: 0.2 };
const CLOAKING_COLOR: ColorFactor = { r: 1, g: 1, b: 1, a: 0 };
const NOMAL_COLOR: ColorFactor = { r: 1, g: 1, b: 1, a: 1 };

const qualityColors = ['#5b98a9', '#15d100', '#0070c3', '#9b00d0', '#d33700'] as const;
const qualityLights = ['#a8dcff', '#7dff5c', '#4fb4ff', '#d873ff', '#ff9a3d'] as const;

/** Ids, names and colours that several parts of the game share. */
export const Constants = {
  // items
  DialTickId: 20001,
  BossTickId: 20006,
  /** Spent in place of watching a rewarded ad. */
  AdTickId: 20008,

  // the first weapon of the warrior, the archer and the wizard
  def_weaponId_1: 10001,
  def_weaponId_2: 10002,
  def_weaponId_3: 10003,

  /** Role of every ghost mini in a hide-and-seek battle. */
  GhostMiniId: 301,
  GhostKingIcon: 'guiwang',

  /** Font of reward counts, levels and attributes. */
  huali: 'TitleFont',
  // fonts of the damage numbers
  bmf_crit: 'crit',
  bmf_common: 'common',
  bmf_cure: 'cure',

  color1: qualityColors[0],
  color2: qualityColors[1],
  color3: qualityColors[2],
  color4: qualityColors[3],
  color5: qualityColors[4],
  TRANSLUCENCE_COLOR,
  CLOAKING_COLOR,
  NOMAL_COLOR,

  STR_EMPTY: '',
  /** Language key of the toast that tells of an ad that was waived. */
  ad_dispenseTip: 'ad_dispenseTip',

  /** Zone of the battle map's walkable ground, and the group in it that paths use; each map sets its own group. */
  NavMeshZone: 'game',
  PlayerGroup: 0,

  SwitchQualityColor(quality: number): string | undefined {
    return qualityColors[quality - 1];
  },

  /** The colour in which a prize shines. */
  QualityLight(quality: number): string {
    return qualityLights[Math.min(Math.max(quality, 1), qualityLights.length) - 1]!;
  },

  /** How a hero looks to a viewer. */
  getCloakingColor(isCloaked: boolean, isSameCamp: boolean): ColorFactor {
    if (!isCloaked) return NOMAL_COLOR;
    return isSameCamp ? TRANSLUCENCE_COLOR : CLOAKING_COLOR;
  },

  GetChineseNum(digit: number): string | undefined {
    return '零一二三四五六七八九'[digit];
  },
};
