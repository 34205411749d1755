import type { LanguageConfig } from '../../../src/data/config/lists';
import { allStats } from '../../../src/data/stats/attribute-modifiers';
import { findMissing, report, type Wanted } from '../../faults';
import type { Output } from '../../job';
import { askedFor } from '../read';
import texts from './index';

/** A line for each key that has no text. */
export const findUntold = (keys: Wanted) =>
  findMissing(keys, (key) => texts.has(key), 'content/tables/texts');

/** Writes the language table, which must have every key that another table names. */
export default function write(_input: unknown, out: Output): void {
  const stats = allStats.map(([name, stat]) => [stat.GetNameKey(), `the stat "${name}"`]);
  report(findUntold({ ...askedFor(out, 'text'), ...Object.fromEntries(stats) }));
  const rows = [...texts].map(([ID, [zh_cn, zh_tw, en]]): LanguageConfig => ({ ID, zh_cn, zh_tw, en }));
  const lines = rows.map((row) => JSON.stringify(row));
  out.write('config/LanguageConfig.json', `{"LanguageConfig":[\n${lines.join(',\n')}\n]}\n`);
}
