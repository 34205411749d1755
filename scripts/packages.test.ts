import { expect, test } from 'vitest';
import { packages } from '../package-lock.json';

test('each package has the hash by which npm notices a changed one', () => {
  const { '': _game, ...others } = packages as Record<string, { integrity?: string }>;
  expect(Object.keys(others).filter((name) => !others[name]!.integrity)).toEqual([]);
});
