/** How loud something sounds to an ear, and how to make it as loud as the rest. */
import { rate, type Samples } from './samples';

type Factors = readonly [number, number, number];
/** Changes a sound in place. The next piece goes on where this one ends. */
export type Filter = (piece: Float32Array | Float64Array) => void;

/** Second-order filter from its factors, as the loudness standard gives them. */
export function filter(b: Factors, [a0, ...a]: Factors): Filter {
  const [b0, b1, b2, a1, a2] = [...b, ...a].map((factor) => factor / a0) as [...Factors, number, number];
  let last = [0, 0, 0, 0] as [number, number, number, number];
  return (piece) => {
    let [x1, x2, y1, y2] = last;
    for (let i = 0; i < piece.length; i++) {
      const x = piece[i]!;
      const y = b0 * x + b1 * x1 + b2 * x2 - a2 * y2 - a1 * y1;
      x2 = x1;
      x1 = x;
      y2 = y1;
      y1 = y;
      piece[i] = y;
    }
    last = [x1, x2, y1, y2];
  };
}

/** The head makes high tones louder (+4 dB). */
function headShelf(): Filter {
  const k = Math.tan((Math.PI * 1681.974) / rate);
  const [q, high] = [0.70718, 10 ** (3.99984 / 20)];
  const middle = high ** 0.49967;
  return filter(
    [high + (middle * k) / q + k * k, 2 * (k * k - high), high - (middle * k) / q + k * k],
    [1 + k / q + k * k, 2 * (k * k - 1), 1 - k / q + k * k],
  );
}

/** Very low tones are hardly heard. */
function lowCut(): Filter {
  const k = Math.tan((Math.PI * 38.13547) / rate);
  const q = 0.50033;
  return filter([1, -2, 1], [1 + k / q + k * k, 2 * (k * k - 1), 1 - k / q + k * k]);
}

const inDecibels = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12);

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Power in windows of so many steps, one from each step on; what is shorter counts as if silence followed. */
export function powers({ left, right }: Samples, seconds = 0.1, steps = 4): number[] {
  const step = Math.round(seconds * rate);
  const sums: number[] = new Array(Math.max(steps, Math.floor(left.length / step))).fill(0);
  for (const side of [left, right]) {
    const [shelf, cut] = [headShelf(), lowCut()];
    for (const i of sums.keys()) {
      const piece = new Float64Array(side.subarray(i * step, (i + 1) * step));
      shelf(piece);
      cut(piece);
      for (const value of piece) sums[i]! += value * value;
    }
  }
  return sums.slice(steps - 1).map((_, i) => mean(sums.slice(i, i + steps)) / step);
}

/** Loudness of a whole track in LUFS; its pauses don't count. */
export function loudnessOf(samples: Samples): number {
  const loud = powers(samples).filter((power) => inDecibels(power) > -70);
  if (loud.length === 0) return Number.NEGATIVE_INFINITY;
  const gate = inDecibels(mean(loud)) - 10;
  return inDecibels(mean(loud.filter((power) => inDecibels(power) > gate)));
}

/** Loudness of the loudest moment: what counts for a short effect. */
export const loudestMoment = (samples: Samples) => inDecibels(Math.max(...powers(samples)));

const ceiling = 0.84;
const knee = 0.6;

/** Bends rare peaks back instead of cutting them off. */
function soften(value: number): number {
  const size = Math.abs(value);
  if (size <= knee) return value;
  return Math.sign(value) * (knee + (ceiling - knee) * Math.tanh((size - knee) / (ceiling - knee)));
}

/** Brings a sound to a loudness. `measure` tells what is meant by it. */
export function bringTo(target: number, samples: Samples, measure: (samples: Samples) => number) {
  // bending the peaks takes a little away, so the second look is the one that counts
  for (let round = 0; round < 2; round++) {
    const now = measure(samples);
    if (!(now > -70)) throw new Error('there is nothing to hear');
    const gain = 10 ** ((target - now) / 20);
    for (const side of [samples.left, samples.right])
      for (let i = 0; i < side.length; i++) side[i] = soften(side[i]! * gain);
  }
}
