import type { LanguageConfig } from '../../../src/data/config/lists';
import { allStats } from '../../../src/data/stats/attribute-modifiers';
import { findMissing, report, type Wanted } from '../../faults';
import type { Output } from '../../job';
import { askedFor } from '../read';
import texts, { keysOfRows } from './index';

/** A line for each key that has no text. */
export const findUntold = (keys: Wanted) =>
  findMissing(keys, (key) => texts.has(key), 'content/tables/texts');

/** The texts of a skill, an item or whatever else has left its table. */
function findLeftovers(named: Wanted): string[] {
  const left = keysOfRows.filter((key) => !(key in named));
  return left.length > 0
    ? ['remove from content/tables/texts what no table names any more:', `  ${left.join(', ')}`]
    : [];
}

/** A stat is known by its number, which is its place. */
const findMisnumbered = () =>
  allStats.flatMap(([name, { icon }], i) =>
    icon === i + 1 ? [] : [`src/data/stats/attributes.ts: "${name}" is stat ${i + 1}, not ${icon}`],
  );

/** Writes the language table, which must have every key that another table names. */
export default function write(_input: unknown, out: Output): void {
  const named = askedFor(out, 'text');
  const stats = allStats.map(([name, stat]) => [stat.GetNameKey(), `the stat "${name}"`]);
  report([
    ...findUntold({ ...named, ...Object.fromEntries(stats) }),
    ...findLeftovers(named),
    ...findMisnumbered(),
  ]);
  const rows = [...texts].map(([ID, [zh_cn, zh_tw, en]]): LanguageConfig => ({ ID, zh_cn, zh_tw, en }));
  const lines = rows.map((row) => JSON.stringify(row));
  out.write('config/LanguageConfig.json', `{"LanguageConfig":[\n${lines.join(',\n')}\n]}\n`);
}
