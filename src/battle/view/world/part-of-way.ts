/** What is to go `part` of its way in each sixtieth of a second goes so much of it in this time. */
export function partOfWay(part: number, seconds: number): number {
  return 1 - (1 - part) ** (seconds * 60);
}
