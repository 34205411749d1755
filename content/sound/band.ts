/** Plays notes with recorded instruments. */
import { readFileSync } from 'node:fs';
import { SoundBankLoader, SpessaSynthProcessor } from 'spessasynth_core';
import { rate, type Samples, silence } from './samples';
import { loopLength, type Note, type Player, read, type Song } from './score';

/** Places in the bank; drums are keys of its one drum kit. */
const programs = {
  celesta: 8,
  glockenspiel: 9,
  musicBox: 10,
  marimba: 12,
  templeBell: 14,
  doubleBass: 32,
  bassGuitar: 33,
  pizzicato: 45,
  harp: 46,
  timpani: 47,
  strings: 48,
  choir: 53,
  trumpet: 56,
  trombone: 57,
  tuba: 58,
  horn: 60,
  bassoon: 70,
  clarinet: 71,
  flute: 73,
  ocarina: 79,
  kalimba: 108,
  taiko: 116,
} as const;
/**
 * These are keys, not programs: 46 is the open hat here and the harp above. No name may stand in
 * both tables, since isDrum decides by the name alone.
 */
const drums = {
  kick: 36,
  stick: 37,
  snare: 38,
  hat: 42,
  openHat: 46,
  tom: 45,
  cymbal: 49,
  splash: 55,
  tambourine: 54,
  maracas: 70,
  block: 76,
  lowBlock: 77,
  triangle: 81,
  shaker: 82,
} as const;
export type Instrument = keyof typeof programs | keyof typeof drums;

/**
 * The tenth MIDI channel, counted from 0, which General MIDI keeps for drums.
 */
const drumChannel = 9;
/**
 * Samples made in one step. Notes begin only where a block begins, so one can come late by less
 * than 64 samples.
 */
const blockSize = 64;
const controllers = { volume: 7, pan: 10, room: 91 } as const;

const isDrum = (instrument: Instrument): instrument is keyof typeof drums => instrument in drums;

/** Read once: it takes longer than to play a short sound. */
const bank = SoundBankLoader.fromArrayBuffer(
  new Uint8Array(readFileSync(new URL('./instruments.sf3', import.meta.url))).buffer,
);

/** Gives every player a channel; all drummers share one, so that their volume lies in their strokes. */
async function seat(players: Readonly<Record<string, Player>>, room: number) {
  const synth = new SpessaSynthProcessor(rate);
  synth.soundBankManager.addSoundBank(bank, 'instruments');
  await synth.processorInitialized;
  const channels = new Map<string, number>();
  let next = 0;
  for (const [name, { instrument, volume, pan = 0 }] of Object.entries(players)) {
    if (isDrum(instrument)) {
      channels.set(name, drumChannel);
      continue;
    }
    // The tenth melodic player gets channel 10, because 9 belongs to the drums.
    if (next === drumChannel) next += 1;
    channels.set(name, next);
    synth.programChange(next, programs[instrument]);
    synth.controllerChange(next, controllers.volume, volume);
    // A pan of -1 gives 14, 0 gives 64 and 1 gives 114, all within a controller's range of 0 to
    // 127.
    synth.controllerChange(next, controllers.pan, Math.round(64 + pan * 50));
    synth.controllerChange(next, controllers.room, Math.round(room * 127));
    next += 1;
  }
  // Drums get half as much room as the others: at 0.25 it is 16 against 32.
  synth.controllerChange(drumChannel, controllers.room, Math.round(room * 64));
  return { synth, channels };
}

/** Plays notes from second 0 on. */
export async function play(
  notes: readonly Note[],
  players: Readonly<Record<string, Player>>,
  seconds: number,
  room: number,
): Promise<Samples> {
  const { synth, channels } = await seat(players, room);
  // Each note becomes a start and an end. The sort is stable, so events at the very same time keep
  // the order of the notes, and a key that is struck again is released first if its earlier note
  // came first.
  const events = notes
    .flatMap((note) => {
      const { instrument, volume } = players[note.player]!;
      const channel = channels.get(note.player)!;
      const key = isDrum(instrument) ? drums[instrument] : note.key;
      if (key === 0) throw new Error(`${instrument} has no sound for a mere stroke`);
      // A drummer's volume goes into each stroke because the channel is shared; the others have
      // theirs on the channel and strike with 96. A force of 1.5 makes that 144, which is cut to
      // 127 below.
      const force = note.force * (isDrum(instrument) ? volume : 96);
      return [
        {
          at: note.at,
          run() {
            // Read before noteOn: a key that starts no voice leaves the count as it was, and that
            // raises the error.
            const { voiceCount } = synth.midiChannels[channel]!;
            synth.noteOn(channel, key, Math.min(127, Math.round(force)));
            if (synth.midiChannels[channel]!.voiceCount === voiceCount)
              throw new Error(`${instrument} has no sound for key ${key}`);
          },
        },
        { at: note.at + note.length, run: () => synth.noteOff(channel, key) },
      ];
    })
    .sort((a, b) => a.at - b.at);
  const { left, right } = silence(seconds);
  let next = 0;
  for (let i = 0; i < left.length; i += blockSize) {
    // All events due by sample i run before its block is made; those due after the start of the
    // last block never run.
    while (next < events.length && events[next]!.at * rate <= i) events[next++]!.run();
    synth.process(left, right, i, Math.min(blockSize, left.length - i));
  }
  return { left, right };
}

/** Seconds that the last notes ring on. */
const tail = 4;

/** A whole song. One that goes round has no seam: what still rings after the last bar sounds into the first. */
export async function perform(song: Song): Promise<Samples> {
  const length = loopLength(song);
  const whole = await play(read(song), song.players, length + tail, song.room);
  if (song.once) return whole;
  const loop = Math.round(length * rate);
  const [left, right] = [whole.left, whole.right].map((side) => {
    // A copy of exactly one round. What lies beyond it is added from the beginning: sample loop +
    // 5 lands on sample 5.
    const round = side.slice(0, loop);
    for (let i = loop; i < side.length; i++) round[i - loop]! += side[i]!;
    return round;
  }) as [Float32Array, Float32Array];
  return { left, right };
}
