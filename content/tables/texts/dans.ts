/** The way back to life: thirteen ranks of ghosts in several steps each. */
import { join, list, same, type Texts, type Words } from './words';

/**
 * Goes side by side with `steps`: a rank added here needs its number of steps at the same place
 * there.
 */
const ranks = list(`
迷路鬼 | 迷路鬼 | Lost Ghost
爱哭鬼 | 愛哭鬼 | Crybaby Ghost
胆小鬼 | 膽小鬼 | Scaredy Ghost
贪吃鬼 | 貪吃鬼 | Hungry Ghost
淘气鬼 | 淘氣鬼 | Naughty Ghost
机灵鬼 | 機靈鬼 | Clever Ghost
夜行鬼 | 夜行鬼 | Midnight Ghost
大力鬼 | 大力鬼 | Mighty Ghost
鬼差 | 鬼差 | Ghost Officer
鬼将军 | 鬼將軍 | Ghost General
半人半鬼 | 半人半鬼 | Half Human
准人类 | 準人類 | Nearly Human
重新做人 | 重新做人 | Human Again
`);
/** Steps of each rank; their icons change with the rank. */
const steps = [1, 2, 3, 4, 4, 5, 5, 5, 5, 5, 5, 5, 5];
/**
 * A rank can have eight steps at most before the numerals run out.
 */
const numerals = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII'];
const colours = ['#d8ecff', '#9df08a', '#7ad8ff', '#d9a8ff', '#ffb35c'];

const dans = new Map<string, Words>();
let dan = 1;
// `dan` counts on across the ranks, 54 in all, so a step added early shifts every later key. The
// third rank holds 4 to 6, for example, which makes `dan_5` "Scaredy Ghost II". A rank of a single
// step gets no numeral.
steps.forEach((many, rank) => {
  for (let step = 0; step < many; step++, dan++) {
    const name =
      many === 1 ? ranks[rank]! : join([ranks[rank]!, same(numerals[step]!)], (...cells) => cells.join(' '));
    // Three ranks share a colour, and the thirteenth has the last one to itself: 12 / 3 = 4. The
    // five colours last for fifteen ranks.
    const colour = colours[Math.floor(rank / 3)]!;
    // The bare name is kept beside the coloured one, for places where markup would be in the way.
    dans.set(`dan_${dan}_OriName`, name);
    dans.set(
      `dan_${dan}_Name`,
      join([name], (text) => `<span style='color:${colour};font-family:TitleFont'>${text}</span>`),
    );
  }
});
export default dans as Texts;
