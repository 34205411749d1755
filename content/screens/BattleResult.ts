/*
 * Describes what is shown once a fight is over: two result screens with the hero, his level and
 * the rewards, a ranking, a change of rank and a popup for plunder. The helpers above the export
 * build pieces that several screens share, and the small parts are put into the screens by path,
 * such as 'BattleResult/BattleRsltBox', so keys and paths must change together. The moments of the
 * rank change are counted from breaking, at which the old badge gives way to the new one.
 */
import type { NodeDesc, TrackDesc } from '../../src/engine/ui/description';
import {
  adOrTicket,
  beams,
  box,
  button,
  caption,
  careerTag,
  embed,
  fullScreen,
  html,
  image,
  jumpingTitle,
  label,
  middle,
  type Props,
  paint,
  part,
  popIn,
  popup,
  rays,
  row,
  scaleBoth,
  scenes,
  timeline,
  track,
  usualStage,
  videoButton,
  whole,
  wholeStage,
} from './kit';
import { breaking } from './promotion';
import { heroOnStage, levelBar, rankingRow, rankingScreen } from './results';

/**
 * The bar does not follow the hero by itself. Each screen passes a top that suits the size it gave
 * to fighter: 566 for a hero of 400, 664 for one of 480. Change one and the other needs a look.
 */
const level = (top: number): NodeDesc =>
  levelBar(
    'BattleRes/level.png',
    'expPro_img',
    top,
    label('', { var: 'expRate_txt', x: 492, y: 64, width: 112, height: 32, size: 23, color: paint.gold }),
  );

/** The hero between his place and his crown. */
const fighter = (size: number): NodeDesc[] => [
  ...heroOnStage('BattleRes/victory.png', size),
  image('BattleRes/di1ming.png', {
    var: 'rank_img',
    centerX: -158,
    top: size + 20,
    width: 150,
    height: 150,
    touch: 'off',
  }),
  box(
    { var: 'mvpIcon_img', centerX: 158, top: size + 34, width: 130, height: 120, touch: 'off' },
    image('BattleRes/mvp.png', { centerX: 0, y: 0, width: 92, height: 92 }),
    label({
      textKey: 'Result_mvp',
      x: -14,
      y: 74,
      width: 158,
      height: 48,
      size: 36,
      color: paint.gold,
    }),
  ),
];

/**
 * The props are spread last, so a caller's values win: the reward heading below asks for a height
 * of 46 and a size of 32 in place of 34 and 24, and keeps the gold.
 */
const heading = (textKey: string, props: Props): NodeDesc =>
  label({ textKey, height: 34, size: 24, color: paint.gold, touch: 'off', ...props });

/** The player's place in the league, and what the next one brings. */
const league = { width: 672, height: 172 };
/**
 * The part and the place it is embedded in both take this size. The numbers inside the part, such
 * as the middle of its beams at 80, are written by hand and do not follow it.
 */
const chest = { width: 160, height: 160 };

/**
 * Made for two buttons side by side at -176 and 176 from the middle. Each is 165 to either side of
 * its own middle, so the left one ends at -11 and the right one starts at 11, a gap of 22. A wider
 * button needs places further out.
 */
const action = { width: 330, height: 116, bottom: 4 } as const;
/**
 * The button and its words get a name each, so that both can be reached separately. The place and
 * size of action are spread last and are the same for all four ways, which lets one pair stand
 * exactly where the other does; only one pair can be shown at a time.
 */
const wayOn = (
  colour: 'yellow' | 'blue' | 'green',
  name: string,
  words: string,
  text: string,
  centerX: number,
): NodeDesc => button(colour, { var: name, centerX, ...action }, caption(text, { var: words, size: 42 }));

/**
 * The side of a star, and the height of the boxes that hold a row of them. The star part places
 * its picture and light at 22, half of this, by hand, so both have to change together. In the rank
 * change the box is scaled by 1.7, which makes a star about 75 high.
 */
const star = 44;

/**
 * The old badge, its two pieces, the new badge and the flash all share this middle, so that one
 * can take the place of another without a jump. The tracks of the pieces in 'ani1' repeat it as
 * plain numbers, 375 across and 470 down; if it moves, they must move too.
 */
const badgePlace = { ...middle, x: 375, y: 470 } as const;

/** Which step of its rank a badge stands for, as "II", over its foot. */
const stepNumber = (name: string): NodeDesc =>
  label('', {
    var: name,
    ...middle,
    x: 375,
    y: 640,
    width: 400,
    height: 170,
    size: 130,
    stroke: 18,
    color: paint.gold,
  });

