/** The lucky wheel: large on its own screen, small wherever something leads to it. */
import { ink, type Skin, skins } from '../colours';
import { star } from '../kit';
import { layers, type Picture, put, sized } from '../picture';
import { circle, fade, halo, outlined } from '../shapes';

const size = 680;
const middle = size / 2;
const radius = 292;

/** Gold and the violet of the night in turn leave the loud colours to the prizes. */
const night: Skin = { top: '#6a4ac8', low: '#4a2fa0', lip: skins.night.lip };
const sectors = [0, 1, 2, 3, 4, 5].map((place) => (place % 2 ? night : skins.yellow));

function sector({ top, low }: Skin, place: number): string {
  const at = (degrees: number): [number, number] => {
    const angle = ((degrees - 90) * Math.PI) / 180;
    return [middle + Math.cos(angle) * radius, middle + Math.sin(angle) * radius];
  };
  const [[x0, y0], [x1, y1]] = [at(place * 60 - 30), at(place * 60 + 30)];
  const light = halo(
    top,
    [
      [0, 1],
      [0.45, 0.7],
      [1, 0],
    ],
    `gradientUnits="userSpaceOnUse" cx="${middle}" cy="${middle}" r="${radius}"`,
  );
  const path = `M${middle} ${middle} L${x0.toFixed(1)} ${y0.toFixed(1)} A${radius} ${radius} 0 0 1 ${x1.toFixed(1)} ${y1.toFixed(1)}Z`;
  return `${light.def}<path d="${path}" fill="${low}"/><path d="${path}" fill="${light.fill}" stroke="${ink}" stroke-width="6" stroke-linejoin="round"/>`;
}

const rim = fade(skins.violet.top, skins.violet.low);
export const wheel = layers(
  size,
  size,
  rim.def,
  circle(middle, middle + 8, 332, ink, 'opacity=".3"'),
  circle(middle, middle, 332, ink),
  circle(middle, middle, 325, skins.violet.lip),
  circle(middle, middle - 4, 322, rim.fill),
  circle(middle, middle - 4, 318, 'none', 'stroke="#fff" stroke-opacity=".4" stroke-width="4"'),
  circle(middle, middle, radius + 5, ink),
  ...sectors.map(sector),
  circle(middle, middle, radius - 8, 'none', 'stroke="#fff" stroke-opacity=".35" stroke-width="5"'),
);

/** As seen from afar, with a star and a pointer. */
export const smallWheel = (width: number): Picture =>
  sized(
    width,
    outlined(
      `${put(wheel, 5, 9, 90)}<path d="M38 4 H62 L50 30Z" fill="#fff" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/>${put(star(42), 29, 34)}`,
      3.4,
    ),
  );
