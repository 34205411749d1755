/** Icons that show 3D models. Each is drawn by a job of its own from the model's built file. */
import type { Job, Output } from '../job';
import { jobs as models } from '../model/jobs';
import { heroModel, weaponCareer, weaponModel, weaponSkinModel } from '../model/names';
import type { View } from '../model/portrait';
import { bosses } from '../model/roster/bosses';
import { ghosts } from '../model/roster/ghosts';
import { heroes } from '../model/roster/heroes';
import { type Picture, pixels } from './picture';

/** Image pixels to one stage pixel, as in the atlases. */
const density = 1.5;

export interface Subject {
  /** Folder and name among the drawn icons. */
  icon: string;
  /** Name of the model's file, and the job that builds it. */
  model: string;
  job: string;
  view: View;
  bust?: boolean;
  size: number;
}

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** Weapons lie across the picture, the grip at the lower left. */
const lying = (id: number): View =>
  weaponCareer(id) === 'Archer'
    ? { turn: -70, tilt: 0, roll: -30, fill: 1 }
    : { turn: 20, tilt: 0, roll: -42, fill: 1 };
const weapon = (id: number, model: string): Subject => ({
  icon: `item/${id}`,
  model,
  job: `model/weapon/${id}`,
  view: lying(id),
  size: 96,
});
const figure = (model: string): Subject => ({
  icon: `role/${model}`,
  model,
  job: `model/figure/${model}`,
  view: { turn: -14, tilt: 4, fill: 1 },
  bust: true,
  size: 112,
});

const subjects: Subject[] = [
  ...[...range(10001, 10060), ...range(11001, 11007)].map((id) => weapon(id, weaponModel(id))),
  ...range(30001, 30015).map((id) => weapon(id, weaponSkinModel(id))),
  ...[...heroes, ...bosses, ...ghosts].map(({ id }) => figure(id)),
];

const built = new Set(models.map((job) => job.name));
export const drawingJobs: Job[] = subjects
  .filter((subject) => built.has(subject.job))
  .map((subject) => ({
    name: `ui/drawn/${subject.icon}`,
    module: 'ui/draw.ts',
    input: { ...subject, size: subject.size * density },
    needs: [subject.job],
  }));

/** The finished icons of one folder by name. */
export function drawnIcons(files: Output, folder: 'item' | 'role', size: number): Record<string, Picture> {
  const start = `meta/icons/${folder}/`;
  return Object.fromEntries(
    files
      .list(start)
      .map((path) => [path.slice(start.length, -'.png'.length), pixels(files.read(path), size)]),
  );
}

/** Heroes by their ids, as things that can be won. */
export const heroIcons = (roles: Record<string, Picture>): Record<string, Picture> =>
  Object.fromEntries(
    range(101, 118).flatMap((id) => {
      const found = roles[heroModel(id)];
      return found ? [[String(id), found]] : [];
    }),
  );
