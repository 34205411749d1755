/** Hide-and-seek at every dan: its house, the ghost king, and three tempers of minis. */

import { AIConfig, AIType } from '../../../src/data/config/fighters';
import { WeaponType } from '../../../src/data/config/items';
import { GhostMapConfig } from '../../../src/data/config/maps';
import { asset, percent, ref, yesOrNo } from '../cell';
import { firstGift } from '../economy/chests';
import { lastDan } from '../economy/dans';
import { giftAt } from '../economy/groups';
import { table } from '../table';
import { Trait } from '../vocabulary';
import { clothes, grow, growAll, paired, profileLinks, weapons } from './ai';
import { times } from './maps';
import { kingId, miniId } from './roles';
import { bandAt, bands, dans } from './standing';
import { talent } from './traits';
import { reached, type Steps } from './wardrobe';

const Haunted = table(
  'GhostAIConfig',
  AIConfig,
  { ...profileLinks, migrateRate: percent, homeRate: percent },
  paired,
);
export const House = table('GhostMapConfig', GhostMapConfig, {
  Dan: ref('DanConfig'),
  Scene: asset('scene'),
  KingAI: ref('GhostAIConfig'),
  GhostAI: ref('GhostAIConfig'),
  RoleId: ref('RoleConfig'),
  KingWinRewardList: ref('ItemConfig'),
  KingLoseRewardList: ref('ItemConfig'),
  MiniWinRewardList: ref('ItemConfig'),
  MiniLoseRewardList: ref('ItemConfig'),
  IsFirst: yesOrNo,
});

const between = (dan: number, first: number, last: number): number =>
  Math.round(first + ((last - first) * (dan - 1)) / (lastDan - 1));

/** Nights grow longer twice. */
const thirdOf = (dan: number): number => Math.min(2, Math.floor((dan - 1) / 18));
/** More guests, more furniture and longer nights from rank to rank. Times are seconds. */
const house = (dan: number) => {
  const third = thirdOf(dan);
  const [kingsNight, minisNight] = [180 + 30 * third, 120 + 30 * third];
  return {
    KingTime: kingsNight,
    MiniTime: minisNight,
    King_Tip_Time: kingsNight - 30,
    Mini_Tip_Time: minisNight - 10,
    PKRole: between(dan, 6, 11),
    Obstacle: between(dan, 30, 47),
    // the king senses beginners only when he senses everybody
    AttackPlayerTime: dan <= 5 ? minisNight - 10 : [105, 135, 155][third]!,
  };
};

const kingOf = (dan: number): number => bandAt(dan) * 4 + 1;
const minisOf = (dan: number): number[] => [1, 2, 3].map((temper) => kingOf(dan) + temper);

/**
 * What ghosts of the computer have beyond their clothes, in hundredths of a percent; `haste` in tenths of a metre a second.
 * The king has rates of his own in his row of heroes, which has the last word: he takes only `attack` and `haste`.
 */
const body = ({ attack = 0, hp = 0, speed = 0, haste = 0 }) => ({
  Skills: [talent, Trait.maxHpRate, Trait.rotateSpeed, Trait.weaponHp, Trait.moveSpeedRate, Trait.moveSpeed],
  SkillLevels: [attack, hp, 180, 180, speed, haste].map(Math.round),
});
/**
 * What makes a hunt fair, by dan; `npm run balance -- --mode ghost` tells what comes of it. In long nights the king would
 * find everybody if he weren't slower, and didn't see less far.
 */
const kingsAttack: Steps = [
  [1, 4000],
  [10, 500],
  [20, 3000],
  [40, 2000],
];
const kingsHaste: Steps = [
  [6, 0],
  [20, -1],
  [40, -8],
];
const kingsSight: Steps = [
  [12, 13],
  [40, 9],
];
/** How much those stand whom a player hunts: the less, the less time he has for each. */
const minisHp: Steps = [
  [1, -4800],
  [7, -3700],
  [12, -1800],
  [20, 2500],
  [30, 1700],
  [40, 100],
  [lastDan, 700],
];
const hpForTime = ({ KingTime, PKRole }: ReturnType<typeof house>) => 1000 * (KingTime / (PKRole - 1) - 26);

/** The sleeper trusts his disguise, the wanderer never stays, the trickster is gone when you turn around. */
const tempers = [
  { migrateCD: [30, 42], migrateRate: 15, DelayTime_3: 0.8, DelayTime_4: 0.4 },
  { migrateCD: [10, 14, 20], migrateRate: 70, DelayTime_3: 0.6, DelayTime_4: 0.5 },
  { migrateCD: [18, 25], migrateRate: 40, DelayTime_3: 0.4, DelayTime_4: 0.2 },
] as const;
/** Beginners meet ghosts that stand about a little longer before they vanish. */
const fright = 0.2;

