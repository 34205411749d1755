/** All effects by the names of their files. */
import { type Effect, phrase, type Sound, sound } from './effect';
import { crackle, growl, knock, ring, thump, tone, twang, whoo, wind } from './voices';

/** What is heard all the time stays in the background. */
const quiet = -23;
/**
 * Eight above `quiet`. On a decibel scale that is about 2.5 times the amplitude (10 ** (8 / 20) =
 * 2.51). It is the upper end of the scale in this table: the entries that give their own number
 * stay below it, and only `click` (-24) and `show_word` (-25) go below `quiet`. Keep it for rare,
 * big moments, as a new entry with a higher number would drown these.
 */
const loud = -15;

/**
 * The air of a swing, then a faint ring of metal. Both follow `pitch`, and the ring starts at 60%
 * of `seconds`, so a slower swing also rings later. `blade(1400, 0.17)` sweeps from 840 to 3360
 * and rings at 2660 after 0.102 s; `blade(900, 0.28)` sweeps from 540 to 2160 and rings at 1710
 * after 0.168 s. What a caller adds at a fixed time, as `swing_heavy` does at 0.18 and 0.2,
 * doesn't move along when `seconds` is changed.
 */
const blade = (pitch: number, seconds = 0.2): Sound[] => [
  sound(wind(pitch * 0.6, pitch * 2.4, seconds, 0.6), 0.9),
  sound(ring(pitch * 1.9, 0.3, 0.6), 0.12, seconds * 0.6),
];
/**
 * A dull hit under a short burst of noise. Only the thump follows `pitch`; the noise is the same
 * for a blow of 80 and one of 140. Both layers get the same `at`, so the hit stays in one piece
 * when it is moved: `death` puts it at 0.42, together with its bassoon note, and `Warrior/dash` at
 * 0.36, together with its ring.
 */
const blow = (pitch: number, at = 0): Sound[] => [
  sound(thump(pitch), 1, at),
  sound(wind(2600, 500, 0.12, 0.05), 0.6, at),
];
/**
 * Five knocks at uneven distances, each 0.05 weaker than the one before. Mind the order: here `at`
 * comes first and has no default, while the other gestures take `pitch` first, and two swapped
 * numbers still compile. `rubble(0.01, 780)` knocks at 0.01, 0.07, 0.15, 0.26 and 0.34 with
 * pitches 780, 624, 975, 546 and 819. The list of factors needs one for each time: the `!` hides a
 * missing one from the compiler, and the pitch would become NaN.
 */
const rubble = (at: number, pitch: number): Sound[] =>
  [0, 0.06, 0.14, 0.25, 0.33].map((later, i) =>
    sound(knock(pitch * [1, 0.8, 1.25, 0.7, 1.05][i]!), 0.4 - i * 0.05, at + later),
  );
/**
 * Five rings whose pitches jump up and down, so that they don't sound like a scale: `shards(1050)`
 * gives 1050, 1407, 945, 1701 and 1260. Unlike the knocks of `rubble`, all keep the same level of
 * 0.3, so the last piece is as clear as the first. Times and factors are paired by index here too,
 * so add or remove them together.
 */
const shards = (pitch: number, at = 0): Sound[] =>
  [0, 0.05, 0.09, 0.16, 0.22].map((later, i) =>
    sound(ring(pitch * [1, 1.34, 0.9, 1.62, 1.2][i]!, 0.5, 2), 0.3, at + later),
  );
/**
 * Three layers that start together: rising air, crackling over the whole length, and a sinking
 * tone that is gone after 60% of it, so the end belongs to air and crackle. `flare(520, 0.8)`
 * sweeps the air from 312 to 1560 in 0.8 s, while the tone falls from 260 to 104 in 0.48 s. The
 * crackle takes only its length from the caller, not its pitch. There is no `at`: a flare begins
 * with its effect.
 */
const flare = (pitch: number, seconds: number): Sound[] => [
  sound(wind(pitch * 0.6, pitch * 3, seconds, 0.18), 1.1),
  sound(crackle(seconds, 60, 2400), 0.35),
  sound(tone(pitch * 0.5, pitch * 0.2, seconds * 0.6, { shape: 'triangle' }), 0.35),
];
/** A wand gathers its strength, then lets it go. */
const spell = (pitch: number, at: number): Sound[] => [
  sound(wind(1200, 4200, at, 0.9), 0.2),
  sound(tone(pitch * 2.2, pitch * 0.6, 0.3, { shape: 'triangle', wobble: 0.12 }), 0.5, at),
  sound(wind(7000, 2600, 0.2, 0.05), 0.25, at),
  sound(ring(pitch * 2, 0.4, 1.6), 0.3, at + 0.02),
];
/** The string is let go; `at` is when the arrow leaves. */
const arrow = (pitch: number, at = 0): Sound[] => [
  sound(twang(190, 0.5), 0.6, at),
  sound(wind(pitch, pitch * 0.5, 0.26, 0.12), 0.7, at + 0.02),
];
/**
 * A tone that climbs to three times its pitch in 0.09 s makes the pop; a puff of noise follows
 * 0.02 s later. `pop(300)` rises from 300 to 900. It is short enough to be strung together:
 * `ghost_king/disguise` starts its second one at 0.1, just after the first tone has ended.
 */
