/*
 * Describes, as plain data, the windows in which prizes are shown: trees of nodes, and timelines
 * that move those nodes. A track finds its node by a string that matches the node's `name` or
 * `var`, so renaming one side alone leaves the motion without a target. `prizeLight` puts rays,
 * halo, flash and stars into a tree and `burst` moves those same nodes, which is why both must be
 * given the same `rays` name. `prizeStage` wraps them in the dark ground, confetti, ghost and
 * title. Several positions stand both in a node and in its tracks, and have to agree.
 */
import type { NodeDesc, TimelineDesc, TrackDesc } from '../../src/engine/ui/description';
import {
  adIcon,
  attributeRow,
  beams,
  box,
  button,
  caption,
  careerTag,
  friend,
  fullScreen,
  html,
  image,
  label,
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
  usualStage,
  videoButton,
  whole,
} from './kit';

/**
 * Children given to `prizeStage` sit in a box of this size, so their x and y count from its corner
 * and 375 is its middle, the same as `place.x`. The 'prizes' box of RewardUI is 750 wide and
 * `place.y * 2` = 840 high; centred on `place` it spans the stage from y 0 to 840, so coordinates
 * inside it mean the same as outside.
 */
const stage = { width: 750, height: 1100 };

/**
 * Because `props` is spread last, a caller can override position, size or touch as well as add a
 * `var` or an `alpha`. Touch is off since a glow is far larger than what it lights: the halo of
 * 980 is wider than the stage of 750. The flash is made with alpha 0 and stays unseen until a
 * track raises it.
 */
const glow = (size: number, x: number, y: number, props: Props = {}) =>
  image('Texture/glow.png', { ...middle, x, y, width: size, height: size, touch: 'off', ...props });

/** Where a prize stands. */
const place = { x: 375, y: 420 };

/** Stars fly out when a prize appears: to where, and how large. */
const stars = Array.from({ length: 14 }, (_, i) => {
  // Star 0 points straight up, since x takes the sine and y subtracts the cosine on a screen where
  // y grows downwards. Each further star turns clockwise by 360 / 14, about 25.7 degrees, so star
  // 7 points straight down. The 14 must equal the array's length, or the ring would have a gap or
  // overlap itself.
  const angle = (i * 2 * Math.PI) / 14;
  // Three distances take turns, which makes the ring ragged. Star 0 reaches 350 and lands at (375,
  // 70); star 7 has 7 % 3 = 1, reaches 250 and lands at (375, 670). The count matters at the seam:
  // star 13 reaches 250 beside the 350 of star 0, while with 13 stars two of 350 would stand side
  // by side. The `!` holds because `i % 3` stays within the three entries.
  const reach = [350, 250, 310][i % 3]!;
  // The name ties things together: `prizeLight` makes a node with it, while `burst` and the
  // 'gather' timeline move that node. x and y are the outer end of the flight: `burst` runs from
  // `place` to them and then lets the star sink 130 further as it fades, and 'gather' runs from
  // them inwards to `place`. Size takes the same turns as reach, so the farthest stars are the
  // largest: 350 goes with 52, 310 with 42, 250 with 34.
  return {
    name: `star${i}`,
    x: place.x + Math.sin(angle) * reach,
    y: place.y - Math.cos(angle) * reach,
    size: [52, 34, 42][i % 3]!,
  };
});

/** What shines behind a prize. The code gives `halo` and the rays the colour of its quality. */
export const prizeLight = (rays: string): NodeDesc[] => [
  glow(980, place.x, place.y, { var: 'halo', skin: 'Reward/glow.png' }),
  beams(rays, 940, place.x, place.y, { skin: 'Reward/beams.png', alpha: 0.5 }),
  glow(420, place.x, place.y, { name: 'flash', alpha: 0 }),
  ...stars.map(({ name, size }) =>
    image('Texture/star.png', {
      name,
      ...middle,
      ...place,
      width: size,
      height: size,
      alpha: 0,
      touch: 'off',
    }),
  ),
];

