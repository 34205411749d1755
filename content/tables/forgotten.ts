/** What stands in the sources of the tables and never reaches the game, or the other way round. */
import { readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { tableFiles } from '../../src/data/config/table-files';
import { findMissing } from '../faults';
import { Role } from './battle/roles';
import { Skill } from './battle/tables';
import { tables } from './table';

/** These tables follow from models, maps and texts. */
const builtElsewhere = ['MuzzleConfig', 'PlacesConfig', 'LanguageConfig'];

/** Career skills that nobody has. */
function findIdleSkills(): string[] {
  const held = new Set(Role.rows.flatMap(({ Skills = [] }) => Skills));
  const idle = Skill.rows.filter(({ ID, Original }) => Original === ID && !held.has(ID));
  return idle.map(
    ({ ID }) =>
      `SkillConfig ${ID}: no hero has it: "kits" in content/tables/battle/roles.ts tells who has what`,
  );
}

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
    ...findIdleSkills(),
  ];
}
