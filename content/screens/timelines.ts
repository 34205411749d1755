/** How the parts of a screen move: timelines, and the few motions that most of them are made of. */
import type { KeyDesc, TimelineDesc, TrackDesc } from '../../src/engine/ui/description';

export const timeline = (name: string, ...tracks: (TrackDesc | TrackDesc[])[]): TimelineDesc => ({
  name,
  tracks: tracks.flat(),
});

/** `[time in ms, value, easing?]` from key to key. */
export const track = (
  target: string,
  prop: TrackDesc['prop'],
  ...keys: (readonly [t: number, v: number, ease?: string])[]
): TrackDesc => ({
  node: target,
  prop,
  keys: keys.map(([t, v, ease]): KeyDesc => ({ t, v, ...(ease && { ease }) })),
});

export const scaleBoth = (target: string, ...keys: (readonly [number, number, string?])[]): TrackDesc[] => [
  track(target, 'scaleX', ...keys),
  track(target, 'scaleY', ...keys),
];

/** Something arrives with a bounce and settles. Its anchor must be its middle. */
export const popIn = (target: string, at = 0): TrackDesc[] => [
  ...scaleBoth(
    target,
    [at, 0.4],
    [at + 180, 1.12, 'quadOut'],
    [at + 280, 0.96, 'quadInOut'],
    [at + 360, 1, 'quadOut'],
  ),
  track(target, 'alpha', [at, 0], [at + 120, 1]),
];

/** A hint that breathes: to be looped, or so many times. */
export const pulse = (target: string, size = 1.08, length = 900, times = 1): TrackDesc[] => {
  const breaths = Array.from({ length: times }, (_, i) => i * length);
  return scaleBoth(
    target,
    [0, 1],
    ...breaths.flatMap((at): [number, number, string][] => [
      [at + length / 2, size, 'sineInOut'],
      [at + length, 1, 'sineInOut'],
    ]),
  );
};

/** A wobble that asks to be touched; to be looped. */
export const shake = (target: string, angle = 8, length = 1400): TrackDesc =>
  track(
    target,
    'rotation',
    [0, 0],
    [80, angle],
    [160, -angle],
    [240, angle * 0.7],
    [320, -angle * 0.5],
    [400, 0],
    [length, 0],
  );
