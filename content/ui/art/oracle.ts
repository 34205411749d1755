/** The cup of fortune sticks, and the whirl into which its answer leads. */
import { ink, skins } from '../colours';
import { layers, type Picture, picture, put } from '../picture';
import { circle, fade, halo, outlined, rect } from '../shapes';

/**
 * Draws the cup, the sticks and the whirl as separate pictures for a caller to stack and move; no
 * function here keeps any state. The front and the back of the cup share `cupWidth`, so their rims
 * line up when both are laid at the same x. Where a fade or halo gives the fill, its `def` must go
 * into the same picture, or the shape finds no gradient.
 */
export const [cupWidth, cupHeight] = [190, 220];

/** A lacquered cup; sticks stand between its back and its front. */
export function cupFront(emblem: Picture): Picture {
  const body = fade('#f0564a', '#a81f3c');
  const gold = fade('#fff0a0', '#f0a024');
  const side = 'M12 44 Q95 70 178 44 L164 196 Q95 222 26 196Z';
  // The curve follows the sagging rim: for y 48 the ends of the upper edge lie at 48 and its
  // middle at 60. The lower corners move in by 2 because the cup narrows.
  const band = (y: number, left: number, right: number) =>
    `<path d="M${left} ${y} Q95 ${y + 24} ${right} ${y} L${right - 2} ${y + 18} Q95 ${y + 43} ${left + 2} ${y + 18}Z" fill="${gold.fill}"/>`;
  return layers(
    cupWidth,
    cupHeight,
    body.def + gold.def,
    outlined(
      `<path d="${side}" fill="${body.fill}"/><path d="M30 60 Q44 66 58 68 L62 200 Q46 198 38 194Z" fill="#fff" opacity=".28"/>${band(48, 13, 177)}${band(172, 25, 165)}`,
      5,
    ),
    put(emblem, 57, 82, 78),
  );
}

export const cupBack = (): Picture =>
  picture(
    cupWidth,
    60,
    outlined(
      '<ellipse cx="95" cy="34" rx="83" ry="20" fill="#f0a024"/><ellipse cx="95" cy="35" rx="74" ry="14" fill="#4a1030"/>',
      5,
    ),
  );

/** A bamboo stick; the drawn one shows whose it is. */
export function stick(owner?: Picture): Picture {
  const wood = fade('#ffe9b0', '#e0a95a');
  // With an owner, the inner field of the tip is 110 - 28 = 82 wide and starts at 14, exactly
  // where the owner's picture is put. Change these numbers together.
  const [width, height] = owner ? [110, 260] : [34, 170];
  const middle = width / 2;
  const shaft = rect(middle - 11, 6, 22, height - 12, 9, wood.fill);
  const tip = owner
    ? rect(8, 8, width - 16, 116, 26, skins.cream.low) + rect(14, 14, width - 28, 104, 21, '#fffaf0')
    : rect(middle - 11, 6, 22, 34, 9, skins.red.low);
  return layers(width, height, wood.def, outlined(shaft + tip, 4), owner ? put(owner, 14, 26, 82) : '');
}

/**
 * Starts and ends at 0, 0, the point the copies are turned around. Its tip at 58, -104 is about
 * 119 away, inside the halo's radius of 124.
 */
const blade = 'M0 0 C46 -8 74 -48 58 -104 C112 -66 92 14 0 0Z';

/** One of the whirl's sheets; they turn at different speeds. */
export function whirl(colour: string, arms: number, reach: number, size = 260): Picture {
  // Fixed to 0, 0 in user space, so all arms fade outwards from the whirl's centre; otherwise the
  // gradient would be fitted to the bounding box of a blade.
  const light = halo(
    colour,
    [
      [0, 0.95],
      [0.7, 0.7],
      [1, 0.15],
    ],
    'gradientUnits="userSpaceOnUse" cx="0" cy="0" r="124"',
  );
  const middle = size / 2;
  const turned = Array.from(
    { length: arms },
    (_, i) => `<path d="${blade}" transform="rotate(${(i * 360) / arms})"/>`,
  );
  return layers(
    size,
    size,
    light.def,
    `<g transform="translate(${middle} ${middle}) scale(${reach})" fill="${light.fill}">${turned.join('')}</g>`,
  );
}

/** The whirl's deep ground. */
export function abyss(size = 260): Picture {
  const deep = halo('#120a3a', [
    [0, 1],
    [0.82, 1],
    [1, 0.96],
  ]);
  const middle = size / 2;
  // For size 260 the shadow reaches down to 134 + 125 = 259 and so just stays inside the picture.
  return layers(
    size,
    size,
    deep.def,
    circle(middle, middle + 4, middle - 5, ink, 'opacity=".3"'),
    circle(middle, middle, middle - 5, ink),
    circle(middle, middle, middle - 11, '#8be9ff'),
    circle(middle, middle, middle - 18, ink),
    circle(middle, middle, middle - 21, deep.fill),
  );
}
