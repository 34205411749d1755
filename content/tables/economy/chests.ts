/** Every chest: what it looks like on the reward screen and what it draws. */
import { ItemType } from '../../../src/data/config/items';
import { KnownItem } from '../../../src/data/config/known-items';
import { bossIds, chestsOf, realmOf } from '../battle/bosses';
import { gearId, pieces, runeId, runes } from './gear';
import {
  atDansOf,
  byDan,
  coins,
  diamonds,
  gear,
  gearOfKind,
  gifts,
  grades,
  group,
  type Line,
  luck,
  money,
  nothing,
  type Odds,
  runesOf,
  skinParts,
  skinPieces,
  someRune,
  tickets,
  upToDansOf,
} from './groups';
import { Item } from './items';
import { breakable } from './tokens';

/** Each look has a picture on the reward screen, with a lid that opens. */
type Look = '1001' | '1002' | '1003' | '1004' | '1009' | '1010';
const chest = (ID: number, Icon: Look, Quality: number, Param: string[], Name = `item_${ID}_Name`) =>
  Item.add({ ID, Name, Icon, Type: ItemType.Chest, Quality, Param });

// The treasure shop. Its equipment offers draw from the first two pools whatever the player's dan, and show the
// piece before it is paid: higher grades are rarer there for everyone, a bargain for whoever comes often.
const fineOffer = group(
  35000,
  byDan((grade) => gear(grade, [0, 0, 0, 75, 25], [28, 32, 25, 15][grade - 1])),
);
const plainOffer = group(
  36000,
  byDan((grade) => gear(grade, [20, 50, 25, 5, 0], [40, 32, 18, 10][grade - 1])),
);
const goodGear = group(
  37000,
  byDan((grade) => gear(grade, [0, 30, 45, 20, 5])),
);
const epicGear = group(
  38000,
  byDan((grade) => gear(grade, [0, 0, 0, 0, 1])),
);
const sweetener = group(30009, [
  ...money(30, 5),
  [KnownItem.Diamonds, 10, 30],
  [KnownItem.Diamonds, 30, 12],
  [KnownItem.Diamonds, 188, 2],
  [KnownItem.DialTicket, 1, 10],
  [KnownItem.AllSkills, 1, 10],
  [KnownItem.BossTicket, 1, 4],
  [KnownItem.SkipAd, 1, 2],
]);
chest(1001, '1001', 2, [plainOffer, sweetener]);
chest(1002, '1002', 3, [goodGear, sweetener]);
chest(1003, '1003', 2, [plainOffer]);
chest(1004, '1003', 2, [plainOffer]);
chest(1005, '1003', 4, [fineOffer]);
chest(1006, '1003', 4, [fineOffer]);
chest(1009, '1009', 5, [epicGear, sweetener]);
chest(1010, '1010', 5, [fineOffer, ...Array<string>(9).fill(goodGear), sweetener]);

// Arena results fill these one after another; the last one stays.
chest(1015, '1004', 2, [coins, diamonds, plainOffer, someRune, skinParts, tickets]);
chest(1016, '1004', 3, [diamonds, goodGear, goodGear, someRune, skinParts, tickets]);
chest(1017, '1004', 4, [goodGear, goodGear, skinParts, luck]);

// Seven gifts for a new player. Together they hold all pieces of the three rare suits of the first grade, which
// makes a complete suit for every career by the end of the week, and three runes.
const rare = 3;
const piece = (kind: number, family: number): Line[] => [[gearId(pieces[kind]!.type, family, rare), 1, 1]];
const rune = (kind: number): Line[] => [
  [runeId(runes[kind]!.type, rare), 1, 70],
  [runeId(runes[kind]!.type, rare + 1), 1, 25],
  [runeId(runes[kind]!.type, rare + 2), 1, 5],
];
const forAll = (kind: number) => [piece(kind, 1), piece(kind, 2), piece(kind, 3)];
const week: Line[][][] = [
  forAll(1),
  [rune(0), piece(0, 1)],
  forAll(3),
  [rune(5), piece(0, 2)],
  forAll(2),
  [rune(1), piece(0, 3)],
  forAll(4),
];
let gift = 10018;
week.forEach((groups, day) => {
  chest(
    1020 + day,
    '1003',
    rare,
    groups.map((lines) => group(gift++, lines)),
    'item_1020_Name',
  );
});

