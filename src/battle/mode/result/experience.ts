import { ConfigData } from '../../../data/config/config-data';

/** Where the player is on the way to the next level. */
export interface Experience {
  level: number;
  exp: number;
}

export const neededFor = (level: number): number => ConfigData.playerExpConfigs.get(level)!.Exp;

/** A full level is left with the next point. The last one stays full. */
export function gainExp({ level, exp }: Experience, amount: number): Experience {
  let rest = exp + amount;
  let reached = level;
  while (rest > neededFor(reached) && ConfigData.playerExpConfigs.has(reached + 1)) {
    rest -= neededFor(reached);
    reached += 1;
  }
  return { level: reached, exp: Math.min(rest, neededFor(reached)) };
}
