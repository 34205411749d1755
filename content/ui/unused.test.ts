/*
 * Checks that no picture is drawn in vain. It takes the list of built files and looks for each
 * path in the built screens, the sources, the tools and the tables, so a build must have run
 * before. Test files are left out of the search: a path named only in a test doesn't count as
 * shown.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { pictureOfPair } from '../../src/engine/ui/pair';
import { content, place } from '../store';
import '../tables/battle';
import '../tables/economy';
import { assets } from '../tables/cell';
import { named } from '../tables/table';
import { asked } from './asked';

/** All texts of a folder's files. */
const readAll = (folder: string): string =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.(ts|json)$/.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join();

test('whatever is drawn for a screen is shown by one', () => {
  const drawn = Object.keys(JSON.parse(readFileSync(place('fileconfig.json'), 'utf8')) as object);
  const folders = [place('prefab'), place('skeleton'), join(content, '../src'), join(content, '../tools')];
  const texts = [readFileSync(place('ui.json'), 'utf8'), ...folders.map(readAll)].join();
  const inTables = new Set(assets.flatMap((kind) => [...named(kind).keys()]));
  const skills = named('skill icon');
  const isShown = (path: string) => {
    // The first group takes all up to the last slash: `Texture/SkillIcon/12.png` gives the folder
    // `Texture/SkillIcon` and the name `12`.
    const [, folder = '', name = ''] = /^(.+)\/(.+)\.png$/.exec(path) ?? [];
    const rows = folder === 'Texture/SkillIcon' ? skills : inTables; // other things may bear a skill's number
    const isNamed = asked[folder]?.includes(name) || rows.has(name) || rows.has(`${folder}/${name}`);
    return isNamed || texts.includes(path) || texts.includes(pictureOfPair(path, false));
  };
  const icons = /^Texture\/(Item|Role)Icon\//; // one for each model
  // The list must match exactly, order included: the test also fails once one of these two is
  // shown, and then its line has to go.
  expect(drawn.filter((path) => !icons.test(path) && !isShown(path))).toEqual([
    'BattleTips/warning.png',
    'BattleTips/stars.png',
  ]);
});
