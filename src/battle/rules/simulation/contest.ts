import { AppData } from '../../../data/records/app-data';
import { CreateItem } from '../../../data/records/create-item';
import { EquipInfo, RoleInfo } from '../../../data/records/role-info';
import type { BattleType, RoleType } from '../entity/kinds';
import type { PlayerName } from './players';

/** A battle without anybody who watches it. All that happens in it follows from these values. */
export interface Contest {
  type: BattleType;
  /** The player's dan, which decides the arena's enemies, his hero, and what he wears. */
  dan: number;
  hero: number;
  worn: readonly number[];
  /** How the player plays. */
  player: PlayerName;
  /** Row of the boss's map. */
  boss?: number;
  /** The player's side in hide-and-seek, where the computer plays for him. */
  side?: RoleType.GhostKing | RoleType.GhostMini;
  seed: number;
}

const slots = 6;

/** The records of a player with just this one hero. */
export function recordsOf({ dan, hero, worn }: Contest): AppData {
  const appData = new AppData();
  const role = new RoleInfo();
  role.roleId = hero;
  role.equipInfos = Array.from({ length: slots }, (_, place) => new EquipInfo(place));
  for (const id of worn) {
    const item = CreateItem(id, 1);
    role.AddEquip(item.config.EquipType, item);
  }
  role.InitSkills();
  role.CalcFight();
  appData.roleData.roles = [role];
  appData.roleData.roleId = hero;
  appData.userInfo.Dan = dan;
  appData.userInfo.nick = 'Player';
  appData.userInfo.IsKilled = true;
  return appData;
}
