import { BigNumberHelper } from '../../../app/utils/big-number-helper';
import { Tunable, tunable } from '../../../data/config/tunables';
import type { MergeData } from '../../../data/records/merge-data';

/** Places with a reward of their own. The tunables name the third first. */
const places = 3;

/** What the places behind get, by how many fighters stood behind them. */
const perFighterBehind = 2;

interface Place {
  place: number;
  /** Enemies at the start. */
  enemies: number;
}

const ofPlace = (row: Tunable, { place, enemies }: Place): number =>
  place <= places ? tunable(row, places - place) : (enemies + 1 - place) * perFighterBehind;

export const diamondsOf = (place: Place): number => ofPlace(Tunable.RankDiamonds, place);

/** The best fighter gets a little more. */
export function expOf(place: Place, isMvp: boolean): number {
  const exp = ofPlace(Tunable.RankExp, place);
  return isMvp ? Math.trunc(exp + (exp * tunable(Tunable.MvpExp)) / 100) : exp;
}

/** A win brings three times as much as any other place. */
export const coinsOf = ({ usualPrice }: MergeData, place: number): string =>
  place === 1 ? BigNumberHelper.cheng(usualPrice, 3) : usualPrice;
