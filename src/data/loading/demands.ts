import type { RecordClass } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import { BattleResultBoxData, BattleresultboxInfo } from '../records/battle-result-box-data';
import { DialData } from '../records/dial-data';
import { EquipSuitInfo, SuitState } from '../records/equip-suit-data';
import { FirstPackData } from '../records/first-pack-data';
import { GhostGameData } from '../records/ghost-game-data';
import { GuideData } from '../records/guide-data';
import { ItemInfo } from '../records/item-info';
import { MergeData, weaponIds } from '../records/merge-data';
import { OrderInfo, OrderState, ProductInfo } from '../records/purchase-records';
import { RebirthData } from '../records/rebirth-data';
import { RewardInfo } from '../records/reward-data';
import { RoleData } from '../records/role-data';
import { RoleInfo, RoleStatus } from '../records/role-info';
import { ShopEquipInfo, ShopEquipsData } from '../records/shop-equips-data';
import { ShopFreeInfo } from '../records/shop-free-data';
import { ShopPackInfo } from '../records/shop-iap-data';
import { SignInfo } from '../records/sign-info';
import { PropItemInfo } from '../records/slot-info';
import { TaskInfo } from '../records/task-data';
import { newbieEquipBoxes, UserInfo } from '../records/user-info';
import { SkinState, WeaponSkinInfo } from '../records/weapon-skin-data';

const isAmount = (text: string) => /^\d+(\.\d+)?(e\+\d+)?$/.test(text);
const isItem = (id: number) => ConfigData.itemConfig.has(id);
export const isWeapon = (id: number) => ConfigData.itemConfig.get(id)?.isWeapon ?? false;
const isHero = (id: number) => ConfigData.roleConfig.get(id)?.IsRoleCareer ?? false;
const isProduct = (id: string) => ConfigData.ProductConfigs.has(id);
const upTo = (most: number) => (count: number) => isCount(count) && count <= most;

/** Milliseconds since the epoch, and 0 for never. The game's own clock counts parts of them, too. */
const isMoment = (time: number) => time >= 0 && time < 8.64e15;

/** What nearly all numbers of records are. */
export const isCount = (value: number): boolean => Number.isSafeInteger(value) && value >= 0;

/** What the game can't live without, by the names of fields: a value of the right kind may still stop a screen. */
export const demands = new Map<RecordClass, Readonly<Record<string, (value: never) => boolean>>>([
  [
    UserInfo,
    {
      _coin: isAmount,
      _level: (level: number) => ConfigData.playerExpConfigs.has(level),
      _Dan: (tier: number) => ConfigData.danConfigs.has(tier),
      offLineCoin: (coins: string | null) => coins === null || isAmount(coins),
      _newbieEquipTime: upTo(newbieEquipBoxes),
      // the tutorial's free choices and a clock that was set back take more than there is
      _freeAllSkillTimes: Number.isSafeInteger,
      onlineTimeToday: Number.isSafeInteger,
      _ghostWinStreak: Number.isSafeInteger,
      registTime: isMoment,
      lastLoginTime: isMoment,
      lastOfflineTime: isMoment,
      lastNewbieEquipTime: isMoment,
    },
  ],
  [ItemInfo, { _ID: isItem }],
  [RoleData, { roleId: isHero }],
  [RoleInfo, { roleId: isHero, _status: upTo(RoleStatus.InUse) }],
  [MergeData, { UnlockId: isWeapon, _MergeLevel: (level: number) => isWeapon(weaponIds + level) }],
  [PropItemInfo, { _PropId: isItem }],
  [RebirthData, { BeatLevel: isCount }],
  [GuideData, { _guideIndex: isCount }],
  [SignInfo, { _day: (day: number) => day === 0 || ConfigData.signConfig.has(day), lastSignTime: isMoment }],
  [
    FirstPackData,
    {
      drawDay: (day: number) => day === 0 || ConfigData.FirstPackConfig.has(day),
      lastDrawTime: isMoment,
      lastPopTime: isMoment,
    },
  ],
  [TaskInfo, { Id: (id: number) => ConfigData.taskConfigs.has(id), _state: upTo(1), _limitTime: isMoment }],
  [BattleresultboxInfo, { ItemID: isItem }],
  [BattleResultBoxData, { index: isCount }],
  [DialData, { _limitTime: isMoment }],
  [GhostGameData, { _free_count: upTo(GhostGameData.MaxFreeCount) }],
  [RewardInfo, { Count: isAmount }],
  [ShopEquipInfo, { receiveStatus: upTo(1) }],
  [ShopEquipsData, { _limitTime: isMoment }],
  [ShopFreeInfo, { _lastRewardTime: isMoment }],
  [ShopPackInfo, { id: isProduct }],
  [ProductInfo, { latestTime: isAmount, lastGiftTime: isMoment }],
  [OrderInfo, { game_status: upTo(OrderState.Complete) }],
  [WeaponSkinInfo, { ID: (id: number) => ConfigData.skinConfigs.has(id), _state: upTo(SkinState.InUse) }],
  [
    EquipSuitInfo,
    { ID: (id: number) => ConfigData.EquipSuitConfigs.has(id), _state: upTo(SuitState.UnLock) },
  ],
]);
