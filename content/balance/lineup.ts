/** Contests between equals: the player wears what somebody who plays on steadily has at his dan. */

import { BattleType, RoleType } from '../../src/battle/rules/entity/kinds';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import { type PlayerName, players } from '../../src/battle/rules/simulation/players';
import { JumpType } from '../../src/data/config/jump-type';
import '../tables/battle';
import { bossIds } from '../tables/battle/bosses';
import { danOfBoss, heroesOf, Role } from '../tables/battle/roles';
import { dayAtDan, playerLevels, reached, wardrobe } from '../tables/battle/wardrobe';

export const types = { arena: BattleType.PvP, boss: BattleType.Boss, ghost: BattleType.Ghost };
const sides = [RoleType.GhostMini, RoleType.GhostKing] as const;
const careers = [1, 2, 3];

export interface Wishes {
  mode: keyof typeof types;
  dan: number;
  hero?: number | undefined;
  /** Of the three that a player can choose. */
  arena?: number | undefined;
  /** From 1 to 3: the player and all his rivals in an arena are of it. */
  career?: number | undefined;
  /** After three nights that were won in a row. */
  isSensed?: boolean | undefined;
  count: number;
  seed: number;
}

export const inTurn = <Value>(values: readonly Value[], n: number): Value => values[n % values.length]!;

function canHave(hero: number, day: number): boolean {
  const { UnlockCondition, ConditionValue } = Role.get(hero)!;
  const isGift = UnlockCondition![0] === JumpType.SignSystem;
  return ConditionValue! <= (isGift ? day : reached(playerLevels, day));
}

/** The finest hero of a career from 1 to 3 that a player has on a day, or the one that is asked for, in his clothes. */
export function dressed(day: number, career: number, wanted?: number) {
  const hero =
    wanted ??
    heroesOf(career)
      .filter((one) => canHave(one, day))
      .at(-1)!;
  return { hero, ...wardrobe(Role.get(hero)!.Career!, day) };
}

/** Each stand-in fights the same battles, in hide-and-seek on either side. */
export function contestsFor({ mode, dan, hero, arena, career, isSensed, count, seed }: Wishes): Contest[] {
  const isHunt = mode === 'ghost';
  const names = Object.keys(players) as PlayerName[];
  const nearest = bossIds.filter((_, n) => danOfBoss(n) <= Math.max(dan, danOfBoss(0))).length - 1;
  const day = dayAtDan(dan);
  return Array.from({ length: count }, (_, n) => {
    const player = isHunt ? Math.floor(n / sides.length) : n;
    const round = Math.floor(player / names.length);
    return {
      type: types[mode],
      dan,
      arena,
      career,
      ...dressed(day, career ?? inTurn(careers, round), hero),
      player: inTurn(names, player),
      seed: seed + round,
      ...(mode === 'boss' && { boss: bossIds[nearest]! }),
      ...(isHunt && { side: inTurn(sides, n) }),
      ...(isSensed && { sensedAfter: 0 }),
    };
  });
}
