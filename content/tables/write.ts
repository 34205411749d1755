import type { Output } from '../job';
import './battle/index';
import './economy/index';
import { needs } from './battle/needs';
import { assets, check, fileOf, named, tables } from './table';

/**
 * Writes every table as the game reads it; nothing is written while one fault is left. What the tables ask of
 * the other parts of the content stands in `meta/`: the language keys, and the names of each kind of asset.
 */
export default function write(_input: unknown, out: Output): void {
  const declared = Object.entries(needs).map(([kind, names]) => [kind, new Set(Object.keys(names))]);
  const faults = check(Object.fromEntries(declared));
  if (faults.length) throw new Error(`${faults.length} faults in the tables:\n${faults.join('\n')}`);
  const json = (value: object) => JSON.stringify(value, null, 1);
  for (const [name, table] of tables) out.write(`config/${name}.json`, fileOf(table));
  out.write('meta/texts/keys.json', json([...named('text').keys()]));
  for (const kind of assets)
    if (kind !== 'text')
      out.write(
        `meta/needs/${kind.replace(' ', '-')}.json`,
        json({ ...Object.fromEntries(named(kind)), ...needs[kind] }),
      );
}
