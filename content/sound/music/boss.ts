/** Something huge stomps along, and a music box plays on top of it. */
import type { Song } from '../score';

/**
 * Two bars, with hits on steps 1 and 5, then on 1, 5 and 7; the extra hit pushes into the bar that
 * follows. The sections are eight bars long, so the pattern fits four times, and a length that
 * does not divide eight would drift against the chords. Only the kick in `heavy` takes it, and
 * through that the sections giant, storm, hammer and charge.
 */
const stomp = 'x . . . x . . . | x . . . x . x .';
/**
 * The drums that giant, storm, hammer and charge spread into their lines. All three patterns last
 * two bars and must stay in step: kick and snare meet on step 5 of both bars, while the taiko
 * strikes 1, 4 and 7, then 1, 4, 6, 7 and 8 to drive into the repeat. The spread comes last in
 * those sections, so a kick, taiko or snare of their own written above it would be overwritten;
 * one meant to differ has to stand below. Lullaby and humming do without the spread, which lets
 * them write their own taiko and have no kick at all.
 */
const heavy = {
  kick: stomp,
  taiko: '1 . . 1 . . 1 . | 1 . . 1 . 1 1 1',
  snare: '. . . . x . . . | . . . . x . . o',
};

/**
 * Tuba and bass share the low part by turns: bass in storm and charge, tuba in the other four
 * sections, never both at once. The tuba is written in note names, so a new chord does not move
 * it: turn bar 3 of giant from Ab into another chord and its Ab1 stays until rewritten by hand,
 * whereas the strings' digits name no pitch. In those digits, 35 without a space is two notes on
 * one step, so a stray space would add a step to the bar. Each section ends on G7, the dominant of
 * C minor, which leads back to giant's Cm when the order starts over.
 */
