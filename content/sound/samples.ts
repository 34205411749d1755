/** Sound as numbers from -1 to 1, for both ears. */
export const rate = 44100;

export interface Samples {
  left: Float32Array;
  right: Float32Array;
}

export const silence = (seconds: number): Samples => ({
  left: new Float32Array(Math.ceil(seconds * rate)),
  right: new Float32Array(Math.ceil(seconds * rate)),
});

export function mixInto({ left, right }: Samples, other: Samples, gain = 1) {
  const length = Math.min(left.length, other.left.length);
  for (let i = 0; i < length; i++) {
    left[i]! += other.left[i]! * gain;
    right[i]! += other.right[i]! * gain;
  }
}

/** Lets the end die away, so that it does not click. */
export function fadeOut({ left, right }: Samples, seconds: number) {
  const length = Math.min(left.length, Math.round(seconds * rate));
  for (const side of [left, right]) for (let i = 0; i < length; i++) side[side.length - 1 - i]! *= i / length;
}

/** Cuts off what can no longer be heard. */
export function trimEnd({ left, right }: Samples, level = 0.0015): Samples {
  let end = left.length;
  while (end > 0 && Math.abs(left[end - 1]!) < level && Math.abs(right[end - 1]!) < level) end -= 1;
  return { left: left.slice(0, end), right: right.slice(0, end) };
}
