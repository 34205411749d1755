import { gift } from '../art/entries';
import { check, circle, ink, layers, type Picture, pictures, put, rect, round, skins } from '../kit';

const [width, height, days] = [560, 108, 7];
/** Room for today's gift at both ends. */
const edge = 54;
const step = (width - edge * 2) / (days - 1);

/** The way through the seven days: gifts taken, today's gift, and those to come. */
function path(today: number): Picture {
  const stops = Array.from({ length: days }, (_, day) => {
    const x = edge + step * day;
    if (day === today) return put(round('yellow', 104), x - 52, 0) + put(gift(74), x - 37, 10);
    if (day < today) return put(round('green', 60), x - 30, 24) + put(check(38, '#fff'), x - 19, 32);
    return circle(x, 54, 26, ink) + circle(x, 54, 20, skins.night.top) + put(gift(34), x - 17, 37);
  });
  const line = (to: number, colour: string, thick: number) =>
    rect(edge, 54 - thick / 2, to, thick, thick / 2, colour);
  return layers(
    width,
    height,
    line(step * (days - 1), ink, 22),
    line(step * (days - 1), skins.night.top, 12),
    today > 0 ? line(step * today, skins.green.low, 12) : '',
    ...stops,
  );
}

export default pictures(
  Object.fromEntries(Array.from({ length: days }, (_, day) => [`desc_${day}`, path(day)])),
);
