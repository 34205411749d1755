import { rankIcons } from '../art/rank';
import { pictures, star } from '../kit';

const [lit, dull] = [star(44, true), star(44, false)];

export default pictures({
  ...rankIcons(144),
  star: lit,
  grayStar: dull,
  image_circlestar_gold: lit,
  image_circlestar_grey: dull,
});
