/*
 * Lays out two panels of test commands: a large one with plain buttons above rows of input and
 * button, and a narrow one at the right edge for the skills of a boss. Buttons and inputs come
 * from two small helpers, and their place follows from their position in the arrays. Whoever adds
 * a command therefore only extends an array, as long as the rows stay full.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import type { Colour } from '../ui/colours';
import { box, button, caption, image, paint, panel, part, scenes, whole, wholeStage } from './kit';

/** The developers' own panel speaks Chinese only. */
const wide = { width: 214, height: 72, gap: 12 };

/**
 * The name becomes the var by which the button is reached, while the text is only its caption, so
 * a caption can change freely and a name can't.
 */
const tool = (name: string, text: string, colour: Colour = 'violet'): NodeDesc =>
  button(
    colour,
    { var: name, width: wide.width, height: wide.height },
    caption(text, { size: 28, left: 8, right: 8, stroke: 3 }),
  );

/**
 * Spans two columns and the gap between them, 214 * 2 + 12 = 440, which leaves the third column
 * for the button that belongs to it.
 */
const field = (name: string, prompt: string): NodeDesc => ({
  kind: 'input',
  var: name,
  skin: 'Texture/well.png',
  width: wide.width * 2 + wide.gap,
  height: wide.height,
  prompt,
  font: 'TitleFont',
  size: 26,
  color: paint.paper,
});

/** Each field stands before the button that reads it. */
const pairs: [NodeDesc, NodeDesc][] = [
  [field('inputGold', '输入金币数量'), tool('BtnGold', '增加金币', 'green')],
  [field('inputEquip', '输入装备ID,品质,等级'), tool('BtnEquip', '获取装备', 'green')],
  [field('inputSkill', '输入技能ID'), tool('BtnSkill', '战斗技能', 'green')],
  [field('inputAICount', '输入AI数量'), tool('BtnAICount', 'AI数量', 'green')],
  [field('languageInput', '输入要换的语言'), tool('BtnLanguage', '切换语言', 'green')],
  [field('suitInput', '输入要解锁的套装id'), tool('BtnUnlockSuit', '解锁套装', 'green')],
  [field('inputView', '输入要测试的页面id'), tool('viewTest_btn', '页面测试', 'green')],
  [field('input_rank', '输入可领排行'), tool('btnRank', '排行榜设置', 'green')],
];

/**
 * Keep the count divisible by three. The 15 entries fill 15 / 3 = 5 rows and the pairs start at
 * row 5; with 16 they would start at row 5.33 and run into the last button.
 */
const tools: NodeDesc[] = [
  tool('BtnLevel', '等级提升'),
  tool('BtnDiamond', '钻石+1000'),
  tool('BtnDan', '提升段位'),
  tool('BtnRole', '解锁所有英雄'),
  tool('BtnWeaponSkin', '解锁所有皮肤'),
  tool('btn_allWeapon', '解锁所有武器'),
  tool('BtnKill', '杀死所有', 'blue'),
  tool('BtnReduceHp', '敌人血量归1', 'blue'),
  tool('BtnExp', '战斗经验', 'blue'),
  tool('BtnStopAI', 'AI暂停', 'blue'),
  tool('BtnAICareer', 'AI切换', 'blue'),
  tool('btnBossSkillTest', 'boss技能测试', 'blue'),
  tool('btn_UIVisible', '切换UI显隐', 'blue'),
  tool('shaderCompile', '预编译Shader', 'blue'),
  tool('BtnClearData', '清除数据', 'pink'),
];

const step = { x: wide.width + wide.gap, y: wide.height + wide.gap };
const placed = (node: NodeDesc, column: number, line: number): NodeDesc => ({
  ...node,
  x: column * step.x,
  y: line * step.y,
});

/**
 * The inner box is (8 + 5) * 84 = 1092 high, so it grows with both arrays. In BossSkillTest the
 * overrides must follow the spread: the input shrinks from 440 to 214 only because its width comes
 * last. The seven rows there start at 24 and end at 24 + 6 * 84 + 72 = 600, inside the box of 620.
 */
export default scenes('GM', {
  GMView: part(
    { ...wholeStage, touch: 'through' },
    box(
      { var: 'plane', left: 15, right: 15, top: 170, bottom: 120, touch: 'on' },
      image('Texture/panel_dark.png', { ...whole, alpha: 0.94 }),
      panel(
        { left: 14, right: 14, top: 24, bottom: 36 },
        box(
          { x: 13, y: 0, width: 692, height: (pairs.length + tools.length / 3) * step.y },
          ...tools.map((node, i) => placed(node, i % 3, Math.floor(i / 3))),
          ...pairs.flatMap(([input, act], i) => [
            placed(input, 0, tools.length / 3 + i),
            placed(act, 2, tools.length / 3 + i),
          ]),
        ),
      ),
    ),
    button('pink', { var: 'BtnGM', left: 0, top: 66, width: 116, height: 88 }, caption('GM', { size: 34 })),
  ),

  BossSkillTest: part(
    { ...wholeStage, touch: 'through' },
    box(
      { right: 12, centerY: 0, width: 256, height: 620, touch: 'on' },
      image('Texture/panel_dark.png', { ...whole, alpha: 0.9 }),
      ...[0, 1, 2, 3].map((slot) => ({
        ...tool(`boss_skill_${slot}`, `技能${slot + 1}`),
        x: 18,
        y: 24 + slot * step.y,
      })),
      { ...field('roleIndex', '输入角色序号'), x: 18, y: 24 + 4 * step.y, width: wide.width },
      { ...tool('btn_noCd', '无冷却', 'blue'), x: 18, y: 24 + 5 * step.y },
      { ...tool('btn_close', '关闭', 'pink'), x: 18, y: 24 + 6 * step.y },
    ),
  ),
});
