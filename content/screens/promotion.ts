/** Light and stars around the picture of a new rank. */
import type { SceneDesc, TrackDesc } from '../../src/engine/ui/description';
import { box, image, middle, scaleBoth, timeline, track } from './kit';

/**
 * Milliseconds by which each track here has ended; the alphas are back at 0 then, so nothing stays
 * on the screen.
 */
const length = 4200;
/** Milliseconds until the old badge breaks and the new one shines. */
export const breaking = 700;

const rays = (name: string, size: number) =>
  image('Texture/rays.png', { name, ...middle, width: size, height: size, alpha: 0 });

/** Stars fly out one after the other and stay as a wreath. */
const count = 10;
const reach = 300;
/**
 * The angle begins a quarter turn back, so star 0 lands straight above the middle at (0, -300) and
 * star 5 straight below it at (0, 300). The starts run from 700 to 1060 ms.
 */
const stars = Array.from({ length: count }, (_, i) => {
  const angle = (i / count) * Math.PI * 2 - Math.PI / 2;
  return {
    name: `star${i}`,
    x: Math.cos(angle) * reach,
    y: Math.sin(angle) * reach,
    start: breaking + i * 40,
  };
});

/**
 * x and y share their times and easing, so a star flies in a straight line, overshoots and
 * settles. The last one starts at 1060 and lands at 1440, well before the fading begins at 3800;
 * the key times must keep rising.
 */
const flight = ({ name, x, y, start }: (typeof stars)[number]): TrackDesc[] => [
  track(name, 'x', [start, 0], [start + 380, x, 'backOut']),
  track(name, 'y', [start, 0], [start + 380, y, 'backOut']),
  track(name, 'alpha', [start, 0], [start + 60, 1], [length - 400, 1], [length, 0]),
  track(name, 'rotation', [start, -180], [start + 600, 0, 'sineOut'], [length, 40]),
];

/**
 * Hidden until `from`; the size overshoots to 1.1 and settles 520 ms after it.
 */
const appear = (name: string, from: number, strength: number): TrackDesc[] => [
  track(
    name,
    'alpha',
    [0, 0],
    [from, 0],
    [from + 300, strength, 'quadOut'],
    [length - 500, strength],
    [length, 0],
  ),
  ...scaleBoth(name, [from, 0.3], [from + 360, 1.1, 'quadOut'], [from + 520, 1]),
];

export const promotion: SceneDesc = {
  ...box(
    {},
    rays('wide', 1060),
    rays('near', 720),
    ...stars.map(({ name }) => image('Dan/star.png', { name, ...middle, width: 64, height: 64, alpha: 0 })),
  ),
  animations: [
    timeline(
      'rise',
      ...appear('wide', breaking + 100, 0.75),
      track('wide', 'rotation', [0, 0], [length, 70]),
      ...appear('near', breaking, 1),
      track('near', 'rotation', [0, 0], [length, -110]),
      ...stars.flatMap(flight),
    ),
  ],
};
