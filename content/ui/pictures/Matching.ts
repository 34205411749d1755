/** Looking for others, and having found them. */
import { banner } from '../art/signs';
import { check, circle, icon, layers, pictures, round, sign } from '../kit';

const dots = layers(
  110,
  40,
  ...[20, 55, 90].map((x) => circle(x, 20, 13, '#fff', 'stroke="#2b1a4a" stroke-width="6"')),
);
const people = sign('three-friends', 92, '#fff', 4);

export default pictures({
  image_pipeizhong: banner('violet', 560, 140, icon('magnifying-glass-tilted-left', 88, 4), dots),
  image_pipeichenggong: banner('green', 560, 140, people, check(88, '#fff')),
  unknown: round('night', 112),
});
