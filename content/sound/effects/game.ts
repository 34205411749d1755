/** What the game itself is heard doing: presses, prizes, the turns of a battle. */
import { type Effects, phrase, sound } from '../effect';
import { crackle, knock, thump, tone, whoo, wind } from '../voices';
import { blow, loud, pop, rubble } from './gestures';

/**
 * Times in one effect depend on each other. In `won`, three trumpet notes from 0.1 on, 0.12 apart,
 * fall on 0.1, 0.22 and 0.34; the next beat is 0.46, where the big chord, the horn and the fourth
 * timpani stroke meet. Change a `gap` and that `at` must follow. In `cheer`, the second tone
 * starts at 0.28 on 900, where the first one arrives at 0.3, so the voice rises and falls without
 * a break. In `death`, the blow comes at 0.42, before the falling tone ends at 0.55. Names here
 * have no prefix; those of the other groups do, so merging them replaces nothing.
 */
export const game: Effects = {
  click: { parts: [sound(tone(780, 1250, 0.06), 0.8), sound(knock(1350), 0.35, 0.012)], loudness: -24 },
  // a clock on a wall, in the last seconds
  tick: { parts: [sound(knock(1180), 0.8), sound(knock(880), 0.5, 0.03)], room: 0.2, loudness: -23 },
  show_word: { parts: [sound(knock(1500), 0.7)], loudness: -25 },
  reward: {
    parts: [
      phrase('celesta', 'C5 E5 G5 C6 E6 G6', { gap: 0.075 }),
      phrase('glockenspiel', '. . . . . C7+G6', { gap: 0.09, gain: 0.5 }),
      sound(wind(6000, 9000, 0.7, 0.2), 0.05, 0.4),
    ],
    room: 0.3,
  },
  merge: {
    parts: [
      ...pop(300),
      phrase('kalimba', 'G5 C6', { at: 0.06, gap: 0.07 }),
      phrase('glockenspiel', 'E6 G6 C7', { at: 0.18, gap: 0.06, gain: 0.6 }),
    ],
    room: 0.2,
  },
  levelup: {
    parts: [
      sound(tone(260, 1040, 0.4, { shape: 'triangle' }), 0.2),
      phrase('trumpet', 'G4 C5 E5+G4 . G5+C5', { gap: 0.09, hold: 0.3, gain: 0.7 }),
      phrase('glockenspiel', 'G6 C7 E7', { at: 0.36, gap: 0.07, gain: 0.5 }),
    ],
    room: 0.25,
    loudness: -20,
  },
  kill: { parts: [phrase('horn', 'A3+D4 . A4+D5', { gap: 0.1, hold: 0.5 }), ...blow(90)], room: 0.3 },
  // the last enemy has fallen
  won: {
    parts: [
      ...blow(80),
      phrase('timpani', 'D3 D3 D3 D3', { at: 0.1, gap: 0.12, hold: 0.4 }),
      phrase('trumpet', 'A4 A4 A4', { at: 0.1, gap: 0.12, hold: 0.09, gain: 0.7 }),
      phrase('trumpet', 'D5+F#5+A5', { at: 0.46, hold: 1.2, gain: 0.6 }),
      phrase('horn', 'D4+A4', { at: 0.46, hold: 1.4, gain: 0.8 }),
      phrase('glockenspiel', 'D6 F#6 A6 D7', { at: 0.6, gap: 0.09, gain: 0.5 }),
    ],
    room: 0.4,
    loudness: loud,
  },
  box_hit: { parts: [...blow(130), sound(knock(620), 1.2), ...rubble(0.01, 780)], loudness: -19 },
  // the player is struck: "oof"
  hurt: {
    parts: [
      sound(thump(240, 0.14), 0.5),
      sound(tone(760, 420, 0.14, { shape: 'triangle' }), 0.8, 0.01),
      sound(wind(2400, 900, 0.08, 0.05), 0.7),
    ],
    loudness: -20,
  },
  death: {
    parts: [
      sound(tone(620, 210, 0.55, { shape: 'triangle', wobble: 0.07 }), 0.7),
      ...blow(110, 0.42),
      phrase('bassoon', 'D3', { at: 0.42, hold: 0.3, gain: 0.5 }),
    ],
    room: 0.15,
  },
  // whoever has won; up to ten cheer over a boss together
  cheer: {
    parts: [
      sound(whoo(620, 0.5), 0.7),
      sound(tone(480, 900, 0.3, { shape: 'triangle', wobble: 0.05, speed: 9 }), 0.5),
      sound(tone(900, 760, 0.55, { shape: 'triangle', wobble: 0.05, speed: 9 }), 0.5, 0.28),
      ...[0.1, 0.3, 0.5, 0.7].map((at) => sound(wind(2400, 1500, 0.05, 0.02), 0.5, at)),
    ],
    room: 0.25,
    loudness: -23,
  },
  ghost_random: {
    parts: [0, 0.17, 0.35, 0.52, 0.7, 0.86, 1.04, 1.2, 1.36].flatMap((at, i) => [
      sound(crackle(0.15, 190, 4200), 0.5, at),
      sound(knock(i % 2 ? 1050 : 860), 0.5, at),
      sound(knock(i % 2 ? 1320 : 1180), 0.3, at + 0.045),
    ]),
    loudness: -20,
  },
  ghost_begin: {
    parts: [
      phrase('timpani', 'A2 A2 A2', { gap: 0.14, hold: 0.6 }),
      phrase('horn', 'A3+E4 . . A4+E4', { at: 0.28, gap: 0.12, hold: 0.9 }),
      sound(whoo(360, 1.1), 0.25, 0.7),
    ],
    room: 0.4,
    loudness: loud,
  },
  ghost_end: {
    parts: [
      phrase('templeBell', 'A4', { hold: 2 }),
      phrase('horn', 'E4+A3 . D4+F3 . C#4+A3', { gap: 0.2, hold: 0.5, gain: 0.6 }),
    ],
    room: 0.4,
    loudness: loud,
  },
};
