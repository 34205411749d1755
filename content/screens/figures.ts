/** The figures of battles: what opens a fight, and the cup that decides who plays the king. */
import type { NodeDesc, SceneDesc, TimelineDesc } from '../../src/engine/ui/description';
import { box, image, label, middle, scaleBoth, timeline, track } from './kit';

/** A band sweeps in, a sign slams onto it, and both leave: two seconds that every fight waits for. */
const opening = (ribbon: string, sign: string, textKey: string): SceneDesc => ({
  ...box(
    {},
    image('Texture/rays.png', { name: 'rays', ...middle, y: -70, width: 760, height: 760, alpha: 0 }),
    box(
      { name: 'band' },
      image(`Texture/${ribbon}.png`, { x: -310, y: -66, width: 620, height: 150 }),
      label({ textKey, x: -210, y: -54, width: 420, height: 100, size: 72 }),
    ),
    image(`Battle/${sign}.png`, { name: 'sign', ...middle, y: -150, width: 200, height: 200 }),
  ),
  animations: [
    timeline(
      'start',
      track('band', 'x', [0, -760], [260, 24, 'quadOut'], [360, 0], [1640, 0], [1940, 800, 'quadIn']),
      track('sign', 'alpha', [0, 0], [300, 0], [380, 1], [1640, 1], [1900, 0]),
      ...scaleBoth('sign', [0, 3.2], [300, 3.2], [520, 0.88, 'quadIn'], [640, 1.06], [740, 1]),
      track('rays', 'alpha', [0, 0], [500, 0], [620, 0.9], [1640, 0.7], [1900, 0]),
      track('rays', 'rotation', [0, 0], [2000, 50]),
    ),
  ],
});

/** Where the sticks lean when nobody shakes the cup. */
const leaning = [-16, -8, 1, 9, 17];

const stick = (lean: number, i: number): NodeDesc =>
  image('GhostRandom/stick.png', {
    name: `stick${i}`,
    anchorX: 0.5,
    anchorY: 1,
    x: lean * 2.2,
    y: -100,
    rotation: lean,
    width: 34,
    height: 170,
  });

const drawn = (who: string): NodeDesc =>
  image(`GhostRandom/stick_${who}.png`, {
    name: who,
    anchorX: 0.5,
    anchorY: 1,
    y: -40,
    width: 110,
    height: 260,
    alpha: 0,
  });

/** The cup rattles, and its sticks hop each in its own time. */
const rattle: TimelineDesc = timeline(
  'shake',
  track('cup', 'rotation', [0, 0], [100, 13], [300, -13], [400, 0]),
  track('cup', 'x', [0, 0], [100, 20], [300, -20], [400, 0]),
  ...leaning.map((_, i) =>
    track(`stick${i}`, 'y', [0, -100], [100 + i * 40, -136 + (i % 2) * 18, 'quadOut'], [400, -100, 'quadIn']),
  ),
);

/** One stick jumps out and shows whose it is. */
const answer = (who: string): TimelineDesc =>
  timeline(
    who,
    track('cup', 'rotation', [0, -10], [140, 8], [280, -4], [400, 0]),
    track(who, 'alpha', [0, 0], [60, 1]),
    track(who, 'y', [0, -40], [380, -150, 'quadOut'], [520, -132, 'quadInOut']),
    ...scaleBoth(who, [0, 0.7], [380, 1.25, 'quadOut'], [520, 1.1]),
    track('shine', 'alpha', [0, 0], [300, 0], [460, 1], [1200, 0.8]),
    track('shine', 'rotation', [0, 0], [1200, 30]),
  );

const cup: SceneDesc = {
  ...box(
    {},
    image('Texture/rays.png', { name: 'shine', ...middle, y: -210, width: 460, height: 460, alpha: 0 }),
    // Turns about its foot.
    box(
      { name: 'cup', y: 110 },
      image('GhostRandom/cup_back.png', { x: -95, y: -206, width: 190, height: 60 }),
      ...leaning.map(stick),
      drawn('king'),
      drawn('mini'),
      image('GhostRandom/cup_front.png', { x: -95, y: -220, width: 190, height: 220 }),
    ),
  ),
  animations: [
    rattle,
    answer('king'),
    answer('mini'),
    timeline('rest', track('cup', 'rotation', [0, 0], [100, 0])),
    timeline(
      'open',
      track('cup', 'y', [0, -500], [320, 110, 'quadIn'], [430, 76, 'quadOut'], [540, 110, 'quadIn']),
      track('cup', 'rotation', [0, -24], [320, 0], [430, 5], [540, 0]),
    ),
  ],
};

export const battleFigures: Record<string, SceneDesc> = {
  KaiZhan: opening('ribbon_red', 'swords', 'Battle_start'),
  // The fight for the next rank.
  DuiJu: opening('ribbon_yellow', 'crown', 'Battle_rankStart'),
  SuaiQian: cup,
};
