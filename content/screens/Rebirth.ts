/*
 * Describes the map of a chapter and what opens from it: the scrolling list of chapters, the
 * chapter's land with its levels, realms and scenery, and the file of a ghost with its rewards.
 * Places along the way are worked out from the shared chapter measures, upwards from the land's
 * lower end, so the first level stands lowest. Fields are numbered from 1, while the ghosts' names
 * count from 0 and tie each picture to its tracks.
 */
import type { TrackDesc } from '../../src/engine/ui/description';
import { bends, land, lift, thingPlaces, treePlaces } from '../ui/chapter';
import {
  box,
  button,
  caption,
  careerTag,
  embed,
  figure,
  fullScreen,
  html,
  image,
  itemFrame,
  label,
  list,
  paint,
  part,
  pictureButton,
  popup,
  scenes,
  timeline,
  track,
  whole,
  words,
} from './kit';

/**
 * Size of a level's box, used both where it is embedded and in LevelItem. The 'call' timeline
 * depends on it: a button of 250 centred in 270 rests at y 10, and the flowers of 112 at 79.
 * Whoever changes the height must change those keys too, or the buttons jump when the timeline
 * starts.
 */
const node = { width: 200, height: 270 };
/**
 * Distance from one level to the next. It is smaller than a level's height of 270, so neighbouring
 * boxes overlap.
 */
const rise = 141;

/**
 * The bends give the middle of each level, hence the half width and half height taken off. The
 * first level's middle lies 141 * 0.5 = 70.5 above the lifted lower end, the second's 211.5.
 * Realms use the same measure with slots of their own: 2.6 puts the first a little above the third
 * level, whose slot is 2.5.
 */
const levels = bends.map((x, i) =>
  embed('Rebirth/LevelItem', {
    var: `levelItem_${i + 1}`,
    x: x - node.width / 2,
    y: land.height - lift - rise * (i + 0.5) - node.height / 2,
    ...node,
  }),
);

/** The secret realms stand across the way, where it leaves room, and clear of the button that leads back. */
const realms = (
  [
    [610, 2.6],
    [208, 6.6],
    [610, 10.6],
    [208, 14.4],
  ] as const
).map(([x, slot], i) =>
  embed('Rebirth/MiJingItem', {
    var: `MiJing_${i + 1}`,
    x: x - 90,
    y: land.height - lift - rise * slot - 100,
    width: 180,
    height: 200,
  }),
);

/** Each chapter has its own kinds of them. */
const wayside = (
  name: string,
  places: readonly (readonly [x: number, foot: number, size: number])[],
  width: number,
  height: number,
) =>
  places.map(([x, foot, size], i) =>
    image('', {
      var: `${name}_${i + 1}`,
      x: x - (width * size) / 2,
      y: foot - height * size,
      width: width * size,
      height: height * size,
      touch: 'off',
    }),
  );

/**
 * The three pictures start at 0, 640 and 1280 but are 962 high, so each overlaps the next by 322
 * and no gap shows between them. They lie over the chapter list and must leave touch off, or they
 * would be in the way of scrolling.
 */
const motes = (index: number, y: number) =>
  image('Rebirth/motes.png', {
    var: `particle${index}`,
    name: `particle${index}`,
    y,
    width: 750,
    height: 962,
    touch: 'off',
  });

/**
 * Counts from 1: the first star stands at 146, level with the values of the file, and the fifth at
 * 362. That one ends at 412, clear of the photo at 452.
 */
const star = (index: number) =>
  image('Rebirth/star_1.png', {
    var: `image_star_${index}`,
    x: 146 + (index - 1) * 54,
    y: 148,
    width: 50,
    height: 50,
  });

const title = { x: 44, height: 40, size: 28, color: '#8b52cf' };

/** A line of the ghost's file: what it is about, and what is known. */
const entry = (name: string, y: number, width: number, height: number) => [
  words({ textKey: `Rebirth_${name}Title`, var: `text_${name}Title`, y, width: 96, ...title }),
  words('', { var: `text_${name}`, x: 146, y: y + 2, width, height, size: 27, valign: 'top', wrap: true }),
];

/** The ghost's photo, pinned to its file, with what only this one wears. */
const photo = box(
  { x: 452, y: 84, width: 180, height: 214, rotation: 4, touch: 'off' },
  image('Rebirth/photo.png', { x: -10, y: -20, width: 200, height: 244 }),
  figure('GhostMini', 140, { x: 20, y: 32 }),
  image('', { var: 'image_resident', x: 12, width: 156, height: 172, touch: 'off' }),
);

