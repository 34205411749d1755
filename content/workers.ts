import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism, totalmem } from 'node:os';

/** Bytes with which a process has grown enough: another one takes its place. */
const grown = 500e6;
/** In a container, what it may take. What is free says less: systems fill it with files that they could forget. */
const memory = Math.min(totalmem(), process.constrainedMemory() || Infinity);
/** Half of the memory is left to everything else. */
const most = Math.max(1, Math.min(availableParallelism(), Math.floor(memory / 2 / grown)));

interface Reply {
  answer: unknown;
  /** Bytes that the process takes. */
  memory: number;
}

interface Worker {
  process: ChildProcess;
  /** Of its last task. */
  kind: string;
}

interface Waiting {
  kind: string;
  places: number;
  enter: () => void;
}

/** Processes that do one task after the other, as many as cores and memory allow. They are started when there is work. */
export class Workers<Task extends object, Answer> {
  private readonly idle: Worker[] = [];
  private readonly waiting: Waiting[] = [];
  /** The kinds of the tasks that are being done. */
  private readonly running: string[] = [];
  private free = most;

  /** The processes run `file`, which calls `serve`. */
  constructor(
    private readonly file: string,
    private readonly env: Readonly<Record<string, string>> = {},
  ) {}

  /**
   * A task whose process ends is done once more, alone, as memory may have run out. Fails when that one ends, too.
   * Tasks of one `kind` need the same modules.
   */
  async run(task: Task, kind = ''): Promise<Answer> {
    try {
      return await this.attempt(task, kind);
    } catch {
      return await this.attempt(task, kind, true);
    }
  }

  stop(): void {
    for (const worker of this.idle.splice(0)) worker.process.disconnect();
  }

  private async attempt(task: Task, kind: string, isAlone = false): Promise<Answer> {
    const places = isAlone ? most : 1;
    await new Promise<void>((enter) => {
      this.waiting.push({ kind, places, enter });
      this.letIn();
    });
    try {
      if (isAlone) this.stop();
      const known = this.idle.findIndex((worker) => worker.kind === kind); // -1 takes the last one
      const [worker] = this.idle.splice(known, 1);
      const child = worker?.process ?? this.start();
      const { answer, memory } = await ask(child, task);
      if (memory < grown) this.idle.push({ process: child, kind });
      else child.disconnect();
      return answer as Answer;
    } finally {
      this.running.splice(this.running.indexOf(kind), 1);
      this.free += places;
      this.letIn();
    }
  }

  private start(): ChildProcess {
    // with more room for what lives briefly, less time goes into finding it
    const execArgv = [...process.execArgv, '--max-semi-space-size=64'];
    return fork(this.file, { execArgv, env: { ...process.env, ...this.env } });
  }

  private letIn(): void {
    for (let next = this.next(); next && next.places <= this.free; next = this.next()) {
      this.waiting.splice(this.waiting.indexOf(next), 1);
      this.running.push(next.kind);
      this.free -= next.places;
      next.enter();
    }
  }

  /** To load a task's modules often takes longer than the task: a process goes on with its kind, or begins one that no other does. */
  private next(): Waiting | undefined {
    return (
      this.waiting.find(({ places }) => places > 1) ??
      this.waiting.find(({ kind }) => this.idle.some((worker) => worker.kind === kind)) ??
      this.waiting.find(({ kind }) => !this.running.includes(kind)) ??
      this.waiting[0]
    );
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
