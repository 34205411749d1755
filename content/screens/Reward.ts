import type { NodeDesc, TimelineDesc } from '../../src/engine/ui/description';
import {
  adIcon,
  attributeRow,
  box,
  button,
  caption,
  friend,
  fullScreen,
  html,
  image,
  label,
  lightLine,
  list,
  middle,
  type Props,
  paint,
  part,
  popIn,
  popup,
  pulse,
  scaleBoth,
  scenes,
  type Title,
  timeline,
  titleRibbon,
  track,
  turningRays,
  videoButton,
  whole,
} from './kit';

const stage = { width: 750, height: 1100 };

/** Prizes stand in the dark, without a window around them: a ghost cheers over the title and paper rains. */
export const prizeStage = (title: Title, animations: TimelineDesc[], ...children: NodeDesc[]) =>
  fullScreen(
    {
      back: '',
      behind: [image('Texture/dark.png', { ...whole, touch: 'on' })],
      animations,
    },
    box(
      { name: 'window', centerX: 0, centerY: 36, ...stage, touch: 'through' },
      image('Texture/confetti.png', { x: 15, y: -20, width: 720, height: 338, touch: 'off' }),
      ...children,
      friend('cheer', 190, { x: 280, y: -24 }),
      titleRibbon(title, { y: 112, width: 520 }, '_yellow'),
    ),
  );

/** A prize can be taken as it is, or several times over after a video. */
export const claims: NodeDesc[] = [
  button(
    'yellow',
    { var: 'btnDouble', x: 376, y: 930, width: 334, height: 112 },
    adIcon({ x: 26, centerY: -6, width: 56, height: 56 }),
    caption('领取', { textKey: 'Reward_get', left: 88, right: 112, size: 40 }),
    image('Reward/3.png', { var: 'rate_img', right: 12, top: 14, width: 104, height: 72, touch: 'off' }),
  ),
  button(
    'blue',
    { var: 'btnContinue', x: 40, y: 930, width: 314, height: 112 },
    caption('领取', { textKey: 'Reward_get', size: 40 }),
  ),
];

/** The icon keeps its own size: the code scales it to the frame. */
export const framedPrize: NodeDesc[] = [
  image('Texture/ItemIcon/bg1.png', { var: 'quality_bg', x: 8, y: 8, width: 140, height: 140 }),
  image('Texture/ItemIcon/10001.png', { var: 'itemIcon', ...middle, x: 78, y: 74, touch: 'off' }),
  image('Texture/ItemIcon/fragIcon.png', {
    var: 'frag_img',
    x: -2,
    y: 0,
    width: 50,
    height: 50,
    touch: 'off',
  }),
];

const glow = (size: number, x: number, y: number, props: Props = {}) =>
  image('Texture/glow.png', { ...middle, x, y, width: size, height: size, touch: 'off', ...props });

const chest = { ...middle, x: 200, y: 210, width: 260, height: 260 };

/** What jumps out of the chest as it opens: where to, and how high. */
const loot = [
  { thing: 'coin', to: 10, high: 60 },
  { thing: 'gem', to: 120, high: 0 },
  { thing: 'coin', to: 270, high: 10 },
  { thing: 'gem', to: 392, high: 70 },
].map((piece, i) => ({ ...piece, name: `loot${i}`, at: 840 + i * 50 }));
const lootFlies = loot.flatMap(({ name, to, high, at }) => [
  track(name, 'x', [0, 200], [at, 200], [at + 420, to]),
  track(name, 'y', [0, 190], [at, 190], [at + 220, high, 'quadOut'], [at + 420, high + 60, 'quadIn']),
  track(name, 'alpha', [0, 0], [at, 0], [at + 40, 1], [at + 330, 1], [at + 420, 0]),
  track(name, 'rotation', [0, 0], [at, 0], [at + 420, to - 200]),
]);

const claimNames = ['btnContinue', 'btnDouble'];

/** Something comes up from below to its place. */
const rise = (name: string, y: number, at: number) => [
  track(name, 'alpha', [0, 0], [at, 0], [at + 160, 1]),
  track(name, 'y', [0, y + 50], [at, y + 50], [at + 220, y - 6, 'quadOut'], [at + 300, y, 'quadInOut']),
];

const weapon = (name: string, size: number, x: number, y: number) =>
  image('Texture/ItemIcon/10001.png', { var: name, ...middle, x, y, width: size, height: size });

