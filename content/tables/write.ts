import type { Output } from '../job';
import './battle/index';
import './economy/index';
import { needs } from './battle/needs';
import { assets } from './cell';
import { fileOf, named, tables } from './table';

/**
 * Writes every table as the game reads it, and what the tables ask of the other parts of the content: the names of
 * each kind of asset.
 */
export default function write(_input: unknown, out: Output): void {
  const json = (value: object) => JSON.stringify(value, null, 1);
  for (const [name, table] of tables) out.write(`config/${name}.json`, fileOf(table));
  for (const kind of assets)
    out.write(
      `meta/needs/${kind.replace(' ', '-')}.json`,
      json({ ...Object.fromEntries(named(kind)), ...needs[kind] }),
    );
}
