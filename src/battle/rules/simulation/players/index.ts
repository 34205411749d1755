import type { BattleEntity } from '../../entity/battle-entity';
import { RoleType } from '../../entity/kinds';
import { playWell } from './good';
import { hide } from './hide';
import { hunt } from './hunt';
import { playSimply } from './simple';

type Player = (player: BattleEntity) => () => void;

/** Plays whatever the player is: a hero, or one of the sides of hide-and-seek. */
const forRole =
  (hero: Player, mini: Player, king: Player): Player =>
  (player) => {
    if (player.IsSameRoleType(RoleType.GhostMini)) return mini(player);
    return player.IsSameRoleType(RoleType.GhostKing) ? king(player) : hero(player);
  };

/** Who can stand in for the player. Each answers what he does in a frame. */
export const players = {
  /** Stands where he is. */
  passive: (_player: BattleEntity) => () => {},
  simple: forRole(playSimply, hide(false), hunt(false)),
  good: forRole(playWell, hide(true), hunt(true)),
};

export type PlayerName = keyof typeof players;
