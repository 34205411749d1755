import { type Foreign, withForeign } from '../../app/foreign';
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
import { RebirthData } from '../records/rebirth-data';
import { RewardInfo } from '../records/reward-data';
import { RoleData } from '../records/role-data';
import { RoleInfo } from '../records/role-info';
import { ShopPackInfo } from '../records/shop-iap-data';
import { SignInfo } from '../records/sign-info';
import { PropItemInfo, SlotInfo } from '../records/slot-info';
import { TaskInfo } from '../records/task-data';
import { UserInfo } from '../records/user-info';
import { WeaponSkinInfo } from '../records/weapon-skin-data';

type Plain = Record<string, unknown>;

function isPlain(value: unknown): value is Plain {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The class of the records in a field, if it holds some. */
function partType({ type }: FieldEntry): RecordClass | undefined {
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

/** Whether an entry belongs to another version. What holds something of one does, too: no reward is given in halves. */
function isForeign(type: RecordClass | undefined, entry: unknown): boolean {
  const part = Array.isArray(entry) ? entry[1] : entry; // a dictionary has pairs
  if (!type || !isPlain(part)) return false;
  const [name, table] = rows.get(type) ?? [];
  if (name && !table!().has(part[name] as never)) return true;
  for (const [, field] of fieldsOf(type)) {
    const list = part[field.name];
    if (Array.isArray(list) && list.some((each) => isForeign(partType(field), each))) return true;
  }
  return false;
}

type StandIn = (value: unknown) => unknown;

/** The nearest step below, as a newer version may have made the ladder longer. */
const stepOf =
  (steps: () => readonly number[]): StandIn =>
  (value) => {
    const [first, ...others] = steps();
    return Math.max(first!, ...others.filter((step) => step <= Number(value)));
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
      _level: stepOf(() => ConfigData.playerExpConfigs.keyList),
      _Dan: stepOf(() => ConfigData.danConfigs.keyList),
    },
  ],
  [RoleData, { roleId: (id) => (isForeign(RoleInfo, { roleId: id }) ? tunable(Tunable.Hero) : id) }],
  [
    MergeData,
    {
      UnlockId: lastWeapon,
      _MergeLevel: (level) => Number(lastWeapon(Number(level) + weaponIds)) - weaponIds,
      _unlockIndex: stepOf(() => slots.keyList),
    },
  ],
  [PropItemInfo, { _PropId: lastWeapon }],
  [RebirthData, { BeatLevel: stepOf(() => ConfigData.RebirthChallengeConfigs.keyList) }],
  [SignInfo, { _day: stepOf(() => ConfigData.signConfig.keyList) }],
  [FirstPackData, { drawDay: stepOf(() => ConfigData.FirstPackConfig.keyList) }],
]);

function standIn(type: RecordClass, field: string, value: unknown): unknown {
  const find = standIns.get(type)?.[field];
  return find && value ? find(value) : value;
}

const newRecords = new Map<RecordClass, Plain>();

/** What the fields hold in the beginning tells their kinds. */
function newRecord(type: RecordClass): Plain {
  const record = newRecords.get(type) ?? (new type() as Plain);
  newRecords.set(type, record);
  return record;
}

/**
 * What this version knows of a stored record. All else stays with it, out of the game, and is written back; but a field
 * that is of another kind here starts anew.
 */
export function knownPart(type: RecordClass, stored: Plain): Plain {
  const known: Plain = {};
  const aside: Foreign = { fields: { ...stored }, entries: {}, values: {} };
  for (const [field, entry] of fieldsOf(type)) {
    const { name } = entry;
    if (!(name in stored)) continue;
    delete aside.fields[name];
    const value = stored[name];
    if (typeof value !== typeof (newRecord(type)[field] ?? value)) continue;
    const part = partType(entry);
    if (part && Array.isArray(value)) {
      const strangers = new Set(value.filter((each) => isForeign(part, each)));
      if (strangers.size > 0) aside.entries[name] = [...strangers];
      known[name] = value.filter((each) => !strangers.has(each)).map((each) => knownEntry(part, each));
    } else if (part && isPlain(value)) known[name] = knownPart(part, value);
    else {
      known[name] = standIn(type, field, value);
      if (known[name] !== value) aside.values[name] = { stored: value, used: known[name] };
    }
  }
  return withForeign(known, aside);
}

/** A dictionary has pairs of key and record. */
const knownEntry = (type: RecordClass, entry: unknown) =>
  Array.isArray(entry) ? [entry[0], knownPart(type, entry[1])] : knownPart(type, entry as Plain);