for (const { last, middle: dan } of bands) {
  const first = kingOf(last);
  const skill = (last - 1) / (lastDan - 1);
  const dressed = {
    WeaponList: weapons(WeaponType.Sword, dan),
    ...clothes(dan),
    WeaponSkinRate: 0,
    Dan: [last],
  };
  Haunted.add({
    ID: first,
    AIType: AIType.GhostMini,
    AttackTime: [0.2, 0.4],
    // shorter than the pause between his claws: only so he also throws his chains
    SkillTime: [0.1, 0.3],
    SkillAttackRange_1: 2.4,
    SkillAttackRange_2: 4.5,
    SkillAttackRange_3: 8,
    // in longer nights he comes by more often
    SkillAttackRange_4: thirdOf(dan) ? 4.7 : 5.5,
    KingKen: Math.round(reached(kingsSight, last)),
    TipRange: 5,
    Eye_Attack: 2,
    Fengyin_Attack: 1,
    UseHeros: [kingId],
    ...dressed,
    ...body({ attack: reached(kingsAttack, last), haste: reached(kingsHaste, last) }),
  });
  tempers.forEach((temper, kind) => {
    Haunted.add({
      ID: first + 1 + kind,
      AIType: AIType.GhostMini,
      SkillTime: growAll(skill, [1.5, 3], [1, 2]),
      DelayTime_1: 1,
      ...temper,
      migrateCD: [...temper.migrateCD],
      // who sat down again next door would do so before the king's eyes
      homeRate: 100,
      DelayTime_3: grow(skill, temper.DelayTime_3 + fright, temper.DelayTime_3, 2),
      DelayTime_4: grow(skill, temper.DelayTime_4 + fright, temper.DelayTime_4, 2),
      SkillCount: 1 + Math.round(2 * skill),
      UseHeros: [miniId],
      ...dressed,
      ...body({ hp: reached(minisHp, last) + hpForTime(house(dan)), speed: 500 }),
    });
  });
}

for (const dan of dans) {
  const gift = giftAt(dan).id;
  House.add({
    ID: dan,
    Dan: dan,
    Scene: 'Battle_5',
    KingAI: kingOf(dan),
    GhostAI: minisOf(dan),
    RoleId: kingId,
    WinExp: 30,
    LoseExp: 10,
    ...house(dan),
    KingWinRewardList: times(gift, 5),
    MiniWinRewardList: times(gift, 3),
    KingLoseRewardList: times(gift, 2),
    MiniLoseRewardList: times(gift, 1),
  });
}

/**
 * The first house of the campaign, and nobody comes here otherwise. It lasts a minute in which the others are caught one
 * after another, as they fall at a touch. The king's blows hardly hurt a beginner, and he senses only whom he can touch.
 */
export const firstNight = lastDan + 1;
const never = 999;
const firstKing = bands.length * 4 + 1;
Haunted.add({
  ...Haunted.get(kingOf(1))!,
  ID: firstKing,
  AttackTime: [2, 2.8],
  KingKen: 6,
  TipRange: 1.2,
  // his hook would hit whoever hides behind his prey
  SkillAttackRange_3: 0,
  Eye_Attack: never,
  Fengyin_Attack: never,
  ...body({ attack: -16000, haste: 6 }),
});
/** The minis of the first dan, but for these fields. Their rows follow that of a king. */
const minisBehind = (king: number, fields: Partial<AIConfig>): number[] =>
  minisOf(1).map((id, n) => {
    const ID = king + 1 + n;
    Haunted.add({ ...Haunted.get(id)!, ...fields, ID });
    return ID;
  });
// they stay where the player has seen them sit down
const firstMinis = minisBehind(firstKing, { migrateCD: [30], ...body({ hp: -9600 }) });
House.add({
  ...House.get(1)!,
  ID: firstNight,
  Dan: 0,
  KingAI: firstKing,
  GhostAI: firstMinis,
  PKRole: 9,
  MiniTime: 60,
  MiniWinRewardList: [firstGift],
  Mini_Tip_Time: never,
  AttackPlayerTime: never,
  IsFirst: 1,
});
/** In the next two nights of the campaign it is still enough to stay furniture, as the first one has taught. */
export const secondKing = firstKing + 1 + firstMinis.length;
Haunted.add({ ...Haunted.get(kingOf(1))!, ID: secondKing, Eye_Attack: 4 });
/** Whom the player hunts in his first night as the king. */
export const firstPrey = minisBehind(secondKing, body({ hp: 6500, speed: 500 }));

let lastId = firstPrey.at(-1)!;
/** A row like another one, but for these fields. */
function again(id: number, fields: Partial<AIConfig>): number {
  lastId += 1;
  Haunted.add({ ...Haunted.get(id)!, ...fields, ID: lastId });
  return lastId;
}
/** In the first of these two nights his claws are weak, too. */
export const mildKing = again(secondKing, body({ attack: -6000 }));
/** The minis of a dan, but for what they can bear. */
export const preyOf = (dan: number, hp: number): number[] =>
  minisOf(dan).map((id) => again(id, body({ hp, speed: 500 })));
/** The king of a dan, but for how near two things must be, in metres, before he opens his evil eye. */
export const kingWithEye = (dan: number, range: number): number =>
  again(kingOf(dan), { SkillAttackRange_4: range });
