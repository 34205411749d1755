import { beforeEach, expect, test } from 'vitest';
import { startHeadless } from '../engine/host/headless';
import { LocalStorageSystem } from './local-storage-system';

let storage: LocalStorageSystem;
beforeEach(async () => {
  await startHeadless();
  storage = new LocalStorageSystem();
});

test.each([
  ['12abc', 12, 12, true],
  ['1.9', 1, 1.9, true],
  [' -7', -7, -7, true],
  ['0', 0, 0, true],
  ['1.5e2', 1, 150, true],
  ['', 5, NaN, false],
  ['{"a":1}', 5, NaN, false],
  ['Infinity', 5, NaN, false],
  [null, 5, NaN, false],
])('%j is read as %d and %d', (text, int, float, hasInt) => {
  if (text !== null) storage.SetString('key', text);
  expect(storage.GetInt('key', 5)).toBe(int);
  expect(storage.GetFloat('key')).toBe(float);
  expect(storage.HaveInt('key')).toBe(hasInt);
  expect(storage.GetString('key')).toBe(text);
});

test('numbers are stored as short texts, and all can be forgotten', () => {
  storage.SetFloat('half', 2.5);
  storage.SetInt('one', 1);
  storage.SetInt('record', '{"a":1}');
  expect(['half', 'one', 'record'].map((key) => storage.GetString(key))).toEqual(['2.5', '1', '{"a":1}']);
  storage.clear();
  expect(storage.GetString('one')).toBeNull();
  expect(storage.GetInt('one')).toBe(0);
});
