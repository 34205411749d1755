import { fileURLToPath } from 'node:url';
import { Workers } from '../workers';
import type { Jobs, Order } from './worker';

/** Lets all cores fight and live. */
export class Crew {
  private readonly workers = new Workers<Order, unknown>(
    fileURLToPath(new URL('./worker.ts', import.meta.url)),
  );

  /** The answers, in the order of the tasks. */
  async do<Job extends keyof Jobs>(
    job: Job,
    tasks: readonly Parameters<Jobs[Job]>[0][],
  ): Promise<Awaited<ReturnType<Jobs[Job]>>[]> {
    const answers = tasks.map((task) => this.workers.run({ job, task }));
    return (await Promise.all(answers)) as Awaited<ReturnType<Jobs[Job]>>[];
  }

  dismiss(): void {
    this.workers.stop();
  }
}
