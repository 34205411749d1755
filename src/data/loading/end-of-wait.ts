/** When a wait ends that was to take so many milliseconds. A clock that ran ahead for a while doesn't make it longer. */
export function endOfWait(end: number, wait: number): number {
  return Math.min(end, Date.now() + wait);
}
