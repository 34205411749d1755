import { type Skin, skins } from '../colours';
import {
  circle,
  fade,
  glow,
  halo,
  icon,
  ink,
  layers,
  on,
  type Picture,
  pictures,
  plus,
  rect,
  round,
  slot,
  star,
  tab,
} from '../kit';

const size = 680;
const middle = size / 2;
const radius = 292;

const sectors = [skins.yellow, skins.pink, skins.blue, skins.yellow, skins.pink, skins.blue];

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
const wheel = layers(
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

/** Its tip points up; it turns about its middle. */
function pointer(): Picture {
  const needle = fade('#ffffff', '#ffd98a');
  const shape = 'M90 14 L128 122 Q90 96 52 122Z';
  return layers(
    180,
    300,
    needle.def,
    `<path d="${shape}" fill="${ink}" stroke="${ink}" stroke-width="16" stroke-linejoin="round"/>`,
    `<path d="${shape}" fill="${needle.fill}" stroke="#fff2c4" stroke-width="3" stroke-linejoin="round"/>`,
  );
}

const lamp = (lit: boolean): Picture =>
  layers(
    34,
    34,
    circle(17, 17, 14, ink),
    circle(17, 17, 9.5, lit ? '#fff6b0' : '#c9a2ff'),
    circle(14, 13, 3.5, '#fff', 'opacity=".9"'),
  );

export default pictures({
  wheel,
  pointer: pointer(),
  hub: on(round('red', 140), star(92), 0, -4),
  lamp_on: lamp(true),
  lamp: lamp(false),
  shine: glow(60, '#fff3a0'),
  empty: on(slot('night', 130, 130), plus(60)),
  shade: {
    ...layers(80, 80, rect(0, 0, 80, 80, 24, ink, 'opacity=".6"')),
    slice: [28, 28, 28, 28],
  },
  list: icon('clipboard', 56),
  // On these the green numbers of a tier can be read.
  tab_on: tab('violet', true),
  tab_off: tab('violet', false),
});
