import { ItemConfig } from '../../../src/data/config/items';
import { asset, ref, step, text } from '../cell';
import { table } from '../table';

/** All that a player can own, open, wear or break. `Param` holds chest groups or, on hero items, the hero. */
export const Item = table(
  'ItemConfig',
  ItemConfig,
  {
    Name: text,
    Icon: asset('item icon'),
    Res: asset('model'),
    Quality: step('a quality', 5),
    Suit: ref('SuitConfig'),
    Original: ref('SkillConfig'),
  },
  [['Original', 'OriginalLevels']],
);
