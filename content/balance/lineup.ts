/** Contests between equals: the player wears what somebody who plays on steadily has at his dan. */

import { BattleType, RoleType } from '../../src/battle/rules/entity/kinds';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import { type PlayerName, players } from '../../src/battle/rules/simulation/players';
import { EquipType, WeaponType } from '../../src/data/config/items';
import '../tables/battle';
import { bossIds } from '../tables/battle/bosses';
import { danOfBoss, heroIds } from '../tables/battle/roles';
import { gearLevel, weaponLevel, weaponOf } from '../tables/battle/standing';
import { gearOf } from '../tables/economy/gear';
import { Item } from '../tables/economy/items';

const gear = [EquipType.Shoe, EquipType.Ring, EquipType.Head, EquipType.Clothe, EquipType.Legs];
/** Heroes of the three careers come in turn. */
const weapons = [WeaponType.Sword, WeaponType.Arch, WeaponType.Wand];

export const scenes = { arena: 'Battle_1', boss: 'Battle_3', ghost: 'Battle_5' };
const types = { arena: BattleType.PvP, boss: BattleType.Boss, ghost: BattleType.Ghost };
const sides = [RoleType.GhostMini, RoleType.GhostKing] as const;

export interface Wishes {
  mode: keyof typeof scenes;
  dan: number;
  hero?: number | undefined;
  count: number;
  seed: number;
}

export function wornBy(hero: number, dan: number): number[] {
  const found = gearOf(gearLevel(dan));
  const pieces = gear.map((type) => found.find((id) => Item.get(id)!.EquipType === type)!);
  return [weaponOf(weapons[(hero - 101) % 3]!, weaponLevel(dan)), ...pieces];
}

const inTurn = <Value>(values: readonly Value[], n: number): Value => values[n % values.length]!;

/** Each stand-in, or each side of hide-and-seek, fights the same battles. */
export function contestsFor({ mode, dan, hero, count, seed }: Wishes): Contest[] {
  const isHunt = mode === 'ghost';
  const names = isHunt ? (['passive'] as const) : (Object.keys(players) as PlayerName[]);
  const nearest = bossIds.findLastIndex((_, n) => danOfBoss(n) <= Math.max(dan, danOfBoss(0)));
  return Array.from({ length: count }, (_, n) => {
    const round = Math.floor(n / (isHunt ? sides.length : names.length));
    const played = hero ?? inTurn(heroIds, round);
    return {
      type: types[mode],
      dan,
      hero: played,
      worn: wornBy(played, dan),
      player: inTurn(names, n),
      seed: seed + round,
      ...(mode === 'boss' && { boss: bossIds[nearest]! }),
      ...(isHunt && { side: inTurn(sides, n) }),
    };
  });
}
