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
  turningRays,
  whole,
  wholeStage,
} from './kit';
import { rankingRow, rankingScreen } from './results';

const rank = { width: 284, line: 28 };

/** A place in the ranking beside the fight. */
const rankRow = (name: string, damage: string, y: number, props: Props = {}): NodeDesc[] => {
  const look = { y, height: rank.line, size: 23, color: '#e2dff0', ...props };
  return [
    label('', { var: name, x: 12, width: 176, align: 'left', ...look }),
    label('', { var: damage, right: 12, width: 82, align: 'right', ...look }),
  ];
};

/** Whoever fights behind it can still be seen. */
const ranking = box(
  { left: 8, top: 124, width: rank.width, height: 268, touch: 'off' },
  image('Boss/ranking.png', { ...whole, alpha: 0.5 }),
  label('', { var: 'text_title', x: 12, y: 6, width: rank.width - 24, height: 34, size: 26 }),
  ...[0, 1, 2, 3, 4, 5].flatMap((i) => rankRow(`text_name_${i}`, `text_damage_${i}`, 42 + i * rank.line)),
  image('Texture/badge.png', { x: 4, y: 218, width: rank.width - 8, height: 44 }),
  ...rankRow('text_nameMe', 'text_damageMe', 224, { color: '#ffd376', size: 24 }),
);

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

export default scenes('Boss', {
  BossUI: fullScreen({ back: '' }, bossLife, ranking),

  KillBossTip: part(
    { ...wholeStage, touch: 'off' },
    box(
      { centerX: 0, top: 330, width: 700, height: 300 },
      turningRays('', 620, 350, 130),
      image('Texture/ribbon_red.png', { x: 40, y: 90, width: 620, height: 132 }),
      label('', { var: 'text_killTip', x: 130, y: 98, width: 440, height: 88, size: 54 }),
      image('Texture/toast.png', { x: 130, y: 212, width: 440, height: 76 }),
      label('', {
        var: 'text_killName',
        x: 150,
        y: 214,
        width: 400,
        height: 68,
        size: 42,
        color: paint.gold,
      }),
      image('Boss/skull.png', { x: 298, y: -12, width: 104, height: 104 }),
    ),
  ),

  BossResult: rankingScreen(
    { text: '伤害排行', textKey: 'BossResult_title' },
    'Boss/bossResultItem',
    { text: '奖励', textKey: 'BossResult_reward' },
    button(
      'yellow',
      { var: 'BtnReward', centerX: 0, bottom: 4, width: 380, height: 116 },
      caption('领取', { textKey: 'Reward_get', size: 46 }),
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
