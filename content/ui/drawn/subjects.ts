/** Everything that an icon shows as a 3D model. Each is drawn by a job of its own from the model's built file. */
import type { Job } from '../../job';
import { polar } from '../../map/blocks';
import { jobs as models } from '../../model/jobs';
import { heroModel, weaponCareer } from '../../model/names';
import type { View } from '../../model/portrait';
import { figures } from '../../model/roster';
import { weaponRows } from '../../model/weapons';
import { heroIn, signIn } from '../../tables/economy/sign-in';
import type { Mood } from '../art/moods';
import type { ViewRow } from './build-view';
import type { Drawing } from './model';

/** Image pixels to one stage pixel, as in the atlases. */
const density = 1.5;

export interface Subject {
  /** Folder and name among the drawn icons. */
  icon: string;
  /** Name of the model's file, and the job that builds it. */
  model: string;
  job: string;
  view: View;
  drawing?: Drawing;
  size: number;
}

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
const figure = (model: string): Subject => {
  const isWhole = model === 'GhostMini'; // without its hem it would be a ball
  return {
    icon: `role/${model}`,
    model,
    job: `model/figure/${model}`,
    view: { turn: -14, tilt: 4, fill: isWhole ? 0.86 : 1 },
    drawing: { bust: !isWhole },
    size: 112,
  };
};

/** Wide enough not to break up where a small phone shows the picture at a third of its size. */
const posterLine = 7;

/** From head to foot, for those who present an offer or a prize. */
const poster = (model: string): Subject => ({
  icon: `poster/${model}`,
  model,
  job: `model/figure/${model}`,
  view: { turn: -18, tilt: 4, fill: 1 },
  drawing: { line: posterLine, ...(model.startsWith('Ghost') && { pale: 5 }) },
  size: 300,
});
/** He waits for the player on the last day of the sign-in. */
const lastHero = [heroIn(signIn.at(-1)![0])].flatMap((hero) => (hero ? [heroModel(hero)] : []));
const presenters = [
  'GhostMini',
  'GhostKing',
  'Warrior_1',
  'Warrior_3',
  'Archer_4',
  'Wizard_1',
  'Wizard_3',
  ...lastHero,
];

/** His short arms hide under the cloth: his hands are drawn where his feelings want them. */
const mood = (name: Mood, face: Drawing['face'], lean: number): Subject => ({
  ...poster('GhostMini'),
  icon: `mood/${name}`,
  drawing: {
    line: posterLine,
    face,
    turns: { Head: [0, 0, lean] },
    shifts: { ArmL: [-0.15, 0.1, -0.1], ArmR: [0.15, 0.1, -0.1] },
  },
});

/** Weapons once more, large enough for the moment in which they are won. */
const prize = (small: Subject): Subject => ({
  ...small,
  icon: small.icon.replace('item/', ''),
  drawing: { line: 10 },
  size: 300,
});

const weapons = weaponRows.map(({ id, name }) => weapon(id, name));

const subjects: Subject[] = [
  ...weapons,
  ...figures.map(({ id }) => figure(id)),
  ...presenters.map(poster),
  mood('cheer', 'happy', 4),
  mood('cry', 'hurt', -6),
  mood('sleep', 'blink', -14),
  mood('point', 'open', -4),
  mood('caught', 'hurt', 0),
  mood('wave', 'happy', -8),
];

const built = new Set(models.map((job) => job.name));
const jobsFor = (all: Subject[], folder: string, module: string): Job[] =>
  all
    .filter((subject) => built.has(subject.job))
    .map((subject) => ({
      name: `${folder}/${subject.icon}`,
      module,
      input: { ...subject, size: subject.size * density },
      needs: [subject.job],
    }));

/** Corners of the arena, for those who choose where to fight. */
const views: readonly ViewRow[] = [
  { name: 'pumpkins', at: polar(17.6, 22.5), ground: '#5fa08a' },
  { name: 'graveyard', at: polar(17.6, 157.5), ground: '#6d78b8' },
  { name: 'ruins', at: polar(36, 101.25), ground: '#8a6aa8' },
];
const viewJobs = views.map((view) => ({
  name: `ui/drawn/view/${view.name}`,
  module: 'ui/drawn/build-view.ts',
  input: { ...view, size: 290 * density },
}));

export const drawingJobs: Job[] = [
  ...jobsFor(subjects, 'ui/drawn', 'ui/drawn/build-icon.ts'),
  ...jobsFor(weapons.map(prize), 'ui/prizes', 'ui/drawn/build-prize.ts'),
  ...viewJobs,
];
