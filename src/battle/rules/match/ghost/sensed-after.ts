import type { UserInfo } from '../../../../data/records/user-info';

const atOnce = 0;
const never = 999;

/** Seconds of hide-and-seek after which the ghost king senses the player, by how his last nights have ended. */
export function sensedAfter<Usual>(
  { isGhostBattleStrong, isGhostBattleWeaken }: UserInfo,
  usual: Usual,
): number | Usual {
  if (isGhostBattleStrong) return atOnce;
  return isGhostBattleWeaken ? never : usual;
}
