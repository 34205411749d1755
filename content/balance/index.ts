/**
 * `npm run balance -- --mode arena --dan 12 --count 1000 --hero 103 --seed 5 --json`: fights battles without a picture
 * on all cores and tells how they went. `--mode campaign` walks the whole campaign, `--mode month` lives
 * the first weeks of players who have more or less time. The same words give the same battles.
 */
import { parseArgs } from 'node:util';
import type { Journey, Try } from './campaign';
import { shareOut } from './crew';
import { contestsFor, scenes, type Wishes } from './lineup';
import type { Life } from './month/diary';
import { type Lived, livesFor, monthOf, reportOnMonths } from './month/month';
import { reportOn, summarize } from './report';
import { reportOnRoad, roadOf } from './road';
import type { Answer } from './worker';

const { values } = parseArgs({
  options: {
    mode: { type: 'string', default: 'arena' },
    dan: { type: 'string', default: '12' },
    count: { type: 'string' },
    hero: { type: 'string' },
    sensed: { type: 'boolean', default: false },
    seed: { type: 'string', default: '1' },
    json: { type: 'boolean', default: false },
  },
});
const show = <Summary>(summary: Summary, tell: (summary: Summary) => string) =>
  console.log(values.json ? JSON.stringify(summary, null, 1) : tell(summary));

async function fightBattles(mode: Wishes['mode']): Promise<void> {
  const contests = contestsFor({
    mode,
    dan: Number(values.dan),
    hero: values.hero ? Number(values.hero) : undefined,
    isSensed: values.sensed,
    count: Number(values.count ?? 300),
    seed: Number(values.seed),
  });
  const answers = await shareOut<(typeof contests)[0], Answer>(contests, (share) => ({
    scene: scenes[mode],
    contests: share,
  }));
  const summary = summarize(answers);
  show(summary, reportOn);
  if (summary.errors > 0) process.exitCode = 1;
}

/** `--count` says how often each of the two goes all the way. */
async function walkCampaign(): Promise<void> {
  const journeys = Array.from(
    { length: 2 * Number(values.count ?? 4) },
    (_, n): Journey => ({
      player: n % 2 ? 'good' : 'simple',
      seed: Number(values.seed) + (n >> 1),
    }),
  );
  const tries = await shareOut<Journey, Try>(journeys, (share) => ({ journeys: share }));
  show(roadOf(tries), reportOnRoad);
}

/** The same player eight times: with more or less time, without and with videos. */
async function liveMonths(): Promise<void> {
  const lives = livesFor(Number(values.seed));
  const lived = await shareOut<Life, Lived>(lives, (share) => ({ lives: share }));
  const placeOf = ({ life: { videos, visits } }: Lived) =>
    lives.findIndex((life) => life.videos === videos && life.visits.join() === visits.join());
  show(lived.sort((one, other) => placeOf(one) - placeOf(other)).map(monthOf), reportOnMonths);
}

if (values.mode === 'campaign') await walkCampaign();
else if (values.mode === 'month') await liveMonths();
else if (values.mode in scenes) await fightBattles(values.mode as Wishes['mode']);
else throw new Error(`--mode is one of campaign, month, ${Object.keys(scenes).join(', ')}`);
