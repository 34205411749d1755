import { asset, idRef, num, nums, refs, strs, table, text } from '../table';

/** All that a player can own, open, wear or break. `Param` holds chest groups or, on hero items, the hero. */
export const Item = table(
  'ItemConfig',
  {
    ID: num(),
    Name: text(),
    Icon: asset('item icon'),
    Res: asset('model'),
    Type: num(),
    EquipType: num(),
    WeaponType: num(),
    Quality: num(),
    Suit: idRef('SuitConfig'),
    Level: num(),
    Price: num(),
    Original: refs('SkillConfig'),
    OriginalLevels: nums(),
    Param: strs(),
    RewardDiamond: num(),
    ProduceGold: num(),
    Diamond: num(),
    Gold: num(),
  },
  [['Original', 'OriginalLevels']],
);
