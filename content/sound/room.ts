import type { Samples } from './samples';

const combs = [1557, 1617, 1491, 1422, 1277, 1356, 1188, 1116];
const smears = [225, 556];

/** A loop of samples that come back after a while. */
function delay(length: number) {
  const line = new Float32Array(length);
  let place = 0;
  return {
    get oldest() {
      return line[place]!;
    },
    push(value: number) {
      line[place] = value;
      place = (place + 1) % length;
    },
  };
}

/** Lets a sound ring in a room; `wet` tells how much of it is heard. */
export function addRoom({ left, right }: Samples, wet: number) {
  // each ear hears the walls at other distances
  for (const [side, further] of [[left, 0] as const, [right, 23] as const]) {
    const echoes = combs.map((length) => ({ line: delay(length + further), dull: 0 }));
    const passes = smears.map((length) => delay(length + further));
    for (let i = 0; i < side.length; i++) {
      const dry = side[i]!;
      let sum = 0;
      for (const echo of echoes) {
        const back = echo.line.oldest;
        echo.dull = back * 0.72 + echo.dull * 0.28;
        echo.line.push(dry * 0.03 + echo.dull * 0.86);
        sum += back;
      }
      for (const pass of passes) {
        const back = pass.oldest;
        pass.push(sum + back * 0.5);
        sum = back - sum;
      }
      side[i] = dry + sum * wet;
    }
  }
}
