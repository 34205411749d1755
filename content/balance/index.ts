/**
 * `npm run balance -- --mode arena --dan 12 --arena 2 --count 1000 --hero 103 --seed 5 --json`: fights battles without a picture
 * on all cores and tells how they went. `--career 2` is the arena for archers alone; 1 are warriors, 3 wizards.
 * `--mode campaign` walks the whole campaign, or with `--level 22,34-46` or `--level hides` only lets `--count` players of
 * each kind fight these levels. `--mode bosses` compares all bosses, `--mode month` lives the first weeks of players who
 * have more or less time. The same words give the same battles.
 */
import { readOptions } from '../../scripts/give-up.mjs';
import { groupBy } from '../../src/app/utils/group-by';
import { bossContests, compareBosses, reportOnBosses } from './bosses';
import { Crew } from './crew';
import { fightLevels, levelsIn } from './levels';
import { contestsFor, types, type Wishes } from './lineup';
import { livesFor, monthOf, reportOnMonths } from './month/month';
import { reportOn } from './report';
import { levelsOf, reportOnLevels, reportOnRoad, roadOf } from './road';
import { summarize } from './summary';
import { walk } from './walk';

const { values } = readOptions({
  options: {
    mode: { type: 'string', default: 'arena' },
    dan: { type: 'string', default: '12' },
    count: { type: 'string' },
    hero: { type: 'string' },
    arena: { type: 'string' },
    career: { type: 'string' },
    level: { type: 'string' },
    sensed: { type: 'boolean', default: false },
    seed: { type: 'string', default: '1' },
    json: { type: 'boolean', default: false },
  },
});
const crew = new Crew();
const show = <Summary>(summary: Summary, tell: (summary: Summary) => string) =>
  console.log(values.json ? JSON.stringify(summary, null, 1) : tell(summary));

async function fightBattles(mode: Wishes['mode']): Promise<void> {
  const contests = contestsFor({
    mode,
    dan: Number(values.dan),
    hero: values.hero ? Number(values.hero) : undefined,
    arena: values.arena ? Number(values.arena) : undefined,
    career: values.career ? Number(values.career) : undefined,
    isSensed: values.sensed,
    count: Number(values.count ?? 300),
    seed: Number(values.seed),
  });
  const summary = summarize(await crew.do('fight', contests));
  show(summary, reportOn);
  if (summary.errors > 0) process.exitCode = 1;
}

async function fightTheseLevels(wanted: string): Promise<void> {
  const tries = await fightLevels(crew, levelsIn(wanted), Number(values.seed), Number(values.count ?? 60));
  const byPlayer = groupBy(tries, ({ player }) => player);
  show([...byPlayer.values()].flatMap(levelsOf), reportOnLevels);
}

/** `--count` says how often each of the two passes an arena. */
async function walkCampaign(): Promise<void> {
  const ways = (['simple', 'good'] as const).map((player) =>
    walk(crew, player, Number(values.seed), Number(values.count ?? 4)),
  );
  show(roadOf((await Promise.all(ways)).flat()), reportOnRoad);
}

/** `--count` says how often each boss is fought. */
async function fightBosses(): Promise<void> {
  const contests = bossContests(Number(values.count ?? 12), Number(values.seed));
  show(compareBosses(await crew.do('fight', contests)), reportOnBosses);
}

/** The same player eight times: with more or less time, without and with videos. */
async function liveMonths(): Promise<void> {
  const lives = livesFor(Number(values.seed));
  const diaries = await crew.do('live', lives);
  const months = lives.map((life, n) => monthOf({ life, diary: diaries[n]! }));
  show(months, reportOnMonths);
}

if (values.mode === 'campaign' && values.level) await fightTheseLevels(values.level);
else if (values.mode === 'campaign') await walkCampaign();
else if (values.mode === 'bosses') await fightBosses();
else if (values.mode === 'month') await liveMonths();
else if (values.mode in types) await fightBattles(values.mode as Wishes['mode']);
else throw new Error(`--mode is one of campaign, bosses, month, ${Object.keys(types).join(', ')}`);
crew.dismiss();
