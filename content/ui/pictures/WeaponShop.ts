/** The weapon shop's shelves. */
import { coin, count, gem, layers, pictures, put, slot } from '../kit';

const mystery = layers(96, 96, put(count('?', 92, 'grey', 96), 0, 0));

export default pictures({
  image_landi: slot('blue', 160, 160),
  image_huidi: slot('grey', 160, 160),
  image_zausnhi: gem(44),
  image_jinbi: coin(44),
  image_wenhao: mystery,
});
