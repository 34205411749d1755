/** Rows of the suit collection: still to be collected, and complete. */
import { rowPlate } from '../art/signs';
import { pictures, star } from '../kit';

export default pictures({
  di1: rowPlate(false, 120),
  di2: rowPlate(true, 120),
  complete: star(64),
});
