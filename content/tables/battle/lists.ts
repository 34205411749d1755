/** Levels of the player, ways to play, names and chat lines, and a few lists that only the table loader knows. */

import { BossChallengeConfig } from '../../../src/data/config/campaign';
import {
  AttributeConfig,
  ChatConfig,
  NameConfig,
  RankAIConfig,
  TipsConfig,
} from '../../../src/data/config/lists';
import { CareerChallengeConfig } from '../../../src/data/config/maps';
import { PlayerExpConfig, RankRewardConfig } from '../../../src/data/config/rewards';
import { asset, count, ref, text } from '../cell';
import { table } from '../table';
import { Trait } from '../vocabulary';
import { bossIds } from './bosses';

// Player levels: two rewards each, the second for a video. A row is item x count.

export const Exp = table(
  'PlayerExpConfig',
  PlayerExpConfig,
  {
    Exp: count,
    LevelReward: ref('ItemConfig'),
    LevelRewardNums: count,
    VideoRewards: ref('ItemConfig'),
    VideoRewardNums: count,
  },
  [
    ['LevelReward', 'LevelRewardNums'],
    ['VideoRewards', 'VideoRewardNums'],
  ],
);
/**
 * An entry is the experience, the free reward and the video reward, divided by spaces. Commas and
 * line breaks both end an entry, and its place in the list is the level, so inserting one moves
 * all that follow.
 */
const levels = `
60 21104x1 22104x1,80 888x10 888x100,100 21105x1 22105x1,150 33001x1 34001x2,180 34002x1 31002x1
220 21106x1 22106x1,260 888x10 888x100,310 20001x1 20001x2,360 34004x1 31004x1,420 21107x1 22107x1
480 888x10 888x100,550 20001x1 20001x2,620 21108x1 22108x1,700 33006x2 34006x4,780 34006x1 31006x1
860 21110x1 22110x1,940 888x20 888x200,1020 20001x1 20001x2,1100 34008x1 31008x1,1180 21112x1 22112x1
1260 888x20 888x200,1340 20001x2 20001x4,1420 21113x1 22113x1,1500 33009x2 34009x4,1580 34009x1 31009x1
1660 21114x1 22114x1,1740 888x30 888x300,1820 20001x2 20001x4,1900 34012x2 31012x2,1980 21116x1 22116x1
2060 20006x1 20006x2,2140 888x30 888x300,2220 33014x2 34014x4,2300 34014x2 31014x2,2380 21117x1 22117x1
2460 888x40 888x400,2540 20001x2 20001x4,2620 33014x2 34014x4,2700 34018x2 31018x2,2780 21118x1 22118x1`;
// Without `trim` the line break at the start would make an empty first entry and push every level
// up by one.
levels
  .trim()
  .split(/[\n,]/)
  .forEach((line, at) => {
    // "80 888x10 888x100" is the second entry: level 2 with 80 experience, ten of item 888 for
    // free and a hundred for a video. An entry without a reward would get item 0 and no count.
    const [exp, free = '', video = ''] = line.split(' ');
    const [item, count] = free.split('x').map(Number) as [number, number];
    const [more, many] = video.split('x').map(Number) as [number, number];
    Exp.add({
      ID: at + 1,
      Exp: Number(exp),
      LevelReward: [item],
      LevelRewardNums: [count],
      VideoRewards: [more],
      VideoRewardNums: [many],
    });
  });

// The choice of an arena

const choiceLinks = {
  Name: text,
  Icon: asset('picture', 'BattleModel/*'),
  UnlockDan: ref('DanConfig'),
  UnlockDesc: text,
};
/**
 * Shares its row class and links with the table by career below; only that one sets CareerLimit.
 */