// Redeem codes.
const codeDiamonds = group(10008, [
  [KnownItem.Diamonds, 200, 60],
  [KnownItem.Diamonds, 300, 30],
  [KnownItem.Diamonds, 888, 10],
]);
const codeCards = group(10010, [
  [KnownItem.DialTicket, 5, 40],
  [KnownItem.AllSkills, 5, 40],
  [KnownItem.BossTicket, 3, 20],
]);
chest(1040, '1003', 3, [codeDiamonds]);
chest(1041, '1003', 3, [codeCards]);
chest(1042, '1003', 4, [codeCards, codeCards]);

// Each boss favours one piece of equipment and two kinds of runes, so that a player who lacks a hat knows whom to ask.
const treats = grades.map((grade) =>
  group(30010 + grade, [
    ...money(40, 2 * grade),
    [KnownItem.Diamonds, 5 * grade, 30],
    ...skinPieces(0.04, 10),
    [KnownItem.DialTicket, 1, 8],
    [nothing, 0, 1],
  ]),
);
/** What a player finds who has outgrown the boss: nothing fine, but of a grade that he still wears. */
const leftovers: Odds = [60, 30, 10];
bossIds.forEach((_, n) => {
  const own = realmOf(n);
  const kind = n % 5;
  const runeKinds = [(n + 1) % 6, (n + 4) % 6];
  const finds = (odds: Odds, of: (grade: number, odds: Odds) => Line[]) => [
    ...upToDansOf(own, of(own, odds)),
    ...grades.slice(own).flatMap((grade) => atDansOf(grade, of(grade, leftovers))),
  ];
  const clothes = (grade: number, odds: Odds) => gearOfKind(kind, grade, odds);
  const stonesOf = (grade: number, odds: Odds) => runesOf(grade, odds, runeKinds);
  const { hoard, stones, pockets } = chestsOf(n);
  chest(hoard, '1002', own + 1, [group(hoard, finds([10, 30, 35, 18, 7], clothes))]);
  chest(stones, '1001', own, [group(stones, finds([30, 32, 22, 12, 4], stonesOf))]);
  chest(pockets, '1001', own, [group(pockets, finds([55, 28, 12, 4, 1], clothes)), treats[own - 1]!]);
});

// Bonus by place in the damage ranking, whatever the boss.
const bonus: [diamonds: number, tickets: number][] = [
  [60, 2],
  [40, 1],
  [25, 1],
  [12, 0],
  [5, 0],
];
bonus.forEach(([many, passes], place) => {
  const lines: Line[] = [[KnownItem.Diamonds, many, 60], ...money(30, 5), ...skinPieces(0.04, 6)];
  if (passes) lines.push([KnownItem.BossTicket, passes, 6]);
  chest(32001 + place, '1002', 5 - place, [group(32001 + place, lines)]);
});

// Hide-and-seek: a victory opens up to five of them, so each is a nibble.
const hauntings = grades.map((grade) =>
  group(38100 + grade, [
    [KnownItem.Coins, 1, grade > 2 ? 100 : 300],
    [KnownItem.Diamonds, 2 + 2 * grade, 260],
    ...skinPieces(0.04, 80),
    ...runesOf(grade, [8, 5, 2, 1]),
    ...gear(grade, [4, 3, 1]),
    [KnownItem.AllSkills, 1, 20],
  ]),
);
for (const { id, grade } of gifts) chest(id, '1001', grade, [hauntings[grade - 1]!], 'item_38001_Name');
/** What the first night brings: coins for the merge board, something to wear for the warrior, and a few diamonds. */
export const firstGift = gifts.at(-1)!.id + 1;
const firstWear = pieces.slice(1).map(({ type }) => gearId(type, 1, 2));
export const firstFinds = [KnownItem.Coins, KnownItem.Diamonds, ...firstWear];
const something = group(
  38110,
  firstWear.map((id): Line => [id, 1, 1]),
);
const pocketMoney = group(38111, [[KnownItem.Diamonds, 4, 1]]);
chest(firstGift, '1001', 1, [coins, something, pocketMoney], 'item_38001_Name');
/** In the last night of the campaign it takes the place of a usual gift. It comes whenever that night is won again. */
export const lastGift = firstGift + 1;
const legend = group(38112, [...gear(4, [0, 0, 0, 1]), ...runesOf(4, [0, 0, 0, 1])]);
const farewell = group(38113, [[KnownItem.Diamonds, 10, 1]]);
chest(lastGift, '1001', 4, [legend, farewell], 'item_38001_Name');

// What ghosts hide in holds nothing.
breakable(1400, 'GhostMini', 1, 1, [group(10036, [[nothing, 0, 1]])]);
