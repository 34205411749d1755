/** What the sources of the tables call things that the game knows by number. */
import type { EffectType } from '../../src/data/config/skill-codes';
import { allStats, type Stat } from '../../src/data/stats/attribute-modifiers';
import { Fault } from '../faults';

/** The effect that raises a stat. */
export function raising(stat: Stat): EffectType {
  const effect = allStats.find(([name]) => name === stat)?.[1].effect;
  if (!effect) throw new Fault(`no effect raises ${stat}: give it one in src/data/stats/attributes.ts`);
  return effect;
}

/** Where nothing raises a stat, no skill has the id that the tables name, and the build tells it with this text. */
const traitOf = (name: string, effect: EffectType | null) =>
  effect ? String(10000 + effect) : `that raises ${name}: give it an effect in src/data/stats/attributes.ts`;

/** Passive skills that raise one stat each, by its name: "10001" the first, and so on. */
export const Trait = {
  ...(Object.fromEntries(allStats.map(([name, { effect }]) => [name, traitOf(name, effect)])) as Record<
    Stat,
    string
  >),
  /** Hit points of weapons: a hero's row sets the level of every skill it names, whoever else gives it. */
  weaponHp: '10019',
};

/** Rounds to a few leading digits: prices read better as 1,600 than as 1,598. */
export const neat = (value: number, digits = 2): number => Number(value.toPrecision(digits));