/** A prize appears: a flash, flying stars, falling paper, and a ghost who jumps for joy. */
export const burst = (rays: string): TrackDesc[] => [
  ...scaleBoth(rays, [0, 0.3], [320, 1.1, 'quadOut'], [520, 1, 'quadInOut']),
  track('flash', 'alpha', [0, 1], [120, 1], [460, 0]),
  ...scaleBoth('flash', [0, 0.8], [300, 2.6, 'quadOut']),
  ...scaleBoth('halo', [0, 0.3], [220, 1.2, 'quadOut'], [480, 1, 'quadInOut']),
  ...stars.flatMap(({ name, x, y }, i) => [
    track(name, 'x', [0, place.x], [520, x, 'quadOut']),
    track(name, 'y', [0, place.y], [520, y, 'quadOut'], [1100, y + 130, 'quadIn']),
    track(name, 'rotation', [0, 0], [1100, i % 2 ? 300 : -300]),
    track(name, 'alpha', [0, 1], [600, 1], [1100, 0]),
  ]),
  track('confetti', 'y', [0, -300], [900, -20, 'quadOut']),
  track(
    'cheer',
    'y',
    [0, -24],
    [170, -84, 'quadOut'],
    [340, -24, 'quadIn'],
    [470, -56, 'quadOut'],
    [600, -24, 'quadIn'],
  ),
];

/** Prizes stand in the dark, without a window around them: a ghost cheers over the title and paper rains. */
export const prizeStage = (title: Title, animations: TimelineDesc[], ...children: NodeDesc[]) =>
  fullScreen(
    {
      back: '',
      behind: [image('Texture/dark.png', { ...whole, touch: 'on' }), image('Texture/dark.png', whole)],
      animations,
    },
    usualStage(
      box(
        { name: 'window', centerX: 0, centerY: 36, ...stage, touch: 'through' },
        image('Texture/confetti.png', {
          name: 'confetti',
          x: 15,
          y: -20,
          width: 720,
          height: 338,
          touch: 'off',
        }),
        ...children,
        friend('cheer', 190, { name: 'cheer', x: 280, y: -24 }),
        titleRibbon(title, { y: 112, width: 520 }, '_yellow'),
      ),
    ),
  );

/** A prize can be taken as it is, or several times over after a video. */
export const claims: NodeDesc[] = [
  button(
    'yellow',
    { var: 'btnDouble', x: 376, y: 930, width: 334, height: 112 },
    adIcon({ x: 26, centerY: -6, width: 56, height: 56 }),
    caption({ textKey: 'Reward_get', left: 88, right: 112, size: 40 }),
    image('Reward/3.png', { var: 'rate_img', right: 12, top: 14, width: 104, height: 72, touch: 'off' }),
  ),
  button(
    'blue',
    { var: 'btnContinue', x: 40, y: 930, width: 314, height: 112 },
    caption({ textKey: 'Reward_get', size: 40 }),
  ),
];

/**
 * Order matters: the ground comes first, the picture over it, the fragment mark last, and
 * RewardItem spreads these before its own nodes, so its lock and texts lie above. The numbers fit
 * a cell 156 wide: the ground of 140 starts at 8 and leaves 8 on the other side, and the picture
 * is centred at x 78 but at y 74, 4 above the middle of the ground.
 */
export const framedPrize: NodeDesc[] = [
  image('Texture/ItemIcon/bg1.png', { var: 'quality_bg', x: 8, y: 8, width: 140, height: 140 }),
  image('Texture/ItemIcon/10001.png', {
    var: 'itemIcon',
    ...middle,
    x: 78,
    y: 74,
    width: 135,
    height: 135,
    touch: 'off',
  }),
  image('Texture/ItemIcon/fragIcon.png', {
    var: 'frag_img',
    x: -2,
    y: 0,
    width: 50,
    height: 50,
    touch: 'off',
  }),
];

/**
 * Body and lid share this one rectangle, so their two pictures line up as a closed chest. The loot
 * stands between them in the tree, and so comes out behind the lid and in front of the body. The
 * lid's tracks in 'ani1' start at x 200 and y 210, the values here; if the chest is moved without
 * them, the lid jumps away from the body when the timeline starts.
 */
const chest = { ...middle, x: 200, y: 210, width: 340, height: 340 };

/** What jumps out of the chest as it opens: where to, and how high. */
const loot = [
  { thing: 'coin', to: 10, high: 60 },
  { thing: 'gem', to: 120, high: 0 },
  { thing: 'coin', to: 270, high: 10 },
  { thing: 'gem', to: 392, high: 70 },
].map((piece, i) => ({ ...piece, name: `loot${i}`, at: 840 + i * 50 }));
/**
 * Each track repeats its first value at `at`, so a piece waits unseen until its turn; without that
 * key it would creep from time 0. The first leaves at 840, just after the lid starts to lift at
 * 820. For the second, `at` is 890: it is fully visible by 930, peaks at 1110, and by 1310 has
 * dropped 60 and faded out. `high` is a y, so a smaller number flies higher. The turn is `to -
 * 200`, so its sign follows the side: 10 gives -190, 392 gives 192.
 */
