/** One step of the content build. Each area lists its own in `<area>/jobs.ts` as `export const jobs: Job[]`. */
export interface Job {
  /** Unique, as "model/hero/101". */
  name: string;
  /** Path from `content/`; its default export is a `Build`. */
  module: string;
  /** Plain JSON that is handed to the build. */
  input?: unknown;
  /** Names of the jobs whose files this one reads; a trailing "*" stands for all names that begin so. */
  needs?: string[];
  /** Sources from `content/` that the module reads by itself. What it imports is known without this. */
  files?: string[];
}

/** Small things that are made eight at a time, by jobs whose `input` holds their `names`. */
export function inHandfuls(names: readonly string[], job: Job): Job[] {
  const handful = 8;
  return Array.from({ length: Math.ceil(names.length / handful) }, (_, i) => ({
    ...job,
    name: `${job.name}/${i + 1}`,
    input: { names: names.slice(i * handful, (i + 1) * handful) },
  }));
}

export interface Output {
  /** Writes a file under `public/`. Paths that start with "meta/" are kept for other jobs only. */
  write(path: string, data: Uint8Array | string): void;
  /** Reads a file that one of the needed jobs wrote. */
  read(path: string): Buffer;
  /** The paths that the needed jobs wrote, in order. */
  list(prefix: string): string[];
}

/** The same input must give the same bytes: the result is kept until a source changes. */
// biome-ignore lint/suspicious/noExplicitAny: each module knows the shape of its own input
export type Build = (input: any, out: Output) => void | Promise<void>;
