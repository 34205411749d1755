import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism, totalmem } from 'node:os';

/** Bytes with which a process has grown enough: another one takes its place. */
const grown = 400e6;
/** In a container, what it may take. What is free says less: systems fill it with files that they could forget. */
const memory = Math.min(totalmem(), process.constrainedMemory() || Infinity);
/** Half of the memory is left to everything else. */
const most = Math.max(1, Math.min(availableParallelism(), Math.floor(memory / 2 / grown)));

interface Reply {
  answer: unknown;
  /** Bytes that the process takes. */
  memory: number;
}

/** Processes that do one task after the other, as many as cores and memory allow. They are started when there is work. */
export class Workers<Task extends object, Answer> {
  private readonly idle: ChildProcess[] = [];
  private readonly waiting: { places: number; enter: () => void }[] = [];
  private free = most;

  /** The processes run `file`, which calls `serve`. */
  constructor(
    private readonly file: string,
    private readonly env: Readonly<Record<string, string>> = {},
  ) {}

  /** A task whose process ends is done once more, alone, as memory may have run out. Fails when that one ends, too. */
  async run(task: Task): Promise<Answer> {
    try {
      return await this.attempt(task);
    } catch {
      return await this.attempt(task, true);
    }
  }

  stop(): void {
    for (const worker of this.idle.splice(0)) worker.disconnect();
  }

  private async attempt(task: Task, isAlone = false): Promise<Answer> {
    const places = isAlone ? most : 1;
    await new Promise<void>((enter) => {
      this.waiting.push({ places, enter });
      this.letIn();
    });
    try {
      if (isAlone) this.stop();
      const worker = this.idle.pop() ?? fork(this.file, { env: { ...process.env, ...this.env } });
      const { answer, memory } = await ask(worker, task);
      if (memory < grown) this.idle.push(worker);
      else worker.disconnect();
      return answer as Answer;
    } finally {
      this.free += places;
      this.letIn();
    }
  }

  private letIn(): void {
    while (this.waiting[0] && this.waiting[0].places <= this.free) {
      const { places, enter } = this.waiting.shift()!;
      this.free -= places;
      enter();
    }
  }
}

function ask(worker: ChildProcess, task: object): Promise<Reply> {
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error('its process ended twice, perhaps for lack of memory'));
    worker.once('exit', fail);
    worker.once('message', (reply: Reply) => {
      worker.off('exit', fail);
      resolve(reply);
    });
    worker.send(task, (error) => error && fail());
  });
}

/** Lets this process do the tasks of `Workers`. */
export function serve<Task>(work: (task: Task) => unknown): void {
  process.on('message', async (task: Task) => {
    process.send!({ answer: await work(task), memory: process.memoryUsage.rss() } satisfies Reply);
  });
  process.on('disconnect', () => process.exit());
}
