/** Finds gifts that would never come, and places that would stay empty. */
import { ItemType } from '../../../src/data/config/items';
import { exchanges } from '../../../src/lobby/settings/redeem-codes';
import { findAlike } from '../../faults';
import { heroIds } from '../../model/names';
import { wayTo } from '../battle/roles';
import { Lottery } from './daily';
import { Item } from './items';
import { chests, dailyPack, equipment, Product } from './shop';
import { signIn } from './sign-in';

/** Gift codes without a chest. */
export function findEmptyCodes(): string[] {
  // Within this function the name `chests` hides the shop's list of the same name. A code may
  // therefore point to any item of type Chest, such as what `breakable` adds, and not just to the
  // three on sale.
  const chests = Item.rows.filter(({ Type }) => Type === ItemType.Chest).map(({ ID }) => ID);
  const empty = exchanges.filter(({ boxId }) => !chests.includes(boxId));
  return empty.map(
    ({ code, boxId }) =>
      `src/lobby/settings/redeem-codes.ts: ${code} boxId: there is no chest ${boxId}: ${findAlike(String(boxId), chests.map(String))}`,
  );
}

/** Heroes whom no day and no level brings. */
export const findLostHeroes = (): string[] =>
  heroIds
    .slice(3)
    .filter((hero) => !wayTo(hero))
    .map(
      (hero) =>
        `hero ${hero} can't be won: give his ${21000 + hero} to a day of content/tables/economy/sign-in.ts or to a level of content/tables/battle/lists.ts`,
    );

/** Lists for which a screen has a fixed number of places. */
export function findOddLengths(): string[] {
  // Three rows have this type now, one free and two paid, so the limit below is already reached
  // and a fourth daily pack would be reported.
  const packs = Product.rows.filter(({ type }) => type === dailyPack);
  const endless = (quality: number) =>
    Lottery.rows.filter(({ Quality, RewardCount }) => Quality === quality && RewardCount === -1);
  // Each condition is worked out here, next to the text to show if it fails. The last three ask
  // for as many endless prizes as the quality's number: two endless prizes pass for quality 2 but
  // fail for quality 3.
  const rules: [isKept: boolean, rule: string][] = [
    [signIn.length === 7, 'sign-in.ts: the check-in has 7 days'],
    [equipment.length === 4, 'shop.ts: the treasure shop offers 4 pieces of equipment'],
    [chests.length === 3, 'shop.ts: the treasure shop offers 3 chests'],
    [packs.length <= 3, 'shop.ts: there can be 3 daily packs at most'],
    ...[1, 2, 3].map((quality): (typeof rules)[number] => [
      endless(quality).length >= quality,
      `daily.ts: ${quality} or more prizes of quality ${quality} must be without end (-1)`,
    ]),
  ];
  // An empty result means that each rule is kept. The texts begin with a bare file name, which the
  // folder put in front turns into a path.
  return rules.filter(([isKept]) => !isKept).map(([, rule]) => `content/tables/economy/${rule}`);
}
