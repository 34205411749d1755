import type { NodeDesc } from '../../src/engine/ui/description';
import {
  box,
  column,
  fullScreen,
  html,
  image,
  label,
  list,
  middle,
  type Props,
  paint,
  part,
  pictureButton,
  scenes,
  slidingFill,
  timeline,
  track,
  whole,
} from './kit';

/** The base jumps under the finger that presses anywhere in this corner; the knob follows the finger. */
const joystick = box(
  { var: 'Joystick', left: 0, bottom: 0, width: 364, height: 520, touch: 'on' },
  image(
    'Battle/joystick.png',
    { var: 'Background', ...middle, x: 174, y: 350, width: 230, height: 230 },
    image('Battle/knob.png', {
      var: 'Handler',
      ...middle,
      x: 115,
      y: 115,
      width: 108,
      height: 108,
    }),
  ),
);

/** Where a skill's middle is, counted from the lower right corner of the screen. */
interface SkillPlace {
  x: number;
  y: number;
  size: number;
  frame: string;
}

const size = 112;
/** The attack lies under the thumb, the other skills around it. Below each is room for its name. */
const places: SkillPlace[] = [
  { x: 124, y: 116, size: 156, frame: 'frame_0' },
  { x: 322, y: 92, size, frame: 'frame1' },
  { x: 326, y: 256, size, frame: 'frame2' },
  { x: 204, y: 346, size, frame: 'frame3' },
  { x: 68, y: 346, size, frame: 'frame4' },
];
const group = { width: 390, height: 410 };

const skillSlot = (place: SkillPlace, index: number): NodeDesc[] => {
  const { size, frame } = place;
  const x = group.width - place.x;
  const y = group.height - place.y;
  const rim = size * 0.07;
  return [
    pictureButton(
      'Texture/SkillIcon/1.png',
      { var: `SkillBtn_${index}`, x: x - size / 2, y: y - size / 2, width: size, height: size },
      // What is left of the cool-down.
      box(
        { var: `mask_${index}`, ...whole, touch: 'off', visible: false },
        { kind: 'circle', var: `maskSprite_${index}`, radius: size / 2, color: '#3a2a78', alpha: 0.62 },
      ),
      image(`Battle/${index ? 'frame' : 'frame_main'}.png`, {
        var: frame,
        left: -rim,
        right: -rim,
        top: -rim,
        bottom: -rim,
      }),
    ),
    label('', {
      var: `skill${index}_name`,
      x: x - 66,
      y: y + size / 2,
      width: 132,
      height: 28,
      size: 23,
      touch: 'off',
    }),
  ];
};

const skills = box(
  { var: 'Joy_skill', right: 0, bottom: 0, ...group, touch: 'through' },
  ...places.flatMap(skillSlot),
);

const level = box(
  { var: 'Lv_Exp', left: 8, top: 4, width: 270, height: 72, touch: 'off' },
  image('Texture/bar_back.png', { x: 36, y: 17, width: 226, height: 38 }),
  slidingFill('ExpPro', 'blue', { x: 42, y: 23, width: 214, height: 26 }),
  label('0/20', { var: 'Exp', x: 76, y: 17, width: 174, height: 36, size: 23 }),
  image('Battle/level.png', { x: 0, y: 0, width: 72, height: 72 }),
  label('1', { var: 'Level', x: 10, y: 16, width: 52, height: 40, size: 30 }),
);

const counter = (name: string, icon: string): NodeDesc =>
  image(
    'Texture/badge.png',
    { width: 200, height: 44 },
    image(`Battle/${icon}.png`, { x: 6, centerY: -1, width: 40, height: 40 }),
    label('', { var: name, left: 48, right: 14, top: 2, bottom: 4, size: 24 }),
  );

const counters: NodeDesc = column(
  { var: 'kill_remain', right: 8, top: 8, width: 200, height: 96, space: 6, touch: 'off' },
  counter('Kill', 'skull'),
  counter('Remain', 'people'),
);

/** The latest lines; older ones have gone up out of view. */
const feed = { width: 452, line: 31, lines: 3 };
/** In one piece, which grows faint before an enemy while its parts come and go. */
const messages = box(
  {
    var: 'news',
    right: 0,
    top: 106,
    width: feed.width + 20,
    height: feed.line * feed.lines + 12,
    touch: 'off',
  },
  image('Battle/message.png', {
    var: 'image_MessageBg',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    touch: 'off',
  }),
  list('list_kilMessage', 'Battle/killMesageItem', {
    right: 0,
    top: 6,
    width: feed.width,
    height: feed.line * feed.lines,
    touch: 'off',
  }),
);

const task = { width: 312, height: 60 };
const tasks = list('list_task', 'Battle/TaskItem', {
  left: 8,
  top: 84,
  width: task.width,
  height: 3 * (task.height + 6),
  spaceY: 6,
  touch: 'off',
});

/** Its help stands beside it, clear of the skills on offer, and goes away with it. */
const bonus = pictureButton(
  'Battle/ad_hp.png',
  { var: 'BtnAd', right: 14, bottom: 416, width: 100, height: 100 },
  image('Texture/video.png', { name: 'adNormal', right: -8, bottom: -6, width: 46, height: 46 }),
  pictureButton('Battle/help.png', { var: 'BtnHelp', x: -106, y: 8, width: 88, height: 88 }),
  image('Texture/toast.png', {
    var: 'HelpBack',
    right: 214,
    y: 4,
    width: 510,
    height: 92,
    touch: 'off',
    visible: false,
  }),
  label('立即获得100%血量战斗结束补看视频', {
    var: 'HelpTxt',
    right: 235,
    y: 12,
    width: 468,
    height: 76,
    size: 26,
    wrap: true,
    touch: 'off',
    visible: false,
  }),
);

