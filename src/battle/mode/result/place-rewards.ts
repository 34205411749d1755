import { BigNumberHelper } from '../../../app/utils/big-number-helper';
import { ConfigData } from '../../../data/config/config-data';
import { Tunable, tunable } from '../../../data/config/tunables';
import { type MergeData, weaponIds } from '../../../data/records/merge-data';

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

/** As much as a weapon costs that is a little weaker than the player's best; three times that for a win. */
export function coinsOf(mergeData: MergeData, place: number): string {
  const id = weaponIds + Math.max(mergeData.MergeLevel - 2, 1);
  const price = mergeData.GetCurrentPrice(id, ConfigData.itemConfig.get(id)!.Gold);
  return place === 1 ? BigNumberHelper.cheng(price, 3) : price;
}
