import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';

/** Processes that do one task after the other, one for each core. They are started when there is work for them. */
export class Workers<Task extends object, Answer> {
  private readonly idle: ChildProcess[] = [];
  private readonly waiting: (() => void)[] = [];
  private free = availableParallelism();

  /** The processes run `file`, which answers each message with one. */
  constructor(
    private readonly file: string,
    private readonly env: Readonly<Record<string, string>> = {},
  ) {}

  /** Fails when the process ends before it has answered. */
  async run(task: Task): Promise<Answer> {
    if (this.free === 0) await new Promise<void>((next) => this.waiting.push(next));
    else this.free -= 1;
    const worker = this.idle.pop() ?? fork(this.file, { env: { ...process.env, ...this.env } });
    try {
      const answer = await ask(worker, task);
      this.idle.push(worker);
      return answer as Answer;
    } finally {
      const next = this.waiting.shift();
      if (next) next();
      else this.free += 1;
    }
  }

  stop(): void {
    for (const worker of this.idle) worker.kill();
  }
}

function ask(worker: ChildProcess, task: object): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error('its process ended'));
    worker.once('exit', fail);
    worker.once('message', (answer) => {
      worker.off('exit', fail);
      resolve(answer);
    });
    worker.send(task);
  });
}
