/** Passes levels of the campaign as a player does: with what he owns by then, and again whatever he has lost. */

import { BattleType, RoleType } from '../../src/battle/rules/entity/kinds';
import { sensedAfter } from '../../src/battle/rules/match/ghost/sensed-after';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import type { PlayerName } from '../../src/battle/rules/simulation/players';
import { simulate } from '../../src/battle/rules/simulation/simulate';
import { RebirthGameType } from '../../src/data/config/campaign';
import { ConfigData } from '../../src/data/config/config-data';
import { UserInfo } from '../../src/data/records/user-info';
import { enter } from './ground';
import { dressed } from './lineup';

/** Levels that somebody passes one after the other. */
export interface Leg {
  player: PlayerName;
  seed: number;
  levels: readonly { id: number; day: number }[];
  /** How his last nights have ended. */
  nights: readonly boolean[];
  /** Whether he has one try for each level, and leaves the bosses alone. */
  isOnce?: boolean;
}

/** One fight on the way. */
export interface Try {
  player: PlayerName;
  seed: number;
  kind: 'arena' | 'hides' | 'seeks' | 'boss';
  chapter: number;
  /** Its row; for a boss that of his map. */
  level: number;
  isWon: boolean;
  day: number;
  /** Of the fight. */
  seconds: number;
}

/** Nobody tries longer than that. */
const patience = 30;
export const kinds = {
  [RebirthGameType.PVP]: 'arena',
  [RebirthGameType.GhostMini]: 'hides',
  [RebirthGameType.GhostKing]: 'seeks',
  [RebirthGameType.None]: 'boss',
} as const;
const types = {
  arena: BattleType.PvP,
  hides: BattleType.Ghost,
  seeks: BattleType.Ghost,
  boss: BattleType.Boss,
};

export async function pass({ player, seed, levels, nights, isOnce = false }: Leg): Promise<Try[]> {
  const user = new UserInfo();
  const tries: Try[] = [];
  const endNight = (isWon: boolean) => (isWon ? user.ghostWin() : user.ghostLose());
  nights.forEach(endNight);

  async function fight(kind: Try['kind'], day: number, chapter: number, row: Partial<Contest>) {
    const level = row.level ?? row.boss!;
    await enter(types[kind]);
    const { isWon, seconds } = simulate({
      type: types[kind],
      dan: 1,
      ...dressed(day, 1 + ((seed + level) % 3)),
      player,
      leaves: true,
      seed: seed * 100_000 + level * 100 + tries.length,
      ...row,
    });
    tries.push({ player, seed, kind, chapter, level, isWon, day, seconds });
    return isWon;
  }

  function nightOf(kind: Try['kind']): Partial<Contest> {
    if (kind === 'seeks') return { side: RoleType.GhostKing };
    return kind === 'hides' ? { side: RoleType.GhostMini, sensedAfter: sensedAfter(user, undefined) } : {};
  }

  for (const { id, day } of levels) {
    const { GameType, Chapter } = ConfigData.RebirthChallengeConfigs.get(id)!;
    const kind = kinds[GameType];
    let isWon = false;
    for (let left = isOnce ? 1 : patience; left > 0 && !isWon; left--) {
      isWon = await fight(kind, day, Chapter, { level: id, ...nightOf(kind) });
      if (kind !== 'arena') endNight(isWon);
    }
    if (isOnce) continue;
    for (const { BossMapId, LevelID } of ConfigData.RebirthBossConfigs.valueList)
      if (LevelID === id) await fight('boss', day, Chapter, { boss: BossMapId });
  }
  return tries;
}
