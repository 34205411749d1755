/** Weapon skins: cards of the collection and their fragments. */
import { barFill, icon, panel, pictures } from '../kit';

export default pictures({
  image_xuanzhongzhuangtai: panel('yellow'),
  image_changtaikuang: panel('violet'),
  image_jindu: barFill('blue'),
  image_jindutiaoman: barFill('yellow'),
  kind_0: icon('dagger', 60),
  kind_1: icon('magic-wand', 60),
  kind_2: icon('bow-and-arrow', 60),
});
