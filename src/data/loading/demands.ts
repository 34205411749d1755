import type { RecordClass } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import { BattleResultBoxData } from '../records/battle-result-box-data';
import { EquipSuitInfo } from '../records/equip-suit-data';
import { GuideData } from '../records/guide-data';
import { ItemInfo } from '../records/item-info';
import { MergeData, weaponIds } from '../records/merge-data';
import { RebirthData } from '../records/rebirth-data';
import { RoleData } from '../records/role-data';
import { EquipInfo, RoleInfo, RuneInfo } from '../records/role-info';
import { ShopPackInfo } from '../records/shop-iap-data';
import { SignInfo } from '../records/sign-info';
import { PropItemInfo } from '../records/slot-info';
import { TaskInfo } from '../records/task-data';
import { UserInfo } from '../records/user-info';
import { WeaponSkinInfo } from '../records/weapon-skin-data';

const isCount = (value: number) => Number.isSafeInteger(value) && value >= 0;
const isAmount = (text: string) => /^\d+(\.\d+)?(e\+\d+)?$/.test(text);
const isItem = (id: number) => ConfigData.itemConfig.has(id);
const isWeapon = (id: number) => ConfigData.itemConfig.get(id)?.isWeapon ?? false;
const isHero = (id: number) => ConfigData.roleConfig.get(id)?.IsRoleCareer ?? false;

/** What the game can't live without, by the names of fields: a value of the right kind may still stop a screen. */
export const demands = new Map<RecordClass, Readonly<Record<string, (value: never) => boolean>>>([
  [
    UserInfo,
    {
      _coin: isAmount,
      _level: (level: number) => ConfigData.playerExpConfigs.has(level),
      _Dan: (tier: number) => ConfigData.danConfigs.has(tier),
      _DanStar: isCount,
      offLineCoin: (coins: string | null) => coins === null || isAmount(coins),
      winIndex: isCount,
      _ghostWinStreak: Number.isInteger,
    },
  ],
  [ItemInfo, { _ID: isItem, level: isCount, quality: isCount }],
  [RoleData, { roleId: isHero }],
  [EquipInfo, { _pos: isCount }],
  [RuneInfo, { _pos: isCount }],
  [RoleInfo, { roleId: isHero, _status: isCount }],
  [
    MergeData,
    {
      UnlockId: isWeapon,
      _MergeLevel: (level: number) => isWeapon(weaponIds + level),
      _unlockIndex: isCount,
    },
  ],
  [PropItemInfo, { _PropId: isItem }],
  [RebirthData, { BeatLevel: isCount }],
  [GuideData, { _guideIndex: isCount }],
  [SignInfo, { _day: isCount, group: isCount }],
  [TaskInfo, { Id: (id: number) => ConfigData.taskConfigs.has(id) }],
  [BattleResultBoxData, { index: isCount }],
  [ShopPackInfo, { id: (id: string) => ConfigData.ProductConfigs.has(id) }],
  [WeaponSkinInfo, { ID: (id: number) => ConfigData.skinConfigs.has(id), _state: isCount }],
  [EquipSuitInfo, { ID: (id: number) => ConfigData.EquipSuitConfigs.has(id), _state: isCount }],
]);
