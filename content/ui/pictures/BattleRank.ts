import { medal, rowPlate } from '../art/signs';
import { chests, openChest } from '../art/treasure';
import { icon, pictures } from '../kit';

export default pictures({
  '1': medal(1, 68),
  '2': medal(2, 68),
  '3': medal(3, 68),
  loot: openChest(chests[1003]!, 280),
  kills: icon('ghost', 60, 4),
  tiao1: rowPlate(true),
  tiao4: rowPlate(false),
});
