/** A road of rewards: its pavement, and the stones that mark how far one has come. */
import { ink, skins } from '../colours';
import { layers, type Picture, put } from '../picture';
import { circle, fade, halo, rect } from '../shapes';

export const pavement = (lit: boolean): Picture => ({
  ...layers(
    24,
    24,
    rect(0, 0, 24, 24, 0, ink),
    rect(5, 0, 14, 24, 0, lit ? skins.yellow.low : '#43338a'),
    rect(5, 0, 5, 24, 0, lit ? skins.yellow.top : '#5a4aa6'),
  ),
  slice: [4, 0, 4, 0],
});

/** A round stone, gold once it is reached. */
export function stone(size: number, reached: boolean): Picture {
  const s = reached ? skins.yellow : skins.grey;
  const body = fade(s.top, s.low);
  const r = size / 2;
  return layers(
    size,
    size,
    body.def,
    circle(r, r + 2, r - 2, ink, 'opacity=".3"'),
    circle(r, r - 1, r - 3, ink),
    circle(r, r - 1, r - 9, s.lip),
    circle(r, r - 3, r - 11, body.fill),
    circle(r, r - 3, r - 14, 'none', 'stroke="#fff" stroke-opacity=".5" stroke-width="3"'),
  );
}

/** A stone that shines because something waits there. */
export function shiningStone(whole: Picture): Picture {
  const size = whole.width * 1.7;
  const shine = halo('#fff3a0', [
    [0, 1],
    [0.6, 0.85],
    [1, 0],
  ]);
  const r = size / 2;
  return layers(
    size,
    size,
    shine.def,
    circle(r, r, r, shine.fill),
    circle(r, r - 1, whole.width / 2 + 4, '#fff'),
    put(whole, (size - whole.width) / 2, (size - whole.height) / 2),
  );
}
