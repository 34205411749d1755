/** What is heard once when a battle has ended. */
import type { Song } from '../score';

/**
 * Four bars, with every line written out in full, so a bar added to the chords has to be added to
 * all nine lines. The second bar holds two chords, G for steps 1 to 4 and A7 for steps 5 to 8: the
 * strings strike 135 anew on step 5, and the trumpet goes from G5 and B5 to A5 and C#6 at the same
 * place. In the last bar the strings begin with dashes, which carry the chord of bar three over
 * the bar line. The celesta then climbs to D6 on step 5, exactly where bass and timpani give the
 * closing stroke.
 */
export const victory: Song = {
  tempo: 132,
  room: 0.45,
  once: true,
  players: {
    trumpet: { instrument: 'trumpet', volume: 92 },
    horn: { instrument: 'horn', volume: 100, pan: -0.2 },
    strings: { instrument: 'strings', volume: 80, pan: 0.2, from: 'A3' },
    bells: { instrument: 'glockenspiel', volume: 78, pan: 0.3 },
    celesta: { instrument: 'celesta', volume: 110, pan: 0.3 },
    bass: { instrument: 'doubleBass', volume: 100, from: 'E2' },
    timpani: { instrument: 'timpani', volume: 96, from: 'F2' },
    snare: { instrument: 'snare', volume: 108 },
    cymbal: { instrument: 'cymbal', volume: 80 },
  },
  sections: {
    fanfare: {
      chords: 'D | G A7 | D | D',
      lines: {
        trumpet: 'D5 . D5 D5 F#5 - D5 F#5 | G5 - B5 - A5 - C#6 - | D6 - - - - - . . | . . . . . . . .',
        horn: 'A4 . A4 A4 D5 - A4 D5 | D5 - G5 - E5 - G5 - | F#5 - - - - - . . | . . . . . . . .',
        strings: '135 - - - - - - - | 135 - - - 135 - - - | 135 - - - - - - - | - - - - . . . .',
        bells: '. . . . . . . . | . . . . . . . . | D6 F#6 A6 D7 . . . . | . . . . . . . .',
        celesta: '. . . . . . . . | . . . . . . . . | . . . . . . . . | A5 . F#5 A5 D6 - - -',
        bass: '1 . 1 . 1 . 5 . | 1 - 1 - 1 - 1 - | 1 - - - - - . . | . . . . 1 - . .',
        timpani: '1 . . . 1 . . . | 1 . . . 1 1 1 1 | 1 . . . . . . . | . . . . 1 . . .',
        snare: 'x . o o x . o o | x . o o x x x x | x . . . . . . . | . . . . . . . .',
        cymbal: '. . . . . . . . | . . . . . . . . | x . . . . . . . | . . . . . . . .',
      },
    },
  },
  order: 'fanfare',
};

/**
 * In the first bar clarinet and trombone slide down together by semitones, A4 G#4 G4 F#4 over F4
 * E4 Eb4 D4, four semitones apart at each step, so a change to one needs the same change in the
 * other. Plucks and bass rest there, as their digits would sound plain Dm against the slide. They
 * enter in bar two on steps 1 and 5, where Gm and A7 begin. In bar three the celesta starts on
 * step 4, while the winds still hold, and its D6 falls on the very last step of the song.
 */
export const defeat: Song = {
  tempo: 100,
  swing: 0.58,
  room: 0.45,
  once: true,
  players: {
    trombone: { instrument: 'trombone', volume: 66, pan: 0.2 },
    clarinet: { instrument: 'clarinet', volume: 96, pan: -0.2 },
    plucks: { instrument: 'pizzicato', volume: 96, from: 'D4' },
    celesta: { instrument: 'celesta', volume: 124, pan: 0.3 },
    bass: { instrument: 'doubleBass', volume: 78, from: 'D2' },
  },
  sections: {
    sigh: {
      chords: 'Dm | Gm A7 | Dm',
      lines: {
        clarinet: 'A4 - G#4 - G4 - F#4 - | F4 - - - E4 - C#4 - | D4 - - - . . . .',
        trombone: 'F4 - E4 - Eb4 - D4 - | D4 - - - C#4 - G3 - | A3 - - - . . . .',
        plucks: '. . . . . . . . | 135 . . . 135 . . . | 135 . . . . . . .',
        celesta: '. . . . . . . . | . . . . . . . . | . . . A5 . G#5 A5 D6',
        bass: '. . . . . . . . | 1 - . . 1 - . . | 1 - - - . . . .',
      },
    },
  },
  order: 'sigh',
};
