/**
 * Builds everything that a player sees, hears and reads into `public/`: `npx tsx content/build.ts [name-prefix…]`.
 * Only jobs whose sources changed since their last run are done again.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { findCure } from '../scripts/give-up.mjs';
import type { Job } from './job';
import { sourceHash } from './sources';
import {
  type BuiltFile,
  content,
  digest,
  forgetOthers,
  isUntouched,
  type JobRecord,
  place,
  readRecord,
  removeBuilt,
  removeStrays,
  writeBuilt,
  writeRecord,
} from './store';
import type { Answer, Task } from './worker';
import { Workers } from './workers';

const start = performance.now();
const faults: string[] = [];
/** Each job's outcome: nothing if it, or one that it needs, has failed. */
const results = new Map<Job, Promise<JobRecord | undefined>>();
let [built, done] = [0, 0];
/** What the jobs left behind last time. Another job may write some of it now, so nothing is removed before all are done. */
const outdated: BuiltFile[] = [];

/** Notes what went wrong, once if it stops several jobs. */
function blame(place: string, error: unknown): void {
  const text = `: ${error instanceof Error ? error.message : error}`;
  if (findCure(text)) {
    console.error(place + text);
    process.exit(1); // on a full disk, for one, all others would fail as well
  }
  if (!faults.some((fault) => fault.endsWith(text))) faults.push(place + text);
}

async function collectJobs(): Promise<Job[]> {
  const areas = readdirSync(content).filter((area) => existsSync(join(content, area, 'jobs.ts')));
  const lists = areas.map(async (area) => {
    try {
      const file = pathToFileURL(join(content, area, 'jobs.ts')).href;
      return ((await import(file)) as { jobs: Job[] }).jobs;
    } catch (error) {
      blame(`${area}/jobs.ts`, error);
      return [];
    }
  });
  return checkNames((await Promise.all(lists)).flat());
}

function checkNames(jobs: Job[]): Job[] {
  const byName = new Map(jobs.map((job) => [job.name, job]));
  for (const job of jobs)
    if (byName.get(job.name) !== job) faults.push(`${job.name}: the name is used twice`);
  return [...byName.values()];
}

const matches = (pattern: string, name: string) =>
  pattern.endsWith('*') ? name.startsWith(pattern.slice(0, -1)) : name === pattern;

/** The jobs that each job has to wait for. */
function findNeeds(jobs: Job[]): Map<Job, Job[]> {
  return new Map(
    jobs.map((job) => {
      const needed = (job.needs ?? []).flatMap((pattern) => {
        const found = jobs.filter((other) => other !== job && matches(pattern, other.name));
        if (found.length === 0) faults.push(`${job.name}: needs ${pattern}, which is no job`);
        return found;
      });
      return [job, [...new Set(needed)]];
    }),
  );
}

/** The jobs asked for and all that they need, in an order in which each can be done. */
function inOrder(chosen: Job[], needs: Map<Job, Job[]>): Job[] {
  const order = new Set<Job>();
  const visit = (job: Job, trail: Job[]) => {
    if (order.has(job)) return;
    if (trail.includes(job)) {
      faults.push(`${job.name}: waits for itself`);
      return;
    }
    for (const other of needs.get(job)!) visit(other, [...trail, job]);
    order.add(job);
  };
  for (const job of chosen) visit(job, []);
  return [...order];
}

const hashes = new Map<string, Promise<string>>();
const codeOf = (job: Job) => {
  if (!hashes.has(job.module)) hashes.set(job.module, sourceHash(job.module));
  return hashes.get(job.module)!;
};

async function keyOf(job: Job, inputs: BuiltFile[]): Promise<string> {
  const read = (job.files ?? []).map((file) => digest(readFileSync(join(content, file))));
  const known = inputs.map((file) => [file.path, file.hash]);
  return digest(JSON.stringify([await codeOf(job), job.input, read, known]));
}

