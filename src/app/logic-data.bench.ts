import { bench, describe } from 'vitest';
import { LogicData } from './logic-data';
import { notice } from './notice';

const names = [notice('hp-change'), notice('pos-change'), notice('die')] as const;
const record = new LogicData();
let heard = 0;
for (const name of names) {
  record.regist(name, record, () => {
    heard += 1;
  });
}

/** A thousand at a time, since one takes less than the clock can tell: a run of 1 ms means 1 µs for each. */
describe('a thousand records with three changes and three listeners', () => {
  bench('change and commit', () => {
    for (let i = 0; i < 1000; i++) {
      record.changeProperty(names[0]);
      record.changeProperty(names[1]);
      record.changeProperty(names[2]);
      record.commit();
    }
    if (heard === 0) throw new Error('nobody heard');
  });
});
