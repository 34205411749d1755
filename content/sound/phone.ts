/** What is left of a sound when a phone's small speaker plays it: nothing deep, and little below a voice. */
import { Fault } from '../faults';
import { type Filter, filter } from './loudness';
import { rate, type Samples } from './samples';

/** Lets pass what lies above a pitch. */
function highPass(pitch: number, order: 1 | 2): Filter {
  const k = Math.tan((Math.PI * pitch) / rate);
  return order === 1
    ? filter([1, -1, 0], [1 + k, k - 1, 0])
    : filter([1, -2, 1], [1 + Math.SQRT2 * k + k * k, 2 * (k * k - 1), 1 - Math.SQRT2 * k + k * k]);
}

export function throughPhone({ left, right }: Samples): Samples {
  const play = (side: Float32Array) => {
    const heard = side.slice();
    for (const pass of [highPass(600, 2), highPass(200, 2)]) pass(heard);
    return heard;
  };
  return { left: play(left), right: play(right) };
}

/** In LUFS: below it, a sound is lost on a phone. */
const quietest = -26;

/** Stops the build when a phone would swallow a sound. */
export function demandHeard(name: string, samples: Samples, measure: (samples: Samples) => number): void {
  const heard = measure(throughPhone(samples));
  if (heard < quietest)
    throw new Fault(
      `${name}: a phone's speaker plays it at ${heard.toFixed(1)} LUFS, and ${quietest} is the least: make it louder, or its high tones against the low ones`,
    );
}
