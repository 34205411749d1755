/** Weapon skins: cards of the collection and their fragments. */
import { drawnIcons } from '../drawn';
import { barFill, panel, pictures } from '../kit';

export default pictures((files) => {
  // Icons are found by the item's number as a name. The `!` checks nothing at run time: a missing
  // drawing arrives as `undefined`.
  const weapons = drawnIcons(files, 'item', 60);
  return {
    image_xuanzhongzhuangtai: panel('yellow'),
    image_changtaikuang: panel('violet'),
    image_jindu: barFill('blue'),
    image_jindutiaoman: barFill('yellow'),
    kind_0: weapons[10013]!,
    kind_1: weapons[10018]!,
    kind_2: weapons[10020]!,
  };
});
