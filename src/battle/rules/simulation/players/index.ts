import { RoleType } from '../../entity/kinds';
import type { BattleEntity } from '../../fighter/battle-entity';
import { evade } from './evasive';
import { playWell } from './good';
import { flight, hide } from './hide';
import { hunt } from './hunt';
import { learning } from './learn';
import { playSimply } from './simple';
import { bestOf } from './skill-sense';

type Player = (player: BattleEntity) => () => void;

/** Plays whatever the player is: a hero, or one of the sides of hide-and-seek. */
const forRole = (hero: Player, mini: Player, king: Player): Player => {
  return (player) => {
    if (player.IsSameRoleType(RoleType.GhostMini)) return mini(player);
    return player.IsSameRoleType(RoleType.GhostKing) ? king(player) : hero(player);
  };
};

/** Who can stand in for the player. Each answers what he does in a frame. */
export const players = {
  /** Stands where he is. In hide-and-seek the computer plays for him. */
  passive: (_player: BattleEntity) => () => {},
  simple: forRole(learning(playSimply), hide(flight.none), hunt(false)),
  good: forRole(learning(playWell, bestOf), hide(flight.far), hunt(true)),
  /** Keeps out of everybody's way, as long as he can. */
  evasive: forRole(learning(evade), hide(flight.farthest), hunt(true)),
};

export type PlayerName = keyof typeof players;
