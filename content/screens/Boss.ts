/*
 * Describes, as plain data, what the player sees during and after a boss fight: a life bar across
 * the top, a small damage ranking below it, two banners and the closing ranking. The constants and
 * row maker come first because the boxes built from them are evaluated as the module loads, and
 * the scenes at the end put those boxes together. No fight data lives here: empty labels and
 * swappable pictures carry a `var`, the name by which running code can reach them, so renaming one
 * cuts that tie.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  box,
  button,
  caption,
  fullScreen,
  image,
  label,
  type Props,
  paint,
  part,
  scenes,
  whole,
  wholeStage,
} from './kit';
import { rankingRow, rankingScreen } from './results';

/**
 * Rows step down by their own height of 27, so they touch without overlapping. Row 0 starts at 30,
 * row 5 at 165 and ends at 192, which leaves 8 before the highlighted row at 200.
 */
const rank = { width: 252, line: 27 };

/** A place in the ranking beside the fight. */
const rankRow = (name: string, damage: string, y: number, props: Props = {}): NodeDesc[] => {
  // `props` is spread last here, and `look` last into both labels, so one override reaches name
  // and damage alike; an `x` or `width` passed in would replace that of both. Across the 252 the
  // name ends at 162 and the damage starts at 252 - 8 - 78 = 166.
  const look = { y, height: rank.line, size: 23, color: '#ffffff', ...props };
  return [
    label('', { var: name, x: 8, width: 154, align: 'left', ...look }),
    label('', { var: damage, right: 8, width: 78, align: 'right', ...look }),
  ];
};

/** Slim, in the corner where fights are least. */
const ranking = box(
  { var: 'ranking', left: 4, top: 118, width: rank.width, height: 234, touch: 'off' },
  image('Boss/ranking.png', whole),
  image('Boss/mine.png', { left: 5, right: 5, bottom: 5, height: 32 }),
  label({
    textKey: 'BossUI_Title',
    var: 'text_title',
    x: 8,
    y: 3,
    width: rank.width - 16,
    height: 27,
    size: 23,
  }),
  ...[0, 1, 2, 3, 4, 5].flatMap((i) => rankRow(`text_name_${i}`, `text_damage_${i}`, 30 + i * rank.line)),
  ...rankRow('text_nameMe', 'text_damageMe', 200, { color: '#ffd376' }),
);

/**
 * One size serves the fill, its mask and the box around them, so the three stay matched when the
 * bar changes. The backing is 28 wider: from x 110 it reaches 732, past the end of the fill at 128
 * + 594 = 722.
 */
const life = { width: 594, height: 36 };

/** Above everything: how long the boss will last. */
const bossLife = box(
  { left: 0, right: 0, top: 0, height: 118, touch: 'off' },
  image('Boss/hp_back.png', { x: 110, y: 14, width: life.width + 28, height: 46 }),
  box(
    { x: 128, y: 19, ...life },
    image('Texture/white.png', { var: 'image_hpMask', mask: true, ...life }),
    image('Boss/hp.png', { var: 'image_hp', ...life }),
  ),
  label('', { var: 'text_bossHp', x: 150, y: 15, width: 560, height: 42, size: 28 }),
  image('Boss/portrait.png', { x: 6, y: 0, width: 116, height: 116 }),
  image('Boss/Boss_1.png', { var: 'image_bossIcon', x: 14, y: 4, width: 100, height: 100 }),
  image('Battle/Baoxiangzhishi.png', { x: 130, y: 64, width: 46, height: 46 }),
  label('', {
    var: 'text_boxCD',
    x: 182,
    y: 66,
    width: 400,
    height: 38,
    size: 24,
    align: 'left',
    color: paint.gold,
  }),
);

/**
 * The result ranking finds its rows by the path 'Boss/bossResultItem', which is the group name and
 * the last key below, so a renamed key has to change in both places.
 */
export default scenes('Boss', {
  BossUI: fullScreen({ back: '' }, bossLife, ranking),

  KillBossTip: part(
    { ...wholeStage, touch: 'off' },
    box(
      { centerX: 0, bottom: 90, width: 700, height: 200 },
      image('Texture/ribbon_red.png', { x: 70, y: 30, width: 560, height: 118 }),
      label({ textKey: 'KillBoss', var: 'text_killTip', x: 180, y: 38, width: 370, height: 76, size: 46 }),
      image('Texture/toast.png', { x: 170, y: 138, width: 360, height: 58 }),
      label('', {
        var: 'text_killName',
        x: 190,
        y: 140,
        width: 320,
        height: 52,
        size: 32,
        color: paint.gold,
      }),
      image('Boss/skull.png', { x: 60, y: 20, width: 104, height: 104 }),
    ),
  ),

  BossName: part(
    { ...wholeStage, touch: 'off' },
    box(
      { centerX: 0, bottom: 110, width: 700, height: 230 },
      image('Texture/ribbon_red.png', { x: 40, y: 0, width: 620, height: 126 }),
      label('', { var: 'text_name', x: 120, y: 10, width: 460, height: 80, size: 54 }),
      image('Texture/toast.png', { x: 30, y: 124, width: 640, height: 96 }),
      label('', { var: 'text_about', x: 62, y: 130, width: 576, height: 80, size: 28, wrap: true }),
    ),
  ),

  BossResult: rankingScreen(
    { textKey: 'BossResult_title' },
    'Boss/bossResultItem',
    { textKey: 'BossResult_reward' },
    button(
      'yellow',
      { var: 'BtnReward', centerX: 0, bottom: 4, width: 380, height: 116 },
      caption({ textKey: 'Reward_get', size: 46 }),
    ),
  ),

  bossResultItem: rankingRow({
    bg: 'Boss/tiao4.png',
    medal: 'Boss/NO1.png',
    sign: 'Boss/damage.png',
    score: 'dmg_txt',
    scoreWidth: 178,
  }),
});
