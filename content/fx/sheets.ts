/**
 * Contact sheets of all effects and of what is shot or cast in `.cache/sheets/`, seen as in a battle, at three moments each:
 * `npx tsx content/fx/sheets.ts [part of a name…]`. Build effects and models first.
 */
import type { Layer, Range } from '../../src/engine/scene/emitter';
import type { Item, Shot } from '../../tools/models';
import { openStudio } from '../model/studio';
import { things } from '../model/things';
import { saveSheet } from '../store';
import { effects } from './effects';

/**
 * Shares of the whole length, not seconds: an effect of 2 s is shown at 0.3, 0.8 and 1.4 s.
 */
const moments = [0.15, 0.4, 0.7];
const columns = 3;
const rows = 4;
const cell = { wide: 5, high: 7.4 };
const tilt = (48 * Math.PI) / 180;
const far = 220;

const most = (range: Range) => (typeof range === 'number' ? range : range[1]);
/**
 * The layer that ends last decides. With `over` 0.6 and `life` [0.4, 0.55] a layer counts as 1.15
 * s.
 */
const secondsOf = (layers: readonly Layer[]) =>
  Math.max(...layers.map(({ life, over = 0, delay = 0 }) => delay + over + most(life)));

/** Big effects are shown smaller, so that all fit their cells. */
function scaleOf(name: string): number {
  // The first match wins: a name with both "boss" and "ring" gets 0.36.
  if (/boss|seal|eye$/.test(name)) return 0.36;
  return /nova|quake|whirl|cone|crimson|field|ring|rain|bramble/.test(name) ? 0.6 : 1;
}

/**
 * Lays out up to 12 names, three cells each, on 45 by 29.6 units. Depth is divided by sin(tilt)
 * because the slanted view shortens the ground by that factor; without it the rows would be closer
 * together than their cells.
 */
function picture(names: readonly string[]): Shot {
  const wide = columns * moments.length * cell.wide;
  const high = rows * cell.high;
  const items = names.flatMap((name, i) => {
    const scale = scaleOf(name);
    return moments.flatMap((moment, m): Item[] => {
      const at = [
        ((i % columns) * moments.length + m + 0.5) * cell.wide - wide / 2,
        0,
        ((Math.floor(i / columns) + 0.62) * cell.high - high / 2) / Math.sin(tilt),
      ] as const;
      // what flies would hide behind somebody
      const aside = name.startsWith('Shot_') ? 1.1 : 0;
      return [
        { model: 'Warrior_1', at: [at[0] - aside, 0, at[2]], turn: 180, scale },
        {
          model: name,
          at: [at[0] + aside, 0, at[2]],
          turn: 180,
          scale,
          time: moment * (name in effects ? secondsOf(effects[name]!) : 1.2),
          motion: 'Idle',
          phase: moment,
        },
      ];
    });
  });
  const width = 2000;
  // From 220 units away about 7.7 degrees cover the height of 29.6, so the edges are seen at
  // nearly the same slant as the middle.
  return {
    width,
    height: Math.round((width * high) / wide),
    fieldOfView: (2 * Math.atan(high / 2 / far) * 180) / Math.PI,
    camera: [0, far * Math.sin(tilt), far * Math.cos(tilt)],
    target: [0, 0, 0],
    line: 1,
    floor: true,
    items,
  };
}

const asked = process.argv.slice(2);
const shots = Object.keys(things).filter((name) => name.startsWith('Shot_'));
/**
 * Without arguments all names pass; otherwise one matching part is enough, and case counts.
 */
const names = [...Object.keys(effects), ...shots].filter(
  (name) => asked.length === 0 || asked.some((part) => name.includes(part)),
);
const studio = await openStudio();
// 25 names give `i` 0, 12 and 24, hence sheets 1, 2 and 3.
for (let i = 0; i < names.length; i += columns * rows) {
  const shown = names.slice(i, i + columns * rows);
  const file = saveSheet(`effects-${i / (columns * rows) + 1}`, await studio.take(picture(shown)));
  console.log(`${file}: ${shown.join(', ')}`);
}
await studio.close();
