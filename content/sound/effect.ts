/** An effect is a few voices and played notes, one after the other or together. */
import { type Instrument, play } from './band';
import { bringTo, loudestMoment } from './loudness';
import { addRoom } from './room';
import { fadeOut, mixInto, rate, type Samples, silence, trimEnd } from './samples';
import { keyOf, type Note } from './score';
import type { Voice } from './voices';

export interface Sound {
  voice: Voice;
  at: number;
  gain: number;
}

export interface Phrase {
  instrument: Instrument;
  /** As 'C6 E6 G6+C7'; "." waits. */
  notes: string;
  at: number;
  /** Seconds from note to note. */
  gap: number;
  /** Seconds that each note is held. */
  hold: number;
  gain: number;
}

export interface Effect {
  parts: readonly (Sound | Phrase)[];
  /** How much of a room is heard. */
  room?: number;
  /** Of its loudest moment, in LUFS. */
  loudness?: number;
}

/** By the names of their files. */
export type Effects = Readonly<Record<string, Effect>>;

export const sound = (voice: Voice, gain = 1, at = 0): Sound => ({ voice, gain, at });

export const phrase = (
  instrument: Instrument,
  notes: string,
  { at = 0, gap = 0.08, hold = 0.5, gain = 1 }: Partial<Phrase> = {},
): Phrase => ({ instrument, notes, at, gap, hold, gain });

const usualLoudness = -18;

function addVoice(into: Samples, { voice, at, gain }: Sound) {
  const wave = voice.start();
  const from = Math.round(at * rate);
  const length = Math.round(voice.seconds * rate);
  for (let i = 0; i < length && from + i < into.left.length; i++) {
    // no voice may end with a click
    const value = wave(i / rate) * gain * Math.SQRT1_2 * Math.min(1, (length - i) / 220);
    into.left[from + i]! += value;
    into.right[from + i]! += value;
  }
}

function playPhrase({ instrument, notes, at, gap, hold }: Phrase, seconds: number): Promise<Samples> {
  const struck = notes.split(' ').flatMap((sign, i): Note[] =>
    sign === '.'
      ? []
      : sign.split('+').map((name) => ({
          player: 'one',
          key: keyOf(name),
          at: at + i * gap,
          length: hold,
          force: 1,
        })),
  );
  return play(struck, { one: { instrument, volume: 120 } }, seconds, 0.25);
}

const endOf = (part: Sound | Phrase) =>
  'voice' in part
    ? part.at + part.voice.seconds
    : part.at + part.notes.split(' ').length * part.gap + part.hold + 0.5;

export async function make({ parts, room = 0, loudness = usualLoudness }: Effect): Promise<Samples> {
  const seconds = Math.max(...parts.map(endOf)) + (room ? 0.6 : 0.05);
  const whole = silence(seconds);
  for (const part of parts)
    if ('voice' in part) addVoice(whole, part);
    else mixInto(whole, await playPhrase(part, seconds), part.gain * 4);
  if (room) addRoom(whole, room);
  bringTo(loudness, whole, loudestMoment);
  const heard = trimEnd(whole);
  fadeOut(heard, 0.04);
  return heard;
}
