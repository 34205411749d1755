/** The road of level rewards: its milestones, reached or still ahead. */
import { circle, fade, ink, layers, pictures, skins, square } from '../kit';

function milestone(reached: boolean) {
  const s = reached ? skins.yellow : skins.grey;
  const body = fade(s.top, s.low);
  return layers(
    84,
    84,
    body.def,
    circle(42, 44, 39, ink, 'opacity=".3"'),
    circle(42, 41, 39, ink),
    circle(42, 41, 33, s.lip),
    circle(42, 39, 31, body.fill),
    circle(42, 39, 28, 'none', 'stroke="#fff" stroke-opacity=".5" stroke-width="3"'),
  );
}

export default pictures({
  lv_bg3: milestone(true),
  lv_bg4: milestone(false),
  road: square(16, '#2f2272'),
  road_lit: square(16, '#ffc93a'),
});
