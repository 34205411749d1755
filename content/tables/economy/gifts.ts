/** Finds gifts that would never come, and places that would stay empty. */
import { ItemType } from '../../../src/data/config/items';
import { exchanges } from '../../../src/lobby/settings/redeem-codes';
import { findAlike } from '../../faults';
import { heroIds } from '../../model/names';
import { wayTo } from '../battle/roles';
import { Lottery } from './daily';
import { Item } from './items';
import { dailyPack, Product, Shop } from './shop';
import { signIn } from './sign-in';

/** Gift codes without a chest. */
export function findEmptyCodes(): string[] {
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

/** Lists whose length a screen fixes. */
export function findOddLengths(): string[] {
  const packs = Product.rows.filter(({ type }) => type === dailyPack).length;
  const endless = (quality: number) =>
    Lottery.rows.filter(({ Quality, RewardCount }) => Quality === quality && RewardCount! < 0).length;
  const lists: [file: string, what: string, length: number, from: number, to?: number][] = [
    ['sign-in', 'days of the check-in', signIn.length, 7, 7],
    ['shop', 'offers of the treasure shop', Shop.rows.length, 7, 7],
    ['shop', 'daily packs', packs, 0, 3],
    ...[1, 2, 3].map((quality): (typeof lists)[number] => [
      'daily',
      `prizes of quality ${quality} without end (-1)`,
      endless(quality),
      quality,
    ]),
  ];
  return lists
    .filter(([, , length, from, to = length]) => length < from || length > to)
    .map(
      ([file, what, length, from, to]) =>
        `content/tables/economy/${file}.ts: ${length} ${what}: there must be ${to ? `${from === to ? '' : 'at most '}${to}` : `${from} or more`}`,
    );
}
