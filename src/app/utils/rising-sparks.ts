/** Pixels a second, and the height of one sheet of sparks. */
const speed = 30;
const height = 962;

/** Lets the sparks behind a screen rise: a sheet that has left the screen comes again from below. */
export function raiseSparks(sheets: readonly { y: number }[], seconds: number): void {
  for (const sheet of sheets) {
    sheet.y -= speed * seconds;
    if (sheet.y < -height) sheet.y = height;
  }
}
