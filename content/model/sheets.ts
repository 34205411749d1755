/**
 * Contact sheets of all built models in `.cache/sheets/`: `npx tsx content/model/sheets.ts [sheet…]`.
 * Build the models first.
 */
import type { Item, Shot } from '../../tools/models';
import { saveSheet } from '../store';
import { motions as motionFiles } from './motion';
import { heroCareers, weaponModel } from './names';
import { figures } from './roster';
import { type Career, motionsOf } from './roster/figure';
import { ghosts } from './roster/ghosts';
import { heroes } from './roster/heroes';
import { openStudio } from './studio';
import { things } from './things';
import { weaponRows } from './weapons';

/**
 * A sheet before it is laid out: which models, in cells of what size. `grid` turns it into a shot
 * with a camera and a place for each model. The run at the end picks sheets by the names on the
 * command line, or takes all, and sends them one by one through a single studio to `saveSheet`.
 */
interface Grid {
  /**
   * Items fill the rows from left to right, the top row first.
   */
  columns: number;
  /** Size of a cell in units. */
  wide: number;
  high: number;
  items: readonly Item[];
  /** How far the camera looks down, in degrees. */
  tilt?: number;
  width?: number;
}

/** Rows of models, seen from so far that all have the same size. */
function grid({ columns, wide, high, items, tilt = 8, width = 1500 }: Grid): Shot {
  const rows = Math.ceil(items.length / columns);
  // From here perspective all but vanishes: two rows of 3.5 need a field of view of just 0.33
  // degrees.
  const far = 1200;
  const angle = (tilt * Math.PI) / 180;
  // Aims a little below the middle of the rows, which leaves room under the lowest feet. A steeper
  // look needs more of it, since what stands nearer to the camera sinks in the picture.
  const middle = (rows * high) / 2 - (0.08 + 0.2 * Math.sin(angle)) * high;
  // a row further up is moved along the picture, whatever the tilt
  const up = 1 / Math.cos(angle);
  // The picture's height follows from the cells: 12 items in 6 columns of 2.6 by 3.5 make 1500 * 7
  // / 15.6 = 673 pixels. An item may bring its own `turn`, but `at` comes last and so always
  // belongs to the grid.
  return {
    width,
    height: Math.round((width * rows * high) / (columns * wide)),
    fieldOfView: (2 * Math.atan((rows * high) / 2 / far) * 180) / Math.PI,
    camera: [0, middle * up + far * Math.sin(angle), far * Math.cos(angle)],
    target: [0, middle * up, 0],
    items: items.map((item, i) => ({
      turn: -14,
      ...item,
      at: [((i % columns) - (columns - 1) / 2) * wide, (rows - 1 - Math.floor(i / columns)) * high * up, 0],
    })),
  };
}

/**
 * Weapon ids go round the hero careers in steps of three: with `nth` 12, the first career gets
 * 10001 + 36 + 0 = 10037 and the next one 10038. A model that starts with no hero career stays
 * unarmed.
 */
const armed = (model: string, nth: number, motion?: string, phase?: number): Item => {
  const career = heroCareers.findIndex((name) => model.startsWith(name));
  return { model, motion, phase, weapon: career < 0 ? undefined : weaponModel(10001 + nth * 3 + career) };
};

/** Every motion of a figure in a row of its own, as the battle's camera sees it. */
const motions = (model: string, weapon?: string, size = 1): Grid => {
  // The model must be the id of a figure in the roster, as the figure decides which motion set is
  // read.
  const figure = figures.find((f) => f.id === model)!;
  const clips = motionFiles[motionsOf(figure)]!.clips();
  // There are as many columns as moments, so a clip fills exactly one row. Its name loses the
  // letters up to the first underscore: `Warrior_Atk_1` would be asked for as `Atk_1`.
  return {
    columns: moments.length,
    wide: 2.9 * size,
    high: 2.7 * size,
    tilt: 40,
    width: 1900,
    items: clips.flatMap(({ name }) =>
      moments.map((phase) => ({ model, weapon, motion: name.replace(/^[A-Za-z]+_/, ''), phase, turn: 30 })),
    ),
  };
};
/**
 * Phases from start to end of a clip, closer together in the first part.
 */
const moments = [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.75, 0.9, 1];

/** All whose ids follow the first one's. */
const weapons = (first: number, columns: number): Grid => ({
  columns,
  wide: 1,
  high: 1.75,
  items: weaponRows
    .filter(({ id }) => id >= first && id < first + 100)
    .map(({ name }, i) => ({ model: name, turn: i % 3 === 1 ? -70 : 20 })),
});

const ofCareer = (career: Career) => figures.filter((f) => f.career === career).map((f) => f.id);

/**
 * Functions, so that a sheet costs nothing until it is asked for.
 */
