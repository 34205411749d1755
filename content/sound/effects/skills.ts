/** What skills of all kinds share. */
import { type Effects, phrase, sound } from '../effect';
import { crackle, growl, knock, thump, tone, wind } from '../voices';
import { blow, flare, loudest, pop, rubble } from './gestures';

/**
 * The rest in the taiko phrase of `Skill/warn` puts its second beat at 2 * 0.16 = 0.32, the same
 * time as in the list below it; change the `gap` and that list must change too. `Skill/spore`
 * mixes its pitches with `(i * 3) % 5`, which gives 0, 3, 1, 4, 2: five pops at 420, 690, 510, 780
 * and 600, none of them twice. `Skill/roar` stacks growls at 110, 330 and 495 and gives the middle
 * one the most weight, 1.3 against 0.5. The rubble of `Skill/slam` falls from 0.12 to 0.45, while
 * its long wind still blows.
 */
export const skills: Effects = {
  'Skill/yisu': {
    parts: [
      sound(tone(520, 1900, 0.45, { wobble: 0.02, speed: 9 }), 0.5),
      sound(wind(900, 4200, 0.45, 0.7), 0.5),
    ],
    room: 0.2,
    loudness: -21,
  },
  'Skill/buff': {
    parts: [phrase('celesta', 'F5 A5 C6 F6', { gap: 0.07 }), sound(tone(170, 350, 0.5), 0.12)],
    room: 0.3,
    loudness: -21,
  },
  'Skill/cure': {
    parts: [
      phrase('harp', 'C5 E5 G5 A5 C6 E6', { gap: 0.08 }),
      phrase('flute', 'G5', { hold: 0.6, gain: 0.15 }),
    ],
    room: 0.4,
    loudness: -21,
  },
  'Skill/stun': {
    parts: [
      sound(knock(310), 1),
      sound(thump(190, 0.15), 0.7),
      sound(tone(900, 640, 0.6, { wobble: 0.18, speed: 8 }), 0.3, 0.08),
    ],
    loudness: -20,
  },
  'Skill/hit': {
    parts: [sound(wind(4200, 1200, 0.07, 0.02), 1.2), sound(thump(230, 0.08), 0.25), sound(knock(820), 0.4)],
    loudness: -25,
  },
  'Skill/explode': {
    parts: [
      sound(thump(70, 0.7), 1.2),
      sound(wind(3600, 200, 0.7, 0.03), 1.2),
      sound(crackle(0.7, 80, 2000), 0.3, 0.1),
    ],
    room: 0.2,
    loudness: -17,
  },
  'Skill/spore': {
    parts: [
      sound(wind(500, 1500, 0.35, 0.2), 1),
      ...[0.1, 0.19, 0.25, 0.36, 0.42].flatMap((at, i) => pop(420 + ((i * 3) % 5) * 90, at)),
    ],
    loudness: -21,
  },
  'Skill/warn': {
    parts: [
      phrase('taiko', 'A2 . A2', { gap: 0.16, hold: 0.3, gain: 0.2 }),
      ...[0, 0.32].flatMap((at) => [
        sound(thump(110, 0.2), 0.3, at),
        sound(tone(930, 700, 0.22, { shape: 'triangle' }), 1, at),
        sound(knock(1110), 0.8, at),
      ]),
    ],
    loudness: -17,
  },
  'Skill/roar': {
    parts: [sound(growl(110, 1.2), 0.5), sound(growl(330, 1.1), 1.3), sound(growl(495, 0.8), 0.5)],
    room: 0.4,
    loudness: loudest,
  },
  'Skill/slam': {
    parts: [
      sound(thump(60, 0.7), 0.7),
      sound(thump(230, 0.3), 1.1),
      sound(knock(420), 1.1),
      ...blow(120),
      sound(wind(2600, 300, 0.7, 0.03), 1.3),
      ...rubble(0.12, 560),
    ],
    room: 0.3,
    loudness: loudest,
  },
  'Skill/fire_god': {
    parts: [...blow(120), sound(growl(330, 0.8), 0.6), ...flare(640, 1.1)],
    room: 0.15,
    loudness: -19,
  },
};
