import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { sourceHash } from './sources';

const folder = mkdtempSync(join(tmpdir(), 'sources-'));
const write = (name: string, text: string) => writeFileSync(join(folder, name), text);
const hash = () => sourceHash(join(folder, 'main.ts'));
afterAll(() => rmSync(folder, { recursive: true }));

test('a job is done again when anything behind it changes, and only then', async () => {
  write(
    'main.ts',
    "import { size } from './size';\nimport type { Shape } from './shape';\nexport const a: Shape = size;",
  );
  write('size.ts', 'export const size = 1;');
  write('shape.ts', 'export type Shape = number;');
  write('other.ts', 'export const other = 1;');
  const first = await hash();
  write('other.ts', 'export const other = 2;');
  write('shape.ts', 'export type Shape = number | string;');
  expect(await hash()).toBe(first);
  write('size.ts', 'export const size = 2;');
  expect(await hash()).not.toBe(first);
});

test('a module that cannot be read is a fault with its place', async () => {
  write('main.ts', "import './nowhere';");
  await expect(hash()).rejects.toThrow(/main\.ts:1.*nowhere/s);
});