export const boss: Song = {
  tempo: 138,
  room: 0.45,
  players: {
    trombone: { instrument: 'trombone', volume: 66, pan: 0.15 },
    horn: { instrument: 'horn', volume: 100, pan: -0.15 },
    trumpet: { instrument: 'trumpet', volume: 82, pan: 0.1 },
    tuba: { instrument: 'tuba', volume: 120, touch: 0.7 },
    bass: { instrument: 'bassGuitar', volume: 88, touch: 0.8 },
    strings: { instrument: 'strings', volume: 98, pan: -0.3, from: 'C4', touch: 0.6 },
    choir: { instrument: 'choir', volume: 80, from: 'G4' },
    box: { instrument: 'musicBox', volume: 100, pan: 0.4 },
    timpani: { instrument: 'timpani', volume: 112, from: 'F2' },
    taiko: { instrument: 'taiko', volume: 120, from: 'C3' },
    kick: { instrument: 'kick', volume: 108 },
    snare: { instrument: 'snare', volume: 116 },
    cymbal: { instrument: 'cymbal', volume: 88 },
    hat: { instrument: 'hat', volume: 78 },
  },
  sections: {
    giant: {
      chords: 'Cm | Cm | Ab | G7 | Cm | Cm | Fm | G7',
      lines: {
        trombone: `C4 - - - Eb4 - D4 C4 | G4 - - - F#4 - G4 - | Ab4 - - G4 F4 - Eb4 - | D4 - - - B3 - G3 - |
          C4 - - - Eb4 - D4 C4 | C5 - - - Bb4 - G4 - | Ab4 - Bb4 - C5 - Ab4 - | G4 - - - - - D4 B3`,
        horn: `C4 - - - Eb4 - D4 C4 | G4 - - - F#4 - G4 - | C4 - - Eb4 C4 - Ab3 - | B3 - - - D4 - B3 - |
          C4 - - - Eb4 - D4 C4 | Eb4 - - - D4 - Eb4 - | F4 - - - Ab4 - F4 - | D4 - - - G4 - - -`,
        tuba: `C2 . C2 C2 . Eb2 . G2 | C2 . C2 C2 . F#2 G2 . | Ab1 . Ab1 Ab1 . C2 . Eb2 | G1 . G1 G1 . B1 . D2 |
          C2 . C2 C2 . Eb2 . G2 | C2 . C2 C2 . F#2 G2 . | F2 . F2 F2 . Ab2 . C2 | G1 . G1 B1 . D2 . F2`,
        strings: '1 . 35 35 . 35 . 35',
        cymbal: 'x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .',
        ...heavy,
      },
    },
    storm: {
      chords: 'Ab | Bb | Cm | Cm | Fm | Cm | D7 | G7',
      lines: {
        trumpet: `Eb5 - - C5 Ab4 - C5 - | F5 - - D5 Bb4 - D5 - | G5 - - - Eb5 - G5 - | Eb5 - F5 - G5 - - - |
          Ab5 - - G5 F5 - C5 - | G5 - - F5 Eb5 - C5 - | F#5 - - - A5 - F#5 - | G5 - F5 - D5 - B4 -`,
        horn: `C4 - - - Eb4 - - - | D4 - - - F4 - - - | Eb4 - - - G4 - - - | G4 - - - Eb4 - - - |
          F4 - - - Ab4 - - - | Eb4 - - - G4 - - - | D4 - - - F#4 - A4 - | G4 - F4 - D4 - B3 -`,
        choir: '135 - - - - - - -',
        bass: `Ab2 Ab2 . Ab2 Ab2 . Ab2 . | Bb2 Bb2 . Bb2 Bb2 . Bb2 . | C2 C2 . C2 C2 . Eb2 . | C2 C2 . C2 C2 . G2 . |
          F2 F2 . F2 F2 . F2 . | C2 C2 . C2 C2 . C2 . | D2 D2 . D2 D2 . F#2 . | G2 G2 . G2 G2 . B2 .`,
        strings: '1 3 5 3 1 3 5 3',
        hat: 'x o x o x o x o',
        cymbal: 'x . . . . . . . | . . . . . . . .',
        ...heavy,
      },
    },
    lullaby: {
      chords: 'Cm | Cm | Fm | Cm | Ab | Fm | G7 | G7',
      lines: {
        box: `G5 . Eb5 . C5 . B4 C5 | Eb5 - - . G5 - . . | Ab5 . F5 . C5 . B4 C5 | Eb5 - - . C5 - . . |
          C6 . Ab5 . Eb5 . D5 Eb5 | C6 - - . Ab5 - . . | B5 . G5 . F5 . D5 . | B4 . D5 . F5 . G5 .`,
        choir: '1 - - - - - - -',
        tuba: `C2 . . . . . . . | C2 . . . . . G1 . | F2 . . . . . . . | C2 . . . . . . . |
          Ab1 . . . . . . . | F2 . . . . . . . | G1 . . . G1 . . . | G1 . G1 . G1 . G1 .`,
        taiko: `1 . 1 . . . . . | 1 . 1 . . . . . | 1 . 1 . . . . . | 1 . 1 . . . . . |
          1 . 1 . . . . . | 1 . 1 . . . . . | 1 . . . 1 . . . | 1 . 1 . 1 1 1 1`,
        timpani: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |
          . . . . . . . . | . . . . . . . . | 1 . . . 1 . . . | 1 . 1 . 1 1 1 1`,
      },
    },
    hammer: {
      chords: 'Cm | Db | Cm | Db | Fm | Db | Ab | G7',
      lines: {
        trombone: `C4 . C4 . Eb4 - D4 . | Db4 . Db4 . F4 - Eb4 . | C4 . C4 . G4 - F#4 . | F4 - - - Db4 - Bb3 - |
          F4 . F4 . Ab4 - G4 . | F4 . F4 . Ab4 - Bb4 . | C5 - - Bb4 Ab4 - Eb4 - | D4 - F4 - G4 - B3 -`,
        trumpet: `. . . . . . G5 G5 | Ab5 - - - . . . . | . . . . . . G5 G5 | Ab5 - - - F5 - Db5 - |
          . . . . . . C5 C5 | Db5 - - - F5 - - - | Eb5 - C5 - Ab4 - C5 - | B4 - D5 - F5 - G5 -`,
        tuba: `C2 . C2 . C2 . . C2 | Db2 . Db2 . Db2 . . Db2 | C2 . C2 . C2 . . C2 | Db2 . Db2 . F2 . Ab1 . |
          F2 . F2 . F2 . . F2 | Db2 . Db2 . Db2 . . Db2 | Ab1 . Ab1 . C2 . Eb2 . | G1 . B1 . D2 . F2 .`,
        strings: '1 . 35 35 . 35 . 35',
        hat: 'x o x o x o x o',
        cymbal: 'x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .',
        ...heavy,
      },
    },
    charge: {
      chords: 'Fm | Bb7 | Eb | Ab | D7 | G7 | Cm | G7',
      lines: {
        trumpet: `Ab5 - - G5 F5 - C5 - | D5 - F5 - Bb5 - Ab5 - | G5 - - F5 Eb5 - Bb4 - | C5 - Eb5 - Ab5 - G5 - |
          F#5 - - E5 D5 - A5 - | G5 - F5 - D5 - B4 - | C5 - - D5 Eb5 - G5 - | F5 - D5 - B4 - - -`,
        horn: `C4 - F4 - Ab4 - C5 - | Bb4 - Ab4 - F4 - D4 - | Eb4 - G4 - Bb4 - G4 - | Ab4 - - - Eb4 - C4 - |
          D4 - F#4 - A4 - F#4 - | G4 - - - D4 - B3 - | C4 - Eb4 - G4 - Eb4 - | D4 - - - B3 - D4 -`,
        strings: '8 1 3 1 5 1 3 1',
        bass: '1 1 . 1 1 . 5 .',
        hat: 'x o x o x o x o',
        cymbal: 'x . . . . . . . | . . . . . . . .',
        ...heavy,
      },
    },
    humming: {
      chords: 'Cm | Fm | Cm | G7 | Ab | Fm | D7 | G7',
      lines: {
        trombone: `G4 - Eb4 - C4 - B3 C4 | F4 - - - Ab4 - - - | G4 - Eb4 - C4 - B3 C4 | D4 - - - G3 - - - |
          C5 - Ab4 - Eb4 - D4 Eb4 | F4 - - - C4 - - - | F#4 - A4 - C5 - A4 - | B4 - - - G4 - D4 -`,
        box: `. . . . . . . . | . . Ab5 . C6 . Ab5 . | . . . . . . . . | . . B5 . G5 . F5 . |
          . . . . . . . . | . . Ab5 . F5 . C5 . | . . . . . . . . | . . B4 . D5 . G5 .`,
        choir: '135 - - - - - - -',
        tuba: `C2 . . . C2 . . . | F2 . . . F2 . . . | C2 . . . C2 . . . | G1 . . . G1 . . . |
          Ab1 . . . Ab1 . . . | F2 . . . F2 . . . | D2 . . . D2 . . . | G1 . G1 . B1 . D2 .`,
        strings: '. . 35 . . . 35 .',
        taiko: `1 . . 1 . . 1 . | 1 . . . 1 . . . | 1 . . 1 . . 1 . | 1 . . . 1 . . . |
          1 . . 1 . . 1 . | 1 . . . 1 . . . | 1 . . 1 . . 1 . | 1 . 1 . 1 1 1 1`,
        snare: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . o |
          . . . . . . . . | . . . . . . . . | . . . . o . o . | o . o o x o x x`,
      },
    },
  },
  order: 'giant storm lullaby hammer charge humming',
};
