/** A second life: the fallen hero's ghost, and what brings him back. */
import { ghost } from '../art/scenery';
import { icon, layers, pictures, put } from '../kit';

const halo =
  '<ellipse cx="110" cy="30" rx="52" ry="13" fill="none" stroke="#2b1a4a" stroke-width="17"/><ellipse cx="110" cy="30" rx="52" ry="13" fill="none" stroke="#ffe27a" stroke-width="9"/>';

export default pictures({
  soul: layers(220, 230, put(ghost(180), 20, 44), halo),
  heart: icon('red-heart', 96, 4),
  time: icon('hourglass-not-done', 96, 4),
});
