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

/** Seconds since the fight began. */
export const fightTime = (battle: BattleData): number | undefined =>
  battle.startTime === undefined ? undefined : (battle.now() - battle.startTime) / 1000;

/** Tells how a fight in the arena went. */
export function reportFight({ cpsSystem }: BaseApp, battle: BattleData): void {
  const report = (code: number) => cpsSystem.EventRequest(String(code));
  const { Ranking, playerInfo, battlePrepareData } = battle;
  const step = Math.floor((fightTime(battle) ?? Number.POSITIVE_INFINITY) / timeStep);
  if (step < timeSteps) report(timeCode + step);
  const placeCode = placeCodes[playerInfo.roleConfig.Career];
  if (placeCode && Ranking <= 3) report(placeCode + Ranking);
  report(battle.IsWin() ? 50002 : 50003);
  const { careerType } = battlePrepareData;
  if (battle.IsWin() && careerType !== CareerType.All) report(careerWinCode + careerType);
  if (battle.IsWin() && battle.isFirstBattle === 1) report(101);
}
