/** What stands in the sources of the tables and never reaches the game, or the other way round. */
import { readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { tableFiles } from '../../src/data/config/table-files';
import { findMissing } from '../faults';
import { tables } from './table';

/** These tables follow from models, maps and texts. */
const builtElsewhere = ['MuzzleConfig', 'PlacesConfig', 'LanguageConfig'];

/** `files` are all sources of the tables, by their paths from this folder. */
export function findForgotten(files: readonly string[]): string[] {
  const sources = files.map((file) => ({
    file,
    text: readFileSync(join(import.meta.dirname, file), 'utf8'),
  }));
  const imported = new Set(
    sources.flatMap(({ file, text }) =>
      [...text.matchAll(/(?:from|import) '(\.[^']+)'/g)].map(([, to]) =>
        normalize(join(dirname(file), `${to}.ts`)),
      ),
    ),
  );
  const holdsRows = (text: string) => /\b(table|texts)\(|\.add\(/.test(text);
  const lost = sources.filter(({ file, text }) => holdsRows(text) && !imported.has(normalize(file)));
  const read = new Set(tableFiles.map(({ name }) => name));
  const written = new Set([...tables.keys(), ...builtElsewhere]);
  const wanted = (names: Iterable<string>, by: string) =>
    Object.fromEntries([...names].map((name) => [name, by]));
  return [
    ...lost.map(({ file }) => `add to ${join('content/tables', dirname(file), 'index.ts')}: ${file}`),
    ...findMissing(
      wanted(written, 'has rows in content/tables'),
      (name) => read.has(name),
      'src/data/config/table-files.ts',
    ),
    ...findMissing(
      wanted(read, 'the game reads it'),
      (name) => written.has(name) || lost.length > 0,
      'content/tables',
    ),
  ];
}
