/** The way back to life: ranks, their stars, and the stones of the road between them. */
import { rankIcons } from '../art/rank';
import { pavement, shiningStone, stone } from '../art/road';
import { on, pictures, star } from '../kit';

const [lit, dull] = [star(44, true), star(44, false)];
const reached = on(stone(78, true), lit);

export default pictures({
  ...rankIcons(144),
  star: lit,
  grayStar: dull,
  image_circlestar_gold: reached,
  image_circlestar_grey: on(stone(78, false), dull),
  shining: shiningStone(reached),
  road: pavement(false),
  road_lit: pavement(true),
});
