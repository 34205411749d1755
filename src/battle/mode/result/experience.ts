import { ConfigData } from '../../../data/config/config-data';

/** Where the player is on the way to the next level. */
export interface Experience {
  level: number;
  exp: number;
}

export const neededFor = (level: number): number => ConfigData.playerExpConfigs.get(level)!.Exp;

const hasNext = (level: number): boolean => ConfigData.playerExpConfigs.has(level + 1);

/** Whoever has filled the last level gains nothing more. */
export const isComplete = ({ level, exp }: Experience): boolean => !hasNext(level) && exp >= neededFor(level);

/** A full level is left with the next point, or at once if `isEnough`. The last one stays full. */
export function gainExp({ level, exp }: Experience, amount: number, isEnough = false): Experience {
  let rest = exp + amount;
  let reached = level;
  const isOver = () => rest > neededFor(reached) || (isEnough && rest === neededFor(reached));
  while (isOver() && hasNext(reached)) {
    rest -= neededFor(reached);
    reached += 1;
  }
  return { level: reached, exp: Math.min(rest, neededFor(reached)) };
}
