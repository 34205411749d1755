import { expect, test } from 'vitest';
import { numbers, row, texts } from '../../src/data/config/row';
import { asset, check, named, ref, table, text } from './table';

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
  table('Hit', row({ ID: '', Also: texts }), { Also: ref('Nowhere') }).add({ ID: 'burn' });
  table('Pet', row({ ID: 0 })).add({ ID: 1 });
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
