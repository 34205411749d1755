import type { CareerType } from '../../../data/config/career-type';
import { AppData } from '../../../data/records/app-data';
import { CreateItem } from '../../../data/records/create-item';
import { SuitState } from '../../../data/records/equip-suit-data';
import { EquipInfo, RoleInfo, RuneInfo } from '../../../data/records/role-info';
import type { BattleType, RoleType } from '../entity/kinds';
import type { PlayerName } from './players';

/** A battle without anybody who watches it. All that happens in it follows from these values. */
export interface Contest {
  type: BattleType;
  /** The player's dan, which decides the enemies outside the campaign. */
  dan: number;
  hero: number;
  /** Equipment and runes, and the suits that he has completed. */
  worn: readonly number[];
  suits?: readonly number[];
  /** How the player plays. */
  player: PlayerName;
  /** Which of the three arenas he has chosen. */
  arena?: number | undefined;
  /** The only one that fights there, if he has chosen such an arena. */
  career?: CareerType | undefined;
  /** Level of the campaign. */
  level?: number;
  /** Row of the boss's map. */
  boss?: number;
  /** The player's side in hide-and-seek. */
  side?: RoleType.GhostKing | RoleType.GhostMini;
  /** Seconds after which the ghost king senses the player, if his last nights change the map's. */
  sensedAfter?: number | undefined;
  /** He goes as soon as he has fallen in an arena, and the battle ends for him. */
  leaves?: boolean;
  seed: number;
}

const slots = 6;
const emptySlots = <Slot>(Kind: new (place: number) => Slot): Slot[] =>
  Array.from({ length: slots }, (_, place) => new Kind(place));

/** The records of a player with just this one hero. */
export function recordsOf({ dan, hero, worn, suits = [] }: Contest): AppData {
  const appData = new AppData();
  const role = new RoleInfo();
  role.roleId = hero;
  role.equipInfos = emptySlots(EquipInfo);
  role.runeInfos = emptySlots(RuneInfo);
  for (const id of worn) {
    const item = CreateItem(id, 1);
    const { EquipType } = item.config;
    if (EquipType > slots) role.AddRune(EquipType - slots - 1, item);
    else role.AddEquip(EquipType, item);
  }
  for (const id of suits) appData.equipSuitData.addSuit(id).state = SuitState.UnLock;
  role.InitSkills();
  role.CalcFight();
  appData.roleData.roles = [role];
  appData.roleData.roleId = hero;
  appData.userInfo.Dan = dan;
  appData.userInfo.nick = 'Player';
  appData.userInfo.IsKilled = true;
  return appData;
}
