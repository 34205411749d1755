import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Work } from './worker';

/** Gives each core a share of the tasks, and collects the answers, whichever comes first. */
export async function shareOut<Task, Answer>(
  tasks: readonly Task[],
  workOf: (share: Task[]) => Work,
): Promise<Answer[]> {
  const cores = Math.min(availableParallelism(), tasks.length);
  const shares = Array.from({ length: cores }, (_, core) => tasks.filter((_, n) => n % cores === core));
  return (await Promise.all(shares.map((share) => answersTo<Answer>(workOf(share))))).flat();
}

function answersTo<Answer>(work: Work): Promise<Answer[]> {
  const answers: Answer[] = [];
  const worker = fork(fileURLToPath(new URL('./worker.ts', import.meta.url)));
  worker.on('message', (answer: Answer) => answers.push(answer));
  worker.send(work);
  return new Promise((resolve, reject) => {
    worker.on('exit', (code) => {
      if (code === 0) resolve(answers);
      else reject(new Error(`A worker ended after ${answers.length} battles`));
    });
  });
}
