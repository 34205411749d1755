import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { Workers } from './workers';

interface Task {
  /** Bytes that its process takes afterwards. */
  memory?: number;
  /** So often its process ends instead of answering. */
  dies?: number;
}
interface Answer {
  process: number;
  /** Tasks that were being done when this one began, itself among them. */
  beside: number;
}

const folder = mkdtempSync(join(tmpdir(), 'workers-'));
const file = join(folder, 'worker.mjs');
writeFileSync(
  file,
  `import { appendFileSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
  const running = import.meta.dirname + '/running/';
  const deaths = import.meta.dirname + '/deaths';
  process.on('message', ({ memory = 0, dies = 0 }) => {
    mkdirSync(running + process.pid, { recursive: true });
    const beside = readdirSync(running).length;
    setTimeout(() => {
      rmSync(running + process.pid, { recursive: true });
      if (dies > (existsSync(deaths) ? readFileSync(deaths).length : 0)) {
        appendFileSync(deaths, '.');
        process.exit(1);
      }
      process.send({ answer: { process: process.pid, beside }, memory });
    }, 100);
  });`,
);
const workers = new Workers<Task, Answer>(file);
afterAll(() => {
  workers.stop();
  rmSync(folder, { recursive: true });
});

test('a process does one task after the other until it has grown', async () => {
  const memories = [100e6, 100e6, 900e6, 100e6];
  const processes: number[] = [];
  for (const memory of memories) processes.push((await workers.run({ memory })).process);
  const [first, second, third, fourth] = processes;
  expect([second, third]).toEqual([first, first]);
  expect(fourth).not.toBe(first);
});

test('a task goes to the process that has loaded the modules of its kind', async () => {
  const [map, song] = await Promise.all([workers.run({}, 'map'), workers.run({}, 'song')]);
  for (const [kind, { process }] of [
    ['song', song],
    ['map', map],
    ['song', song],
  ] as const)
    expect((await workers.run({}, kind)).process).toBe(process);
});

test('a task whose process ends is done once more, alone', async () => {
  const others = Array.from({ length: 4 }, () => workers.run({}));
  const again = workers.run({ dies: 1 });
  await Promise.all(others);
  expect((await again).beside).toBe(1);
});

test('a task whose process always ends is a fault', async () => {
  await expect(workers.run({ dies: 9 })).rejects.toThrow('its process ended twice');
});
