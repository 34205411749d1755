/** A second life: the fallen hero's ghost, and the time he has to come back. */
import { circle, fade, ink, layers, pictures, skins } from '../kit';

const ring = (colour: string, width: number) =>
  `<ellipse cx="70" cy="24" rx="56" ry="14" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
const halo = layers(140, 48, ring(ink, 18), ring('#ffe27a', 9));

/** The face on which the last seconds are counted. */
function clock(size = 190) {
  const [rim, face] = [fade(skins.yellow.top, skins.yellow.low), fade('#4a3a8c', '#2b1f5e')];
  const middle = size / 2;
  const marks = Array.from(
    { length: 12 },
    (_, i) =>
      `<rect x="${middle - 3}" y="24" width="6" height="${i % 3 ? 8 : 14}" rx="3" fill="#fff" opacity="${i % 3 ? 0.35 : 0.8}" transform="rotate(${i * 30} ${middle} ${middle})"/>`,
  );
  return layers(
    size,
    size,
    rim.def + face.def,
    circle(middle, middle + 4, middle - 5, ink, 'opacity=".3"'),
    circle(middle, middle, middle - 5, ink),
    circle(middle, middle, middle - 10, rim.fill),
    circle(middle, middle, middle - 20, ink),
    circle(middle, middle, middle - 24, face.fill),
    ...marks,
  );
}

export default pictures({
  halo,
  clock: clock(),
});
