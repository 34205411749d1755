/*
 * Tries `check` and `named` on small invented tables. The first test puts many faults into three
 * tables at once and compares the whole list, so both wording and order count. The second sends
 * one number at a time through one kind of cell. Both work on the shared `tables` map, which
 * outlives a test, so the second clears it before each case.
 */
import { expect, test } from 'vitest';
import { numbers, row, texts } from '../../src/data/config/row';
import { asset, type Cell, count, limit, percent, price, ref, signed, text } from './cell';
import { check, named, table, tables } from './table';

test('one check reports every fault of every table', () => {
  const spell = table(
    'Spell',
    row({
      ID: '',
      Name: '',
      Sound: '',
      Next: '',
      Hits: [] as readonly (readonly string[])[],
      Pet: 0,
      Cost: 0,
      Skills: texts,
      Levels: numbers,
    }),
    { Name: text, Sound: asset('sound'), Next: ref('Spell'), Hits: ref('Hit'), Pet: ref('Pet') },
    [['Skills', 'Levels']],
  );
  // "Nowhere" is never declared. That is one fault of the column, not one for each row, and the
  // cells of such a column are then not looked up at all.
  table('Hit', row({ ID: '', Also: texts }), { Also: ref('Nowhere') }).add({ ID: 'burn' });
  table('Pet', row({ ID: 0 })).add({ ID: 1 });
  // The first row is faultless: its empty `Next` names nothing and so needs no target. The last
  // one repeats the key "b". Spreading `Price` gets an undeclared column past the compiler, and
  // `Pet: undefined` counts as missing, whereas a column left out would take its usual value.
  spell.add(
    {
      ID: 'a',
      Name: 'spell_a',
      Next: '',
      Pet: 1,
      Hits: [['burn']],
      Sound: 'bang',
      Skills: ['x'],
      Levels: [1],
    },
    {
      ID: 'b',
      Next: 'c',
      Pet: 2,
      Hits: [['burn', 'bern']],
      Sound: 'bong',
      Skills: ['x'],
      Levels: [],
      Cost: 0 / 0,
    },
    { ID: 'b', Pet: undefined, ...{ Price: 5 } },
  );
  // Faults come table by table in the order of declaration: unknown tables, unknown columns,
  // repeated keys and uneven pairs first, then the cells row by row. The file and line in front
  // are cut off, or every edit above would break the list.
  expect(
    check({ sound: new Set(['bang']) }).map((fault) => fault.replace(/^\S+table.test.ts:\d+: /, '')),
  ).toEqual([
    'Spell b: there is no column "Price": there are ID, Name, Sound, Next, Hits, Pet, Cost, Skills, Levels',
    'Spell b: the key stands twice',
    'Spell b: Skills and Levels differ in length',
    'Spell b Sound: there is no sound "bong": there are bang',
    'Spell b Next: there is no Spell "c": there are a, b',
    'Spell b Hits: there is no Hit "bern": there are burn',
    'Spell b Pet: there is no Pet 2: there are 1',
    'Spell b Cost: NaN is no number',
    'Spell b Pet: something is missing here, or a name is misspelt',
    'Hit Also: there is no table Nowhere',
  ]);
  // Rows that leave `Name` out fall back to the empty string, which asks for no text.
  expect([...named('text')]).toEqual([['spell_a', 'Spell a Name']]);
});

// A case without a fourth entry has to pass. Zero is refused as a count although it names nothing
// elsewhere, since the range is tested before that. A column without a cell gets the range of
// `amount`, hence the last case.
test.each<[string, Cell | undefined, number, string?]>([
  ['a price', price, 0],
  ['a price', price, -250, "-250 can't be: a price is a whole number from 0 upwards"],
  ['a part of a coin', price, 2.5, "2.5 can't be: a price is a whole number from 0 upwards"],
  ['a gift of nothing', count, 0, "0 can't be: a count is a whole number from 1 upwards"],
  ['a chance', percent, 150, "150 can't be: a chance in percent is a number from 0 to 100"],
  ['without end', limit, -1],
  ['what weakens', signed, -60],
  ['whatever says nothing', undefined, -3, "-3 can't be: it is a number from 0 upwards"],
])('%s: %#', (name, cell, value, fault) => {
  // Two cases share the name "a price", and `table` throws when a name is declared twice.
  tables.clear();
  table(name, row({ ID: 0, Value: 0 }), { Value: cell }).add({ ID: 5, Value: value });
  const place = expect.stringMatching(/^content\/tables\/table\.test\.ts:\d+: /);
  const faults = check();
  expect(faults).toEqual(fault ? [place] : []);
  if (fault) expect(faults[0]).toContain(`: ${name} 5 Value: ${fault}`);
});
