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

// Without a sample rate, the encoder would choose a lower one for small files: their start would be delayed longer.
export async function stereoMp3({ left, right }: Samples, bitrate: 64 | 80 | 96): Promise<Buffer> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: rate, channels: 2, bitrate, outputSampleRate: rate });
  return run(encoder, [left, right]);
}

export async function monoMp3(samples: Samples): Promise<Buffer> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: rate, channels: 1, bitrate: 64, outputSampleRate: rate });
  return run(encoder, [toMono(samples)]);
}

export async function monoOgg(samples: Samples): Promise<Buffer> {
  const encoder = await createOggEncoder();
  encoder.configure({ sampleRate: rate, channels: 1, vbrQuality: 1, oggSerialNo: 1 });
  return run(encoder, [toMono(samples)]);
}
