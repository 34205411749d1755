/** The arena: horn and trumpet call, the strings run. */
import type { Song } from '../score';

/**
 * One bar of eight steps, parted by spaces, that call, answer and chase all give to the strings,
 * so an edit here changes three sections. It holds digits and no note names: read as degrees of
 * the bar's chord, it gives over Dm a high D, then D F D A D F D, and over Bb the same shape
 * starts from Bb. That is why one bar can serve eight different chords, where a melody in note
 * names has to be written out for the whole section. Eight steps must remain, or the line no
 * longer fits the bars of the drums beside it.
 */
const run = '8 1 3 1 5 1 3 1';
/** Eight bars; the last one is a roll that leads on. */
const beat = {
  kick: `x . . x x . . . | x . . x x . x . | x . . x x . . . | x . . x x . x . |
    x . . x x . . . | x . . x x . x . | x . . x x . . . | x . . . x . . .`,
  snare: `. . x . . . x . | . . x . . . x . | . . x . . . x . | . . x . . . x o |
    . . x . . . x . | . . x . . . x . | . . x . . . x o | x o x x . . . x`,
  tom: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |
    . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . x x x .`,
  hat: 'x o x o x o x o',
};

/**
 * Keys under `lines` must match keys under `players`, and `order` must use the section names. The
 * tenor has no line in any section; its `follows` names the bass, so renaming the bass means
 * changing both. Where `beat` is spread, a later key wins: flight puts its own one-bar kick after
 * the spread, and moved above it that kick would be lost to the eight-bar one. Hiding leaves
 * `beat` out and writes its own drums, with tom and timpani striking the same steps in its last
 * two bars. Flight is listed twice, so eight entries of eight bars make 64 bars.
 */
export const arena: Song = {
  tempo: 150,
  room: 0.3,
  players: {
    trumpet: { instrument: 'trumpet', volume: 80, pan: 0.1 },
    horn: { instrument: 'horn', volume: 100, pan: -0.1 },
    strings: { instrument: 'strings', volume: 90, pan: -0.3, from: 'D4', touch: 0.6 },
    long: { instrument: 'strings', volume: 62, pan: 0.3, from: 'A3' },
    plucks: { instrument: 'pizzicato', volume: 104, pan: 0.2, from: 'A4', touch: 0.6 },
    bells: { instrument: 'glockenspiel', volume: 64, pan: 0.4, from: 'A5' },
    marimba: { instrument: 'marimba', volume: 108, pan: 0.3, from: 'A4' },
    bass: { instrument: 'bassGuitar', volume: 92, from: 'E2', touch: 0.8 },
    tenor: { instrument: 'bassoon', volume: 92, from: 'A2', touch: 0.4, follows: 'bass' }, // a phone plays no bass
    timpani: { instrument: 'timpani', volume: 104, from: 'F2' },
    kick: { instrument: 'kick', volume: 104 },
    snare: { instrument: 'snare', volume: 112 },
    hat: { instrument: 'hat', volume: 76 },
    cymbal: { instrument: 'cymbal', volume: 84 },
    tom: { instrument: 'tom', volume: 110 },
  },
  sections: {
    call: {
      chords: 'Dm | Dm | Bb | C | Dm | Dm | Gm | A7',
      lines: {
        horn: `D4 - - F4 E4 D4 A3 - | D4 - F4 - A4 - G4 F4 | F4 - - D4 Bb3 - D4 - | E4 - D4 E4 G4 - E4 - |
          D4 - - F4 E4 D4 A3 - | D4 - F4 - A4 - C5 A4 | Bb4 - A4 G4 D4 - G4 - | A4 - G4 F4 E4 - C#4 -`,
        strings: run,
        bass: '1 1 1 8 1 1 1 5',
        cymbal: 'x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .',
        ...beat,
      },
    },
    answer: {
      chords: 'Dm | Dm | Bb | C | F | C | Gm | A7',
      lines: {
        trumpet: `D5 - - F5 E5 D5 A4 - | D5 - F5 - A5 - G5 F5 | F5 - - D5 Bb4 - D5 - | E5 - D5 E5 G5 - C5 - |
          A5 - - G5 F5 - C5 - | G5 - - F5 E5 - G5 - | D5 - G5 - Bb5 - A5 G5 | A5 - - - . . . .`,
        horn: `A3 - - - D4 - - - | F4 - - - D4 - - - | D4 - - - F4 - - - | E4 - - - G4 - E4 - |
          C4 - - - F4 - A4 - | G4 - - - E4 - C4 - | Bb3 - - - D4 - - - | C#4 - - - E4 - G4 -`,
        strings: run,
        bass: '1 1 1 8 1 1 1 5',
        cymbal: 'x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .',
        ...beat,
      },
    },
    flight: {
      chords: 'Bb | C | Dm | Dm | Bb | C | F | A7',
      lines: {
        trumpet: `F5 - - - D5 - F5 - | G5 - - - E5 - G5 - | A5 - - G5 F5 - D5 - | A5 - - - - - C6 A5 |
          Bb5 - - - F5 - Bb5 - | C6 - - - G5 - C6 - | A5 - F5 - C6 - A5 - | G5 - E5 - C#5 - E5 -`,
        horn: `D4 - - - F4 - D4 - | E4 - - - G4 - E4 - | F4 - - - D4 - - - | F4 - - - A4 - - - |
          D4 - - - F4 - - - | E4 - - - G4 - - - | C4 - F4 - A4 - F4 - | E4 - G4 - A4 - G4 -`,
        bells: '1 5 3 5 1 5 3 5',
        long: '135 - - - - - - -',
        bass: '1 . 1 1 . 1 5 8',
        ...beat,
        kick: 'x . . x . . x .',
        cymbal: 'x . . . . . . . | . . . . . . . .',
      },
    },
    hiding: {
      chords: 'Dm | Dm | Gm | Gm | Bb | Bb | A7 | A7',
      lines: {
        plucks: `D5 . D5 F5 . E5 D5 . | A4 . . . . . . . | G5 . G5 Bb5 . A5 G5 . | D5 . . . . . . . |
          F5 . F5 A5 . G5 F5 . | D5 . F5 . Bb5 . . . | A5 . G5 . F5 . E5 . | C#5 . E5 . G5 . A5 .`,
        marimba: `. . . . . . . . | . . D5 F5 A5 . G#5 A5 | . . . . . . . . | . . G5 Bb5 D6 . C#6 D6 |
          . . . . . . . . | . . . . . . D6 Bb5 | . . . . . . . . | . . . . . . . .`,
        bass: '1 . . 1 . . 5 .',
        kick: 'x . . . . . . . | x . . . . . x .',
        hat: 'x o . o x o . o',
        tom: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |
          . . . . . . . . | . . . . . . . . | x . . . x . . . | x . x . x x x x`,
        timpani: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |
          . . . . . . . . | . . . . . . . . | 1 . . . 1 . . . | 1 . 1 . 1 1 1 1`,
      },
    },
    duel: {
      chords: 'Dm | C | Bb | A7 | Dm | C | Bb | A7',
      lines: {
        trumpet: `A5 . A5 A5 . G5 F5 . | G5 - E5 - . . . . | F5 . F5 F5 . E5 D5 . | E5 - C#5 - . . . . |
          D5 F5 A5 . . . . . | C5 E5 G5 . . . . . | Bb4 D5 F5 A5 Bb5 - A5 - | A5 - G5 F5 E5 - C#5 -`,
        horn: `. . . . . . . . | . . . . G4 A4 G4 E4 | . . . . . . . . | . . . . E4 F4 G4 E4 |
          . . . . A4 G4 F4 D4 | . . . . G4 F4 E4 C4 | D4 - - - F4 - - - | E4 - - - A4 - - -`,
        marimba: '1 . 5 1 . 5 3 .',
        bass: '1 . 1 8 . 1 5 .',
        cymbal: 'x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .',
        ...beat,
      },
    },
    march: {
      chords: 'Gm | Eb | F | Bb | Gm | Cm | D7 | A7',
      lines: {
        trumpet: `G4 - - D4 G4 - Bb4 - | Bb4 - - G4 Eb4 - - - | A4 - - F4 A4 - C5 - | D5 - - - Bb4 - - - |
          D5 - - Bb4 G4 - D5 - | Eb5 - D5 C5 G4 - - - | F#4 - A4 - D5 - F#5 - | E5 - - - C#5 - E5 -`,
        horn: `D4 - - - - - - - | Eb4 - - - G4 - - - | F4 - - - - - - - | D4 - - - F4 - - - |
          Bb3 - - - D4 - - - | C4 - - - Eb4 - - - | A3 - - - D4 - - - | E4 - - - A4 - - -`,
        long: '135 - - - - - - -',
        bells: '1 . 5 . 3 . 5 .',
        bass: '1 . . 1 1 . 5 .',
        cymbal: 'x . . . . . . . | . . . . . . . .',
        ...beat,
      },
    },
    chase: {
      chords: 'Gm | Dm | Bb | F | Gm | Dm | A7 | A7',
      lines: {
        horn: `D4 G4 Bb4 - A4 G4 D4 - | D4 F4 A4 - G4 F4 D4 - | D4 F4 Bb4 - A4 F4 D4 - | C4 F4 A4 - G4 F4 C4 - |
          Bb4 - A4 - G4 - D4 - | A4 - G4 - F4 - D4 - | E4 - G4 - A4 - C#5 - | A4 - - - E4 - A3 -`,
        trumpet: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |
          D5 - C5 - Bb4 - G4 - | F5 - E5 - D5 - A4 - | G5 - E5 - C#5 - E5 - | A5 - - - - - . .`,
        strings: run,
        bass: '1 1 8 1 1 8 1 5',
        cymbal: 'x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .',
        ...beat,
      },
    },
  },
  order: 'call answer flight hiding duel chase march flight',
};
