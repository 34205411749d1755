/** What the ends of all kinds of fights share: the hero in his light, his level, and the ranking with its loot. */
import type { NodeDesc, SceneDesc } from '../../src/engine/ui/description';
import {
  box,
  fullScreen,
  image,
  label,
  list,
  type Props,
  paint,
  part,
  rays,
  slidingFill,
  type Title,
  titleRibbon,
  whole,
  words,
} from './kit';

/** The hero in front of the party, or of a friend who feels with him, below the word that says how it went. */
export const heroOnStage = (title: string, size: number): NodeDesc[] => [
  rays(1000, 375, 330, { alpha: 0.35 }),
  image('Texture/glow.png', { centerX: 0, top: 60, width: 720, height: 560, alpha: 0.7, touch: 'off' }),
  image(title, { var: 'resTitle_img', centerX: 0, top: 0, width: 740, height: 540, touch: 'off' }),
  image('Texture/Word/won_cn.png', {
    var: 'word_img',
    centerX: 0,
    top: 24,
    width: 600,
    height: 164,
    touch: 'off',
  }),
  image('Lobby/stand.png', { centerX: 0, top: size + 74, width: 400, height: 114, touch: 'off' }),
  image('', { var: 'roleView_img', centerX: 0, top: 162, width: size, height: size, touch: 'off' }),
];

const experience = { x: 112, y: 30, width: 369, height: 34 };

/** The player's level with the way to the next one; the code moves the fill. */
export const levelBar = (star: string, fill: string, top: number, ...more: NodeDesc[]): NodeDesc =>
  box(
    { centerX: 0, top, width: 620, height: 96, touch: 'off' },
    image('Texture/bar_back.png', { x: 106, y: 24, width: experience.width + 12, height: 46 }),
    slidingFill(fill, 'yellow', experience),
    label('', { var: 'expBarNum_txt', x: 130, y: 24, width: 334, height: 42, size: 28 }),
    image(star, { x: 24, y: 0, width: 96, height: 96 }),
    label('1', { var: 'lvNum_txt', x: 38, y: 22, width: 68, height: 52, size: 40 }),
    label('', { var: 'expNum_txt', x: 492, y: 22, width: 124, height: 48, size: 36, color: '#9cf25e' }),
    ...more,
  );

/** Everybody who fought, with the player's loot below. */
export const rankingScreen = (
  title: Title,
  cell: string,
  loot: { textKey: string },
  ...buttons: NodeDesc[]
): SceneDesc =>
  fullScreen(
    {
      back: '',
      behind: [
        image('Texture/dark.png', { ...whole, touch: 'on' }),
        rays(900, 375, 130, { alpha: 0.6 }),
        image('Texture/confetti.png', {
          var: 'confetti',
          centerX: 0,
          top: 30,
          width: 740,
          height: 340,
          touch: 'off',
        }),
      ],
    },
    titleRibbon({ size: 48, ...title }, { y: 8, width: 560 }, '_yellow'),
    image('Texture/panel_dark.png', { left: 12, right: 12, top: 106, bottom: 380, touch: 'on' }),
    list('list', cell, { left: 30, right: 30, top: 138, bottom: 412, spaceY: 5, opensWhole: true }),
    image(
      'Texture/panel_cream.png',
      { left: 12, right: 12, bottom: 130, height: 236, touch: 'on' },
      words({ ...loot, centerX: 0, y: 8, width: 300, height: 44, size: 32, align: 'center' }),
    ),
    list('rewardList', 'BattleResult/BattleRsltItem', {
      left: 36,
      right: 36,
      bottom: 152,
      height: 160,
      direction: 'horizontal',
      spaceX: 6,
      opensWhole: true,
    }),
    label({
      textKey: 'Challenge_NoReward',
      var: 'none_txt',
      left: 60,
      right: 60,
      bottom: 190,
      height: 80,
      size: 32,
      color: paint.quiet,
      stroke: 0,
      touch: 'off',
      visible: false,
    }),
    ...buttons,
  );

interface RankingLook {
  bg: string;
  medal: string;
  sign: string;
  /** Field of the number that decides the rank. */
  score: string;
  scoreWidth: number;
}

/** One fighter of the ranking. */
export function rankingRow({ bg, medal, sign, score, scoreWidth }: RankingLook): SceneDesc {
  const line: Props = { y: 11, height: 56, size: 32, touch: 'off' };
  const scoreAt = 666 - scoreWidth;
  return part(
    { width: 690, height: 82, touch: 'through' },
    image(bg, { var: 'bg', ...whole, touch: 'off' }),
    image(medal, { var: 'rankIcon', x: 18, centerY: -3, width: 68, height: 68, touch: 'off' }),
    label('', { ...line, var: 'rankTxt', x: 18, width: 68, size: 38 }),
    label('', { ...line, var: 'name_txt', x: 106, width: scoreAt - 174, align: 'left' }),
    image(sign, { x: scoreAt - 60, centerY: -3, width: 54, height: 54, touch: 'off' }),
    label('', { ...line, var: score, x: scoreAt, width: scoreWidth, size: 34, color: paint.gold }),
  );
}