const lootFlies = loot.flatMap(({ name, to, high, at }) => [
  track(name, 'x', [0, 200], [at, 200], [at + 420, to]),
  track(name, 'y', [0, 190], [at, 190], [at + 220, high, 'quadOut'], [at + 420, high + 60, 'quadIn']),
  track(name, 'alpha', [0, 0], [at, 0], [at + 40, 1], [at + 330, 1], [at + 420, 0]),
  track(name, 'rotation', [0, 0], [at, 0], [at + 420, to - 200]),
]);

/**
 * These are the vars of the two buttons in `claims`. In NewWeaponReward 'ani1' holds both at alpha
 * 0 while the old weapons cross, and 'ani2' brings them up with `rise`. The 930 passed there has
 * to equal their y in `claims`, because the last key of `rise` decides where they come to rest.
 * With `at` 320 a button starts at 980, overshoots to 924 at 540 and settles at 620.
 */
const claimNames = ['btnContinue', 'btnDouble'];

/** Something comes up from below to its place. */
const rise = (name: string, y: number, at: number) => [
  track(name, 'alpha', [0, 0], [at, 0], [at + 160, 1]),
  track(name, 'y', [0, y + 50], [at, y + 50], [at + 220, y - 6, 'quadOut'], [at + 300, y, 'quadInOut']),
];

/**
 * The string becomes the node's `var`, which the tracks use to reach it. The tracks of equip_1 and
 * equip_2 bring x to 375, the x of `place`, so the two meet where the new weapon appears; y has no
 * track and keeps the value given here.
 */
const weapon = (name: string, size: number, x: number, y: number) =>
  image('Texture/ItemIcon/10001.png', { var: name, ...middle, x, y, width: size, height: size });

/**
 * Timelines hand over to each other, so the last keys of one have to suit the first keys of the
 * next. 'gather' ends with the halo at 0.3, where `burst` takes it up in 'appear', and holds the
 * rays and prizes at scale 0 so that nothing shows early. In 'rest' the prizes go from y 420 to
 * 408 and back, so it can repeat without a jump. The arrow and ImgWeapon_2 of CompoundUpGrade have
 * idle keys up to 1200 to last as long as the pulse beside them. In RewardUI, AdBtnGroup and
 * continue_btn overlap, so they cannot both be shown.
 */