/** What every rise brings with it. */
const rising = (): TrackDesc[] => [
  track('flash', 'alpha', [0, 0], [300, 0], [breaking, 1], [breaking + 420, 0]),
  ...scaleBoth('flash', [300, 0.3], [breaking, 0.9], [breaking + 300, 2.4, 'quadOut']),
  ...scaleBoth(
    'step',
    [0, 0],
    [breaking, 0],
    [breaking + 240, 1.7, 'quadOut'],
    [breaking + 460, 0.92, 'quadIn'],
    [breaking + 560, 1],
  ),
  ...popIn('title', breaking + 120),
  ...popIn('words', breaking + 320),
  track('confetti', 'y', [0, -500], [breaking, -400], [breaking + 900, -60, 'quadOut']),
];

/** Turns back and forth, more and more. */
const tremble = (name: string, from: number, to: number): TrackDesc => {
  // One turn for every full 45 ms, rounded down so that none comes after the end. From 260 to 500
  // there is room for five: -3 degrees at 305, 4 at 350, -5 at 395, 6 at 440 and -7 at 485. A span
  // under 45 gives no turns, just the first key at 0. Nothing turns it back at the end, so what
  // trembles keeps its last tilt.
  const turns = Array.from({ length: Math.floor((to - from) / 45) }, (_, i) => i);
  return track(
    name,
    'rotation',
    [from, 0],
    ...turns.map((i) => [from + (i + 1) * 45, (i % 2 ? 1 : -1) * (3 + i)] as const),
  );
};

/**
 * DanChange holds everything for both of its animations, so each has to hide what belongs to the
 * other: 'ani1' breaks the pieces and sets formerStep to alpha 0, while 'ani2' sets both pieces to
 * alpha 0 and fades formerStep out within 60 ms of breaking. Both end with rising, which moves
 * flash, step, title, words and confetti by name; a renamed picture would lose its track. A new
 * track that touches only one animation's pictures needs its counterpart in the other.
 */
