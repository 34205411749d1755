/** Jointed figures. Each clip is a timeline; the first one loops on the loading screen. */
import type { NodeDesc, SceneDesc, TrackDesc } from '../../src/engine/ui/description';
import { battleFigures } from './figures';
import { box, image, middle, scaleBoth, timeline, track } from './kit';
import { promotion } from './promotion';

/** A light that rises and goes out, again and again. */
interface Wisp {
  /**
   * Where it lights up; it climbs 130 from here while it glows.
   */
  x: number;
  y: number;
  size: number;
  /** When in the loop it lights up. */
  start: number;
}

/**
 * Milliseconds of one round. The last wisp starts at 2400 and takes 2400, so it goes out just as
 * the round ends; a later start would put its keys past the end.
 */
const loop = 4800;
const wisps: Wisp[] = [
  { x: -300, y: -60, size: 70, start: 0 },
  { x: 250, y: -30, size: 54, start: 500 },
  { x: -120, y: -200, size: 46, start: 1000 },
  { x: 320, y: -260, size: 64, start: 1500 },
  { x: -330, y: -340, size: 40, start: 2000 },
  { x: 110, y: -120, size: 50, start: 2400 },
];

/**
 * The name carries the index, and wispTracks builds the same name to reach this node, so both must
 * go over the same list in the same order.
 */
const wispNode = ({ x, y, size }: Wisp, i: number): NodeDesc =>
  image('Texture/glow.png', { name: `wisp${i}`, x, y, width: size, height: size, alpha: 0 });

/**
 * The wisp that starts at 1500 from y -260 is brightest at 2200 and out at 3900, at y -390. It
 * returns to its first place only while its alpha is 0.
 */
const wispTracks = ({ y, start }: Wisp, i: number): TrackDesc[] => [
  track(`wisp${i}`, 'y', [start, y], [start + 2400, y - 130, 'sineOut']),
  track(`wisp${i}`, 'alpha', [start, 0], [start + 700, 0.9, 'sineOut'], [start + 2400, 0, 'sineIn']),
];

/** A ghost that floats to and fro above the loading bar, looking where it goes. */
const half = loop / 2;
/**
 * In each track the first and last values agree, so the loop has no jump. The tilt is 12 at 1200,
 * halfway to the right, and 0 at both turning points. The bob has a key every 600 ms, and the
 * ninth, at 4800, is 0 again. It moves the body inside the ghost's box, so it adds to the drift
 * instead of replacing it.
 */
const ghostTracks: TrackDesc[] = [
  track('ghost', 'x', [0, -170], [half, 170, 'sineInOut'], [loop, -170, 'sineInOut']),
  track(
    'ghost',
    'rotation',
    [0, 0],
    [half / 2, 12, 'sineInOut'],
    [half, 0, 'sineInOut'],
    [half * 1.5, -12, 'sineInOut'],
    [loop, 0, 'sineInOut'],
  ),
  track(
    'body',
    'y',
    ...Array.from({ length: 9 }, (_, i) => [(i * loop) / 8, i % 2 ? -16 : 0, 'sineInOut'] as const),
  ),
];

/** Two swords that meet above the level where a fight waits. Their middle lies right of and above the figure's place. */
const clash = { x: 70, y: -120, loop: 1200, hit: 420 };

/**
 * The anchor lies near the lower end of the picture, so turning the box swings the upper end. The
 * rotation given here is also the first and last key of strike, so the clip starts and ends in
 * this pose.
 */
const sword = (name: string, side: 1 | -1): NodeDesc =>
  box(
    { name, x: side * 34, y: 34, rotation: side * 30 },
    image('Rebirth/sword.png', { anchorX: 0.5, anchorY: 0.9, width: 48, height: 118 }),
  );

/** Draws back, strikes, trembles and comes to rest. */
const strike = (name: string, side: 1 | -1): TrackDesc =>
  track(
    name,
    'rotation',
    [0, side * 30],
    [260, side * 52, 'sineOut'],
    [clash.hit, side * -40, 'quadIn'],
    [clash.hit + 70, side * -30, 'sineOut'],
    [clash.hit + 140, side * -38, 'sineInOut'],
    [clash.hit + 420, side * -36],
    [clash.loop, side * 30, 'sineInOut'],
  );

/** Two weapons become one: a flash, a ring that opens, and stars in all directions. */
const stars = Array.from({ length: 9 }, (_, i) => {
  const angle = (i / 9) * Math.PI * 2 + 0.3;
  // Long and short reaches alternate, but stars 8 and 0 are neighbours and both even, so two short
  // ones stand side by side.
  const reach = i % 2 ? 150 : 112;
  return {
    x: Math.cos(angle) * reach,
    y: Math.sin(angle) * reach,
    size: i % 2 ? 34 : 46,
    turn: i % 2 ? 200 : -160,
  };
});
const burstLength = 620;

