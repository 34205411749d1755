/** Looking for others, and having found them. */
import { crowd, lens } from '../art/seeking';
import { banner } from '../art/signs';
import { drawnIcons } from '../drawn';
import { check, circle, halo, ink, layers, pictures, rect, round, skins } from '../kit';

const dots = layers(
  110,
  40,
  ...[20, 55, 90].map((x) => circle(x, 20, 13, '#fff', `stroke="${ink}" stroke-width="6"`)),
);

const dread = halo(skins.red.low, [
  [0, 1],
  [0.6, 0.75],
  [1, 0],
]);

export default pictures((files) => ({
  // Names are grey or red, and must be read on it.
  name: {
    ...layers(
      80,
      52,
      rect(0, 0, 80, 52, 22, ink),
      rect(4, 4, 72, 44, 18, '#9b7df5'),
      rect(7, 7, 66, 38, 15, '#1d1240'),
    ),
    slice: [24, 26, 26, 26],
  },
  image_pipeizhong: banner('violet', 560, 140, lens(92), dots),
  image_pipeichenggong: banner(
    'green',
    560,
    140,
    crowd(drawnIcons(files, 'role', 64), 104),
    check(88, '#fff'),
  ),
  unknown: layers(
    136,
    136,
    round('night', 136).svg,
    '<text x="68" y="92" font-family="Ghost Round" font-size="76" text-anchor="middle" fill="#fff" opacity=".28">?</text>',
  ),
  throne: layers(
    260,
    260,
    dread.def,
    circle(130, 130, 130, dread.fill),
    circle(130, 134, 106, ink, 'opacity=".3"'),
    circle(130, 130, 106, ink),
    circle(130, 130, 99, skins.yellow.low),
    circle(130, 130, 90, ink),
    circle(130, 130, 85, '#5b1c4f'),
  ),
}));
