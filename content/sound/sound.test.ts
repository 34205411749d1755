import { expect, test } from 'vitest';
import { play } from './band';
import { bringTo, loudestMoment, loudnessOf } from './loudness';
import { music } from './music';
import { demandHeard } from './phone';
import { rate, silence } from './samples';
import { loopLength, read, type Song } from './score';

const song = (line: string, chords = 'Dm | Gm A7'): Song => ({
  tempo: 120,
  room: 0,
  players: { one: { instrument: 'harp', volume: 100, from: 'C4', touch: 1 } },
  sections: { a: { chords, lines: { one: line } } },
  order: 'a',
});
/** Each note as its key, start and length in eighths. */
const played = (line: string, chords?: string) =>
  read(song(line, chords)).map(({ key, at, length }) => [key, Math.round(at * 4), Math.round(length * 4)]);

test.each([
  [
    'notes share their bar',
    'A4 . C5 .',
    'Dm',
    [
      [69, 0, 2],
      [72, 4, 2],
    ],
  ],
  ['a held note lasts over the bar line', '. . . . . . . A4 | - - . . . . . .', undefined, [[69, 7, 3]]],
  [
    'notes struck together are held together',
    'D4+F4 - - - . . . .',
    'Dm',
    [
      [62, 0, 4],
      [65, 0, 4],
    ],
  ],
  [
    'digits follow the chord',
    '1 . . . 1 . . .',
    'Gm A7',
    [
      [67, 0, 1],
      [69, 4, 1],
    ],
  ],
  [
    'tones lie above the lowest note',
    '135',
    'Bb',
    [
      [70, 0, 8],
      [62, 0, 8],
      [65, 0, 8],
    ],
  ],
  [
    'a short line starts again',
    '8 . . . . . . .',
    'Dm | Dm',
    [
      [74, 0, 1],
      [74, 8, 1],
    ],
  ],
])('%s', (_, line, chords, notes) => expect(played(line, chords)).toEqual(notes));

test('a wrong note, chord or number of bars is a fault', () => {
  expect(() => read(song('H4'))).toThrow('"H4" is no note');
  expect(() => read(song('1', 'Dx'))).toThrow('"Dx" is no chord');
  expect(() => read(song('A4 | A4 | A4'))).toThrow('one has 3 bars');
});

test.each([
  ['a trombone', 'trombone', 74],
  ['a stroke on something that has tones', 'taiko', 0],
] as const)('a note that nobody has recorded is a fault: %s', async (_, instrument, key) => {
  const note = { player: 'one', key, at: 0, length: 0.1, force: 1 };
  await expect(play([note], { one: { instrument, volume: 100 } }, 0.2, 0)).rejects.toThrow(
    'has no sound for',
  );
});

test.each(Object.entries(music))('%s can be read and ends with its last bar', (_, track) => {
  const notes = read(track);
  expect(notes.length).toBeGreaterThan(20);
  expect(Math.max(...notes.map((note) => note.at))).toBeLessThan(loopLength(track));
});

function beep(seconds: number, size: number, pitch = 997) {
  const samples = silence(seconds);
  samples.left.forEach((_, i, side) => {
    side[i] = size * Math.sin((i / rate) * pitch * 2 * Math.PI);
  });
  return samples;
}

test('loudness is that of the standard: a full tone in one ear has -3 LUFS', () => {
  expect(loudnessOf(beep(3, 1))).toBeCloseTo(-3.01, 1);
  expect(loudnessOf(beep(3, 0.1))).toBeCloseTo(-23.01, 1);
});

test('a sound is brought to its loudness and stays below full', () => {
  const short = beep(0.2, 0.02);
  bringTo(-18, short, loudestMoment);
  expect(loudestMoment(short)).toBeCloseTo(-18, 0);
  bringTo(0, short, loudestMoment);
  expect(Math.max(...short.left)).toBeLessThan(0.85);
  expect(() => bringTo(-18, silence(1), loudestMoment)).toThrow('nothing to hear');
});

test("what a phone's speaker can't play is a fault, however loud it is", () => {
  expect(() => demandHeard('a drum', beep(1, 0.9, 60), loudestMoment)).toThrow("a drum: a phone's speaker");
  expect(() => demandHeard('a bell', beep(1, 0.2, 1800), loudestMoment)).not.toThrow();
});