/**
 * The height has two stages, so that a star seems to fall at the end: with y 100 it is at 82 after
 * 360 ms and at 126 after 620. Sideways it only slows down. It stays fully visible until 380 ms,
 * when the fall has begun.
 */
const starTracks = ({ x, y, turn }: (typeof stars)[number], i: number): TrackDesc[] => [
  track(`star${i}`, 'x', [0, 0], [burstLength, x, 'cubicOut']),
  track(`star${i}`, 'y', [0, 0], [360, y - 18, 'cubicOut'], [burstLength, y + 26, 'quadIn']),
  track(`star${i}`, 'rotation', [0, 0], [burstLength, turn]),
  track(`star${i}`, 'alpha', [0, 1], [380, 1], [burstLength, 0]),
];

/**
 * The nodes have alpha 0 of their own, and the first keys of the clip light them at once. All
 * alphas end at 0, so the figure is empty before and after the burst.
 */
const merge: SceneDesc = {
  ...box(
    {},
    image('Texture/rays.png', { name: 'rays', ...middle, width: 340, height: 340, alpha: 0 }),
    image('Texture/glow.png', { name: 'flash', ...middle, width: 260, height: 260, alpha: 0 }),
    ...stars.map(({ size }, i) =>
      image('Texture/star.png', { name: `star${i}`, ...middle, width: size, height: size, alpha: 0 }),
    ),
  ),
  animations: [
    timeline(
      'burst',
      track('flash', 'alpha', [0, 1], [90, 1], [300, 0]),
      ...scaleBoth('flash', [0, 0.5], [220, 1.3, 'quadOut'], [420, 1.5]),
      track('rays', 'alpha', [0, 0.9], [160, 0.6], [420, 0]),
      ...scaleBoth('rays', [0, 0.3], [300, 1, 'backOut'], [burstLength, 1.1]),
      track('rays', 'rotation', [0, 0], [burstLength, 70]),
      ...stars.flatMap(starTracks),
    ),
  ],
};

/**
 * Each key becomes a file name under skeleton/ in write.ts, so renaming one renames its file.
 * Tracks here go on addressing nodes by name, since only the scenes of allScenes have them turned
 * into numbers. An entry below would replace one of battleFigures with the same key.
 */
export const skeletons: Record<string, SceneDesc> = {
  ...battleFigures,
  hecheng: merge,
  jinjichenggong: promotion,

  sword: {
    ...box(
      {},
      box(
        { x: clash.x, y: clash.y },
        sword('left', -1),
        sword('right', 1),
        image('Rebirth/spark.png', {
          name: 'spark',
          ...middle,
          y: -26,
          width: 96,
          height: 96,
          alpha: 0,
        }),
      ),
    ),
    animations: [
      timeline(
        'clash',
        strike('left', -1),
        strike('right', 1),
        track('spark', 'alpha', [0, 0], [clash.hit - 20, 0], [clash.hit, 1], [clash.hit + 260, 0, 'quadIn']),
        ...scaleBoth('spark', [clash.hit - 20, 0.3], [clash.hit + 120, 1.2, 'quadOut']),
      ),
    ],
  },

  // Behind the numbers of a change in power, whose middle is the figure's place.
  zhanli: {
    ...box(
      {},
      image('Texture/rays.png', { name: 'rays', ...middle, width: 620, height: 620 }),
      image('Texture/ribbon_yellow.png', {
        name: 'band',
        anchorX: 0.5,
        anchorY: 0.44,
        width: 620,
        height: 150,
      }),
      image('RoleAndEquip/power.png', {
        name: 'arm',
        ...middle,
        x: -178,
        width: 104,
        height: 104,
      }),
    ),
    animations: [
      timeline(
        'rise',
        track('band', 'scaleX', [0, 0.2], [160, 1.08, 'quadOut'], [260, 1, 'sineInOut'], [1400, 1]),
        track('band', 'scaleY', [0, 0.5], [160, 1.1, 'quadOut'], [260, 1, 'sineInOut'], [1400, 1]),
        ...scaleBoth('arm', [0, 0], [160, 0], [320, 1.4, 'quadOut'], [460, 1, 'sineInOut']),
        track('arm', 'rotation', [320, -16], [460, 0, 'sineInOut'], [800, -10, 'sineInOut'], [1100, 0]),
        track('rays', 'rotation', [0, 0], [1400, 50]),
        track('rays', 'alpha', [0, 0], [240, 0.8, 'quadOut'], [1100, 0.8], [1400, 0]),
      ),
    ],
  },

  JiaZaiYe: {
    ...box(
      {},
      ...wisps.map(wispNode),
      box(
        { name: 'ghost', y: -66 },
        image('Loading/ghost.png', { name: 'body', ...middle, width: 104, height: 104 }),
      ),
    ),
    animations: [timeline('float', ...ghostTracks, ...wisps.flatMap(wispTracks))],
  },
};
