/*
 * Lists the jobs that make the interface's pictures, fonts and credits, and those that check them.
 * Much of the input is gathered from the disk while this module loads: the notices, the characters
 * of the texts and the drawings that each atlas asks for. A job names its module and input, and
 * where it has them the files it uses and the jobs it needs, whose names may end in a star.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { inHandfuls, type Job } from '../job';
import { content } from '../store';
import { drawingJobs } from './drawn/subjects';
import { folders } from './folders';
import type { NumberLook } from './fonts/numbers';
import { prizeNames } from './prizes';
import { singles } from './singles';

const font = 'ui/fonts/GhostRound.otf';

/** The jobs whose drawings an atlas shows: it asks for them by their folder. */
function drawingsIn(module: string): string[] {
  const asked = readFileSync(join(content, module), 'utf8').matchAll(/drawnIcons\(\w+, '(\w+)'/g);
  return [...new Set([...asked].map(([, kind]) => `ui/drawn/${kind}/*`))];
}

const atlases = folders.map((folder): Job => {
  const module = `ui/pictures/${folder}.ts`;
  return { name: `ui/atlas/${folder}`, module, input: { folder }, files: [font], needs: drawingsIn(module) };
});

const sourcesIn = (folder: string): string[] =>
  readdirSync(join(content, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.(test|bench|gen))\.ts$/.test(file))
    .map((file) => join(folder, file));

/** All characters of sources in which the game's texts stand, beside the Latin ones. */
function charactersOf(files: string[]): string {
  // Whole files are read, code comments included, so a character there that the drawing font lacks
  // makes the text font's build throw. Spreading keeps surrogate pairs together, and sorting makes
  // the result independent of the order of files.
  const found = new Set(files.flatMap((file) => [...readFileSync(join(content, file), 'utf8')]));
  return [...found]
    .filter((character) => character > '~')
    .sort()
    .join('');
}

const numbers: NumberLook[] = [
  { name: 'crit', size: 60, top: '#fff27a', low: '#ff5a1f', line: '#7a1420' },
  { name: 'common', size: 46, top: '#ffffff', low: '#d9dcff' },
  { name: 'cure', size: 46, top: '#e0ffb8', low: '#35c94a', line: '#0f4a2a' },
];

/**
 * Only areas with a `credits` folder count; the paths stay relative to `content`.
 */
const notices = readdirSync(content)
  .filter((area) => existsSync(join(content, area, 'credits')))
  .flatMap((area) => readdirSync(join(content, area, 'credits')).map((file) => `${area}/credits/${file}`))
  .sort();

export const jobs: Job[] = [
  { name: 'ui/credits', module: 'ui/credits.ts', input: { notices }, files: notices },
  { name: 'ui/icon', module: 'ui/page-icon.ts' },
  { name: 'ui/splash', module: 'ui/splash.ts', files: [font] },
  ...drawingJobs,
  ...atlases,
  ...Object.keys(singles).map((path) => ({
    name: `ui/single/${path}`,
    module: 'ui/singles.ts',
    input: { path },
  })),
  { name: 'ui/residents', module: 'ui/residents.ts', files: [font] },
  ...inHandfuls(prizeNames, { name: 'ui/prizes', module: 'ui/prizes.ts', files: [font] }),
  ...numbers.map((look) => ({
    name: `ui/font/${look.name}`,
    module: 'ui/fonts/numbers.ts',
    input: look,
    files: [font],
  })),
  {
    name: 'ui/font/text',
    module: 'ui/fonts/text.ts',
    input: {
      characters: charactersOf(['tables', 'screens', '../src'].flatMap(sourcesIn)),
      first: charactersOf(['tables/texts/guide.ts', '../src/app/early-texts.ts']),
    },
    files: [font],
  },
  ...['tables', 'screens', 'code'].map((of) => ({
    name: `ui/check/${of}`,
    module: 'ui/check.ts',
    input: { of },
    needs: [...(of === 'code' ? [] : [of]), 'ui/atlas/*', 'ui/single/*', 'ui/prizes/*', 'ui/residents'],
  })),
];
