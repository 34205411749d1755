import { ItemConfig } from '../../../src/data/config/items';
import { asset, ref, table, text } from '../table';

/** All that a player can own, open, wear or break. `Param` holds chest groups or, on hero items, the hero. */
export const Item = table(
  'ItemConfig',
  ItemConfig,
  {
    Name: text,
    Icon: asset('item icon'),
    Res: asset('model'),
    Suit: ref('SuitConfig'),
    Original: ref('SkillConfig'),
  },
  [['Original', 'OriginalLevels']],
);
