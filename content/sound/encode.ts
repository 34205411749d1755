import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders';
import { rate, type Samples } from './samples';

interface Encoder {
  encode(channels: Float32Array[]): Uint8Array;
  finalize(): Uint8Array;
}

function run(encoder: Encoder, channels: Float32Array[]): Buffer {
  const parts: Buffer[] = [];
  // the encoder uses its memory again: each part is copied before the next call
  for (let i = 0; i < channels[0]!.length; i += rate)
    parts.push(Buffer.from(encoder.encode(channels.map((side) => side.subarray(i, i + rate)))));
  parts.push(Buffer.from(encoder.finalize()));
  return Buffer.concat(parts);
}

const toMono = ({ left, right }: Samples) => left.map((value, i) => (value + right[i]!) / 2);

/** Made once, as their code takes longer to compile than a short sound to encode; `configure` begins a new file. */
const [mp3Encoder, oggEncoder] = await Promise.all([createMp3Encoder(), createOggEncoder()]);

function mp3(channels: Float32Array[], bitrate: 64 | 80): Buffer {
  // without a sample rate, the encoder would choose a lower one for small files: their start would be delayed longer
  mp3Encoder.configure({
    sampleRate: rate,
    channels: channels.length as 1 | 2,
    bitrate,
    outputSampleRate: rate,
  });
  return run(mp3Encoder, channels);
}

export const stereoMp3 = ({ left, right }: Samples) => mp3([left, right], 80);
export const monoMp3 = (samples: Samples) => mp3([toMono(samples)], 64);

export function monoOgg(samples: Samples): Buffer {
  oggEncoder.configure({ sampleRate: rate, channels: 1, vbrQuality: 1, oggSerialNo: 1 });
  return run(oggEncoder, [toMono(samples)]);
}
