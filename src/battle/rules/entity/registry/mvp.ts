import type { BattleEntity } from '../../fighter/battle-entity';

/** Kills that make somebody worth the mark. */
const fewestKills = 3;

/** More kills, then being alive, then the earlier last kill. */
function score({ currentAttribute: own }: BattleEntity, { currentAttribute: other }: BattleEntity): number {
  return own.killCount * 100 + (own.IsAlive ? 10 : 0) + (own.lastKillTime < other.lastKillTime ? 1 : 0);
}

/** The best fighter so far; the boss never counts. */
export function electMVP(
  players: readonly BattleEntity[],
  isBoss: (player: BattleEntity) => boolean,
): BattleEntity | null {
  let best: BattleEntity | null = null;
  for (const player of players) {
    if (player.currentAttribute.killCount < fewestKills || isBoss(player)) continue;
    if (!best || score(player, best) > score(best, player)) best = player;
  }
  return best;
}
