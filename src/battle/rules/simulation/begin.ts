/*
 * Turns a contest into a battle that is ready to be stepped through. The records and the seed go
 * into the battle data first, then the prepared choices, and from these the mode sets up the
 * fighters and the flow. A hunt also plays its whole hiding phase here, so each battle is returned
 * in the Fight state.
 */
import { DelayAction } from '../../../app/actions';
import { drawFrom, GetRandomInList } from '../../../app/utils/random';
import { CareerType } from '../../../data/config/career-type';
import { ConfigData } from '../../../data/config/config-data';
import { Tunable, tunable } from '../../../data/config/tunables';
import { RandomSource } from '../../../engine/core/random';
import { GameState } from '../entity/game-state';
import { BattleType } from '../entity/kinds';
import type { BattleEntity } from '../fighter/battle-entity';
import { BattleData } from '../match/battle-data';
import { BattlePrepareData } from '../match/battle-prepare-data';
import { revivalSeconds } from '../match/boss/revival';
import { createMode } from '../match/modes';
import { Silence } from '../match/outside';
import { type Contest, recordsOf } from './contest';
import { ComputersGhostMode, hideFirst } from './hunt';
import { players } from './players';

/** Battles that were finished before: the tutorial's rules no longer hold. */
const earlierBattles = 9;

/** A battle at the beginning of its fight. */
export function begin(contest: Contest): BattleData {
  const battleData = new BattleData(new Silence(recordsOf(contest)), new RandomSource(contest.seed));
  battleData.battlePrepareData = preparedFor(contest);
  battleData.isFirstBattle = earlierBattles;
  const isHunt = contest.type === BattleType.Ghost;
  // Only a passive player in a hunt is handed to the computer; in other battles the usual mode is
  // used.
  const isComputers = isHunt && contest.player === 'passive';
  const mode = isComputers ? new ComputersGhostMode(battleData) : createMode(battleData);
  mode.prepare();
  mode.createFlowData(false);
  // The player exists only after the mode has prepared the battle. The choice is drawn from the
  // battle's own random source, so that the same seed leads to the same skill.
  drawFrom(battleData.random, () => chooseCareerSkill(battleData.playerInfo));
  // Registered before the first frame runs, because hideFirst already steps the battle.
  battleData.regist(BattleData.SHOW_BOSS_REVIVE, battleData, reviveLater);
  if (isHunt) hideFirst(battleData, players[contest.player](battleData.playerInfo));
  else battleData.flowData.jumpToState(GameState.Fight);
  // Taken after the hiding phase, so the start time marks the beginning of the fight.
  battleData.startTime = battleData.now();
  return battleData;
}

type Place = Pick<Contest, 'type' | 'dan' | 'arena' | 'career' | 'boss' | 'level' | 'side' | 'sensedAfter'>;

export function preparedFor(place: Place): BattlePrepareData {
  const { type, dan, arena = 0, career = CareerType.All, boss = 0, level = 0, side, sensedAfter } = place;
  const prepared = new BattlePrepareData();
  prepared.battleType = type;
  prepared.PVPLevel = arena;
  prepared.careerType = career;
  prepared.BossMapId = boss;
  prepared.roleCount = tunable(Tunable.Fighters);
  prepared.RebirthConfig = ConfigData.RebirthChallengeConfigs.get(level);
  if (type !== BattleType.Ghost) return prepared;
  // A campaign level decides the map if it has a configuration; otherwise the dan serves as the id
  // of the map.
  prepared.GhostMapId = prepared.RebirthConfig?.MapID ?? dan;
  if (side) prepared.roleType = side;
  // GhostMapConfig is read only now that GhostMapId is set. A sensedAfter of 0 is kept, since ??
  // replaces nothing but a missing value.
  prepared.prepareHunt(sensedAfter ?? prepared.GhostMapConfig!.AttackPlayerTime);
  return prepared;
}

/** What the player may choose before a fight: one of his career skills. */
function chooseCareerSkill({ skillComponent }: BattleEntity): void {
  // Skills that are already active are left out. If none remains, nothing is chosen and the commit
  // still follows.
  const locked = skillComponent.skills.filter((skill) => !skill.active);
  const chosen = GetRandomInList(locked);
  if (chosen) skillComponent.activeSkill(chosen.skillConfig.ID);
  skillComponent.commit();
}

/** Without diamonds and videos the player waits, longer after each death. */
function reviveLater(this: BattleData): void {
  // The waiting time is worked out when the notice arrives, not when the delay ends.
  const { playerInfo, parallelQueue } = this;
  parallelQueue.addAction(new DelayAction(revivalSeconds(playerInfo), null, () => playerInfo.revive(this)));
}