const Grade = table('IOChallengeConfig', CareerChallengeConfig, choiceLinks);
// The first arena opens at dan 1, so it needs no text about unlocking.
[1, 7, 15].forEach((UnlockDan, at) => {
  const ID = at + 1;
  const UnlockDesc = at ? `IOChallenge_${ID}_UnlockDesc` : '';
  Grade.add({
    ID,
    Name: `IOChallengeConfig_${ID}_Name`,
    Icon: `battle_${ID}`,
    PKRole: 10,
    UnlockDan,
    UnlockDesc,
  });
});
const ByCareer = table('CareerChallengeConfig', CareerChallengeConfig, choiceLinks);
// The order matters: the place in this list becomes CareerLimit, and 1, 2 and 3 are warrior,
// archer and wizard in codes.ts, too.
['Warrior', 'Archer', 'Wizard'].forEach((Name, at) => {
  const ID = at + 1;
  const UnlockDesc = `CareerChallenge_${ID}_UnlockDesc`;
  ByCareer.add({ ID, Name, Icon: `career_${ID}`, PKRole: 10, CareerLimit: ID, UnlockDan: 1, UnlockDesc });
});

// Names and words

const upTo = (many: number) => Array.from({ length: many }, (_, at) => at + 1);

const Names = table('Names', NameConfig, { Name: text });
// Each row points to a text key with its own number, so a higher count needs as many more texts.
for (const ID of upTo(889)) Names.add({ ID, Name: `names_${ID}_Name` });

const Chat = table('ChatConfig', ChatConfig, { Desc: text });
for (const ID of upTo(25)) Chat.add({ ID, Desc: `chat_${ID}_Desc` });

const Tips = table('TipsConfig', TipsConfig, { Tips: text });
/**
 * The first twelve are the hints shown before a night in the campaign, so 8 and 4 have to agree
 * with `tips` in campaign.ts. IDs follow the order here.
 */
const advice = [
  ...upTo(8).map((n) => `house_mini_Tips_${n}`),
  ...upTo(4).map((n) => `house_king_Tips_${n}`),
  'IOChallenge_Skillselect',
  'BOSSChallenge_Skillselect',
  'GhostMini_Skillselect',
];
advice.forEach((key, at) => {
  Tips.add({ ID: at + 1, Tips: key });
});

// The game loads these and asks nothing of them yet.

const RankAI = table('RankAIConfig', RankAIConfig);
// Weights fall from 80 for the first row to 10 for the eighth; a ninth row would get 0.
for (const ID of upTo(8))
  RankAI.add({ ID, Type: 1, Weight: 10 * (9 - ID), InitParam: [ID * 5], UpRange: [0, ID] });

const Attribute = table('AttributeConfig', AttributeConfig, { Skill: ref('SkillConfig') });
(['attackRate', 'maxHpRate', 'critical', 'dodge'] as const).forEach((name, at) => {
  // Each attribute has a block of a hundred IDs: attackRate takes 1 to 20, maxHpRate 101 to 120.
  // More than a hundred levels would run into the next block.
  for (const Level of upTo(20))
    Attribute.add({ ID: at * 100 + Level, Skill: Trait[name], Level, Range: [100 * Level, 150 * Level] });
});
const RankReward = table('RankRewardConfig', RankRewardConfig, { Rewards: ref('ItemConfig') }, [
  ['Rewards', 'Nums'],
]);
// Falls by ten from rank to rank, from 290 at rank 1 to 10 at rank 29; from rank 30 on the floor
// of 5 holds, which also keeps the number from going below zero.
for (const Rank of upTo(120))
  RankReward.add({ ID: Rank, Type: 1, Rank, Rewards: [888], Nums: [Math.max(5, 300 - 10 * Rank)] });

const Challenge = table('BossChallengeConfig', BossChallengeConfig, { MapList: ref('BossMapConfig') });
// Five bosses and ten levels to a row: the second has levels 11 to 20 and the sixth to tenth boss.
// Rounding up gives leftover bosses a shorter last row.
for (const ID of upTo(Math.ceil(bossIds.length / 5)))
  Challenge.add({
    ID,
    StartLevel: 10 * ID - 9,
    EndLevel: 10 * ID,
    MapList: bossIds.slice(5 * ID - 5, 5 * ID),
  });
