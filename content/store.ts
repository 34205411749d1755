/** Where built files lie, and what is known about each finished job. */
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

export const content = fileURLToPath(new URL('.', import.meta.url));
const root = join(content, '..');
const cache = join(root, '.cache');
const game = join(root, 'public');

export interface BuiltFile {
  path: string;
  hash: string;
  /** In bytes. */
  size: number;
  /** When it was written: tells whether something else has touched it since. */
  time: number;
}

/** What a job was built from (`key`) and what it left behind. */
export interface JobRecord {
  key: string;
  files: BuiltFile[];
}

export const digest = (data: Uint8Array | string) =>
  createHash('sha256').update(data).digest('hex').slice(0, 16);

export const place = (path: string) => join(path.startsWith('meta/') ? cache : game, path);

/** Others may read the same file while it is written, so it appears whole or not at all. */
function writeWhole(file: string, data: Uint8Array | string) {
  const part = join(cache, 'parts', String(process.pid));
  for (const each of [file, part]) mkdirSync(dirname(each), { recursive: true });
  writeFileSync(part, data);
  renameSync(part, file);
}

export function writeBuilt(path: string, data: Uint8Array | string): BuiltFile {
  const file = place(path);
  writeWhole(file, data);
  const { size, mtimeMs } = statSync(file);
  return { path, hash: digest(data), size, time: mtimeMs };
}

/** Keeps a contact sheet for developers to look at, and tells where. */
export function saveSheet(name: string, picture: Uint8Array): string {
  const file = join(cache, 'sheets', `${name}.png`);
  writeWhole(file, picture);
  return relative(root, file);
}

export const removeBuilt = (path: string) => rmSync(place(path), { force: true });

const recordFile = (job: string) => join(cache, 'jobs', `${job.replaceAll('/', '~')}.json`);

export function readRecord(job: string): JobRecord | undefined {
  try {
    return JSON.parse(readFileSync(recordFile(job), 'utf8')) as JobRecord;
  } catch {
    return undefined;
  }
}

export const writeRecord = (job: string, record: JobRecord) =>
  writeWhole(recordFile(job), JSON.stringify(record));

/** Forgets jobs that no longer exist, with the files that no other job writes now. */
export function forgetOthers(jobs: ReadonlySet<string>, paths: ReadonlySet<string>) {
  const folder = join(cache, 'jobs');
  if (!existsSync(folder)) return;
  for (const name of readdirSync(folder)) {
    const job = name.slice(0, -'.json'.length).replaceAll('~', '/');
    if (!name.endsWith('.json') || jobs.has(job)) continue;
    for (const { path } of readRecord(job)?.files ?? []) if (!paths.has(path)) removeBuilt(path);
    rmSync(join(folder, name), { force: true });
  }
}

/** Takes away what lies among the game's files and is none of them. */
export function removeStrays(paths: ReadonlySet<string>) {
  for (const entry of readdirSync(game, { recursive: true, withFileTypes: true })) {
    const file = join(entry.parentPath, entry.name);
    if (!entry.isDirectory() && !paths.has(relative(game, file).replaceAll(sep, '/'))) rmSync(file);
  }
}

/** A copied folder has other times than the record says: then the contents decide, and the record learns the times. */
export function isUntouched(job: string, record: JobRecord): boolean {
  let isCopied = false;
  for (const file of record.files) {
    const found = statSync(place(file.path), { throwIfNoEntry: false });
    if (found?.size !== file.size) return false;
    if (found.mtimeMs === file.time) continue;
    if (digest(readFileSync(place(file.path))) !== file.hash) return false;
    file.time = found.mtimeMs;
    isCopied = true;
  }
  if (isCopied) writeRecord(job, record);
  return true;
}