export default scenes('BattleResult', {
  BattleRslt: fullScreen(
    {},
    usualStage(
      ...fighter(400),
      level(566),
      box(
        { centerX: 0, top: 664, width: 720, height: 384, touch: 'through' },
        image('Texture/panel_dark.png', { ...whole, touch: 'on' }),
        row({ var: 'normalRes_box', x: 92, y: 20, height: 156, space: 56 }),
        embed('BattleResult/BattleRsltBox', { var: 'boxView', x: 468, y: 18, ...chest }),
        box(
          { x: 24, y: 186, ...league, touch: 'through' },
          image('Texture/well_dark.png', { ...whole, touch: 'off' }),
          embed('BattleResult/BattleRsltDan', { var: 'danView', ...league }),
          label('', {
            var: 'danRequire_txt',
            x: 154,
            y: 116,
            width: 382,
            height: 40,
            size: 26,
            touch: 'off',
          }),
          row({ var: 'danRes_box', x: 544, y: 18, height: 184, scaleX: 0.74, scaleY: 0.74 }),
        ),
      ),
      button(
        'green',
        { var: 'normal_btn', centerX: -176, ...action },
        caption({ textKey: 'Reward_continue', size: 42 }),
      ),
      button(
        'yellow',
        { var: 'double_btn', centerX: 176, ...action },
        ...adOrTicket({ x: 24, centerY: -6, width: 56, height: 56 }),
        image('Texture/star.png', { right: 26, centerY: -8, width: 64, height: 64, touch: 'off' }),
        caption({ textKey: 'BattleRslt_double', left: 84, right: 92, size: 40 }),
      ),
    ),
  ),

  // The code lays the name over the middle of the stars.
  BattleRsltDan: part(
    { ...league, touch: 'off' },
    image('Dan/duanwei1.png', { var: 'danIcon_img', x: 12, y: 16, width: 138, height: 138 }),
    html('', { var: 'dan_txt', x: 154, y: 16, width: 382, height: 40, size: 28, align: 'left' }),
    box({ var: 'danstar_box', anchorX: 0.5, x: 345, y: 62, width: 200, height: star }),
  ),

  // Its place in the row is set from outside, so its picture moves within it.
  BattleRsltDanStar: {
    ...part(
      { width: star, height: star, touch: 'off' },
      image('Texture/rays.png', {
        name: 'light',
        ...middle,
        x: 22,
        y: 22,
        width: 170,
        height: 170,
        alpha: 0,
      }),
      image('Dan/star.png', { var: 'danStar_img', ...middle, x: 22, y: 22, width: star, height: star }),
    ),
    animations: [
      timeline(
        'addAni',
        ...scaleBoth('danStar_img', [0, 5], [260, 0.8, 'quadIn'], [360, 1.3, 'quadOut'], [480, 1]),
        track('danStar_img', 'rotation', [0, -140], [260, 0, 'quadIn']),
        track('danStar_img', 'alpha', [0, 0], [120, 1]),
        track('light', 'alpha', [0, 0], [250, 0], [300, 1], [900, 0]),
        track('light', 'rotation', [250, 0], [900, 60]),
      ),
    ],
  },

  BattleRsltBox: part(
    { ...chest, touch: 'through' },
    beams('chestEff_img', 190, 80, 62, { alpha: 0.8 }),
    image('Texture/ItemIcon/1004.png', { var: 'chestIcon_btn', x: 18, y: 0, width: 124, height: 124 }),
    box(
      { x: 2, y: 114, width: 124, height: 34, scaleX: 1.25, scaleY: 1.15, touch: 'off' },
      image('Texture/bar_back.png', whole),
      image('Texture/bar_fill_green.png', { var: 'chestPro_img', x: 6, y: 5, width: 112, height: 24 }),
    ),
  ),

  BattleRsltItem: part(
    { width: 130, height: 156 },
    image('Texture/ItemIcon/bg1.png', { var: 'itemBG_img', width: 130, height: 130 }),
    image('Texture/ItemIcon/666.png', {
      var: 'itemIcon_img',
      x: 13,
      y: 10,
      width: 104,
      height: 104,
      touch: 'off',
    }),
    careerTag({ x: 18, y: 10, width: 110, height: 30 }),
    label('', {
      var: 'text_level',
      x: 10,
      y: 88,
      width: 108,
      height: 32,
      size: 24,
      align: 'right',
      touch: 'off',
    }),
    label('', { var: 'itemNum_txt', x: 0, y: 114, width: 130, height: 42, size: 32, touch: 'off' }),
  ),

  BattleRsltRank: rankingScreen(
    { textKey: 'BattleRank_title' },
    'BattleResult/BattleRsltRankItem',
    { textKey: 'BattleRank_loot' },
    row(
      { var: 'btnGroup', centerX: 0, bottom: 4, height: 116, touch: 'through' },
      videoButton({ var: 'double_btn', width: 340, height: 116 }, { textKey: 'Reward_double', size: 40 }),
      button(
        'green',
        { var: 'BtnReward', width: 270, height: 116 },
        caption({ var: 'text_reward', textKey: 'Reward_get', size: 42 }),
      ),
    ),
  ),

  BattleRsltRankItem: rankingRow({
    bg: 'BattleRank/tiao4.png',
    medal: 'BattleRank/1.png',
    sign: 'BattleRank/kills.png',
    score: 'kill_txt',
    scoreWidth: 90,
  }),

  // After a win two ways on, after a loss two others: both pairs have the same places.
  BattleRsltRebirth: fullScreen(
    {},
    usualStage(
      ...fighter(480),
      // only after a loss: the second of ten wonders why
      label({
        var: 'text_rule',
        textKey: 'BattleResultRebirth_rule',
        centerX: 0,
        top: 190,
        width: 430,
        height: 44,
        size: 28,
        touch: 'off',
      }),
      level(664),
      box(
        { centerX: 0, top: 774, width: 560, height: 250, touch: 'through' },
        image('Texture/panel_dark.png', { ...whole, touch: 'on' }),
        heading('BossResult_reward', { centerX: 0, y: 12, width: 300, height: 46, size: 32 }),
        row({ var: 'normalRes_box', centerX: 0, y: 62, height: 156, space: 60, scaleX: 1.08, scaleY: 1.08 }),
      ),
      wayOn('blue', 'btn_toLobby', 'text_toLobby', '回主界面', -176),
      wayOn('yellow', 'btn_continue', 'text_continue', '继续试炼', 176),
      wayOn('green', 'btn_addFighting', 'text_addFighting', '提升战力', -176),
      wayOn('yellow', 'btn_again', 'text_again', '重新试炼', 176),
    ),
  ),

  // With a new rank the old badge trembles and breaks, and the new one stands in the light; with a step inside a rank
  // the badge stays, and its number grows. The light and its stars, whose middle is the box's, come from a figure of
  // their own.
  DanChange: {
    ...part(
      { ...wholeStage, touch: 'on' },
      image('Texture/dark.png', { ...whole, touch: 'on' }),
      image('Texture/dark.png', whole),
      box(
        { centerX: 0, centerY: 0, width: 750, height: 1100, touch: 'off' },
        image('Texture/confetti.png', { name: 'confetti', x: 5, y: -60, width: 740, height: 340 }),
        box({ var: 'box', ...badgePlace, width: 750, height: 750 }),
        box(
          { name: 'badge', ...badgePlace, width: 420, height: 420 },
          image('Dan/duanwei1.png', { var: 'danIcon_img', ...whole }),
          image('', { var: 'large', ...whole }),
        ),
        ...['piece0', 'piece1'].map((name) =>
          image('', { var: name, ...badgePlace, width: 340, height: 340 }),
        ),
        image('Texture/glow.png', { name: 'flash', ...badgePlace, width: 500, height: 500, alpha: 0 }),
        stepNumber('formerStep'),
        stepNumber('step'),
        jumpingTitle(110, 600, { textKey: 'DanChange_title', size: 54 }, '_yellow'),
        box(
          { name: 'words', ...middle, x: 375, y: 908, width: 700, height: 180 },
          html('', { var: 'danName', left: 0, right: 0, y: 0, height: 70, size: 56 }),
          box({
            var: 'stars',
            ...middle,
            x: 350,
            y: 126,
            width: 200,
            height: star,
            scaleX: 1.7,
            scaleY: 1.7,
          }),
        ),
      ),
    ),
    animations: [
      timeline(
        'ani1',
        ...['piece0', 'piece1'].flatMap((name, i) => {
          // The first piece goes left and the second right. They end 330 from the middle, at 45
          // and at 705.
          const way = i === 0 ? -1 : 1;
          // A piece pops in within 240 ms, swells to 1.14 and snaps back to 1 at the break. A
          // crack opens meanwhile: each piece shifts by 5 between 340 and 380, and by 12 at the
          // break. Then it flies outward for 700 ms, rising by 40 first and falling to 800, and
          // fades over the last 250. The keys are in order of time only while breaking is later
          // than 380, so an earlier break means moving the fixed ones as well.
          return [
            ...scaleBoth(
              name,
              [0, 0.5],
              [160, 1.08, 'quadOut'],
              [240, 1],
              [breaking - 40, 1.14],
              [breaking, 1],
            ),
            tremble(name, 260, breaking),
            track(
              name,
              'x',
              [0, 375],
              [340, 375],
              [380, 375 + way * 5],
              [breaking, 375 + way * 12],
              [breaking + 700, 375 + way * 330, 'quadOut'],
            ),
            track(
              name,
              'y',
              [breaking, 470],
              [breaking + 160, 430, 'quadOut'],
              [breaking + 700, 800, 'quadIn'],
            ),
            track(name, 'alpha', [0, 1], [breaking + 450, 1], [breaking + 700, 0]),
          ];
        }),
        ...popIn('badge', breaking),
        track('formerStep', 'alpha', [0, 0]),
        ...rising(),
      ),
      timeline(
        'ani2',
        track('piece0', 'alpha', [0, 0]),
        track('piece1', 'alpha', [0, 0]),
        ...scaleBoth(
          'badge',
          [0, 0.5],
          [160, 1.06, 'quadOut'],
          [240, 1],
          [breaking, 1.12],
          [breaking + 300, 1],
        ),
        tremble('formerStep', 260, breaking),
        ...scaleBoth('formerStep', [0, 0.5], [160, 1.1, 'quadOut'], [240, 1], [breaking, 1.3]),
        track('formerStep', 'alpha', [0, 1], [breaking, 1], [breaking + 60, 0]),
        ...rising(),
      ),
    ],
  },

  PlunderView: popup(
    {
      width: 660,
      height: 640,
      paper: 'violet',
      title: { textKey: 'BattleRank_loot' },
      ribbon: '_yellow',
      close: 'btn_close',
    },
    rays(560, 330, 230),
    image('BattleRank/loot.png', { centerX: 0, y: 86, width: 280, height: 280, touch: 'off' }),
    label({
      textKey: 'Plunder_words',
      left: 50,
      right: 50,
      y: 386,
      height: 60,
      size: 32,
      touch: 'off',
    }),
    button(
      'blue',
      { var: 'btn_get', left: 36, bottom: 46, width: 250, height: 104 },
      caption({ textKey: 'Reward_get', size: 38 }),
    ),
    videoButton(
      { var: 'btn_double', right: 36, bottom: 46, width: 316, height: 104 },
      { textKey: 'Reward_double', size: 38 },
    ),
  ),
});
