/*
 * Describes what a game of hide-and-seek shows over the stage: clock, announcements, the list of
 * players, a button to look back, and the result with its rewards. Most scenes are full-screen
 * layers of their own, and GhostUI embeds three of them by name. Rows and cells are separate
 * scenes that the lists refer to by path, so renaming a scene means changing these paths too.
 * Short messages fade out through their own timelines, while variants that share one place have to
 * be switched from outside.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  adIcon,
  box,
  button,
  caption,
  careerTag,
  embed,
  fitted,
  fullScreen,
  image,
  label,
  list,
  middle,
  type Props,
  paint,
  part,
  popIn,
  pulse,
  scaleBoth,
  scenes,
  timeline,
  track,
  usualStage,
  whole,
  wholeStage,
} from './kit';
import { framedPrize } from './Reward';
import { heroOnStage, levelBar } from './results';

/**
 * One small digit of the clock, which starts as a zero. The digits take 24 to 98 and 128 to 202 in
 * a plate 226 wide, with the colon between them, so 24 stays free on either side.
 */
const digit = (name: string, x: number): NodeDesc =>
  image('Ghost/_0.png', { var: name, x, y: 8, width: 36, height: 53 });

/** The last ten seconds jump out of the clock. */
const beat = (node: string) => [
  ...scaleBoth(node, [0, 1.7], [220, 0.94, 'quadOut'], [340, 1, 'quadInOut']),
  track(node, 'alpha', [0, 0.2], [120, 1]),
];

/**
 * Much wider than the plate behind the name, because a chat bubble reaches beyond that plate, up
 * to x 298.
 */
const miniRow = { width: 570, height: 46 };
const miniGap = 3;
/**
 * Room for ten rows, each counted with a gap: 10 * 49 = 490. The last gap isn't needed, so 3 stay
 * free at the end.
 */
const miniRows = { width: miniRow.width, height: 10 * (miniRow.height + miniGap) };
/**
 * Width of the dark strip behind a name. The name's width and the place of the star are derived
 * from it, so the three move together.
 */
const plate = 236;

/**
 * Picture and name for one condition of a player. Both kinds lie on the same spot and neither
 * starts hidden, so a row has to show one pair and hide the other or the names overlap. The name
 * runs from 54 to 226, which is 10 short of the plate's end.
 */
const state = (kind: 'alive' | 'die', color: string): NodeDesc[] => [
  image(`Ghost/mini_${kind}.png`, { var: `image_${kind}`, x: 4, y: -2, width: 46, height: 46 }),
  label('', {
    var: `text_${kind}`,
    x: 54,
    y: 0,
    width: plate - 64,
    height: 42,
    size: 23,
    align: 'left',
    color,
  }),
];

/**
 * Shared by the buttons below the result. With centres at -176 and 176 and a width of 330, a gap
 * of 22 stays between left and right.
 */
const action = { width: 330, height: 116, bottom: 10 } as const;
/**
 * Here words is the var of the caption and not its text, which comes from textKey. The buttons for
 * victory and defeat both stand at -176, so only one of them may be visible at a time.
 */
const leave = (name: string, words: string, textKey: string): NodeDesc =>
  button('green', { var: name, centerX: -176, ...action }, caption({ textKey, var: words, size: 42 }));

/**
 * The timeline of the clock changes only scale and alpha, so dBox, which starts hidden, must be
 * made visible separately. GhostAlarm does this itself: its visible track shows the ribbon at 0
 * and hides it at 2300, just as the fade ends. GhostTip works alike and ends at 1900. The spread
 * of look comes last in RewardItem so that a label can override the shared size; its two lines
 * meet at 112 + 36 = 148. GhostTip and GhostAlarm aren't embedded in GhostUI and have to be opened
 * on their own.
 */
