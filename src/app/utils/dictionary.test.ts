/*
 * Checks that the key list, the value list and the underlying map stay in step through every kind
 * of change. Each case starts from a new dictionary with unsorted keys, so insertion order can't
 * pass for sorted order.
 */
import { expect, test } from 'vitest';
import { Dictionary } from './dictionary';

const build = () =>
  new Dictionary([
    [3, 'three'],
    [1, 'one'],
    [2, 'two'],
  ]);

test.each<[string, (dictionary: Dictionary<number, string>) => void, number[], string[]]>([
  ['keeps the order of insertion', () => {}, [3, 1, 2], ['three', 'one', 'two']],
  ['keeps the place of a key that is set again', (d) => d.set(1, 'ONE'), [3, 1, 2], ['three', 'ONE', 'two']],
  ['moves the others up after a deletion', (d) => d.delete(1), [3, 2], ['three', 'two']],
  [
    'puts a key last that comes back',
    (d) => d.delete(3) && d.set(3, 'back'),
    [1, 2, 3],
    ['one', 'two', 'back'],
  ],
  ['can be emptied', (d) => d.clear(), [], []],
])('%s', (_, change, keys, values) => {
  const dictionary = build();
  change(dictionary);
  expect(dictionary.keyList).toEqual(keys);
  expect(dictionary.valueList).toEqual(values);
  // Iteration comes from `Map` itself, so this compares its order with that of the two lists.
  expect([...dictionary]).toEqual(keys.map((key, i) => [key, values[i]]));
  expect(dictionary.getByIndex(0)).toBe(values[0]);
  expect(dictionary.getByIndex(5)).toBeUndefined();
});

test('entries may be deleted while the keys are walked from their end', () => {
  const dictionary = build();
  const { keyList } = dictionary;
  // `keyList` is live: a deletion shifts only the entries behind it, which were already visited. A
  // walk from the front would skip the next key.
  for (let i = keyList.length - 1; i >= 0; i--) if (keyList[i]! > 1) dictionary.delete(keyList[i]!);
  expect(dictionary.valueList).toEqual(['one']);
});
