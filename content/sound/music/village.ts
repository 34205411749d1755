/** The village at night: a celesta tiptoes about, a clarinet sings, the moon comes out. */
import type { Song } from '../score';

/**
 * Eight bars with nine chords, as bar seven is split: Gm for steps 1 to 4, A7 for steps 5 to 8.
 * Theme and together both use it, so a change reaches the two at once. Plucks and bass are written
 * in digits and hold no pitch of their own, but the celesta, flute and clarinet lines are note
 * names fitted to these chords and would have to be rewritten. In bar seven of theme, for
 * instance, the celesta has G5 and Bb5 for Gm, then A5 and E5 for A7.
 */
const tiptoe = 'Dm | Dm | Gm | A7 | Dm | Bb | Gm A7 | Dm';

/**
 * Together brings back the celesta tune of theme: bars 1 to 6 are the same, then it ends upward,
 * with C#6 and D6 in place of E5 and D5, so a change to the tune belongs in both. In answer the
 * celesta waits for the clarinet's rests, as in bar two, where the clarinet stops after step 6 and
 * C6 A5 fill steps 7 and 8. The box has note names in steps but digits in moon, and only players
 * with digit lines, or the tenor following one, carry `from`. `order` decides what is played when:
 * dance comes before together, though it is written after it.
 */
