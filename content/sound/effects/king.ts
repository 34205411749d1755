/** The ghost king, and those who hide from him. */
import { type Effect, type Effects, phrase, sound } from '../effect';
import { growl, knock, ring, thump, tone, whoo, wind } from '../voices';
import { blow, loud, pop } from './gestures';

/** A heavy foot on a floor of some pitch, and the chains that he drags along. */
const step = (pitch: number, chains: readonly number[]): Effect => ({
  parts: [
    sound(thump(82, 0.16), 0.5),
    sound(tone(pitch, pitch * 0.46, 0.12, { shape: 'triangle' }), 0.9),
    sound(knock(pitch + 80), 0.7),
    ...chains.map((at, i) => sound(ring(1250 + i * 260, 0.14, 1), 0.3, at)),
  ],
  room: 0.3,
  loudness: -14,
});

export const king: Effects = {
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
    loudness: -15,
  },
  'ghost_king/hook': {
    parts: [
      sound(wind(700, 2200, 0.5, 0.3), 0.7),
      ...Array.from({ length: 9 }, (_, i) => sound(ring(1150 + (i % 3) * 230, 0.1, 1), 0.35, i * 0.055)),
    ],
    loudness: -15,
  },
  'ghost_king/seal': {
    parts: [
      ...[0, 0.07, 0.14, 0.3].map((at, i) => sound(ring(900 + (i % 2) * 300, 0.25, 2), 0.4, at)),
      ...blow(90, 0.3),
      phrase('choir', 'C4+Eb4+F#4', { at: 0.1, hold: 1 }),
    ],
    room: 0.4,
    loudness: -14,
  },
  'ghost_king/eye': {
    parts: [
      sound(tone(180, 760, 1, { shape: 'triangle', wobble: 0.04, speed: 7 }), 0.5),
      sound(tone(190, 810, 1, { wobble: 0.04, speed: 5 }), 0.4),
      phrase('musicBox', 'C6 F#5', { at: 0.7, gap: 0.12, gain: 0.6 }),
    ],
    room: 0.5,
    loudness: -15,
  },
  'ghost_king/disguise': { parts: [...pop(330), ...pop(520, 0.1)], room: 0.1, loudness: -20 },
  /** Two beats, with enough of a middle for a phone's speaker. */
  'ghost_king/heart': {
    parts: [0, 0.19].flatMap((at, i) => [
      sound(thump(82 - i * 10, 0.16), 0.5 - i * 0.15, at),
      sound(tone(680 - i * 100, 300, 0.11, { shape: 'triangle' }), 0.9 - i * 0.2, at),
    ]),
    loudness: -15,
  },
  /** Far off he tugs at the chains that still hold him. */
  'ghost_king/rattle': {
    parts: [
      ...[0, 0.08, 0.15, 0.42, 0.5, 0.56].map((at, i) => sound(ring(980 + (i % 3) * 240, 0.22, 2), 0.5, at)),
      sound(growl(330, 0.8), 0.7, 0.1),
    ],
    room: 0.6,
    loudness: -20,
  },
  'ghost_king/step': step(560, [0.07, 0.13]),
  'ghost_king/other_step': step(500, [0.1]),
  /** Somebody small can't keep quiet. */
  'ghost_king/giggle': {
    parts: [0, 0.11, 0.21, 0.33, 0.42].map((at, i) =>
      sound(whoo(1050 + (i % 2) * 190 - i * 45, 0.1), 0.8 - i * 0.1, at),
    ),
    room: 0.35,
    loudness: -16,
  },
  /** Two short sniffs, and something that tinkles in the dark. */
  'ghost_king/scent': {
    parts: [
      sound(wind(1300, 2600, 0.13, 0.7), 1),
      sound(wind(1500, 3100, 0.17, 0.7), 1, 0.19),
      phrase('musicBox', 'F#5 C6', { at: 0.34, gap: 0.1, gain: 0.5 }),
    ],
    room: 0.3,
    loudness: -16,
  },
  /** He has sniffed in vain: a long breath out. */
  'ghost_king/cold': {
    parts: [
      sound(wind(1900, 600, 0.7, 0.25), 1),
      sound(tone(330, 210, 0.6, { shape: 'triangle' }), 0.3, 0.05),
    ],
    room: 0.3,
    loudness: -20,
  },
  /** Somewhere in the house a ghost wails, and a bell counts it. */
  'ghost_king/caught': {
    parts: [
      sound(whoo(880, 0.35), 0.6),
      sound(tone(980, 290, 1, { shape: 'triangle', wobble: 0.06, speed: 8 }), 0.7, 0.1),
      phrase('templeBell', 'A4', { at: 0.15, hold: 1.2, gain: 0.7 }),
    ],
    room: 0.6,
    loudness: -16,
  },
  /** A gasp, and the king's horn: he has seen somebody. */
  'ghost_king/noticed': {
    parts: [
      sound(whoo(1250, 0.16), 0.7),
      phrase('trumpet', 'E5+Bb5 F5+B5', { at: 0.06, gap: 0.12, hold: 0.35, gain: 0.8 }),
      phrase('timpani', 'E3 E3', { at: 0.06, gap: 0.12, hold: 0.3, gain: 0.6 }),
    ],
    room: 0.25,
    loudness: -14,
  },
  'ghost_king/vanish': {
    parts: [0, 0.11, 0.22, 0.33, 0.46].map((at, i) => sound(whoo(900 - i * 60, 0.12), 0.8 - i * 0.14, at)),
    room: 0.4,
    loudness: -21,
  },
};
