/**
 * Music as text. A song has sections; a section has a line for each player:
 *
 *   clarinet: 'A4 - - C5 F5 - - - | E5 - - D5 C5 - . .'
 *
 * Bars stand between "|", and what stands in a bar shares it evenly. "-" holds a note, "." is a rest, "A4+C5" are two
 * notes at once. Digits are tones of the bar's chord ("135" all three, "8" the root above), "x" and "o" are a strong
 * and a soft stroke. Too few bars start again.
 */
import type { Instrument } from './band';
import { rate } from './samples';

export interface Player {
  instrument: Instrument;
  /** 0 to 127. */
  volume: number;
  /** -1 left, 1 right. */
  pan?: number;
  /** Tones of chords are taken from this one upwards, so that they lie close together. */
  from?: string;
  /** Octaves by which the written notes are moved. */
  octave?: number;
  /** Part of its length that a note sounds. */
  touch?: number;
  /** Plays along with this player wherever he has no line of his own. */
  follows?: string;
}

export interface Section {
  /** As 'Dm | Gm A7'. */
  chords: string;
  /** Lines by player. */
  lines: Readonly<Record<string, string>>;
}

export interface Song {
  /** Quarter notes a minute. */
  tempo: number;
  /** What the first of two eighths takes of their time: 0.5 is even, more swings. */
  swing?: number;
  /** How much of the room is heard, 0 to 1. */
  room: number;
  /** In LUFS, where it is not the usual one. */
  loudness?: number;
  /** Played once to its end instead of round and round. */
  once?: boolean;
  players: Readonly<Record<string, Player>>;
  sections: Readonly<Record<string, Section>>;
  /** Names of sections. */
  order: string;
}

export interface Note {
  player: string;
  key: number;
  /** Seconds. */
  at: number;
  length: number;
  /** 0 to 1. */
  force: number;
}

const eighths = 8;
const steps: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const signs: Record<string, number> = { '#': 1, b: -1, '': 0 };

/** "A4" is 69. */
export function keyOf(name: string): number {
  const match = /^([A-G])([#b]?)(\d)$/.exec(name);
  if (!match) throw new Error(`"${name}" is no note`);
  const [, letter, sign, octave] = match;
  return 12 * (Number(octave) + 1) + steps[letter!]! + signs[sign!]!;
}

const shapes: Record<string, readonly [third: number, fifth: number, seventh: number]> = {
  '': [4, 7, 12],
  m: [3, 7, 12],
  '7': [4, 7, 10],
  m7: [3, 7, 10],
  maj7: [4, 7, 11],
  dim: [3, 6, 9],
};

/** Half tones above C, by the digits that stand for them. */
function tonesOf(chord: string): Record<string, number> {
  const match = /^([A-G][#b]?)(.*)$/.exec(chord);
  const shape = match && shapes[match[2]!];
  if (!shape) throw new Error(`"${chord}" is no chord`);
  const root = keyOf(`${match[1]}0`) - 12;
  const [third, fifth, seventh] = shape;
  return { 1: root, 3: root + third, 5: root + fifth, 7: root + seventh };
}

/** The tone at or above `lowest`. */
const above = (lowest: number, tone: number) => lowest + ((((tone - lowest) % 12) + 12) % 12);

function keysOf(sign: string, chord: string, { from = 'C4', octave = 0 }: Player): number[] {
  const shift = octave * 12;
  if (sign === '.') return [];
  if (sign === 'x' || sign === 'o') return [0];
  if (!/^\d+$/.test(sign)) return sign.split('+').map((name) => keyOf(name) + shift);
  const tones = tonesOf(chord);
  const lowest = keyOf(from);
  return [...sign].map((digit) =>
    digit === '8' ? above(lowest, tones[1]!) + 12 : above(lowest, tones[digit]!),
  );
}

const barsOf = (text: string) => text.split('|').map((bar) => bar.trim().split(/\s+/));

/** Beats are stronger than what lies between them, the first is the strongest. */
const accent = (eighth: number) => (eighth === 0 ? 1 : eighth % 2 === 0 ? 0.9 : 0.8);

/** Nobody plays like a clock: a little earlier or later, the same each time. */
function human(nth: number): number {
  const value = Math.sin(nth * 12.9898) * 43758.5453;
  return value - Math.floor(value) - 0.5;
}

const eighthOf = (song: Song) => 30 / song.tempo;

/** Seconds until a song starts again, to the sample. */
export function loopLength(song: Song): number {
  const bars = song.order.split(' ').flatMap((name) => chordsOf(song, name));
  return Math.round(bars.length * eighths * eighthOf(song) * rate) / rate;
}

/** All notes of a song in order. */
export function read(song: Song): Note[] {
  const notes: Note[] = [];
  const eighth = eighthOf(song);
  const swing = ((song.swing ?? 0.5) - 0.5) * 2 * eighth;
  const secondsAt = (place: number) => place * eighth + (Math.abs(place % 2) === 1 ? swing : 0);
  let start = 0;
  for (const name of song.order.split(' ')) {
    const chords = chordsOf(song, name);
    for (const [player, bars] of linesOf(song, name, chords.length)) {
      const seat = song.players[player]!;
      let held: Note[] = [];
      for (const { sign, chord, place, eighths: long } of signsOf(bars, chords)) {
        const end = secondsAt(start + place + long);
        if (sign === '-') {
          for (const note of held) note.length = end - note.at;
          continue;
        }
        const nth = notes.length;
        const at = Math.max(0, secondsAt(start + place) + human(nth) * 0.012);
        const force = accent(place % eighths) * (sign === 'o' ? 0.6 : 1) * (1 + human(nth + 7) * 0.1);
        held = keysOf(sign, chord, seat).map((key) => ({ player, key, at, length: end - at, force }));
        notes.push(...held);
      }
    }
    start += chords.length * eighths;
  }
  for (const note of notes) note.length *= song.players[note.player]!.touch ?? 0.92;
  return notes.sort((a, b) => a.at - b.at);
}

function chordsOf({ sections }: Song, name: string): string[][] {
  const section = sections[name];
  if (!section) throw new Error(`there is no section ${name}`);
  return barsOf(section.chords);
}

/** What each player has in a section of so many bars. */
function* linesOf(
  { sections, players }: Song,
  name: string,
  length: number,
): Generator<[string, string[][]]> {
  const { lines } = sections[name]!;
  for (const player of Object.keys(lines))
    if (!players[player]) throw new Error(`${name}: nobody is called ${player}`);
  for (const [player, { follows = '' }] of Object.entries(players)) {
    const line = lines[player] ?? lines[follows];
    if (!line) continue;
    const bars = barsOf(line);
    if (length % bars.length > 0) throw new Error(`${name}: ${player} has ${bars.length} bars`);
    yield [player, bars];
  }
}

interface Sign {
  sign: string;
  chord: string;
  /** Eighths from the section's start. */
  place: number;
  eighths: number;
}

/** A line's signs with their times, and the chord that sounds with each. */
function* signsOf(bars: readonly string[][], chords: readonly string[][]): Generator<Sign> {
  for (const [bar, inBar] of chords.entries()) {
    const signs = bars[bar % bars.length]!;
    const long = eighths / signs.length;
    for (const [i, sign] of signs.entries()) {
      const chord = inBar[Math.floor((i * inBar.length) / signs.length)]!;
      yield { sign, chord, place: bar * eighths + i * long, eighths: long };
    }
  }
}
