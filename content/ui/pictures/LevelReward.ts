/** The road of level rewards. */
import { pavement, shiningStone, stone } from '../art/road';
import { pictures } from '../kit';

const reached = stone(92, true);

export default pictures({
  lv_bg3: reached,
  lv_bg4: stone(92, false),
  shining: shiningStone(reached),
  road: pavement(false),
  road_lit: pavement(true),
});