export const village: Song = {
  tempo: 104,
  swing: 0.57,
  room: 0.5,
  players: {
    celesta: { instrument: 'celesta', volume: 112, pan: 0.15 },
    box: { instrument: 'musicBox', volume: 90, pan: 0.45, from: 'C5' },
    clarinet: { instrument: 'clarinet', volume: 84, pan: -0.2 },
    flute: { instrument: 'flute', volume: 66, pan: 0.1 },
    whistle: { instrument: 'ocarina', volume: 68, pan: -0.1 },
    bassoon: { instrument: 'bassoon', volume: 88, pan: -0.3 },
    plucks: { instrument: 'pizzicato', volume: 84, pan: -0.35, from: 'F4', touch: 0.6 },
    harp: { instrument: 'harp', volume: 80, pan: 0.35, from: 'A3', touch: 1.6 },
    choir: { instrument: 'choir', volume: 52, from: 'A3' },
    bass: { instrument: 'doubleBass', volume: 92, from: 'E2' },
    tenor: { instrument: 'bassoon', volume: 100, from: 'A2', touch: 0.4, follows: 'bass' }, // a phone plays no bass
    shaker: { instrument: 'shaker', volume: 84 },
    block: { instrument: 'block', volume: 78 },
    triangle: { instrument: 'triangle', volume: 70 },
  },
  sections: {
    theme: {
      chords: tiptoe,
      lines: {
        celesta: `D5 . F5 . A5 . G#5 A5 | F5 - - . D5 - . . | D5 . G5 . Bb5 . A5 G5 | E5 - - . C#5 - . . |
          D5 . F5 . A5 . G#5 A5 | D6 - - C6 Bb5 - A5 - | G5 - Bb5 - A5 - E5 - | D5 - - - . . . .`,
        plucks: '. . 35 . . . 35 .',
        bass: '1 - . . 5 - . .',
        block: '. . . . . . . . | . . . . . . o x | . . . . . . . . | . . . . . . x .',
      },
    },
    answer: {
      chords: 'Bb | F | Gm | A7 | Bb | C | A7 | Dm',
      lines: {
        clarinet: `D5 - - F4 Bb4 - D5 . | C5 - A4 - F4 - . . | Bb4 - - D4 G4 - Bb4 . | A4 - G4 - E4 - . . |
          F4 . Bb4 . D5 . F5 . | E5 - D5 C5 G4 - C5 - | C#5 - - E5 G5 - E5 C#5 | D5 - - - . . . .`,
        celesta: `. . . . . . . . | . . . . . . C6 A5 | . . . . . . . . | . . . . . . E5 G5 |
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . D6 A5 F5 . D5 .`,
        plucks: '. . 35 . . . 35 .',
        harp: '1 . . . . . . .',
        bass: '1 - . . 5 - . . | 1 - . . 5 - 3 -',
        shaker: 'o . x . o . x o',
        block: '. . . . . . . . | . . . . . . o x',
      },
    },
    song: {
      chords: 'F | C | Dm | Am | Bb | F | Gm | A7',
      lines: {
        clarinet: `A4 - - C5 F5 - - - | E5 - - D5 C5 - - . | D5 - - F5 A5 - - - | G5 - - E5 C5 - - . |
          D5 - - F5 Bb5 - A5 - | A5 - G5 F5 C5 - - . | Bb4 - D5 - G5 - F5 - | E5 - - - - - . .`,
        celesta: `. . . . . . . . | . . . . . C6 E6 . | . . . . . . . . | . . . . . E6 C6 . |
          . . . . . . . . | . . . . . F6 C6 . | . . . . . . . . | . . . . A5 C#6 E6 G6`,
        harp: '1 3 5 8 5 3 5 3',
        choir: '135 - - - - - - -',
        bass: '1 - - . 5 - - .',
        shaker: 'o . x . o . x o',
        triangle: 'x . . . . . . . | . . . . . . . .',
      },
    },
    steps: {
      chords: 'Dm | Dm | Gm | Gm | C7 | F | Bb | A7',
      lines: {
        bassoon: `D3 . F3 . A3 . G#3 A3 | D3 - . . . . . . | G3 . Bb3 . D4 . C#4 D4 | G3 - . . . . . . |
          C4 . Bb3 . G3 . E3 . | F3 - . A3 C4 - . . | D4 . C4 . Bb3 . G3 . | A3 - . C#4 E4 - . .`,
        box: `. . . . . . . . | . . A5 . A5 . G#5 A5 | . . . . . . . . | . . D6 . D6 . C#6 D6 |
          . . . . . . . . | . . . . . . C6 A5 | . . . . . . . . | . . . . . A5 C#6 E6`,
        plucks: '. . 35 . . . 35 . | . . 35 . . 35 . .',
        bass: '1 . . . 5 . . .',
        block: 'o . . . x . . o',
        shaker: '. . o . . . o .',
      },
    },
    together: {
      chords: tiptoe,
      lines: {
        celesta: `D5 . F5 . A5 . G#5 A5 | F5 - - . D5 - . . | D5 . G5 . Bb5 . A5 G5 | E5 - - . C#5 - . . |
          D5 . F5 . A5 . G#5 A5 | D6 - - C6 Bb5 - A5 - | G5 - Bb5 - A5 - C#6 - | D6 - - - . . . .`,
        flute: `. . . . . . . . | . . . . F5 - A5 - | Bb5 - - - G5 - - - | A5 - - - G5 - E5 - |
          F5 - - - A5 - - - | F5 - - - D5 - F5 - | Bb5 - G5 - E5 - G5 - | F5 - - - - - . .`,
        clarinet: `A4 - - - - - - - | A4 - - - F4 - - - | G4 - - - D4 - - - | E4 - - - G4 - - - |
          F4 - - - A4 - - - | Bb4 - - - F4 - - - | D4 - G4 - G4 - C#4 - | D4 - - - - - . .`,
        plucks: '. . 35 . . . 35 .',
        bass: '1 - . . 5 - . . | 1 - . . 5 - 3 -',
        shaker: 'o . x . o . x o',
        triangle: 'x . . . . . . . | . . . . . . . .',
      },
    },
    dance: {
      chords: 'F | F | Bb | F | Gm | C7 | F | A7',
      lines: {
        flute: `A5 . C6 . A5 F5 . . | C5 F5 A5 . G5 - . . | D6 . C6 Bb5 . A5 Bb5 . | C6 - A5 - F5 - . . |
          Bb5 . A5 G5 . F5 G5 . | E5 G5 Bb5 . C6 - . . | A5 - - G5 F5 - . . | E5 . G5 . C#5 . E5 .`,
        clarinet: `F4 - - - A4 - - - | F4 - - - C5 - - - | Bb4 - - - F4 - - - | A4 - - - C5 - - - |
          D5 - - - Bb4 - - - | Bb4 - - - G4 - - - | A4 - - - C5 - - - | C#5 - - - A4 - - -`,
        plucks: '1 . 35 . 5 . 35 .',
        bass: '1 . . . 5 . . .',
        shaker: 'o . x . o x x o',
        block: 'x . . o . . x . | x . . o . x x .',
      },
    },
    moon: {
      chords: 'Bb | C | Am | Dm | Gm | C7 | F | A7',
      lines: {
        whistle: `F5 - - - D5 - - - | G5 - - - E5 - - . | A5 - - G5 E5 - - - | F5 - - E5 D5 - - . |
          Bb5 - - A5 G5 - - - | G5 - - A5 Bb5 - G5 - | A5 - - - C6 - A5 - | A5 - - - G5 - E5 -`,
        box: '. . 8 . . . 5 . | . . 8 . . . 3 .',
        harp: '1 5 8 5 3 5 8 5',
        choir: '135 - - - - - - -',
        bass: '1 - - - - - . .',
        triangle: 'x . . . . . . . | . . . . . . . .',
      },
    },
  },
  order: 'theme answer song steps dance together moon',
};
