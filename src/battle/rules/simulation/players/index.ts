import type { BattleEntity } from '../../entity/battle-entity';
import { playWell } from './good';
import { playSimply } from './simple';

/** Who can stand in for the player. Each answers what he does in a frame. */
export const players = {
  /** Stands where he is. */
  passive: (_player: BattleEntity) => () => {},
  simple: playSimply,
  good: playWell,
};

export type PlayerName = keyof typeof players;
