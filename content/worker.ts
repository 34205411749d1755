/** A process of the content build: it is sent one job at a time and answers with the files that it wrote. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Fault } from './faults';
import type { Build, Job, Output } from './job';
import { type BuiltFile, content, place, writeBuilt } from './store';
import { serve } from './workers';

export interface Task {
  job: Job;
  /** Paths of the files that the job may read. */
  inputs: string[];
}
export interface Answer {
  files: BuiltFile[];
  fault?: string;
}

async function run({ job, inputs }: Task): Promise<Answer> {
  const files: BuiltFile[] = [];
  const readable = new Set(inputs);
  const out: Output = {
    write(path, data) {
      if (files.some((file) => file.path === path)) throw new Error(`writes ${path} twice`);
      files.push(writeBuilt(path, data));
    },
    read(path) {
      if (!readable.has(path)) throw new Error(`reads ${path}, which no needed job wrote`);
      return readFileSync(place(path));
    },
    list: (prefix) => inputs.filter((path) => path.startsWith(prefix)),
  };
  try {
    const module = (await import(pathToFileURL(join(content, job.module)).href)) as { default: Build };
    await module.default(job.input, out);
    return { files };
  } catch (error) {
    return { files, fault: describe(error) };
  }
}

/** The message, and where in the project's own code it came from. */
function describe(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  if (error instanceof Fault) return error.message;
  const where = error.stack
    ?.split('\n')
    .find((line) => line.includes('/content/') && !line.includes('worker.ts'));
  return where ? `${error.message}\n    ${where.trim()}` : error.message;
}

serve(run);