export default scenes('Ghost', {
  // Its digits are pictures, so that they can be read at a glance.
  GhostTime: fullScreen(
    { back: '', animations: [timeline('ani1', ...beat('dBox'))] },
    image('Texture/badge.png', { centerX: 0, top: 2, width: 260, height: 42, touch: 'off' }),
    label({
      textKey: 'GhostUITimeTip',
      var: 'text_title',
      centerX: 0,
      top: 2,
      width: 236,
      height: 40,
      size: 24,
      touch: 'off',
    }),
    image(
      'Texture/toast.png',
      { var: 'mBox', centerX: 0, top: 46, width: 226, height: 72, touch: 'off' },
      digit('m10', 24),
      digit('m1', 62),
      label(':', { x: 98, y: 2, width: 30, height: 60, size: 48 }),
      digit('s10', 128),
      digit('s1', 166),
    ),
    box(
      { var: 'dBox', ...middle, x: 375, y: 122, width: 160, height: 150, touch: 'off', visible: false },
      image('Ghost/alarm.png', { centerX: 0, centerY: 0, width: 250, height: 190 }),
      image('Ghost/1.png', { var: 'd10', centerX: -37, y: 18, width: 78, height: 116 }),
      image('Ghost/0.png', { var: 'd1', centerX: 37, y: 18, width: 78, height: 116 }),
    ),
  ),

  GhostTip: fullScreen(
    {
      back: '',
      animations: [
        timeline(
          'ani1',
          track('image_tip', 'visible', [0, 1], [1900, 0, 'step']),
          ...popIn('image_tip'),
          track('image_tip', 'y', [0, 330], [1600, 330], [1900, 290, 'quadIn']),
          track('image_tip', 'alpha', [0, 0], [120, 1], [1600, 1], [1900, 0]),
        ),
      ],
    },
    box(
      { var: 'tip_place', width: 750, height: 660, touch: 'off' },
      image(
        'Ghost/image_duoqilai.png',
        {
          var: 'image_tip',
          ...middle,
          x: 375,
          y: 330,
          width: 640,
          height: 155,
          touch: 'off',
        },
        image(
          'Texture/toast.png',
          { centerX: 0, top: 116, width: 440, height: 68 },
          label('', { var: 'text_tip', left: 14, right: 14, top: 4, bottom: 8, size: 44 }),
        ),
      ),
    ),
    image(
      'Texture/toast.png',
      // below the feed and all announcements, above the player's name
      { var: 'kill_tip', right: 8, top: 374, width: 430, height: 64, touch: 'off' },
      label('', {
        var: 'text_name_1',
        x: 12,
        y: 4,
        width: 164,
        height: 52,
        size: 28,
        align: 'right',
        color: paint.gold,
      }),
      image('Ghost/caught.png', { centerX: 0, centerY: -3, width: 66, height: 66 }),
      label('', { var: 'text_name_2', x: 254, y: 4, width: 164, height: 52, size: 28, align: 'left' }),
    ),
  ),

  GhostAlarm: fullScreen(
    {
      back: '',
      animations: [
        timeline(
          'ani1',
          track('alarm', 'visible', [0, 1], [2300, 0, 'step']),
          ...popIn('alarm'),
          track('alarm', 'rotation', [0, -4], [90, 4], [180, -3], [270, 2], [360, 0]),
          track('alarm', 'alpha', [0, 0], [120, 1], [2000, 1], [2300, 0]),
        ),
      ],
    },
    image(
      'Texture/ribbon_red.png',
      { name: 'alarm', ...middle, x: 375, y: 452, width: 640, height: 124, touch: 'off', visible: false },
      label('', { var: 'text_alarm', left: 64, right: 64, top: 12, bottom: 30, size: 44, color: paint.gold }),
    ),
  ),

  // Calls whoever watches while the king comes to himself.
  BackLook: fullScreen(
    { back: '', animations: [timeline('ani1', ...pulse('btn_backLook', 1.14, 450, 2))] },
    button(
      'violet',
      { var: 'btn_backLook', ...middle, centerX: 0, bottom: 190, width: 290, height: 96 },
      image('Ghost/look.png', { x: 24, centerY: -6, width: 64, height: 64, touch: 'off' }),
      caption({ textKey: 'Ghost_back', left: 92, size: 32 }),
    ),
  ),

  GhostMiniList: fullScreen(
    { back: '' },
    // ends above the button of the chat
    box(
      { left: 8, top: 90, bottom: 556, touch: 'off' },
      fitted(
        { top: 34, ...miniRows },
        list('list_ghostMini', 'Ghost/GhostMiniItem', { ...miniRows, spaceY: miniGap }),
      ),
    ),
  ),

  GhostMiniItem: part(
    { ...miniRow, touch: 'off' },
    image('Ghost/image_di_cunhuo.png', { var: 'image_bg', width: plate, height: 46, alpha: 0.8 }),
    ...state('alive', paint.white),
    ...state('die', '#d9d6e6'),
    image('Texture/star.png', { var: 'self_img', x: plate - 20, y: -2, width: 34, height: 34 }),
    // over the name, as the room beside the list belongs to the game
    image(
      'Ghost/bubble.png',
      { var: 'image_chat', x: 44, y: -6, width: 254, height: 58, visible: false },
      label('', {
        var: 'text_chat',
        left: 28,
        right: 12,
        top: 5,
        bottom: 10,
        size: 22,
        color: paint.paper,
        stroke: 0,
      }),
    ),
  ),

  GhostRslt: fullScreen(
    {},
    usualStage(
      ...heroOnStage('Ghost/open_victory.png', 430),
      levelBar('Ghost/level.png', 'exp_mask', 600),
      image('Texture/panel_dark.png', { left: 16, right: 16, top: 706, bottom: 152, touch: 'on' }),
      label({
        textKey: 'BossResult_reward',
        centerX: 0,
        top: 722,
        width: 300,
        height: 50,
        size: 34,
        color: paint.gold,
      }),
      list('rewardList', 'Ghost/RewardItem', {
        left: 40,
        right: 40,
        top: 786,
        height: 190,
        direction: 'horizontal',
        spaceX: 14,
      }),
      leave('btn_win', 'text_btnWin', 'GhostResult_btnWin'),
      leave('btn_lose', 'text_btnLose', 'GhostResult_btnLose'),
      button(
        'yellow',
        { var: 'double_btn', centerX: 176, ...action },
        adIcon({ x: 26, centerY: -6, width: 58, height: 58 }),
        caption({ textKey: 'Reward_double', left: 88, size: 40 }),
      ),
    ),
  ),

  RewardItem: part(
    { width: 156, height: 184 },
    ...framedPrize,
    careerTag({ x: 20, y: 14, width: 122, height: 30 }),
    ...(
      [
        ['lv_txt', { x: 14, y: 112, align: 'right', size: 24 }],
        ['num_txt', { x: 14, y: 148, size: 30 }],
      ] satisfies [string, Props][]
    ).map(([name, look]) => label('', { var: name, width: 128, height: 36, touch: 'off', ...look })),
  ),

  /** All that lies over a game of hide-and-seek. */
  GhostUI: part(
    wholeStage,
    ...['GhostTime', 'GhostMiniList', 'BackLook'].map((name) => embed(`Ghost/${name}`, whole)),
  ),
});