/** Ghosts that stray beside the way. */
const ghosts = [
  { x: 430, y: 1880, size: 62, to: 560 },
  { x: 330, y: 1290, size: 50, to: 190 },
  { x: 390, y: 860, size: 58, to: 470 },
  { x: 270, y: 330, size: 54, to: 400 },
];
/**
 * Length of one full round, there and back.
 */
const night = 14_000;

/** To a place and back, up and down on its way, and gone for a while at both ends. */
const wander = ({ x, y, to }: (typeof ghosts)[number], i: number): TrackDesc[] => {
  // Must equal the name given to the ghost's picture in Chapter. Both count through the same
  // array, so the order of the ghosts may change freely.
  const name = `ghost${i}`;
  // The way out takes 7000 and the way back as long; fading in or out takes 900.
  const [half, hidden] = [night / 2, 900];
  // All three tracks end on the value they began with, so the round repeats without a jump. The
  // height has 15 keys, 1000 apart, and every odd one is 22 higher; the last, number 14, is even
  // and so back at y. The ghost is fully gone at 0, 7000 and 14000, exactly when it turns round,
  // and at 0.9 from 900 to 6100 and from 7900 to 13100.
  return [
    track(name, 'x', [0, x], [half, to, 'sineInOut'], [night, x, 'sineInOut']),
    track(
      name,
      'y',
      ...Array.from({ length: 15 }, (_, k) => [(k * night) / 14, y - (k % 2) * 22, 'sineInOut'] as const),
    ),
    track(
      name,
      'alpha',
      [0, 0],
      [hidden, 0.9],
      [half - hidden, 0.9],
      [half, 0],
      [half + hidden, 0.9],
      [night - hidden, 0.9],
      [night, 0],
    ),
  ];
};

/**
 * Order decides what covers what: in a chapter the ground comes first, then scenery, lines,
 * ghosts, realms and, on top, the levels. Scenery is placed by the middle of its foot, so a larger
 * tree grows upwards and stays on its spot. In a level the flowers and the house share one centre,
 * each with its own finish mark. The reward list takes five items of 104 with gaps of 12, which is
 * 568, and two rows make 220.
 */
