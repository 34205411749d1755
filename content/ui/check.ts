/** Stops the build when tables, screens or code name a picture that nobody has drawn. */
import type { NodeDesc } from '../../src/engine/ui/description';
import type { Atlas } from '../../src/engine/ui/pictures';
import { findMissing, report, type Wanted } from '../faults';
import type { Build, Output } from '../job';
import { nodesOf } from '../screens/nodes';
import { askedFor } from '../tables/read';
import { asked } from './asked';

/** Where the game looks for what each kind of name stands for. */
const folders = {
  'item-icon': 'Texture/ItemIcon',
  'role-icon': 'Texture/RoleIcon',
  'skill-icon': 'Texture/SkillIcon',
};

/** All pictures by path: those in atlases and those with a file of their own. */
function drawnPictures(out: Output): Set<string> {
  const start = 'res/atlas/';
  const atlases = out.list(start).filter((path) => path.endsWith('.atlas'));
  const inAtlases = atlases.flatMap((path) => {
    const { frames } = JSON.parse(out.read(path).toString()) as Atlas;
    const folder = path.slice(start.length, -'.atlas'.length);
    return Object.keys(frames).map((name) => `${folder}/${name}`);
  });
  return new Set([...inAtlases, ...out.list('').filter((path) => path.endsWith('.png'))]);
}

/** Figures and weapons are drawn from their models, so whoever lacks an icon there lacks a model first. */
function fromTables(out: Output): Wanted {
  const models = askedFor(out, 'model');
  const rowOf = (place: string) => place.replace(/ \w+$/, '');
  const modelled = new Set(Object.values(models).map(rowOf));
  const pictures = Object.entries(askedFor(out, 'picture')).map(([path, by]) => [`${path}.png`, by]);
  const icons = Object.entries(folders).flatMap(([kind, folder]) =>
    Object.entries(askedFor(out, kind))
      .filter(([name, by]) => !(name in models || modelled.has(rowOf(by))))
      .map(([name, by]) => [`${folder}/${name}.png`, by]),
  );
  return Object.fromEntries([...pictures, ...icons]);
}

function fromScreens(out: Output): Wanted {
  const scenes = JSON.parse(out.read('ui.json').toString()) as Record<string, NodeDesc>;
  const skins = Object.entries(scenes).flatMap(([path, scene]) =>
    [...nodesOf(scene)].flatMap(({ skin }) => (skin ? [[skin, path]] : [])),
  );
  return Object.fromEntries(skins);
}

const fromCode = (): Wanted =>
  Object.fromEntries(
    Object.entries(asked).flatMap(([folder, names]) =>
      names.map((name) => [`${folder}/${name}.png`, "the game's code"]),
    ),
  );

const askers = { tables: fromTables, screens: fromScreens, code: fromCode };

const build: Build = ({ of }: { of: keyof typeof askers }, out) => {
  const drawn = drawnPictures(out);
  report(findMissing(askers[of](out), (path) => drawn.has(path), 'content/ui/pictures, by folder'));
};
export default build;
