import type { BaseApp } from '../../../app/base-app';
import { CareerType } from '../../../data/config/career-type';
import type { BattleData } from '../../rules/match/battle-data';

/** Seconds; each further step of a fight's length has the next code. Longer fights are not told. */
const timeStep = 30;
const timeSteps = 6;
const timeCode = 90001;

/** Event codes of the first three places; the place is added. */
const placeCodes: Partial<Record<CareerType, number>> = {
  [CareerType.Warrior]: 90006,
  [CareerType.Wizard]: 90009,
  [CareerType.Archer]: 90012,
};

/** Event code of a win among one's own career; the career is added. */
const careerWinCode = 900003;

/** Event codes of the player's uses, hits and choices of a skill; its number is added. */
const skillCodes = { skillUserCount: 2_000_000, skillHitCount: 3_000_000, skillSelectCount: 4_000_000 };
const skillCounters = Object.keys(skillCodes) as (keyof typeof skillCodes)[];

/** Seconds since the fight began, videos included; none when the clock was set back. */
export const fightTime = ({ startDate }: BattleData): number | undefined =>
  startDate && Math.max(0, Date.now() - startDate.getTime()) / 1000;

/** Tells what every kind of battle tells: a level or boss that is done with, and the skills that the player used. */
export function reportEnd({ cpsSystem }: BaseApp, battle: BattleData, isWin: boolean): void {
  const { RebirthConfig: level, RebirthBossConfig: boss } = battle.battlePrepareData;
  if (isWin && level) cpsSystem.EventRequest(`RebirthStage_Success_${level.ID}`);
  if (isWin && boss) cpsSystem.EventRequest(`RebirthBoss_Success_${boss.ID}`);
  for (const counter of skillCounters)
    for (const [id] of battle[counter]) cpsSystem.EventRequest(String(skillCodes[counter] + Number(id)));
}

/** Tells how long it took from the beginning of a fight in the arena to its result. */
export function reportFightTime({ cpsSystem }: BaseApp, battle: BattleData): void {
  const step = Math.floor((fightTime(battle) ?? Number.POSITIVE_INFINITY) / timeStep);
  if (step < timeSteps) cpsSystem.EventRequest(String(timeCode + step));
}

/** Tells how a fight in the arena went. */
export function reportFight(app: BaseApp, battle: BattleData): void {
  const report = (code: number) => app.cpsSystem.EventRequest(String(code));
  const { Ranking, playerInfo, battlePrepareData } = battle;
  const placeCode = placeCodes[playerInfo.roleConfig.Career];
  if (placeCode && Ranking <= 3) report(placeCode + Ranking);
  report(battle.IsWin() ? 50002 : 50003);
  const { careerType } = battlePrepareData;
  if (battle.IsWin() && careerType !== CareerType.All) report(careerWinCode + careerType);
  if (battle.IsWin() && battle.isFirstBattle === 1) report(101);
  reportEnd(app, battle, battle.IsWin());
}
