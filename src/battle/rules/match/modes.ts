/*
 * Picks the class with the rules for a battle's type and creates it for that battle.
 */
import { BattleType } from '../entity/kinds';
import { ArenaMode } from './arena/arena-mode';
import type { BattleData } from './battle-data';
import type { BattleMode } from './battle-mode';
import { BossMode } from './boss/boss-mode';
import { GhostMode } from './ghost/ghost-mode';

/**
 * The Record type demands an entry for each BattleType, so a new kind won't compile until it has a
 * mode.
 */
const modes: Record<BattleType, new (battleData: BattleData) => BattleMode> = {
  [BattleType.PvP]: ArenaMode,
  [BattleType.Boss]: BossMode,
  [BattleType.Ghost]: GhostMode,
};

/** The rules for the kind of battle that was chosen. */
export function createMode(battleData: BattleData): BattleMode {
  return new modes[battleData.battleType](battleData);
}