/** The names end beside the player's own hit points; seven Chinese characters fill a line. */
const offered = { size: 88, step: 92, names: 164, title: 36 };

/** Its name stands before it, and takes the touch for it. */
const offer = (index: number): NodeDesc[] => {
  const { size, step, names, title } = offered;
  const y = title + (index - 1) * step;
  const x = names + 12;
  return [
    image(
      'Texture/SkillIcon/1.png',
      { var: `SkillIcon_${index}`, x, y, width: size, height: size, touch: 'on' },
      box({ x: -x, width: x + size, height: size, touch: 'on' }),
    ),
    label('', {
      var: `SkillName_${index}`,
      x: 0,
      y: y + 8,
      width: names,
      height: size - 16,
      size: 23,
      align: 'right',
      wrap: true,
      touch: 'off',
    }),
  ];
};

/** Stands beside the hero, above the thumb that strikes, as the fight goes on. */
const choice = box(
  {
    var: 'SkillChoose',
    right: 22,
    bottom: 524,
    width: offered.names + 12 + offered.size,
    height: offered.title + offered.step * 2 + offered.size,
    touch: 'through',
    visible: false,
  },
  image('Battle/message.png', { x: -60, right: -10, top: -10, bottom: -14, touch: 'off' }),
  label({
    textKey: 'Battle_choose',
    right: 0,
    y: 0,
    width: 330,
    height: offered.title,
    size: 27,
    color: paint.gold,
    align: 'right',
    touch: 'off',
  }),
  ...[1, 2, 3].flatMap(offer),
);

/** A bar whose fill is cut off by the width of its mask. */
const hitPoints = (width: number, height: number, props: Props): NodeDesc =>
  image(
    'Battle/xuetiaodi.png',
    { width: width + 10, height: height + 10, ...props },
    box(
      { x: 5, y: 5, width, height },
      image('Texture/white.png', { var: 'HpMask', mask: true, width, height }),
      image('Battle/UI_hpBar2.png', { var: 'hp', width, height }),
    ),
  );

export default scenes('Battle', {
  BattleView: fullScreen(
    { back: '' },
    // The camera follows a finger that is drawn over the open middle of the screen.
    box({ var: 'JoystickRight', left: 0, right: 0, top: 110, bottom: 0, touch: 'on', visible: false }),
    joystick,
    skills,
    messages,
    level,
    counters,
    tasks,
    bonus,
    choice,
    // Above the toasts, which rise through the middle to 520.
    box({ var: 'drogonBox', centerX: 0, y: 425, width: 0, height: 0, touch: 'off' }),
  ),

  /**
   * The edges of the picture beat like a heart. Both of its knocks are one swell, and the fastest beats, 420 ms apart, never
   * let it go dark: it must not flicker.
   */
  Fear: fullScreen({
    back: '',
    animations: [
      timeline(
        'ani1',
        track('beat', 'alpha', [0, 0.4], [110, 1, 'quadOut'], [420, 0.4, 'sineInOut'], [800, 0]),
      ),
    ],
    behind: [image('Battle/fear.png', { name: 'beat', ...whole, touch: 'off', alpha: 0 })],
  }),

  // Its middle is where the game puts the view's lower edge.
  ArrowItem: part(
    { width: 100, height: 100, touch: 'off' },
    image('Battle/BOSSzhishi.png', { var: 'Icon', ...middle, x: 50, y: 100, width: 56, height: 56 }),
    // Turns about the icon's middle.
    image('Battle/Lvsezhizhen.png', {
      var: 'Arrow',
      anchorX: 1.5,
      anchorY: 0.5,
      x: 50,
      y: 100,
      width: 34,
      height: 34,
    }),
  ),

  // The game puts its lower edge at a fighter's chest; the bar stands over the head.
  HeroHp: part(
    { width: 230, height: 128, touch: 'off' },
    image('Battle/image_me.png', { var: 'me', x: 94, y: -42, width: 42, height: 42, visible: false }),
    image('Battle/image_mvp.png', { var: 'mvp', x: 91, y: -42, width: 48, height: 48, visible: false }),
    label('', { var: 'HeroName', x: 0, y: 0, width: 230, height: 30, size: 23 }),
    hitPoints(148, 22, { var: 'bar', ...middle, x: 115, y: 46 }),
    label('', { var: 'Hp', x: 43, y: 30, width: 144, height: 31, size: 23 }),
    label('', {
      var: 'Level',
      x: -34,
      y: 30,
      width: 68,
      height: 31,
      size: 23,
      color: paint.gold,
      align: 'right',
    }),
  ),

  BoxHp: part({ width: 110, height: 24, touch: 'off' }, hitPoints(100, 12, { height: 22 })),

  DropItemName: part(
    { width: 300, height: 40, touch: 'off' },
    html('', { var: 'html_name', x: 45, y: 0, width: 200, height: 40, size: 28 }),
  ),

  killMesageItem: part(
    { width: feed.width, height: feed.line, touch: 'off' },
    image('Battle/line.png', { left: 0, right: 0, top: -3, bottom: -3 }),
    html('', {
      var: 'html_killMes',
      y: 1,
      width: 444,
      height: 30,
      size: 22,
      align: 'right',
    }),
  ),

  TaskItem: part(
    { ...task, touch: 'off' },
    image('Battle/image_zuocerenwu1.png', { var: 'image_bg', ...whole }),
    label('', {
      var: 'text_name',
      x: 49,
      y: 2,
      width: 182,
      height: 54,
      size: 23,
      align: 'left',
      wrap: true,
    }),
    label('', {
      var: 'text_progress',
      right: 8,
      y: 2,
      width: 74,
      height: 54,
      size: 23,
      color: paint.gold,
      align: 'right',
    }),
  ),
});