const pop = (pitch: number, at = 0): Sound[] => [
  sound(tone(pitch, pitch * 3, 0.09), 0.9, at),
  sound(wind(3000, 900, 0.07, 0.1), 0.25, at + 0.02),
];

/**
 * The calls in `parts` run once, when the module is loaded. `room` and `loudness` may be left out.
 * Where parts come from a list, the index varies them without chance, so each build gets the same
 * numbers: `Archer/rain` sends 12 arrows 0.09 s apart, and their knocks take the pitches 500, 800,
 * 680, 560, 860, 740 and 620 before they repeat. Levels that sink with the index limit the length
 * of such a list: `ghost_king/vanish` goes from 0.8 down to 0.24 in five steps, and a seventh
 * would be below zero.
 */
export const effects: Readonly<Record<string, Effect>> = {
  click: { parts: [sound(tone(780, 1250, 0.06), 0.8), sound(knock(1350), 0.35, 0.012)], loudness: -24 },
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
  },
  kill: { parts: [phrase('horn', 'A3+D4 . A4+D5', { gap: 0.1, hold: 0.5 }), ...blow(90)], room: 0.3 },
  box_hit: { parts: [...blow(130), sound(knock(620), 1.2), ...rubble(0.01, 780)], loudness: -19 },
  death: {
    parts: [
      sound(tone(620, 210, 0.55, { shape: 'triangle', wobble: 0.07 }), 0.7),
      ...blow(110, 0.42),
      phrase('bassoon', 'D3', { at: 0.42, hold: 0.3, gain: 0.5 }),
    ],
    room: 0.15,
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
  },
  'Wizard/bell': {
    parts: [
      phrase('templeBell', 'D4', { hold: 1.6 }),
      phrase('harp', 'D6 F6 A6 D7', { at: 0.1, gap: 0.06, gain: 0.5 }),
    ],
    room: 0.4,
    loudness: -20,
  },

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

  'ghost_king/king_up': {
    parts: [
      phrase('timpani', 'D2 D2 D2 D2 D2 D2', { gap: 0.11, hold: 0.6, gain: 0.8 }),
      phrase('choir', 'D4+F4+Ab4', { at: 0.3, hold: 1.8, gain: 0.8 }),
      phrase('trombone', 'D3+Ab3', { at: 0.7, hold: 1.3, gain: 0.5 }),
      sound(growl(74, 1.4), 0.5, 0.7),
    ],
    room: 0.5,
    loudness: loud,
  },
  'ghost_king/king_fight': {
    parts: [
      sound(growl(82, 1.3), 0.9),
      phrase('horn', 'D4+A3 . D4+A3 F4+Bb3', { at: 0.3, gap: 0.13, hold: 0.6 }),
    ],
    room: 0.4,
    loudness: loud,
  },
  'ghost_king/strike': {
    parts: [0, 0.05, 0.1].map((at, i) => sound(wind(900 + i * 250, 3000, 0.24, 0.5), 1, at)),
    room: 0.15,
    loudness: -20,
  },
  'ghost_king/hook': {
    parts: [
      sound(wind(700, 2200, 0.5, 0.3), 0.7),
      ...Array.from({ length: 9 }, (_, i) => sound(ring(1150 + (i % 3) * 230, 0.1, 1), 0.35, i * 0.055)),
    ],
    loudness: -19,
  },
  'ghost_king/seal': {
    parts: [
      ...[0, 0.07, 0.14, 0.3].map((at, i) => sound(ring(900 + (i % 2) * 300, 0.25, 2), 0.4, at)),
      ...blow(90, 0.3),
      phrase('choir', 'C4+Eb4+F#4', { at: 0.1, hold: 1 }),
    ],
    room: 0.4,
    loudness: -18,
  },
  'ghost_king/eye': {
    parts: [
      sound(tone(180, 760, 1, { shape: 'triangle', wobble: 0.04, speed: 7 }), 0.5),
      sound(tone(190, 810, 1, { wobble: 0.04, speed: 5 }), 0.4),
      phrase('musicBox', 'C6 F#5', { at: 0.7, gap: 0.12, gain: 0.6 }),
    ],
    room: 0.5,
    loudness: -20,
  },
  'ghost_king/disguise': { parts: [...pop(330), ...pop(520, 0.1)], room: 0.1, loudness: -20 },
  /** Two beats, with enough of a middle for a phone's speaker. */
  'ghost_king/heart': {
    parts: [0, 0.19].flatMap((at, i) => [
      sound(thump(82 - i * 10, 0.16), 0.5 - i * 0.15, at),
      sound(tone(680 - i * 100, 300, 0.11, { shape: 'triangle' }), 0.9 - i * 0.2, at),
    ]),
    loudness: -20,
  },
  'ghost_king/vanish': {
    parts: [0, 0.11, 0.22, 0.33, 0.46].map((at, i) => sound(whoo(900 - i * 60, 0.12), 0.8 - i * 0.14, at)),
    room: 0.4,
    loudness: -21,
  },
};
