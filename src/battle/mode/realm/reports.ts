import type { BaseApp } from '../../../app/base-app';
import type { BossMapConfig } from '../../../data/config/maps';
import type { BattleData } from '../../rules/match/battle-data';
import { fightTime } from '../result/reports';

/** Event code of a fight against a boss; the map is added, and how long it took or which place it gave. */
const fightCode = 940000;
const placeCode = 51004;
/** Seconds and places, each with the code of whoever stays below. */
const times = [
  [90, 2],
  [180, 3],
  [270, 4],
] as const;
const places = [
  [4, 5],
  [7, 6],
  [12, 7],
] as const;

/** Tells how long it took from the beginning of a fight against a boss to its result. */
export function reportBossTime({ cpsSystem }: BaseApp, battle: BattleData): void {
  const seconds = fightTime(battle);
  if (seconds === undefined) return;
  cpsSystem.EventRequest(codeOf(battle.battlePrepareData.BossMapId, times, seconds));
}

/** Tells which place the player took. */
export function reportPlace({ cpsSystem }: BaseApp, { ID }: BossMapConfig, rank: number): void {
  cpsSystem.EventRequest(String(placeCode + rank));
  cpsSystem.EventRequest(codeOf(ID, places, rank));
}

/** With the code of the first step that the value stays below; beyond all, that of the first. */
function codeOf(map: number, steps: readonly (readonly [number, number])[], value: number): string {
  const [, step] = steps.find(([limit]) => value < limit) ?? steps[0]!;
  return String(fightCode + map * 10 + step);
}
