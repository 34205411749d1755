/**
 * The way through fourteen chapters: from house to house with two arena fights after each, and a secret realm
 * beside the road now and then. The last house of a chapter is played as the ghost king.
 */

import {
  RebirthBossConfig,
  RebirthChallengeConfig,
  RebirthGameType,
} from '../../../src/data/config/campaign';
import { KnownItem } from '../../../src/data/config/known-items';
import { asset, ref, text } from '../cell';
import { firstFinds, lastGift } from '../economy/chests';
import { gearId, pieces, runeId, runes } from '../economy/gear';
import { giftAt } from '../economy/groups';
import { table } from '../table';
import { bossIds } from './bosses';
import { firstNight, firstPrey, House, kingWithEye, mildKing, preyOf, secondKing } from './haunted';
import { firstFight } from './maps';
import { reached, type Steps } from './wardrobe';

export const Level = table('RebirthChallengeConfig', RebirthChallengeConfig, {
  Icon: asset('picture', 'Rebirth/*'),
  Name: text,
  Title: text,
  RName: text,
  Decs: text,
  Target: text,
  Tips: text,
  ShowItems: ref('ItemConfig'),
});
const Realm = table('RebirthBossConfig', RebirthBossConfig, {
  BossMapId: ref('BossMapConfig'),
  RoleId: ref('RoleConfig'),
  LevelID: ref('RebirthChallengeConfig'),
});

const chapters = 14;
const levels = 164;
/**
 * Whose rivals and ghosts wait on which level: about those whom somebody meets in the league who has played for as many
 * days. They come slowly until the third week, as the player's weapons do.
 */
const dansByLevel: Steps = [
  [8, 1],
  [36, 8],
  [60, 12],
  [84, 15.4],
  [108, 21.7],
  [132, 26],
  [levels, 36],
];
const danAt = (level: number): number => Math.round(reached(dansByLevel, level));
/** Up to here rivals are as mild as in the first fight of all. */
const secondFight = 3;
/** Hints before a night, for each side. */
const tips = { king: 4, mini: 8 };
const houses = (chapter: number) => (chapter < chapters ? [1, 5, 9, 13] : [1, 13]);
/** The last chapter has one long march between its two houses. */
const fights = (chapter: number) =>
  chapter < chapters ? [1, 5, 9, 13].flatMap((pos) => [pos + 1, pos + 2]) : [3, 5, 7, 8, 10, 11];

/** Whom beginners meet there, who have yet to learn how both sides are played. */
const easier: Readonly<Record<number, { KingAI: number } | { GhostAI: number[] }>> = {
  2: { KingAI: mildKing },
  3: { KingAI: secondKing },
  4: { GhostAI: firstPrey },
};

/**
 * How much the ghosts can bear whom the player hunts as the king, by level, in hundredths of a percent beyond their clothes.
 * Each night is measured by itself, as one that is too hard holds everybody up: `npm run balance -- --mode campaign --level 22`.
 */
const prey: Readonly<Record<number, number>> = {
  22: 0,
  34: -1800,
  46: -900,
  58: -600,
  70: -700,
  82: 0,
  94: 300,
  106: 2200,
  118: 1800,
  130: 800,
  142: -500,
  154: -1200,
};

/**
 * How near two things must be, in metres, before the king opens his evil eye, by level. It finds most of those who hide, so
 * the nights grow more dangerous with it.
 */
const kingsEye: Steps = [
  [13, 2.5],
  [37, 2.9],
  [130, 2.9],
  [levels, 3.3],
];

/** The house with a number is as large and as dangerous as those of the level's dan; its gifts grow with its number. */
function houseAt(level: number, number: number): number {
  if (number === 1) return firstNight;
  const { KingWinRewardList, KingLoseRewardList, MiniWinRewardList, MiniLoseRewardList } = House.get(number)!;
  const gifts = { KingWinRewardList, KingLoseRewardList, MiniWinRewardList, MiniLoseRewardList };
  if (level === levels) gifts.MiniWinRewardList = [lastGift, ...MiniWinRewardList!.slice(1)];
  const ID = firstNight + number - 1;
  const dan = danAt(level);
  const others =
    easier[number] ??
    (prey[level] === undefined
      ? { KingAI: kingWithEye(dan, reached(kingsEye, level)) }
      : { GhostAI: preyOf(dan, prey[level]) });
  House.add({ ...House.get(dan)!, ...others, ...gifts, ID, Dan: 0 });
  return ID;
}

/** Seven things that a house's gift may hold, finer from grade to grade, and in the last night legends. */
const prizes = (level: number, house: number): number[] => {
  if (house === 1) return [KnownItem.Exp, ...firstFinds];
  const { grade } = giftAt(house);
  const finds = grade * 5 - (level === levels ? 1 : 2);
  const clothes = (nth: number) => gearId(pieces[(house + nth) % 5]!.type, ((house + nth) % 3) + 1, finds);
  return [
    KnownItem.Exp,
    KnownItem.Coins,
    KnownItem.Diamonds,
    clothes(0),
    clothes(2),
    runeId(runes[house % 6]!.type, finds),
    KnownItem.AllSkills,
  ];
};

let id = 0;
let house = 0;
for (let chapter = 1; chapter <= chapters; chapter++)
  for (const pos of [...houses(chapter), ...fights(chapter)].sort((a, b) => a - b)) {
    const place = { ID: ++id, Chapter: chapter, Pos: pos };
    if (!houses(chapter).includes(pos)) {
      Level.add({
        ...place,
        GameType: RebirthGameType.PVP,
        MapID: id <= secondFight ? firstFight : danAt(id),
      });
      continue;
    }
    house += 1;
    const king = pos === 13 && chapter < chapters;
    const side = king ? 'king' : 'mini';
    // nights of this side before this one
    const known = king ? chapter - 1 : house - chapter;
    Level.add({
      ...place,
      GameType: king ? RebirthGameType.GhostKing : RebirthGameType.GhostMini,
      Icon: king ? 'castle' : `house_${((house - 1) % 6) + 1}`,
      Name: `house_${house}_Name`,
      Title: `chapter_${chapter}_Title`,
      RName: `house_${house}_RName`,
      Decs: `house_${house}_Decs`,
      Target: `house_${side}_Target`,
      Tips: `house_${side}_Tips_${(known % tips[side]) + 1}`,
      Diff: Math.min(5, 1 + Math.floor((house - 1) / 12) + (king ? 1 : 0)),
      MapID: houseAt(id, house),
      ShowItems: prizes(id, house),
    });
  }

// Each realm lies beside the road after a pair of fights and opens with the second of them.

bossIds.forEach((boss, n) => {
  const chapter = 1 + Math.floor((n * 13) / bossIds.length);
  const before = Realm.rows.filter((realm) => realm.Chapter === chapter).length;
  const pos = before ? 4 : 2;
  const level = Level.rows.find((row) => row.Chapter === chapter && row.Pos === pos * 4 - 1)!;
  Realm.add({ ID: n + 1, BossMapId: boss, RoleId: boss, Chapter: chapter, Pos: pos, LevelID: level.ID });
});
