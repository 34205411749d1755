/** Hide-and-seek: steps on tiptoe, a heart that beats, somebody giggles. */
import type { Song } from '../score';

/**
 * Dare repeats the tune of sneak on the bassoon, step for step: an octave lower in bars 1 to 4 (E5
 * becomes E4), two octaves lower in bars 5 to 8 (A5 becomes A3). The two are separate strings, so
 * a new note must be put into both. In dash the clarinet likewise keeps the flute's rhythm. Breath
 * changes chord every two bars, which its two-bar choir and bass patterns rely on: the choir
 * strikes once and holds for 14 of 16 steps, across the bar line. The heart is written as A2 and
 * keeps that pitch under all four chords.
 */
export const hide: Song = {
  tempo: 118,
  swing: 0.6,
  room: 0.45,
  loudness: -22, // who hides has to hear steps
  players: {
    clarinet: { instrument: 'clarinet', volume: 96, pan: -0.2, touch: 0.7 },
    bassoon: { instrument: 'bassoon', volume: 108, pan: -0.35, touch: 0.6 },
    flute: { instrument: 'flute', volume: 88, pan: 0.2, touch: 0.7 },
    marimba: { instrument: 'marimba', volume: 104, pan: 0.3 },
    celesta: { instrument: 'celesta', volume: 112, pan: 0.4 },
    kalimba: { instrument: 'kalimba', volume: 84, pan: -0.4, from: 'A4' },
    plucks: { instrument: 'pizzicato', volume: 92, pan: 0.1, from: 'E4', touch: 0.6 },
    choir: { instrument: 'choir', volume: 56, from: 'A3' },
    bass: { instrument: 'doubleBass', volume: 92, from: 'E2', touch: 0.7 },
    tenor: { instrument: 'bassoon', volume: 96, from: 'A2', touch: 0.4, follows: 'bass' }, // a phone plays no bass
    heart: { instrument: 'timpani', volume: 118 },
    stick: { instrument: 'stick', volume: 90 },
    shaker: { instrument: 'shaker', volume: 82 },
    block: { instrument: 'block', volume: 96 },
    lowBlock: { instrument: 'lowBlock', volume: 96 },
  },
  sections: {
    sneak: {
      chords: 'Am | Am | E7 | E7 | Am | Dm | E7 | Am',
      lines: {
        clarinet: `E5 . D#5 . D5 . C#5 . | C5 . . . A4 . . . | B4 . C5 . D5 . D#5 . | E5 - - . . . . . |
          A5 . G#5 . G5 . F#5 . | F5 . . . D5 . . . | E5 . D5 . C5 . B4 . | A4 - . . . . . .`,
        marimba: `. . . . . . . . | . . . . . . E5 A5 | . . . . . . . . | . . . . E5 G#5 B5 . |
          . . . . . . . . | . . . . . . A5 D6 | . . . . . . . . | . . A5 . E5 . A4 .`,
        plucks: '. . 35 . . . 35 .',
        bass: '1 . . . 5 . . .',
        block: '. . . . . . . . | . . . . x . . .',
        lowBlock: '. . . . . . . . | . . . . . . x .',
      },
    },
    dare: {
      chords: 'Am | Am | E7 | E7 | Am | Dm | E7 | Am',
      lines: {
        bassoon: `E4 . D#4 . D4 . C#4 . | C4 . . . A3 . . . | B3 . C4 . D4 . D#4 . | E4 - - . . . . . |
          A3 . G#3 . G3 . F#3 . | F3 . . . D3 . . . | E3 . D3 . C3 . B2 . | A2 - . . . . . .`,
        flute: `. . . . . . . . | . . E5 . A5 . C6 . | . . . . . . . . | . . B5 . G#5 . E5 . |
          . . . . . . . . | . . F5 . A5 . D6 . | . . . . . . . . | . . C6 . A5 . E5 .`,
        plucks: '. . 35 . . . 35 .',
        bass: '1 . . . 5 . . . | 1 . . . 5 . 3 .',
        shaker: 'o . x . o . x o',
        stick: '. . x . . . x .',
      },
    },
    dash: {
      chords: 'F | C | Dm | Am | F | C | B7 | E7',
      lines: {
        flute: `C5 . F5 . A5 - . F5 | G5 . E5 . C5 - . . | D5 . F5 . A5 - . F5 | E5 . C5 . A4 - . . |
          A5 . A5 . C6 . A5 . | G5 . G5 . E5 . C5 . | D#5 . F#5 . A5 . F#5 . | G#5 - . . E5 - . .`,
        clarinet: `A4 . C5 . F5 - . C5 | E5 . C5 . G4 - . . | F4 . A4 . D5 - . A4 | C5 . A4 . E4 - . . |
          F5 . F5 . A5 . F5 . | E5 . E5 . C5 . G4 . | B4 . D#5 . F#5 . D#5 . | E5 - . . B4 - . .`,
        kalimba: '1 . 5 . 3 . 5 .',
        plucks: '. 35 . 35 . 35 . 35',
        bass: '1 . 5 . 1 . 5 .',
        shaker: 'x o x o x o x o',
        stick: '. . x . . . x .',
      },
    },
    breath: {
      chords: 'Am | Am | F | F | Dm | Dm | E7 | E7',
      lines: {
        celesta: `. . . . E6 . . . | . . D#6 E6 . . . . | . . . . C6 . . . | . . B5 C6 . . . . |
          . . . . A5 . . . | . . G#5 A5 . . D6 . | B5 . . G#5 . . E5 . | . . . . . . . .`,
        choir: '135 - - - - - - - | - - - - - - . .',
        heart: 'A2 . A2 . . . . .',
        bass: '1 - - - . . . . | . . . . . . . .',
        lowBlock: '. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . x . x x',
      },
    },
  },
  order: 'sneak dare dash breath',
};
