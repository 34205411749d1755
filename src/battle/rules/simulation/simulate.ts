import { DelayAction } from '../../../app/actions';
import { drawFrom, GetRandomInList } from '../../../app/utils/random';
import { Tunable, tunable } from '../../../data/config/tunables';
import { RandomSource } from '../../../engine/core/random';
import type { BattleEntity } from '../entity/battle-entity';
import { BattleType } from '../entity/kinds';
import { BattleData } from '../match/battle-data';
import { BattleLoop, frameTime } from '../match/battle-loop';
import { BattlePrepareData } from '../match/battle-prepare-data';
import { GameState } from '../match/game-state';
import { createMode } from '../match/modes';
import { Silence } from '../match/outside';
import { type Contest, recordsOf } from './contest';
import { fingerprint } from './fingerprint';
import { players } from './players';
import { Tally } from './tally';

/** Seconds after which a battle counts as endless. */
const longest = 900;
/** Battles that were finished before: the tutorial's rules no longer hold. */
const earlierBattles = 9;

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
  seconds: number;
  isEndless: boolean;
  fighters: Fighter[];
  /** By the ids of skills. */
  damage: Record<string, number>;
  kills: Record<string, number>;
  /** Of the state at the end. */
  hash: string;
}

/** Fights a whole battle. */
export function simulate(contest: Contest): Outcome {
  const battleData = begin(contest);
  const loop = new BattleLoop(battleData);
  const { damage, kills } = new Tally(battleData);
  const act = players[contest.player](battleData.playerInfo);
  const step = () => drawFrom(battleData.random, act);
  while (battleData.isNotThisState(GameState.Settlement) && battleData.frames * frameTime < longest) {
    if (battleData.isThisState(GameState.Fight)) step();
    loop.step();
    if (battleData.frames % 60 === 0) checkNumbers(battleData);
  }
  return {
    seconds: battleData.frames * frameTime,
    isEndless: battleData.isNotThisState(GameState.Settlement),
    fighters: battleData.entityComponent.getAllRole().map((fighter) => describe(fighter, battleData)),
    damage,
    kills,
    hash: fingerprint(battleData),
  };
}

/** A battle at the beginning of its fight. */
export function begin(contest: Contest): BattleData {
  const battleData = new BattleData(new Silence(recordsOf(contest)), new RandomSource(contest.seed));
  const prepared = new BattlePrepareData();
  prepared.battleType = contest.type;
  prepared.roleCount = tunable(Tunable.Fighters);
  prepared.BossMapId = contest.boss ?? 0;
  battleData.battlePrepareData = prepared;
  battleData.isFirstBattle = earlierBattles;
  const mode = createMode(battleData);
  mode.prepare();
  mode.createFlowData(false);
  drawFrom(battleData.random, () => chooseCareerSkill(battleData.playerInfo));
  battleData.regist(BattleData.SHOW_BOSS_REVIVE, battleData, reviveLater);
  while (battleData.isNotThisState(GameState.Fight)) battleData.flowData.GoNextState();
  battleData.startTime = battleData.now();
  return battleData;
}

/** One value that is no number would soon spoil all others. */
function checkNumbers({ entityComponent, frames }: BattleData): void {
  for (const { nick, moveComponent, currentAttribute, roleConfig } of entityComponent.players) {
    const { x, y, z } = moveComponent.pos;
    if (!Number.isFinite(x + y + z + currentAttribute.hp + currentAttribute.exp))
      throw new Error(
        `Frame ${frames}: ${nick} (${roleConfig.ID}) is at ${x}, ${y}, ${z} with ${currentAttribute.hp} HP`,
      );
  }
}

/** What the player may choose before a fight: one of his career skills. */
function chooseCareerSkill({ skillComponent }: BattleEntity): void {
  const locked = skillComponent.skills.filter((skill) => !skill.active);
  const chosen = GetRandomInList(locked);
  if (chosen) skillComponent.activeSkill(chosen.skillConfig.ID);
  skillComponent.commit();
}

/** Without diamonds and videos the player waits, longer after each death. */
function reviveLater(this: BattleData): void {
  const { playerInfo, parallelQueue } = this;
  const deaths = Math.min(playerInfo.currentAttribute.DeadCount, tunable(Tunable.RevivalSteps));
  const seconds = tunable(Tunable.RevivalSeconds) + (deaths - 1) * tunable(Tunable.RevivalSecondsStep);
  parallelQueue.addAction(new DelayAction(seconds, null, () => playerInfo.revive(this)));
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
