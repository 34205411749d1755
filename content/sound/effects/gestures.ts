/** What several effects are made of. */
import { type Sound, sound } from '../effect';
import { crackle, knock, ring, thump, tone, twang, wind } from '../voices';

/** What is heard all the time stays in the background. */
export const quiet = -23;
export const loud = -15;
/** Of a fight: what bosses do. */
export const loudest = -13.5;

export const blade = (pitch: number, seconds = 0.2): Sound[] => [
  sound(wind(pitch * 0.6, pitch * 2.4, seconds, 0.6), 0.9),
  sound(ring(pitch * 1.9, 0.3, 0.6), 0.12, seconds * 0.6),
];
export const blow = (pitch: number, at = 0): Sound[] => [
  sound(thump(pitch), 1, at),
  sound(wind(2600, 500, 0.12, 0.05), 0.6, at),
];
export const rubble = (at: number, pitch: number): Sound[] =>
  [0, 0.06, 0.14, 0.25, 0.33].map((later, i) =>
    sound(knock(pitch * [1, 0.8, 1.25, 0.7, 1.05][i]!), 0.4 - i * 0.05, at + later),
  );
export const shards = (pitch: number, at = 0): Sound[] =>
  [0, 0.05, 0.09, 0.16, 0.22].map((later, i) =>
    sound(ring(pitch * [1, 1.34, 0.9, 1.62, 1.2][i]!, 0.5, 2), 0.3, at + later),
  );
export const flare = (pitch: number, seconds: number): Sound[] => [
  sound(wind(pitch * 0.6, pitch * 3, seconds, 0.18), 1.1),
  sound(crackle(seconds, 60, 2400), 0.35),
  sound(tone(pitch * 0.5, pitch * 0.2, seconds * 0.6, { shape: 'triangle' }), 0.35),
];
/** A wand gathers its strength, then lets it go. */
export const spell = (pitch: number, at: number): Sound[] => [
  sound(wind(1200, 4200, at, 0.3), 0.8),
  sound(tone(pitch * 2.2, pitch * 0.6, 0.3, { shape: 'triangle', wobble: 0.12 }), 0.5, at),
  sound(wind(7000, 2600, 0.2, 0.05), 0.25, at),
  sound(ring(pitch * 2, 0.4, 1.6), 0.3, at + 0.02),
];
/** The string is let go; `at` is when the arrow leaves. */
export const arrow = (pitch: number, at = 0): Sound[] => [
  sound(twang(190, 0.5), 0.6, at),
  sound(wind(pitch, pitch * 0.5, 0.26, 0.12), 0.7, at + 0.02),
];
export const pop = (pitch: number, at = 0): Sound[] => [
  sound(tone(pitch, pitch * 3, 0.09), 0.9, at),
  sound(wind(3000, 900, 0.07, 0.1), 0.25, at + 0.02),
];
