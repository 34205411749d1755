/** What skills of all kinds share. */
import { type Effects, phrase, sound } from '../effect';
import { crackle, growl, knock, thump, tone, wind } from '../voices';
import { blow, flare, loud, pop, rubble } from './gestures';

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
    parts: [sound(wind(4200, 1200, 0.07, 0.02), 1), sound(thump(190, 0.1), 0.7), sound(knock(820), 0.5)],
    loudness: -21,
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
      phrase('taiko', 'A2 . A2', { gap: 0.16, hold: 0.3, gain: 0.3 }),
      ...[0, 0.32].flatMap((at) => [
        sound(thump(75, 0.3), 0.5, at),
        sound(tone(620, 470, 0.22, { shape: 'triangle' }), 0.7, at),
        sound(knock(740), 0.6, at),
      ]),
    ],
    loudness: -19,
  },
  'Skill/roar': {
    parts: [sound(growl(92, 1.2), 1), sound(growl(184, 0.9), 0.3, 0.1), sound(thump(48, 0.7), 0.6)],
    room: 0.4,
    loudness: loud,
  },
  'Skill/slam': {
    parts: [
      sound(thump(46, 0.9), 1.4),
      ...blow(80),
      sound(wind(1800, 150, 0.7, 0.03), 0.9),
      ...rubble(0.12, 260),
    ],
    room: 0.3,
    loudness: loud,
  },
  'Skill/fire_god': {
    parts: [...blow(120), sound(growl(330, 0.8), 0.6), ...flare(640, 1.1)],
    room: 0.15,
    loudness: -19,
  },
};