const sheets: Record<string, () => Grid> = {
  // Counting from 1 gives neighbours different weapons: the first hero's id is 10004 plus the
  // place of the career.
  heroes: () => ({ columns: 6, wide: 2.6, high: 3.5, items: heroes.map((f, i) => armed(f.id, i + 1)) }),
  'heroes-above': () => ({
    columns: 6,
    wide: 3,
    high: 3.4,
    tilt: 48,
    items: heroes.map((f, i) => ({ ...armed(f.id, i + 1, 'Move', 0.1), turn: 20 })),
  }),
  // What follows `armed` in an item overrides it; items without a `turn` get the one from `grid`.
  closeup: () => ({
    columns: 4,
    wide: 2.5,
    high: 2.9,
    items: [
      armed('Warrior_1', 19),
      { ...armed('Archer_2', 8, 'Atk_1', 0.46), turn: 50 },
      { ...armed('Wizard_3', 15), mood: 'happy' },
      { ...armed('Archer_5', 16), turn: 30 },
      { ...armed('Warrior_5', 12, 'Atk_1', 0.44), turn: 20 },
      { ...armed('Archer_4', 12, 'Atk_1', 0.46), turn: 100 },
      { ...armed('Wizard_2', 10), mood: 'hurt' },
      { ...armed('Wizard_1', 5), turn: 160 },
    ],
  }),
  bosses: () => ({ columns: 5, wide: 5.8, high: 6.6, items: ofCareer('Boss').map((model) => ({ model })) }),
  'bosses-above': () => ({
    columns: 5,
    wide: 6,
    high: 6.2,
    tilt: 48,
    items: ofCareer('Boss').map((model) => ({ model, turn: 20, motion: 'Move', phase: 0.1 })),
  }),
  // Two ghosts in six motions fill two rows of six, with both ghosts side by side in the same
  // motion.
  ghosts: () => ({
    columns: 6,
    wide: 3.8,
    high: 5,
    items: ['Stand', 'Move', 'Atk_1', 'Die', 'Victory', 'Down'].flatMap((motion) =>
      ghosts.map((f) => ({ model: f.id, motion, phase: 0.45 })),
    ),
  }),
  'motions-Warrior': () => motions('Warrior_1', weaponModel(10037)),
  'motions-Archer': () => motions('Archer_1', weaponModel(10038)),
  'motions-Wizard': () => motions('Wizard_1', weaponModel(10039)),
  'motions-GhostMini': () => motions('GhostMini'),
  'motions-GhostKing': () => motions('GhostKing', undefined, 1.8),
  'motions-Boss': () => motions('Boss_1', weaponModel(11004), 2.2),
  'motions-Boss_slime': () => motions('Boss_9', undefined, 2),
  'motions-Boss_beast': () => motions('Boss_7', undefined, 2),
  things: () => ({
    columns: 12,
    wide: 2.4,
    high: 2.8,
    width: 1800,
    items: Object.keys(things).map((model) => ({
      model,
      turn: 30,
      motion: model.startsWith('Box') ? 'open' : 'Idle',
      phase: 0.84,
    })),
  }),
  // Shows the same model in all cells, with another of its children named in `only`.
  equipment: () => ({
    columns: 6,
    wide: 1,
    high: 1.1,
    items: Object.keys(things.equip_4!.children!)
      .filter((name) => name !== 'Light')
      .map((only) => ({ model: 'equip_4', only })),
  }),
  // Takes the ids from 10001 to 10100, so the boss weapons from 11001 on stay out.
  weapons: () => weapons(10001, 15),
  'weapon-skins': () => weapons(30001, 15),
  'boss-weapons': () => weapons(11001, 7),
};

/** A fight as the game's own camera sees it on a phone. */
const battle = (): Shot => ({
  width: 750,
  height: 1334,
  fieldOfView: 30,
  camera: [0, 22.8, 20.1],
  target: [0, 22.8 - 20.1 * Math.tan((48 * Math.PI) / 180), 0],
  floor: true,
  items: [
    { ...armed('Warrior_1', 8, 'Atk_1', 0.44), at: [-0.3, 0, 2.6], turn: 165 },
    { ...armed('Archer_4', 11, 'Atk_1', 0.46), at: [-2.9, 0, 4.9], turn: 150 },
    { ...armed('Wizard_6', 14, 'Atk_3', 0.5), at: [2.9, 0, 4.6], turn: 215 },
    { ...armed('Warrior_4', 16, 'Atk_2', 0.44), at: [2.6, 0, 0], turn: 240 },
    {
      model: 'Boss_1',
      weapon: weaponModel(11004),
      motion: 'SlamReady',
      phase: 0.9,
      at: [0.2, 0, -3.4],
      turn: -4,
    },
    { model: 'GhostMini', at: [-3.2, 0, -0.4], turn: 40, mood: 'hurt' },
    { model: 'Box_Treasure', motion: 'Idle', at: [3.4, 0, -5.6], turn: -20 },
    { model: 'Box_Crate', motion: 'atk', phase: 0.3, at: [-3.3, 0, -6], turn: 15 },
    { model: 'coin', motion: 'Idle', at: [1.2, 0, 1], turn: 20 },
    { model: 'Shot_arrow_gold', motion: 'Idle', at: [-1.9, 1.2, 2.2], turn: 150 },
  ],
});

const asked = process.argv.slice(2);
const studio = await openStudio();
/**
 * The battle places its own camera and items, so it does not go through `grid`.
 */
const shots = {
  battle,
  ...Object.fromEntries(Object.entries(sheets).map(([name, make]) => [name, () => grid(make())])),
};
for (const [name, make] of Object.entries(shots)) {
  if (asked.length > 0 && !asked.includes(name)) continue;
  console.log(saveSheet(name, await studio.take(make())));
}
// Has to wait for the last shot, as they all share this studio.
await studio.close();
