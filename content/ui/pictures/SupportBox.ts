import { chests, openChest } from '../art/treasure';
import { count, on, pictures, star } from '../kit';

export default pictures({
  treasure: openChest({ ...chests[1003]!, top: undefined }, 300),
  sale: on(star(150), count('%', 58, 'red', 80), 0, 4),
});
