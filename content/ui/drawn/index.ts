/** Icons that are drawn from 3D models: `subjects.ts` lists them, and atlases get them here. */
import type { Output } from '../../job';
import { heroIds, heroModel } from '../../model/names';
import { type Picture, pixels } from '../picture';

/** The finished icons of one folder by name. */
export function drawnIcons(
  files: Output,
  folder: 'item' | 'role' | 'poster' | 'mood' | 'view',
  size: number,
): Record<string, Picture> {
  const start = `meta/icons/${folder}/`;
  const paths = files.list(start);
  if (!paths.length) throw new Error(`ui/jobs.ts hasn't found "drawnIcons(files, '${folder}'" in this atlas`);
  return Object.fromEntries(
    paths.map((path) => [path.slice(start.length, -'.png'.length), pixels(files.read(path), size)]),
  );
}

/** Heroes by their ids, as things that can be won. */
export const heroIcons = (roles: Record<string, Picture>): Record<string, Picture> =>
  Object.fromEntries(
    heroIds.flatMap((id) => {
      const found = roles[heroModel(id)];
      return found ? [[String(id), found]] : [];
    }),
  );
