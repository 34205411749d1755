/** What covers bosses who wear no clothes: crust, fungus, rock. */
import { type Paint, run, tone } from '../paint';
import type { Rig } from '../rig';
import { ball, both, box, common, hoop, join, move, type Solid, size, swell, turn, type V3 } from '../solid';
import { heap } from './bodies';
import { arms, type Cloth } from './limbs';
import type { Shape } from './shape';

/**
 * `around` counts the cells in a full circle; `high` is the height of one row in the units of the
 * model.
 */
const cells = { around: 8, high: 0.24 };

/** Lines along which the surface of a heap has burst, as seen by someone who walks around it. */
function cracks(solid: Solid, wide: number): Solid {
  // Scatters cell centres between 0.2 and 0.8 of a cell. The same cell gets the same value on
  // every call, which `d` relies on, and the remainder makes column 8 equal column 0, so the
  // pattern closes behind the back.
  const luck = (row: number, column: number) => {
    const value = Math.sin(row * 127.1 + (column % cells.around) * 311.7) * 43758.5;
    return 0.2 + 0.6 * (value - Math.floor(value));
  };
  return {
    ...swell(solid, 0.014),
    d(x, y, z) {
      const off = solid.d(x, y, z);
      // A thin shell around the surface, from 0.02 below it to 0.014 above.
      const skin = Math.max(off - 0.014, -off - 0.02);
      // The final result is never less than `skin`, so the search through the cells can be skipped
      // out here.
      if (skin > wide) return skin;
      const far = Math.hypot(x, z);
      const across = ((Math.atan2(x, z) / Math.PI + 1) / 2) * cells.around;
      // Rows count outwards as well as down, so the pattern carries on over the top of the heap.
      const down = (far - y) / cells.high + 9;
      // a cell's width at this distance, in units of its height
      const stretch = (far * Math.PI * 2) / cells.around / cells.high;
      let [nearest, second] = [99, 99];
      for (let row = Math.floor(down) - 1; row <= down + 1; row++)
        for (let column = Math.floor(across) - 1; column <= across + 1; column++) {
          // Column -1 has to become 7 before the remainder is taken, because -1 % 8 is -1 in
          // JavaScript.
          const turned = column + cells.around;
          const aside = (column + luck(row, turned) - across) * stretch;
          const away = Math.hypot(aside, row + luck(row + 50, turned) - down);
          if (away < nearest) [nearest, second] = [away, nearest];
          else second = Math.min(second, away);
        }
      // On the border between two cells both centres are equally far, so the difference is 0 and
      // the crack is deepest. The difference grows by up to 2 per unit walked, hence the halving;
      // a crack is thus about `wide` across.
      return Math.max(skin, ((second - nearest) * cells.high - wide) / 2);
    },
  };
}

/**
 * Thirteen directions of length 1, spread evenly by height from 0.92 down to -0.92. Each is turned
 * 2.4 radians, close to the golden angle, from the last, so that they don't line up.
 */
const facets = Array.from({ length: 13 }, (_, i): V3 => {
  const y = 1 - (i + 0.5) / 6.5;
  const wide = Math.sqrt(1 - y * y);
  return [Math.cos(i * 2.4 + 0.4) * wide, y, Math.sin(i * 2.4 + 0.4) * wide];
});

/** A ball with flat sides. */
const boulder = (at: V3, reach: V3): Solid => {
  const round = ball([0, 0, 0], 1);
  const hewn: Solid = {
    ...round,
    // Each plane lies 0.84 from the centre and takes a cap off the ball. The largest distance
    // wins, which keeps only what is inside the ball and behind all planes.
    d: (x, y, z) =>
      facets.reduce((d, [a, b, c]) => Math.max(d, a * x + b * y + c * z - 0.84), round.d(x, y, z)),
  };
  return move(size(hewn, reach), at);
};

/** A ring with three rays, upright and deep enough to lie on a chest of any shape. */
const rune = join(
  0,
  turn(hoop([0.1, 0.14], [-0.3, 0.3]), [90, 0, 0]),
  ...[0, 120, 240].map((angle) => turn(box([0, 0.16, 0], [0.02, 0.07, 0.3], 0.005), [0, 0, angle])),
);

const body = ['Chest', 'Hips', 'LegL', 'LegR'];

/**
 * `crust` and `stem` use `heap(r)` only to follow its surface; the shapes they return are what
 * lies on it, not the heap itself.
 */
