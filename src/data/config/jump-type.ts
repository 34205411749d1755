/** Screens by number. The tables say with these how something is unlocked or obtained. */
export enum JumpType {
  ShowTips = 3,
  ShopSystem = 5,
  DialSystem = 6,
  LevelRewardSystem = 7,
  SignSystem = 8,
  BossTicketSystem = 10,
  RoleInfo = 11,
  Equip = 12,
  PVPMode = 13,
  TaskSystem = 14,
  DiscountsBoxSystem = 15,
  IAPShopSystem = 16,
  Rebirth = 17,
  BuyCoin = 18,
  BuyDiamond = 19,
}

/** Entries of the lobby, and the screens that it offers after a win. */
export enum EntryEnum {
  Dial = 0,
  Task = 1,
  Shop = 2,
}
