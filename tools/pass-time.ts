/** Lets seconds pass where frames go by hand (`step` in the address). Elsewhere time goes by itself. */
export function passTime(seconds: number): void {
  const { stepFrames } = window as unknown as { stepFrames?: (ms: number, frames: number) => void };
  stepFrames?.(1000 / 60, Math.round(seconds * 60));
}
