import { expect, test } from 'vitest';
import { asset, check, groups, idRef, named, num, nums, ref, refs, str, strs, table, text } from './table';

test('one check reports every fault of every table', () => {
  const spell = table(
    'Spell',
    {
      ID: str(),
      Name: text(),
      Sound: asset('sound'),
      Next: ref('Spell'),
      Hits: groups('Hit'),
      Pet: idRef('Pet'),
      Cost: num(),
      Skills: strs(),
      Levels: nums(),
    },
    [['Skills', 'Levels']],
  );
  table('Hit', { ID: str(), Also: refs('Nowhere') }).add({ ID: 'burn' });
  table('Pet', { ID: num() }).add({ ID: 1 });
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
    { ID: 'b' },
  );
  expect(check({ sound: new Set(['bang']) })).toEqual([
    'Spell b: the key stands twice',
    'Spell b: Skills and Levels differ in length',
    'Spell b Sound: no sound "bong"',
    'Spell b Next: no Spell "c"',
    'Spell b Hits: no Hit "bern"',
    'Spell b Pet: no Pet 2',
    'Spell b Cost: NaN is no number',
    'Hit Also: there is no table Nowhere',
  ]);
  expect([...named('text')]).toEqual([['spell_a', 'Spell a Name']]);
});
