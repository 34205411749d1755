import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Jobs, Order } from './worker';

interface Waiting {
  order: Order;
  resolve: (answer: unknown) => void;
  reject: (error: Error) => void;
}

/** A process for each core. Whichever is ready does the next task, so that none rests while there is work. */
export class Crew {
  private readonly workers: ChildProcess[] = [];
  private readonly resting: ChildProcess[] = [];
  private readonly waiting: Waiting[] = [];

  /** The answers, in the order of the tasks. */
  async do<Job extends keyof Jobs>(
    job: Job,
    tasks: readonly Parameters<Jobs[Job]>[0][],
  ): Promise<Awaited<ReturnType<Jobs[Job]>>[]> {
    const answers = tasks.map(
      (task) =>
        new Promise((resolve, reject) => {
          this.waiting.push({ order: { job, task }, resolve, reject });
        }),
    );
    while (this.workers.length < Math.min(availableParallelism(), this.waiting.length)) this.hire();
    while (this.resting.length && this.waiting.length) this.employ(this.resting.pop()!);
    return (await Promise.all(answers)) as Awaited<ReturnType<Jobs[Job]>>[];
  }

  dismiss(): void {
    for (const worker of this.workers) worker.disconnect();
  }

  private hire(): void {
    const worker = fork(fileURLToPath(new URL('./worker.ts', import.meta.url)));
    this.workers.push(worker);
    this.resting.push(worker);
  }

  private employ(worker: ChildProcess): void {
    const next = this.waiting.shift();
    if (!next) {
      this.resting.push(worker);
      return;
    }
    const { order, resolve, reject } = next;
    const fail = () => reject(new Error(`A worker broke off at ${JSON.stringify(order)}`));
    worker.once('exit', fail);
    worker.once('message', (answer) => {
      worker.off('exit', fail);
      resolve(answer);
      this.employ(worker);
    });
    worker.send(order);
  }
}
