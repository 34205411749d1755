import { form, jewel } from '../art/paint';
import { chestBody, chestLid, chests, drawn } from '../art/treasure';
import { circle, count, layers, type Picture, pictures, put, qualities, star } from '../kit';
import { slab } from '../shapes';

const size = 260;

/** Gold that the lid hides until it flies off. */
const gold = [
  form('M12 54 Q16 34 30 38 Q38 24 50 34 Q62 24 72 38 Q86 34 88 54Z', '#fff7c0', '#ffb92e'),
  ...[24, 41, 58, 76].map((x, i) =>
    circle(x, 46 - (i % 2) * 3, 7, '#ffd23c', 'stroke="#d98a1a" stroke-width="2"'),
  ),
  jewel(33, 40, 4.5, '#ff5d7a'),
  jewel(67, 39, 4.5, '#5cf0d0'),
].join('');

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
  ...Object.fromEntries(opening),
  ...Object.fromEntries([3, 4, 5].map((times) => [times, count(`x${times}`, 72, 'yellow', 104)])),
  ...Object.fromEntries([1, 2, 3, 4, 5].map((level) => [`quality_${level}`, rarity(level)])),
});
