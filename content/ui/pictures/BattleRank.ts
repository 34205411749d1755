/*
 * Makes the ranking's pictures as soon as it is imported, since none of them needs the drawn
 * files.
 */
import { ghost } from '../art/scenery';
import { medal, rowPlate } from '../art/signs';
import { chests, openChest } from '../art/treasure';
import { pictures } from '../kit';

export default pictures({
  '1': medal(1, 68),
  '2': medal(2, 68),
  '3': medal(3, 68),
  loot: openChest(chests[1003]!, 280),
  kills: ghost(60),
  tiao1: rowPlate(true),
  tiao4: rowPlate(false),
});
