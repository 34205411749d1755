/** Draws a corner of a battle's map as a small model, as it stands in the game. */
import type { Build } from '../job';
import { polar } from '../map/blocks';
import { courtyard } from '../map/places/courtyard';
import type { Row } from '../map/plan';
import { modelOf, scatterOf } from '../map/shapes';
import { linear } from '../model/paint';
import { outlined, portrait } from '../model/portrait';
import { type Mesh, merge } from '../model/skin';

/**
 * Radius of the corner in map units, both for choosing things and for the ground below them. Only
 * the middle of a thing is measured, so a wide one may stand over the rim.
 */
const reach = 4.9;
/** Middles of scenes in the arena, and the colour of their ground. */
const views = {
  pumpkins: { at: polar(17.6, 22.5), ground: '#5fa08a' },
  graveyard: { at: polar(17.6, 157.5), ground: '#6d78b8' },
  ruins: { at: polar(36, 101.25), ground: '#8a6aa8' },
} as const;

/**
 * Takes the things near the chosen middle, shifts them so that it lies at zero, sets a copy of
 * each model in its place and joins all with the ground into one mesh for the portrait.
 */
const build: Build = async ({ name, size }: { name: keyof typeof views; size: number }, out) => {
  const { at, ground } = views[name];
  const near = courtyard.things.filter(([, x, z]) => Math.hypot(x - at[0], z - at[1]) < reach);
  // `scatterOf` gives the places of a thing as one flat list, five numbers for each: a list of 10
  // means two copies.
  const things = [...scatterOf(near.map((row) => moved(row, at)))].flatMap(([thing, places]) =>
    Array.from({ length: places.length / 5 }, (_, i) =>
      placed(modelOf(thing), places.slice(i * 5, i * 5 + 5)),
    ),
  );
  const model = merge([disc(ground), ...things]);
  out.write(
    `meta/icons/view/${name}.png`,
    await outlined(await portrait(model, size, { turn: 180, tilt: 24 }), 4),
  );
};
export default build;

/**
 * Makes a new row, since the courtyard's own is shared; what follows x and z goes along unchanged.
 */
const moved = ([thing, x, z, ...more]: Row, [atX, atZ]: readonly [number, number]): Row => [
  thing,
  x - atX,
  z - atZ,
  ...more,
];

/**
 * The five numbers are x, y, z, turn in radians, and size. Colours and index are handed on, not
 * copied, so all copies of a model share them.
 */
function placed({ position, normal, colour, index }: Mesh, place: readonly number[]): Mesh {
  const [x, y, z, turn, size] = place as [number, number, number, number, number];
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const turned = (values: Float32Array, scale: number, [dx, dy, dz]: readonly [number, number, number]) =>
    Float32Array.from(values, (value, i) => {
      // Start of the point to which the value belongs: for `i` = 5 it is 3, so x is read at 3 and
      // z at 5. Both come from the old list, as each needs the other unturned. A quarter turn
      // takes (1, 0, 0) to (0, 0, -1).
      const first = i - (i % 3);
      const [a, c] = [values[first]!, values[first + 2]!];
      if (i % 3 === 1) return value * scale + dy;
      return i % 3 === 0 ? (a * cos + c * sin) * scale + dx : (c * cos - a * sin) * scale + dz;
    });
  // Normals are only turned: a shift or a size would spoil their direction or length.
  return { position: turned(position, size, [x, y, z]), normal: turned(normal, 1, [0, 0, 0]), colour, index };
}

/** The piece of land on which all stands. */
function disc(colour: string): Mesh {
  const corners = 48;
  const [top, side] = [linear(colour), linear('#4a3a86')];
  const rim = (y: number, r: number) =>
    Array.from({ length: corners }, (_, i) => {
      const angle = (i / corners) * Math.PI * 2;
      return [Math.cos(angle) * r, y, Math.sin(angle) * r] as const;
    });
  // 145 points: the middle, then three rings of 48. The top ring is there twice, because its
  // points need normals upwards for the surface and outwards for the side; shared points would
  // blur the edge.
  const points = [[0, 0, 0] as const, ...rim(0, reach), ...rim(0, reach), ...rim(-1.1, reach * 0.9)];
  const normals = [...Array.from({ length: corners + 1 }, () => [0, 1, 0]), ...[...rim(0, 1), ...rim(0, 1)]];
  const index = Array.from({ length: corners }, (_, i) => {
    // Closes the ring: after corner 47 comes 0 again.
    const next = (i + 1) % corners;
    const [upper, lower] = [1 + corners, 1 + corners * 2];
    // One triangle of the top and two of the side. The order of corners decides which way a face
    // looks, here up and outwards.
    return [0, 1 + next, 1 + i, upper + i, upper + next, lower + i, lower + i, upper + next, lower + next];
  });
  return {
    position: Float32Array.from(points.flat()),
    normal: Float32Array.from(normals.flat()),
    colour: Float32Array.from(points.flatMap((_, i) => [...(i <= corners ? top : side), 1])),
    index: Uint32Array.from(index.flat()),
  };
}
