import type { Output } from '../../job';
import texts from './index';

/** Keys that the screens' descriptions give to labels which no code writes. */
const labelKeys = (screens: string): string[] =>
  [...screens.matchAll(/"textKey":\s*"([^"]+)"/g)].map(([, key]) => key!);

/** Writes the language table. A key that a table or a screen names and nobody has translated stops the build. */
export default function write(_input: unknown, out: Output): void {
  const ofTables: string[] = JSON.parse(out.read('meta/texts/keys.json').toString());
  const asked = new Set([...ofTables, ...labelKeys(out.read('ui.json').toString())]);
  const missing = [...asked].filter((key) => !texts.has(key));
  if (missing.length)
    throw new Error(`${missing.length} texts are missing in content/tables/texts: ${missing.join(', ')}`);
  const rows = [...texts].map(([ID, [zh_cn, zh_tw, en]]) => JSON.stringify({ ID, zh_cn, zh_tw, en }));
  out.write('config/LanguageConfig.json', `{"LanguageConfig":[\n${rows.join(',\n')}\n]}\n`);
}