export const wild = {
  /** Cooled lava that bursts over the embers below. */
  crust: (r) => [
    {
      solid: cracks(heap(r), 0.045),
      colour: ['#ff9a2a', '#ff4a1f'],
      bones: body,
      triangles: 2400,
      voxel: 0.018,
      glow: 1,
    },
  ],
  /** A frill below the cap and spots down to the roots. */
  stem: (r, c) => {
    const w = r.build.wide;
    const stalk = heap(r);
    const frill = (y: number, wide: number, colour: Paint): Shape => ({
      solid: {
        lo: [-wide - 0.1, y - 0.16, -wide - 0.1],
        hi: [wide + 0.1, y + 0.1, wide + 0.1],
        d(x, h, z) {
          const around = Math.atan2(x, z);
          const far = Math.hypot(x, z);
          // The frill sinks by 0.1 towards its rim, where nine waves add up to 0.02 either way.
          // Its lowest point, 0.12 + 0.022 below `y`, stays within the bound of 0.16.
          const hang = y - (far / wide) ** 2 * 0.1 + Math.cos(around * 9) * 0.02 * (far / wide);
          return Math.max(Math.abs(h - hang) - 0.022, far - wide) * 0.8;
        },
      },
      colour,
      bones: ['Chest'],
      triangles: 420,
    });
    // Centres circle the stalk at heights from 0.16 to 0.5: spot 1 sits at 0.37, spot 2 at 0.24.
    // Only the part within 0.014 of the stalk's surface shows, so the balls become flat patches.
    const spots = Array.from({ length: 13 }, (_, i) => {
      const angle = i * 2.4;
      const down = 0.16 + 0.34 * ((i * 0.618) % 1);
      return ball([Math.sin(angle) * 0.42 * w, down, Math.cos(angle) * 0.4 * w], 0.1 + 0.05 * (i % 3));
    });
    return [
      frill(r.neck + 0.02, 0.33 * w, run('#fff0dc', 0.2)),
      {
        solid: common(swell(stalk, 0.014), join(0, ...spots)),
        colour: run(c.trim, 0.3),
        bones: body,
        triangles: 900,
      },
    ];
  },
  /** Boulders that runes hold together, mossy where rain falls. */
  rock: (r, c) => {
    const w = r.build.wide;
    const [sx, sy] = r.shoulder;
    const [hx, hy, hz] = r.hand;
    // Used twice: as a stone, and swollen by 0.02 to trim the deep rune to a thin relief that
    // follows the flat sides.
    const chest = boulder([0, r.neck - 0.12, 0], [0.31 * w, 0.26, 0.21 * w]);
    const shoulder = boulder([sx + 0.1, sy + 0.08, 0], [0.27, 0.23, 0.26]);
    const elbow = boulder([(sx + hx) / 2 + 0.05, (sy + hy) / 2 + 0.02, 0.03], [0.16, 0.16, 0.17]);
    const fist = boulder([hx + 0.05, hy - 0.03, hz + 0.04], [0.24, 0.23, 0.24]);
    const stone = (solid: Solid, bones: string[], triangles: number, light = 1): Shape => ({
      solid,
      colour: run(tone(c.second, light), 0.35),
      bones,
      triangles,
    });
    return [
      arms(r, tone(c.trim, 0.8), 0.06),
      stone(chest, ['Chest', 'Hips'], 320, 0.9),
      stone(boulder([0, r.hip + 0.02, 0], [0.2 * w, 0.15, 0.16 * w]), ['Hips'], 200, 0.75),
      stone(both(shoulder), ['ArmL', 'ArmR'], 320, 1.05),
      stone(both(elbow), ['ArmL', 'ArmR'], 240, 0.85),
      stone(both(fist), ['HandL', 'HandR'], 360),
      {
        solid: both(
          join(
            0.08,
            ball([sx + 0.08, sy + 0.25, 0], [0.22, 0.08, 0.21]),
            ball([sx + 0.24, sy + 0.16, 0.1], [0.12, 0.11, 0.13]),
            ball([sx + 0.06, sy + 0.2, 0.18], [0.12, 0.09, 0.08]),
          ),
        ),
        colour: ['#3f8f4a', '#9be05a'],
        bones: ['ArmL', 'ArmR'],
        triangles: 360,
      },
      {
        solid: common(swell(chest, 0.02), move(rune, [0, r.neck - 0.13, 0.2 * w])),
        colour: c.trim,
        bones: ['Chest'],
        triangles: 420,
        voxel: 0.016,
        glow: 1,
      },
    ];
  },
} satisfies Record<string, (r: Rig, c: Cloth) => Shape[]>;
