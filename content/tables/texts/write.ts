import type { LanguageConfig } from '../../../src/data/config/lists';
import type { Output } from '../../job';
import texts from './index';

/** Stops the build when a key has no text. */
export function demand(keys: Iterable<string>): void {
  const missing = [...new Set(keys)].filter((key) => !texts.has(key));
  if (missing.length)
    throw new Error(`${missing.length} texts are missing in content/tables/texts: ${missing.join(', ')}`);
}

/** Writes the language table, which must have every key that another table names. */
export default function write(_input: unknown, out: Output): void {
  demand(JSON.parse(out.read('meta/texts/keys.json').toString()));
  const rows = [...texts].map(([ID, [zh_cn, zh_tw, en]]): LanguageConfig => ({ ID, zh_cn, zh_tw, en }));
  const lines = rows.map((row) => JSON.stringify(row));
  out.write('config/LanguageConfig.json', `{"LanguageConfig":[\n${lines.join(',\n')}\n]}\n`);
}