/** Does a job unless its last result still holds. */
async function complete(
  job: Job,
  needed: (JobRecord | undefined)[],
  workers: Workers<Task, Answer>,
): Promise<JobRecord | undefined> {
  if (needed.includes(undefined)) return undefined;
  const inputs = needed.flatMap((record) => record!.files).sort((a, b) => (a.path < b.path ? -1 : 1));
  const last = readRecord(job.name);
  try {
    const key = await keyOf(job, inputs);
    if (last?.key === key && isUntouched(job.name, last)) return last;
    const { files, fault } = await workers.run({ job, inputs: inputs.map((file) => file.path) }, job.module);
    if (fault) throw new Error(fault);
    const record = { key, files };
    outdated.push(...(last?.files ?? []));
    writeRecord(job.name, record);
    built += 1;
    return record;
  } catch (error) {
    blame(job.name, error);
    return undefined;
  }
}

/** Tells a command that waits for the build how far it is, if there is anything to build. */
function count(): void {
  done += 1;
  if (built > 0) process.send?.({ done, total: results.size });
}

/** All files by path, from this run and earlier ones. */
function allFiles(jobs: Job[]): Map<string, BuiltFile> {
  const files = new Map<string, BuiltFile>();
  for (const job of jobs)
    for (const file of readRecord(job.name)?.files ?? []) {
      if (files.has(file.path)) faults.push(`${job.name}: ${file.path} is also written by another job`);
      files.set(file.path, file);
    }
  return new Map([...files].sort(([a], [b]) => (a < b ? -1 : 1)));
}

/** The atlas map (picture → atlas), and version and size of every file: the loader fetches both first. */
function writeMaps(files: Map<string, BuiltFile>) {
  const atlasOf: Record<string, string> = {};
  for (const path of files.keys()) {
    if (!path.endsWith('.atlas')) continue;
    const folder = path.slice('res/atlas/'.length, -'.atlas'.length);
    const { frames } = JSON.parse(readFileSync(place(path), 'utf8')) as { frames: Record<string, unknown> };
    for (const picture of Object.keys(frames)) atlasOf[`${folder}/${picture}`] = path;
  }
  const map = JSON.stringify(atlasOf);
  const versions = Object.fromEntries(
    [...files]
      .filter(([path]) => !path.startsWith('meta/'))
      .map(([path, { hash, size }]) => [path, [hash.slice(0, 8), size]]),
  );
  versions['fileconfig.json'] = [digest(map).slice(0, 8), Buffer.byteLength(map)];
  writeIfNew('fileconfig.json', map);
  writeIfNew('version.json', JSON.stringify(versions));
}

const maps = ['fileconfig.json', 'version.json'];

function writeIfNew(path: string, text: string) {
  if (!existsSync(place(path)) || readFileSync(place(path), 'utf8') !== text) writeBuilt(path, text);
}

const only = process.argv.slice(2);
const jobs = await collectJobs();
const needs = findNeeds(jobs);
const chosen = jobs.filter((job) => only.length === 0 || only.some((prefix) => job.name.startsWith(prefix)));
/** They share the cores, so none of them needs threads of its own to encode pictures, nor memory for each such thread. */
const workers = new Workers<Task, Answer>(join(content, 'worker.ts'), {
  VIPS_CONCURRENCY: '1',
  MALLOC_ARENA_MAX: '2',
});
for (const job of inOrder(chosen, needs)) {
  const needed = Promise.all(needs.get(job)!.map((other) => results.get(other)));
  results.set(job, needed.then((records) => complete(job, records, workers)).finally(count));
}
await Promise.all(results.values());
workers.stop();
const files = allFiles(jobs);
for (const { path } of outdated) if (!files.has(path)) removeBuilt(path);
writeMaps(files);
if (faults.length === 0) {
  const paths = new Set([...files.keys(), ...maps]);
  forgetOthers(new Set(jobs.map((job) => job.name)), paths);
  removeStrays(paths);
}

const seconds = ((performance.now() - start) / 1000).toFixed(1);
console.log(`content: ${built} of ${results.size} jobs built in ${seconds} s`);
if (faults.length > 0) {
  console.error(`\nFaults:\n${faults.map((fault) => `- ${fault}`).join('\n')}`);
  process.exitCode = 1;
}
