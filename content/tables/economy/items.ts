import { ItemConfig } from '../../../src/data/config/items';
import { asset, quality, ref, text } from '../cell';
import { table } from '../table';

/** All that a player can own, open, wear or break. `Param` holds chest groups or, on hero items, the hero. */
export const Item = table(
  'ItemConfig',
  ItemConfig,
  {
    Name: text,
    Icon: asset('item icon'),
    Res: asset('model'),
    Quality: quality,
    Suit: ref('SuitConfig'),
    Original: ref('SkillConfig'),
  },
  [['Original', 'OriginalLevels']],
);