export default scenes('Reward', {
  RewardUI: prizeStage(
    { textKey: 'Reward_title', var: 'titleText' },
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
        track('gleam', 'alpha', [0, 0], [800, 0], [920, 1], [1400, 0.2]),
        ...scaleBoth('gleam', [0, 0.4], [800, 0.4], [1200, 1.5, 'quadOut'], [1400, 1.7]),
        ...lootFlies,
      ),
      // Without a chest stars gather where the prize will be, and a spark there grows and trembles.
      timeline(
        'gather',
        ...stars.flatMap(({ name, x, y }, i) => [
          track(name, 'x', [0, x], [i * 12, x], [420, place.x, 'quadIn']),
          track(name, 'y', [0, y], [i * 12, y], [420, place.y, 'quadIn']),
          track(name, 'alpha', [0, 0], [160, 1], [420, 1]),
        ]),
        track('flash', 'alpha', [0, 0], [100, 1]),
        ...scaleBoth(
          'flash',
          [0, 0],
          [110, 0.3],
          [170, 0.2],
          [250, 0.5],
          [310, 0.36],
          [400, 0.8],
          [460, 0.5],
        ),
        ...scaleBoth('halo', [0, 0], [460, 0.3]),
        ...scaleBoth('effect', [0, 0]),
        ...scaleBoth('prizes', [0, 0]),
        track('AdBtnGroup', 'alpha', [0, 0], [460, 1]),
        track('confetti', 'y', [0, -400]),
        track('prizeName', 'alpha', [0, 0]),
      ),
      timeline(
        'appear',
        ...burst('effect'),
        ...scaleBoth(
          'prizes',
          [0, 0.3],
          [240, 1.12, 'quadOut'],
          [360, 0.96, 'quadInOut'],
          [460, 1, 'quadOut'],
        ),
        track('prizeName', 'alpha', [0, 0], [200, 0], [360, 1]),
      ),
      timeline(
        'rest',
        track('prizes', 'y', [0, place.y], [1200, place.y - 12, 'sineInOut'], [2400, place.y, 'sineInOut']),
        ...pulse('halo', 1.08, 2400),
      ),
    ],
    ...prizeLight('effect'),
    box(
      { var: 'aniBox', ...middle, x: 375, y: 470, width: 400, height: 400 },
      image('Reward/1003.png', { var: 'box_icon', name: 'body', ...chest }),
      glow(420, 200, 190, { name: 'gleam', alpha: 0 }),
      ...loot.map(({ thing, name }) =>
        image(`Texture/${thing}.png`, { name, ...middle, x: 200, y: 190, width: 72, height: 72, alpha: 0 }),
      ),
      image('Reward/1003_mask.png', { var: 'box_mask', name: 'lid', ...chest }),
    ),
    box(
      { name: 'prizes', ...middle, ...place, width: 750, height: place.y * 2, touch: 'through' },
      list('rewardList', 'Reward/RewardItem', {
        x: 30,
        y: 290,
        width: 690,
        height: 432,
        spaceX: 22,
        spaceY: 16,
      }),
      image('', {
        var: 'model_img',
        centerX: 0,
        y: 130,
        width: 520,
        height: 520,
        touch: 'off',
        visible: false,
      }),
    ),
    label('', { var: 'prizeName', centerX: 0, y: 644, width: 640, height: 60, size: 44, touch: 'off' }),
    box(
      { var: 'AdBtnGroup', x: 0, y: 730, width: 750, height: 240, touch: 'through' },
      videoButton(
        { var: 'double_btn', centerX: 0, y: 0, width: 380, height: 116 },
        { textKey: 'Reward_double' },
      ),
      button(
        'blue',
        { var: 'normal_btn', centerX: 0, y: 136, width: 300 },
        caption({ textKey: 'Reward_get', size: 36 }),
      ),
    ),
    button(
      'green',
      { var: 'continue_btn', centerX: 0, y: 770, width: 360, height: 112 },
      caption({ textKey: 'Reward_continue', size: 42 }),
    ),
  ),

  RewardItem: part(
    { width: 156, height: 184 },
    ...framedPrize,
    // a finer picture of the same, for prizes that are shown large
    image('', { var: 'large', ...middle, x: 78, y: 74, width: 146, height: 146, touch: 'off' }),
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
    careerTag({ x: 20, y: 14, width: 122, height: 30 }),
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
    { textKey: 'NewWeapon_title' },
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
        ...scaleBoth('halo', [0, 0], [560, 0]),
        ...scaleBoth('light', [0, 0], [560, 0]),
        track('confetti', 'y', [0, -400]),
      ),
      // … from which the new one jumps, and then what it is worth.
      timeline(
        'ani2',
        ...burst('light'),
        ...popIn('ImgWeapon'),
        ...rise('result', 590, 160),
        ...claimNames.flatMap((name) => rise(name, 930, 320)),
      ),
    ],
    ...prizeLight('light'),
    image('', { var: 'ImgWeapon', ...middle, ...place, width: 620, height: 620, touch: 'off' }),
    weapon('equip_1', 190, 90, 410),
    weapon('equip_2', 190, 660, 410),
    box(
      { var: 'result', x: 40, y: 590, width: 670, height: 310, touch: 'through' },
      image('Texture/panel_violet.png', whole),
      // whose it is
      image('', { var: 'wearer_img', x: 18, y: 8, width: 112, height: 112, touch: 'off' }),
      label('', { var: 'PropName', x: 136, y: 24, width: 300, height: 54, size: 40, align: 'left' }),
      label('', {
        var: 'career_txt',
        x: 136,
        y: 78,
        width: 300,
        height: 34,
        size: 26,
        align: 'left',
        color: paint.gold,
      }),
      label({
        textKey: 'equipDes_power',
        var: 'zhandouli',
        x: 444,
        y: 22,
        width: 190,
        height: 32,
        size: 24,
        align: 'right',
        color: paint.gold,
      }),
      label('0', { var: 'zhandouli_num', x: 444, y: 54, width: 190, height: 56, size: 48, align: 'right' }),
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
      label('+', { x: 186, y: 222, width: 44, height: 56, size: 46, touch: 'off' }),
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
      title: { textKey: 'CompoundUp_title' },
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
    beams('light', 560, 330, 262),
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
      caption({ textKey: 'CompoundUp_keep', size: 34 }),
    ),
    videoButton(
      { var: 'btnUp', right: 40, bottom: 46, width: 316, height: 104 },
      { textKey: 'CompoundUp_up' },
    ),
  ),

  VideoBoxView: popup(
    {
      width: 620,
      height: 800,
      paper: 'violet',
      title: { textKey: 'VideoBox_title' },
      ribbon: '_yellow',
      close: 'btnClose',
      behind: [friend('point', 230, { x: 194, y: -176 })],
      animations: [timeline('ani1', ...popIn('prize'), ...popIn('words', 140))],
    },
    beams('light', 600, 310, 300),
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
    videoButton({ var: 'btnGetReward', centerX: 0, bottom: 50, width: 360 }, { textKey: 'Reward_get' }),
  ),
});
