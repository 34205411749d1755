import { type FieldEntry, fieldsOf, isPrimitive, type RecordClass } from '../../app/serializer';
import { Dictionary } from '../../app/utils/dictionary';
import { ConfigData } from '../config/config-data';
import { Tunable, tunable } from '../config/tunables';
import { DanRewardInfo } from '../records/dan-reward-data';
import { EquipSuitInfo } from '../records/equip-suit-data';
import { FirstPackData } from '../records/first-pack-data';
import { ItemInfo } from '../records/item-info';
import { LevelRewardInfo } from '../records/level-reward-data';
import { MergeData, slotCount, weaponIds } from '../records/merge-data';
import { RewardInfo } from '../records/reward-data';
import { RoleData } from '../records/role-data';
import { RoleInfo } from '../records/role-info';
import { ShopPackInfo } from '../records/shop-iap-data';
import { SignInfo } from '../records/sign-info';
import { PropItemInfo, SlotInfo } from '../records/slot-info';
import { TaskInfo } from '../records/task-data';
import { UserInfo } from '../records/user-info';
import { WeaponSkinInfo } from '../records/weapon-skin-data';

export type Plain = Record<string, unknown>;

export function isPlain(value: unknown): value is Plain {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The class of the records in a field, if it holds some. */
export function partType({ type }: FieldEntry): RecordClass | undefined {
  const part = type && 'category' in type ? type.subType : type;
  return isPrimitive(part) ? undefined : part;
}

interface Table {
  readonly keyList: readonly unknown[];
  has(id: never): boolean;
}

const slots = new Dictionary(Array.from({ length: slotCount }, (_, i) => [i, i]));

/** How an entry of a list names its row, and where. One without a row is another version's: the game goes on without it. */
const rows = new Map<RecordClass, readonly [name: string, table: () => Table]>([
  [ItemInfo, ['_ID', () => ConfigData.itemConfig]],
  [RoleInfo, ['roleId', () => ConfigData.roleConfig]],
  [WeaponSkinInfo, ['ID', () => ConfigData.skinConfigs]],
  [EquipSuitInfo, ['ID', () => ConfigData.EquipSuitConfigs]],
  [SlotInfo, ['index', () => slots]],
  [TaskInfo, ['Id', () => ConfigData.taskConfigs]],
  [LevelRewardInfo, ['ID', () => ConfigData.playerExpConfigs]],
  [DanRewardInfo, ['id', () => ConfigData.danConfigs]],
  [RewardInfo, ['ItemId', () => ConfigData.itemConfig]],
  [ShopPackInfo, ['id', () => ConfigData.ProductConfigs]],
]);

/** The id of the row that a part names; nothing if that is damaged. */
export function rowIn(type: RecordClass, part: Plain): unknown {
  const [name, table] = rows.get(type) ?? [];
  const id = name && part[name];
  const isId = typeof id === 'number' ? Number.isSafeInteger(id) && id > 0 : Boolean(id);
  return isId && typeof id === typeof table!().keyList[0] ? id : undefined;
}

/** Whether an entry belongs to another version. What holds something of one does, too: no reward is given in halves. */
export function isForeign(type: RecordClass | undefined, entry: unknown): boolean {
  const part = Array.isArray(entry) ? entry[1] : entry; // a dictionary has pairs
  if (!type || !isPlain(part)) return false;
  const id = rowIn(type, part) as never;
  if (id !== undefined && !rows.get(type)![1]().has(id)) return true;
  for (const [, field] of fieldsOf(type)) {
    const list = part[field.name];
    if (Array.isArray(list) && list.some((each) => isForeign(partType(field), each))) return true;
  }
  return false;
}

/** The fields of a stored record that only another version reads. */
export function unknownFields(type: RecordClass, stored: Plain, copy: Plain): Plain {
  const names = [...fieldsOf(type)].map(([, { name }]) => name);
  // where a known name is gone, an unknown one may be what damage has left of it
  const isGarbled = names.some((name) => !(name in stored) && name in copy);
  const fields = Object.entries(isGarbled ? copy : stored);
  return Object.fromEntries(fields.filter(([name]) => !names.includes(name)));
}

type StandIn = (value: unknown) => unknown;

/** The last step of a ladder that a newer version has made longer. */
const lastOf =
  (steps: () => readonly number[]): StandIn =>
  (step) => {
    const last = Math.max(...steps());
    return Number.isSafeInteger(step) && Number(step) > last ? last : step;
  };

/** Weapons above the last one that pays coins; other things have ids of their own. */
const lastWeapon: StandIn = (id) => {
  const isNewer = isForeign(ItemInfo, { _ID: id }) && Number(id) > weaponIds && Number(id) < 2 * weaponIds;
  const paying = () => ConfigData.itemConfig.filter((row) => row.ProduceGold > 0).map(({ ID }) => ID);
  return isNewer ? Math.max(...paying()) : id;
};

/** For fields that can name what only another version has: what the game uses meanwhile. */
const standIns = new Map<RecordClass, Readonly<Record<string, StandIn>>>([
  [
    UserInfo,
    {
      _level: lastOf(() => ConfigData.playerExpConfigs.keyList),
      _Dan: lastOf(() => ConfigData.danConfigs.keyList),
    },
  ],
  [RoleData, { roleId: (id) => (isForeign(RoleInfo, { roleId: id }) ? tunable(Tunable.Hero) : id) }],
  [
    MergeData,
    {
      UnlockId: lastWeapon,
      _MergeLevel: (level) => Number(lastWeapon(Number(level) + weaponIds)) - weaponIds,
      _unlockIndex: lastOf(() => slots.keyList),
    },
  ],
  [PropItemInfo, { _PropId: lastWeapon }],
  [SignInfo, { _day: lastOf(() => ConfigData.signConfig.keyList) }],
  [FirstPackData, { drawDay: lastOf(() => ConfigData.FirstPackConfig.keyList) }],
]);

export function standIn(type: RecordClass, field: string, value: unknown): unknown {
  const find = standIns.get(type)?.[field];
  return find && value ? find(value) : value;
}
