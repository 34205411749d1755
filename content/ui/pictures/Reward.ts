import { chestBody, chestLid, chests, drawn, gold } from '../art/treasure';
import { beams, count, glow, layers, type Picture, pictures, put, qualities, star } from '../kit';
import { slab } from '../shapes';

const size = 260;

/** The opening chest: its body, and under the same name with "_mask" the lid over it. */
const opening = Object.entries(chests).flatMap(([name, look]) => [
  [name, drawn(size, gold + chestBody(look))],
  [`${name}_mask`, drawn(size, chestLid(look))],
]);

/** How rare a hero is: stars on the colour of the quality. */
function rarity(level: number): Picture {
  const [width, height, step] = [112, 36, 18];
  const start = (width - step * (level - 1) - 24) / 2;
  const stars = Array.from({ length: level }, (_, i) => put(star(24), start + i * step, 4));
  return layers(
    width,
    height,
    slab(width, height, qualities[level - 1]!, { r: 15, line: 4, lip: 3, gloss: false }),
    ...stars,
  );
}

export default pictures({
  // white, to be given the colour of a prize
  glow: glow(160, '#ffffff'),
  beams: beams(300, '#ffffff'),
  ...Object.fromEntries(opening),
  ...Object.fromEntries([3, 4, 5].map((times) => [times, count(`x${times}`, 72, 'yellow', 104)])),
  ...Object.fromEntries([1, 2, 3, 4, 5].map((level) => [`quality_${level}`, rarity(level)])),
});
