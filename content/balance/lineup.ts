/** Contests between equals: the player wears what somebody who plays on steadily has at his dan. */

import { BattleType, RoleType } from '../../src/battle/rules/entity/kinds';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import { type PlayerName, players } from '../../src/battle/rules/simulation/players';
import { bossIds } from '../tables/battle/bosses';
import { danOfBoss } from '../tables/battle/roles';
import { dayAtDan, heroOn, wardrobe } from './wardrobe';

export const scenes = { arena: 'Battle_1', boss: 'Battle_3', ghost: 'Battle_5' };
const types = { arena: BattleType.PvP, boss: BattleType.Boss, ghost: BattleType.Ghost };
const sides = [RoleType.GhostMini, RoleType.GhostKing] as const;
const careers = [1, 2, 3];

export interface Wishes {
  mode: keyof typeof scenes;
  dan: number;
  hero?: number | undefined;
  /** After three nights that were won in a row. */
  isSensed?: boolean | undefined;
  count: number;
  seed: number;
}

export const inTurn = <Value>(values: readonly Value[], n: number): Value => values[n % values.length]!;

/** Each stand-in fights the same battles, in hide-and-seek on either side. */
export function contestsFor({ mode, dan, hero, isSensed, count, seed }: Wishes): Contest[] {
  const isHunt = mode === 'ghost';
  const names = Object.keys(players) as PlayerName[];
  const nearest = bossIds.findLastIndex((_, n) => danOfBoss(n) <= Math.max(dan, danOfBoss(0)));
  const day = dayAtDan(dan);
  return Array.from({ length: count }, (_, n) => {
    const player = isHunt ? Math.floor(n / sides.length) : n;
    const round = Math.floor(player / names.length);
    const played = hero ?? heroOn(day, inTurn(careers, round));
    return {
      type: types[mode],
      dan,
      hero: played,
      ...wardrobe(played, day),
      player: inTurn(names, player),
      seed: seed + round,
      ...(mode === 'boss' && { boss: bossIds[nearest]! }),
      ...(isHunt && { side: inTurn(sides, n) }),
      ...(isSensed && { sensedAfter: 0 }),
    };
  });
}
