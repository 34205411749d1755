import { drawFrom } from '../../../app/utils/random';
import { GameState } from '../entity/game-state';
import { BattleType } from '../entity/kinds';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { BattleLoop, frameTime } from '../match/battle-loop';
import { begin } from './begin';
import { Chase, type Chased } from './chase';
import type { Contest } from './contest';
import { fingerprint } from './fingerprint';
import { players } from './players';
import { Sight, type Watched } from './sight';
import { Suspense } from './suspense';
import { Tally } from './tally';

/** Seconds after which a battle counts as endless. */
const longest = 900;

export interface Fighter {
  hero: number;
  career: number;
  weapon: number;
  /** 1 has won; in a boss battle the place by damage. */
  place: number;
  kills: number;
  isPlayer: boolean;
}

export interface Outcome {
  /** In hide-and-seek those of the hunt, without the time to hide. */
  seconds: number;
  isEndless: boolean;
  fighters: Fighter[];
  /** The player. */
  isWon: boolean;
  /** In hide-and-seek. */
  chased?: Chased;
  /** The most seconds for which a hunt has left the player alone. */
  calm?: number;
  /** But for hide-and-seek. */
  watched?: Watched;
  /** By the ids of skills. */
  damage: Record<string, number>;
  kills: Record<string, number>;
  /** Of the state at the end. */
  hash: string;
}

/** Fights a whole battle. */
export function simulate(contest: Contest): Outcome {
  const battleData = begin(contest);
  const isHunt = contest.type === BattleType.Ghost;
  const loop = new BattleLoop(battleData);
  const { damage, kills } = new Tally(battleData);
  const sight = isHunt ? null : new Sight(battleData);
  const chase = isHunt ? new Chase(battleData) : null;
  const suspense = isHunt ? new Suspense(battleData) : null;
  const act = players[contest.player](battleData.playerInfo);
  const isOver = () => {
    // what follows a hunt is told in pictures
    if (isHunt) return battleData.state !== GameState.Fight;
    return battleData.state === GameState.Settlement || (contest.leaves && hasLost(battleData));
  };
  while (!isOver() && battleData.frames * frameTime < longest) {
    if (battleData.isThisState(GameState.Fight)) drawFrom(battleData.random, act);
    loop.step();
    if (battleData.isThisState(GameState.Fight))
      for (const watcher of [sight, chase, suspense]) watcher?.look();
    if (battleData.frames % 60 === 0) checkNumbers(battleData);
  }
  return {
    seconds: battleData.ghostData?.battleTime ?? battleData.frames * frameTime,
    isEndless: !isOver(),
    fighters: battleData.entityComponent.getAllRole().map((fighter) => describe(fighter, battleData)),
    isWon: hasPlayerWon(battleData),
    ...(chase && { chased: chase.chased }),
    ...(suspense && { calm: suspense.longest }),
    ...(sight && { watched: sight.watched }),
    damage,
    kills,
    hash: fingerprint(battleData),
  };
}

/** In an arena; his place is known once he has fallen. */
const hasLost = ({ battleType, Ranking }: BattleData) => battleType === BattleType.PvP && Ranking > 1;

/** Bosses are beaten by all together; what counts is that it ends. */
function hasPlayerWon({ battleType, Ranking, ghostData }: BattleData): boolean {
  if (battleType === BattleType.Ghost) return ghostData!.isWin;
  return battleType === BattleType.Boss || Ranking === 1;
}

/** One value that is no number would soon spoil all others. */
function checkNumbers({ entityComponent, frames }: BattleData): void {
  for (const { nick, moveComponent, currentAttribute, roleConfig } of entityComponent.players) {
    const { x, y, z } = moveComponent.pos;
    const { hp, exp } = currentAttribute;
    if (!Number.isFinite(x + y + z + hp + exp))
      throw new Error(`Frame ${frames}: ${nick} (${roleConfig.ID}) is at ${x}, ${y}, ${z} with ${hp} HP`);
  }
}

function describe(fighter: BattleEntity, { playerInfo, battleType }: BattleData): Fighter {
  const { currentAttribute, damageStatisticSelementComponent, modelComponent, roleConfig } = fighter;
  const isBossBattle = battleType === BattleType.Boss;
  return {
    hero: roleConfig.ID,
    career: roleConfig.Career,
    weapon: modelComponent.weaponConfig?.ID ?? 0,
    place: isBossBattle ? damageStatisticSelementComponent.Rank : currentAttribute.Rank,
    kills: currentAttribute.killCount,
    isPlayer: fighter === playerInfo,
  };
}
