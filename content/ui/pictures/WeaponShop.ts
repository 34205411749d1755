/** The weapon shop's shelves. */
import { coin, count, gem, layers, panel, pictures, put } from '../kit';

/** Weapons of the shop are shown at half the size of their place, but a riddle fills it: so it has a wide margin. */
const riddle = layers(160, 160, put(count('?', 78, 'violet', 78), 41, 36));

export default pictures({
  image_landi: panel('blue'),
  image_huidi: panel('night'),
  image_zausnhi: gem(44),
  image_jinbi: coin(44),
  image_wenhao: riddle,
});