export default scenes('Reward', {
  RewardUI: prizeStage(
    { text: '恭喜获得', textKey: 'Reward_title' },
    [
      // The chest jumps in, rattles, throws off its lid and shines.
      timeline(
        'ani1',
        ...popIn('aniBox'),
        track(
          'lid',
          'rotation',
          [0, 0],
          [400, 0],
          [470, 5],
          [540, -6],
          [610, 6],
          [680, -7],
          [750, 8],
          [820, 0],
          [1150, 60, 'quadOut'],
        ),
        track('lid', 'y', [0, 210], [820, 210], [1080, -40, 'quadOut'], [1250, 0, 'quadIn']),
        track('lid', 'x', [0, 200], [820, 200], [1250, 330]),
        track('lid', 'alpha', [0, 1], [1000, 1], [1220, 0]),
        track('body', 'scaleY', [0, 1], [760, 1], [830, 0.86, 'quadOut'], [960, 1.08], [1100, 1, 'quadOut']),
        track('flash', 'alpha', [0, 0], [800, 0], [920, 1], [1400, 0.2]),
        ...scaleBoth('flash', [0, 0.4], [800, 0.4], [1200, 1.5, 'quadOut'], [1400, 1.7]),
        ...lootFlies,
      ),
    ],
    turningRays('effect', 820, 375, 450),
    box(
      { var: 'aniBox', ...middle, x: 375, y: 470, width: 400, height: 400 },
      image('Reward/1003.png', { var: 'box_icon', name: 'body', ...chest }),
      glow(420, 200, 190, { name: 'flash', alpha: 0 }),
      ...loot.map(({ thing, name }) =>
        image(`Texture/${thing}.png`, { name, ...middle, x: 200, y: 190, width: 72, height: 72, alpha: 0 }),
      ),
      image('Reward/1003_mask.png', { var: 'box_mask', name: 'lid', ...chest }),
    ),
    list('rewardList', 'Reward/RewardItem', {
      x: 30,
      y: 290,
      width: 690,
      height: 392,
      spaceX: 22,
      spaceY: 16,
    }),
    image('', {
      var: 'model_img',
      centerX: 0,
      y: 220,
      width: 520,
      height: 520,
      touch: 'off',
      visible: false,
    }),
    box(
      { var: 'AdBtnGroup', x: 0, y: 730, width: 750, height: 240, touch: 'through' },
      videoButton(
        { var: 'double_btn', centerX: 0, y: 0, width: 380, height: 116 },
        { text: '双倍领取', textKey: 'Reward_double' },
      ),
      button(
        'blue',
        { var: 'normal_btn', centerX: 0, y: 136, width: 300 },
        caption('领取', { textKey: 'Reward_get', size: 36 }),
      ),
    ),
    button(
      'green',
      { var: 'continue_btn', centerX: 0, y: 770, width: 360, height: 112 },
      caption('继续', { textKey: 'Reward_continue', size: 42 }),
    ),
  ),

  RewardItem: part(
    { width: 156, height: 184 },
    ...framedPrize,
    image('Texture/ItemIcon/lockIcon.png', {
      var: 'lock_img',
      x: 108,
      y: 0,
      width: 50,
      height: 50,
      touch: 'off',
    }),
    image('Reward/quality_1.png', {
      var: 'image_quality',
      x: 22,
      y: -8,
      width: 112,
      height: 36,
      touch: 'off',
    }),
    label('', {
      var: 'career_txt',
      x: 17,
      y: 14,
      width: 122,
      height: 30,
      size: 23,
      align: 'left',
      ...lightLine,
      touch: 'off',
    }),
    label('', {
      var: 'lv_txt',
      x: 14,
      y: 112,
      width: 124,
      height: 30,
      size: 23,
      align: 'right',
      touch: 'off',
    }),
    label('', { var: 'num_txt', x: 0, y: 138, width: 156, height: 44, size: 35, touch: 'off' }),
  ),

  NewWeaponReward: prizeStage(
    { text: '新武器！', textKey: 'NewWeapon_title' },
    [
      // Two old weapons cross in a flash …
      timeline(
        'ani1',
        track('equip_1', 'x', [0, 110], [340, 90, 'quadOut'], [580, 375, 'quadIn']),
        track('equip_2', 'x', [0, 640], [340, 660, 'quadOut'], [580, 375, 'quadIn']),
        track('equip_1', 'alpha', [0, 0], [160, 1], [580, 1], [600, 0]),
        track('equip_2', 'alpha', [0, 0], [160, 1], [580, 1], [600, 0]),
        track('equip_1', 'rotation', [0, -20], [340, -30], [580, 20]),
        track('equip_2', 'rotation', [0, -70], [340, -60], [580, -110]),
        track('flash', 'alpha', [0, 0], [560, 0], [620, 1]),
        ...scaleBoth('flash', [0, 0.3], [560, 0.3], [620, 1]),
        ...claimNames.map((name) => track(name, 'alpha', [0, 0])),
      ),
      // … from which the new one jumps, and then what it is worth.
      timeline(
        'ani2',
        track('flash', 'alpha', [0, 1], [100, 1], [460, 0]),
        ...scaleBoth('flash', [0, 1], [280, 1.8, 'quadOut']),
        ...popIn('ImgWeapon'),
        ...rise('result', 590, 160),
        ...claimNames.flatMap((name) => rise(name, 930, 320)),
      ),
    ],
    turningRays('light', 760, 375, 410),
    image('', { var: 'ImgWeapon', ...middle, x: 375, y: 404, width: 460, height: 460, touch: 'off' }),
    weapon('equip_1', 190, 90, 410),
    weapon('equip_2', 190, 660, 410),
    glow(460, 375, 410, { name: 'flash', alpha: 0 }),
    box(
      { var: 'result', x: 40, y: 590, width: 670, height: 310, touch: 'through' },
      image('Texture/panel_violet.png', whole),
      label('', { var: 'PropName', x: 34, y: 24, width: 350, height: 54, size: 40, align: 'left' }),
      label('', {
        var: 'career_txt',
        x: 34,
        y: 78,
        width: 250,
        height: 34,
        size: 26,
        align: 'left',
        color: paint.gold,
      }),
      label('', {
        var: 'zhandouli',
        x: 384,
        y: 22,
        width: 250,
        height: 32,
        size: 24,
        align: 'right',
        color: paint.gold,
      }),
      label('0', { var: 'zhandouli_num', x: 384, y: 54, width: 250, height: 56, size: 48, align: 'right' }),
      image('Texture/well_dark.png', { x: 26, y: 122, width: 618, height: 90, touch: 'off' }),
      list('list', attributeRow(290), {
        x: 42,
        y: 128,
        width: 590,
        height: 78,
        columns: 2,
        spaceX: 10,
        spaceY: 2,
      }),
      image('Texture/gem.png', { x: 232, y: 220, width: 66, height: 66, touch: 'off' }),
      label('20', { var: 'RewardNum', x: 312, y: 224, width: 170, height: 56, size: 46, align: 'left' }),
    ),
    ...claims,
  ),

  // What the box holds stands small beside what an ad makes of it.
  CompoundUpGrade: popup(
    {
      width: 660,
      height: 880,
      paper: 'violet',
      title: { text: '武器升级', textKey: 'CompoundUp_title' },
      ribbon: '_yellow',
      animations: [
        timeline(
          'ani1',
          ...pulse('ImgWeapon_3', 1.1, 1200),
          track('arrow', 'x', [0, 320], [400, 340, 'sineInOut'], [800, 320, 'sineInOut'], [1200, 320]),
          track('ImgWeapon_2', 'rotation', [0, 0], [200, -8], [400, 8], [600, 0], [1200, 0]),
        ),
      ],
    },
    turningRays('light', 560, 330, 262),
    glow(380, 330, 262),
    weapon('ImgWeapon_3', 260, 330, 250),
    label('', { var: 'weaponName_3', centerX: 0, y: 396, width: 480, height: 56, size: 44 }),
    html('', { var: 'DecText', centerX: 0, y: 458, width: 500, height: 44, size: 30 }),
    image('Texture/well_dark.png', { x: 40, y: 520, width: 580, height: 180 }),
    weapon('ImgWeapon_1', 112, 180, 588),
    label('', { var: 'weaponName_1', x: 70, y: 648, width: 220, height: 38, size: 26 }),
    image('Texture/arrow_up.png', {
      name: 'arrow',
      ...middle,
      x: 320,
      y: 596,
      width: 72,
      height: 72,
      rotation: 90,
    }),
    weapon('ImgWeapon_2', 124, 480, 584),
    label('', { var: 'weaponName_2', x: 370, y: 648, width: 220, height: 38, size: 26, color: paint.gold }),
    button(
      'blue',
      { var: 'btnContinue', left: 40, bottom: 46, width: 250, height: 104 },
      caption('不用了', { textKey: 'CompoundUp_keep', size: 34 }),
    ),
    videoButton(
      { var: 'btnUp', right: 40, bottom: 46, width: 316, height: 104 },
      { text: '升级', textKey: 'CompoundUp_up' },
    ),
  ),

  VideoBoxView: popup(
    {
      width: 620,
      height: 800,
      paper: 'violet',
      title: { text: '视频宝箱', textKey: 'VideoBox_title' },
      ribbon: '_yellow',
      close: 'btnClose',
      behind: [friend('point', 230, { x: 194, y: -176 })],
      animations: [timeline('ani1', ...popIn('prize'), ...popIn('words', 140))],
    },
    turningRays('light', 600, 310, 300),
    box(
      { name: 'prize', ...middle, x: 310, y: 300, width: 280, height: 280 },
      image('Texture/ItemIcon/bg1.png', { var: 'weaponBg', ...whole }),
      image('Texture/ItemIcon/10001.png', {
        var: 'ImgWeapon',
        x: 30,
        y: 26,
        width: 220,
        height: 220,
        touch: 'on',
      }),
    ),
    box(
      { name: 'words', ...middle, x: 310, y: 520, width: 540, height: 120, touch: 'off' },
      label('', { var: 'weaponName', left: 0, right: 0, y: 0, height: 60, size: 46 }),
      html('', { var: 'DecText', centerX: 0, y: 68, width: 500, height: 44, size: 30 }),
    ),
    videoButton(
      { var: 'btnGetReward', centerX: 0, bottom: 50, width: 360 },
      { text: '领取', textKey: 'Reward_get' },
    ),
  ),
});
