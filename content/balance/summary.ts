/** What many battles have in common. */

import { groupBy } from '../../src/app/utils/group-by';
import { BattleType } from '../../src/battle/rules/entity/kinds';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import type { Watched } from '../../src/battle/rules/simulation/sight';
import type { Fighter, Outcome } from '../../src/battle/rules/simulation/simulate';
import { CareerType } from '../../src/data/config/career-type';
import { mean, rounded, sum } from './figures';
import { type Hunts, huntsOf } from './hunts';
import type { Answer } from './worker';

export interface Summary {
  battles: number;
  errors: number;
  endless: number;
  /** Times real time on one core, of the middle battle: the first ones are slow. */
  speed: number;
  /** On average. */
  seconds: number;
  /** How many of their battles the stand-ins have won, as a part, and their average places. */
  wins: Record<string, number>;
  places: Record<string, number>;
  hunts?: Hunts;
  /** A battle through the eyes of a player who fights, by his career: parts of his blows, and of his time. */
  seen: Record<string, Seen>;
  /** Among the others: wins and kills, each as a multiple of an equal share. */
  careers: Record<string, Share>;
  heroes: Record<string, Share>;
  /** Their shares of all damage and of all kills. */
  skills: Record<string, { damage: number; kills: number }>;
  /** One for all final states together. */
  hash: string;
  faults: string[];
}
/** What nobody should have much of. */
interface Seen {
  /** Blows dealt to somebody outside the picture, and taken from there. */
  dealtUnseen: number;
  takenUnseen: number;
  dull: number;
  bossUnseen: number;
}
export interface Share {
  wins: number;
  kills: number;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

type Fought = Answer & { outcome: Outcome };
const isFought = (answer: Answer): answer is Fought => typeof answer.outcome !== 'string';

export function summarize(answers: readonly Answer[]): Summary {
  const fought = answers.filter(isFought);
  const outcomes = fought.map(({ outcome }) => outcome);
  const placesOf = new Map<string, number[]>();
  for (const { contest, outcome } of fought) {
    const place = outcome.fighters.find(({ isPlayer }) => isPlayer)?.place;
    if (!place) continue;
    placesOf.set(contest.player, [...(placesOf.get(contest.player) ?? []), place]);
  }
  const byPlayer = (of: (places: number[]) => number) =>
    Object.fromEntries([...placesOf].map(([name, places]) => [name, rounded(of(places))]));
  const others = outcomes.flatMap(({ fighters }) => fighters.filter(({ isPlayer }) => !isPlayer));
  return {
    battles: answers.length,
    errors: answers.length - fought.length,
    endless: outcomes.filter(({ isEndless }) => isEndless).length,
    speed: rounded(median(fought.map(({ outcome, took }) => outcome.seconds / took))),
    seconds: rounded(mean(outcomes.map(({ seconds }) => seconds))),
    wins: byPlayer((places) => places.filter((place) => place === 1).length / places.length),
    places: byPlayer(mean),
    ...(fought[0]?.outcome.chased && { hunts: huntsOf(fought) }),
    seen: seenBy(fought),
    careers: sharesBy(others, ({ career }) => CareerType[career]!),
    heroes: sharesBy(others, ({ hero }) => String(hero)),
    skills: skillsOf(outcomes),
    hash: joined(answers),
    faults: [...new Set(answers.flatMap(({ outcome }) => (typeof outcome === 'string' ? outcome : [])))],
  };
}

/** Those who stand about or run away see what they deserve, and the better one leaves bosses to his mates. */
const isFighting = ({ type, player }: Contest) =>
  player === 'simple' || (player === 'good' && type !== BattleType.Boss);

function seenBy(fought: readonly Fought[]): Summary['seen'] {
  const watched = fought.filter(({ contest, outcome }) => outcome.watched && isFighting(contest));
  const careerOf = ({ outcome }: Fought) => outcome.fighters.find(({ isPlayer }) => isPlayer)!.career;
  return Object.fromEntries(
    [...groupBy(watched, (one) => CareerType[careerOf(one)]!)].sort().map(([career, group]) => {
      const total = (part: keyof Watched) => sum(group.map(({ outcome }) => outcome.watched![part]));
      return [
        career,
        {
          dealtUnseen: rounded(total('dealtUnseen') / total('dealt')),
          takenUnseen: rounded(total('takenUnseen') / total('taken')),
          dull: rounded(total('dull') / total('alive')),
          bossUnseen: rounded(total('bossUnseen') / Math.max(total('fought'), 1)),
        },
      ];
    }),
  );
}

function sharesBy(fighters: readonly Fighter[], keyOf: (fighter: Fighter) => string): Record<string, Share> {
  const groups = groupBy(fighters, keyOf);
  const isWinner = ({ place }: Fighter) => place === 1;
  const usualWins = fighters.filter(isWinner).length / fighters.length;
  const usualKills = mean(fighters.map(({ kills }) => kills));
  return Object.fromEntries(
    [...groups].sort().map(([key, members]) => [
      key,
      {
        wins: rounded(members.filter(isWinner).length / members.length / usualWins),
        kills: rounded(mean(members.map(({ kills }) => kills)) / usualKills),
      },
    ]),
  );
}

function skillsOf(outcomes: readonly Outcome[]): Summary['skills'] {
  const total = (part: 'damage' | 'kills') => {
    const amounts: Record<string, number> = {};
    for (const outcome of outcomes)
      for (const [id, amount] of Object.entries(outcome[part])) amounts[id] = (amounts[id] ?? 0) + amount;
    return { amounts, all: sum(Object.values(amounts)) };
  };
  const [damage, kills] = [total('damage'), total('kills')];
  const ids = Object.keys(damage.amounts).sort((a, b) => damage.amounts[b]! - damage.amounts[a]!);
  return Object.fromEntries(
    ids.map((id) => [
      `skill ${id}`,
      {
        damage: rounded(damage.amounts[id]! / damage.all),
        kills: rounded((kills.amounts[id] ?? 0) / kills.all),
      },
    ]),
  );
}

/** Whichever core was faster, the same battles give the same text. */
function joined(answers: readonly Answer[]): string {
  const hashes = answers
    .map(
      ({ contest, outcome }) =>
        `${contest.seed} ${contest.player} ${typeof outcome === 'string' ? '' : outcome.hash}`,
    )
    .sort();
  let hash = 0;
  for (const sign of hashes.join()) hash = (Math.imul(hash, 31) + sign.charCodeAt(0)) | 0;
  return (hash >>> 0).toString(16).padStart(8, '0');
}
