import { BattleType } from '../entity/kinds';
import { ArenaMode } from './arena-mode';
import type { BattleData } from './battle-data';
import type { BattleMode } from './battle-mode';
import { BossMode } from './boss-mode';

const modes: Partial<Record<BattleType, new (battleData: BattleData) => BattleMode>> = {
  [BattleType.PvP]: ArenaMode,
  [BattleType.Boss]: BossMode,
};

/** The rules for the kind of battle that was chosen. */
export function createMode(battleData: BattleData): BattleMode {
  const Mode = modes[battleData.battleType];
  if (!Mode) throw new Error(`There are no rules for battles of type ${battleData.battleType}`);
  return new Mode(battleData);
}
