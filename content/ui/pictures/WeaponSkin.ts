/** Weapon skins: cards of the collection and their fragments. */
import { barFill, pictures, slot } from '../kit';

export default pictures({
  image_xuanzhongzhuangtai: slot('yellow', 160, 160),
  image_changtaikuang: slot('violet', 160, 160),
  image_jindu: barFill('blue'),
  image_jindutiaoman: barFill('yellow'),
});
