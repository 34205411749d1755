/** Blows and spells of heroes. */
import { type Effects, phrase, sound } from '../effect';
import { crackle, growl, knock, ring, thump, tone, twang, wind } from '../voices';
import { arrow, blade, blow, flare, loud, quiet, rubble, shards, spell } from './gestures';

/**
 * The second number of `spell` is both how long the wand gathers and when it lets go: `spell(620,
 * 0.19)` has 0.19 s of rising wind, and the bolt starts right at its end. The extra tone of
 * `bolt_heavy` at 0.24 is set against its 0.21, so move both together. In `Warrior/whirl` each
 * gust lasts 0.26 s but the next comes after 0.2, which leaves no hole between turns; they climb
 * from 700 to 940 at their start. `Warrior/dash` has three steps up to 0.18, then ring and blow
 * together at 0.36, shortly before its wind ends at 0.4.
 */
export const heroes: Effects = {
  'Warrior/swing': { parts: blade(1400, 0.17), loudness: quiet },
  'Warrior/swing_heavy': {
    parts: [...blade(900, 0.28), sound(thump(130, 0.2), 0.6, 0.2), sound(ring(1900, 0.7, 0.8), 0.2, 0.18)],
    room: 0.1,
    loudness: -20,
  },
  'Warrior/whirl': {
    parts: [0, 0.2, 0.4, 0.6, 0.8].map((at, i) =>
      sound(wind(700 + i * 60, 2000 + i * 120, 0.26, 0.5), 1, at),
    ),
    loudness: -21,
  },
  'Warrior/dash': {
    parts: [
      ...[0, 0.09, 0.18].map((at) => sound(thump(170, 0.1), 0.4, at)),
      sound(wind(500, 2600, 0.4, 0.8), 0.7),
      sound(ring(2300, 0.4, 0.8), 0.2, 0.36),
      ...blow(140, 0.36),
    ],
    loudness: -20,
  },
  'Warrior/stomp': {
    parts: [
      sound(thump(62, 0.6), 0.8),
      sound(thump(230, 0.22), 0.9),
      sound(knock(560), 0.9),
      ...blow(90),
      ...rubble(0.08, 640),
    ],
    room: 0.2,
    loudness: loud,
  },
  'Warrior/rage': {
    parts: [sound(growl(310, 0.5), 1), phrase('taiko', 'C3 C3 G3', { gap: 0.1, hold: 0.3, gain: 0.5 })],
    room: 0.2,
  },
  'Archer/shot': { parts: [sound(knock(900), 0.15), ...arrow(2400, 0.16)], loudness: quiet },
  'Archer/shot_heavy': {
    parts: [
      sound(tone(90, 170, 0.22, { shape: 'saw', wobble: 0.05 }), 0.15),
      ...arrow(3000, 0.2),
      sound(thump(150, 0.2), 0.6, 0.2),
      sound(ring(1500, 0.4), 0.12, 0.22),
    ],
    loudness: -20,
  },
  'Archer/rain': {
    parts: Array.from({ length: 12 }, (_, i) => [
      sound(wind(3200 - (i % 4) * 300, 1300, 0.2, 0.3), 0.6, i * 0.09),
      sound(knock(500 + ((i * 5) % 7) * 60), 0.4, i * 0.09 + 0.17),
    ]).flat(),
    loudness: -20,
  },
  'Archer/step': { parts: [sound(wind(600, 1800, 0.3, 0.3), 1)], loudness: quiet },
  'Archer/trap': {
    parts: [sound(knock(420), 0.9), sound(knock(640), 0.8, 0.05), sound(twang(140, 0.3), 0.5, 0.05)],
    loudness: -20,
  },
  'Wizard/bolt': { parts: spell(620, 0.19), room: 0.1, loudness: quiet },
  'Wizard/bolt_heavy': {
    parts: [...spell(430, 0.21), sound(tone(380, 130, 0.6, { shape: 'triangle' }), 0.6, 0.24)],
    room: 0.2,
    loudness: -20,
  },
  'Wizard/fire': { parts: flare(520, 0.8), room: 0.1, loudness: -20 },
  'Wizard/ice': {
    parts: [sound(crackle(0.4, 120, 3400), 0.5), ...shards(1050)],
    room: 0.3,
    loudness: -20,
  },
  'Wizard/thunder': {
    parts: [
      sound(wind(9000, 500, 0.3, 0.02), 1.2),
      sound(crackle(0.5, 300, 5000), 0.8),
      sound(thump(55, 0.8), 1, 0.03),
      sound(wind(300, 90, 1, 0.1), 1.2, 0.08),
    ],
    room: 0.3,
    loudness: -20,
  },
  'Wizard/bell': {
    parts: [
      phrase('templeBell', 'D4', { hold: 1.6 }),
      phrase('harp', 'D6 F6 A6 D7', { at: 0.1, gap: 0.06, gain: 0.5 }),
    ],
    room: 0.4,
    loudness: -20,
  },
};
