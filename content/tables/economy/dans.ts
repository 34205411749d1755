/** The ranks of the league, and what each of them brings. */
import { DanConfig } from '../../../src/data/config/rewards';
import { asset, count, ref, text, yesOrNo } from '../cell';
import { table } from '../table';

const Dan = table(
  'DanConfig',
  DanConfig,
  {
    Name: text,
    OriName: text,
    Icon: asset('picture', 'Dan/*', 'Texture/DanIcon/battleDan/*'),
    Star: count,
    NeedAD: yesOrNo,
    Items: ref('ItemConfig'),
    Nums: count,
    Skills: ref('SkillConfig'),
  },
  [
    ['Items', 'Nums'],
    ['Skills', 'SkillLevels'],
  ],
);
/**
 * Icon, stars to rise, reward, count, and whether it takes a video. Whoever adds one adds its name in `texts/dans.ts`;
 * rivals, houses and chests follow.
 */
const dans = `
1 2 888 25 0 | 2 2 31001 1 1 | 2 3 22104 1 1 | 3 3 31002 1 1 | 3 3 888 50 0 | 3 3 22106 1 1 | 4 3 20006 1 0
4 3 31004 1 1 | 4 3 22105 1 1 | 4 3 31005 1 1 | 5 3 888 75 0 | 5 3 31006 1 1 | 5 3 34007 2 0 | 5 4 22107 1 1
6 4 888 150 0 | 6 4 31008 1 1 | 6 4 20006 1 0 | 6 4 31009 1 1 | 6 4 22110 1 1 | 7 4 31010 1 1 | 7 4 888 175 0
7 4 31011 2 1 | 7 4 34012 3 0 | 7 4 22112 1 1 | 8 4 888 200 0 | 8 4 31013 2 1 | 8 4 20006 2 0 | 8 4 31014 2 1
8 4 22117 1 1 | 9 4 31015 2 1 | 9 4 888 250 0 | 9 4 31016 2 1 | 9 4 34017 4 0 | 9 5 22114 1 1 | 10 5 888 300 0
10 5 31018 2 1 | 10 5 20006 2 0 | 10 5 31019 2 1 | 10 5 22113 1 1 | 11 5 31020 2 1 | 11 5 888 400 0
11 5 31020 2 1 | 11 5 34020 5 0 | 11 5 22116 1 1 | 12 5 888 450 0 | 12 5 31020 2 1 | 12 5 20006 2 0
12 5 34020 5 0 | 12 5 33020 5 0 | 13 5 31020 2 1 | 13 5 888 500 0 | 13 5 33020 6 0 | 13 5 34020 6 0
13 5 31020 2 1`
  .trim()
  .split(/\||\n/)
  .map((line) => line.trim().split(' ').map(Number) as [number, number, number, number, number]);
export const lastDan = dans.length;
/** Beginners are hit less hard; the help fades over the first five dans. */
const shield = [700, 420, 240, 160, 80];

dans.forEach(([icon, Star, item, count, NeedAD], at) => {
  const level = shield[at];
  Dan.add({
    ID: at + 1,
    Name: `dan_${at + 1}_Name`,
    OriName: `dan_${at + 1}_OriName`,
    Icon: `duanwei${icon}`,
    Star,
    NeedAD,
    Items: [item],
    Nums: [count],
    Skills: level ? ['10016'] : [],
    SkillLevels: level ? [level] : [],
    LevelUpBattleCount: 1,
  });
});
