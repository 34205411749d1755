/** Stops the build when tables, screens or code name a picture that nobody has drawn. */
import type { NodeDesc } from '../../src/engine/ui/description';
import type { Build, Output } from '../job';
import { nodesOf } from '../screens/nodes';
import { askedFor } from '../tables/read';
import { asked } from './asked';
import type { AtlasFile } from './atlas';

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
    const { frames } = JSON.parse(out.read(path).toString()) as AtlasFile;
    const folder = path.slice(start.length, -'.atlas'.length);
    return Object.keys(frames).map((name) => `${folder}/${name}`);
  });
  return new Set([...inAtlases, ...out.list('').filter((path) => path.endsWith('.png'))]);
}

function fromTables(out: Output): Map<string, string> {
  const wanted = new Map<string, string>();
  for (const [kind, folder] of Object.entries(folders))
    for (const [name, by] of Object.entries(askedFor(out, kind))) wanted.set(`${folder}/${name}.png`, by);
  return wanted;
}

function fromScreens(out: Output): Map<string, string> {
  const scenes = JSON.parse(out.read('ui.json').toString()) as Record<string, NodeDesc>;
  const wanted = new Map<string, string>();
  for (const [path, scene] of Object.entries(scenes))
    for (const { skin } of nodesOf(scene)) if (skin) wanted.set(skin, path);
  return wanted;
}

const fromCode = () =>
  new Map(
    Object.entries(asked).flatMap(([folder, names]) =>
      names.map((name): [string, string] => [`${folder}/${name}.png`, "the game's code"]),
    ),
  );

const askers = { tables: fromTables, screens: fromScreens, code: fromCode };

const build: Build = ({ of }: { of: keyof typeof askers }, out) => {
  const drawn = drawnPictures(out);
  const wanted = askers[of](out);
  const missing = [...wanted].filter(([path]) => !drawn.has(path));
  if (missing.length > 0)
    throw new Error(
      `${missing.length} pictures are missing\n${missing.map(([path, by]) => `${path} (${by})`).join('\n')}`,
    );
};
export default build;