export default scenes('Rebirth', {
  Rebirth: fullScreen(
    {
      back: 'Texture/rebirth.png',
      behind: [list('List', 'Rebirth/Chapter', whole), motes(1, 0), motes(2, 640), motes(3, 1280)],
    },
    pictureButton('Texture/btn_back.png', { var: 'btn_close', left: 16, top: 12 }),
  ),

  Chapter: {
    ...part(
      { ...land, touch: 'through' },
      image('', { var: 'ground', x: 0, y: 0, ...land, touch: 'off' }),
      image('Rebirth/dusk.png', {
        var: 'nextGround',
        x: 0,
        y: 0,
        width: land.width,
        height: 420,
        touch: 'off',
      }),
      image('Texture/chapter.png', { x: 0, y: 0, ...land, touch: 'off' }),
      ...wayside('tree', treePlaces, 96, 140),
      ...wayside('thing', thingPlaces, 60, 60),
      box({ var: 'lineBox', x: 0, y: 0, ...land, touch: 'off' }),
      ...ghosts.map(({ size, x, y }, i) =>
        image('Loading/ghost.png', { name: `ghost${i}`, x, y, width: size, height: size, touch: 'off' }),
      ),
      ...realms,
      ...levels,
    ),
    animations: [timeline('haunt', ...ghosts.map(wander))],
  },

  // A level is a house that the ghosts haunt, or a flower on the way to it.
  LevelItem: {
    ...part(
      { ...node, touch: 'through' },
      image('Texture/glow.png', {
        var: 'image_light',
        centerX: 0,
        centerY: 0,
        width: 230,
        height: 230,
        touch: 'off',
      }),
      image('Rebirth/beam.png', { var: 'image_beam', centerX: 0, y: -190, touch: 'off' }),
      image('Rebirth/current.png', { var: 'image_current', centerX: 0, y: 130, touch: 'off' }),
      pictureButton(
        'Rebirth/flowers.png',
        { var: 'btn_flowers', centerX: 0, centerY: 0, width: 112, height: 112 },
        image('Texture/done.png', {
          var: 'finish_flowers',
          right: -4,
          bottom: 0,
          width: 44,
          height: 44,
          touch: 'off',
        }),
        label({
          textKey: 'Rebirth_shiLian',
          var: 'text_shilian',
          centerX: 0,
          bottom: -20,
          width: 150,
          height: 34,
          size: 24,
          touch: 'off',
        }),
      ),
      pictureButton(
        'Rebirth/level_1.png',
        { var: 'btn_dan', centerX: 0, centerY: 0, width: 180, height: 250 },
        image('Texture/done.png', {
          var: 'finish_dan',
          right: 4,
          bottom: 14,
          width: 60,
          height: 60,
          touch: 'off',
        }),
      ),
      image(
        'Texture/badge.png',
        { var: 'image_nameBg', centerX: 0, bottom: -30, width: 220, height: 46, touch: 'off' },
        html('', { var: 'html_name', left: 10, right: 10, top: 4, bottom: 4, size: 24 }),
      ),
      image('Texture/hand.png', {
        var: 'image_hander',
        x: 128,
        y: 150,
        width: 90,
        height: 90,
        visible: false,
      }),
    ),
    animations: [
      timeline(
        'call',
        track('btn_dan', 'y', [0, 10], [700, 0, 'sineInOut'], [1400, 10, 'sineInOut']),
        track('btn_flowers', 'y', [0, 79], [700, 71, 'sineInOut'], [1400, 79, 'sineInOut']),
        track(
          'image_hander',
          'x',
          [0, 128],
          [350, 142, 'sineInOut'],
          [700, 128, 'sineInOut'],
          [1050, 142, 'sineInOut'],
          [1400, 128, 'sineInOut'],
        ),
        track(
          'image_hander',
          'y',
          [0, 150],
          [350, 166, 'sineInOut'],
          [700, 150, 'sineInOut'],
          [1050, 166, 'sineInOut'],
          [1400, 150, 'sineInOut'],
        ),
      ),
    ],
  },

  MiJingItem: part(
    { width: 180, height: 200, touch: 'through' },
    image('Rebirth/portal.png', { centerX: 0, y: 0, width: 180, height: 180, touch: 'off' }),
    pictureButton('Rebirth/portal.png', { var: 'btn_mijing', centerX: 0, y: 20, width: 130, height: 130 }),
    label({
      textKey: 'Rebirth_MiJingName',
      var: 'text_name',
      centerX: 0,
      y: 138,
      width: 200,
      height: 36,
      size: 28,
      touch: 'off',
    }),
    label('', {
      var: 'text_freeCount',
      centerX: 0,
      y: 172,
      width: 200,
      height: 32,
      size: 23,
      color: paint.gold,
      touch: 'off',
    }),
  ),

  StoryDialog: popup(
    { width: 670, height: 966, close: 'btn_close' },
    image(
      'Texture/ribbon.png',
      { centerX: 0, y: -44, width: 480, height: 112, touch: 'off' },
      label('', { var: 'title_txt', left: 70, right: 70, top: 10, height: 70, size: 42 }),
    ),
    ...entry('name', 92, 290, 40),
    ...[1, 2, 3, 4, 5].map(star),
    ...entry('docs', 220, 290, 112),
    ...entry('target', 346, 480, 66),
    ...entry('tips', 416, 480, 66),
    photo,
    words({ textKey: 'MiJing_gifts', y: 478, width: 580, ...title }),
    image('Texture/well.png', { x: 36, y: 522, width: 598, height: 260 }),
    list('rewardList', 'Rebirth/RewardItem', {
      x: 51,
      y: 542,
      width: 568,
      height: 220,
      columns: 5,
      spaceX: 12,
      spaceY: 12,
    }),
    button(
      'yellow',
      { var: 'start_btn', centerX: 0, bottom: 44, width: 340, height: 112 },
      caption({ textKey: 'Rebirth_zhuagui', var: 'start_txt', size: 42 }),
    ),
  ),

  RewardItem: part(
    { width: 104, height: 104, touch: 'on' },
    itemFrame(
      104,
      { frame: 'bg', icon: 'icon' },
      {},
      label('', {
        var: 'text_lv',
        right: 10,
        bottom: 8,
        width: 80,
        height: 28,
        size: 23,
        align: 'right',
        touch: 'off',
      }),
      careerTag({ x: 12, y: 5, width: 92, height: 26 }),
    ),
  ),
});
