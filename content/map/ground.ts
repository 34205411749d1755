/** The ground of a map as one mesh. Its corners hold light, shade and how much of it is paved. */
import { linear } from '../model/paint';
import type { Mesh } from '../model/skin';
import { type Block, roomAround } from './blocks';
import type { PlacedLamp } from './lamps';
import type { Ground } from './plan';

/**
 * Lays a square grid from -reach to reach and keeps the squares whose middle the ground holds. A
 * corner is made when first needed and then shared. With reach 60 and step 1.25 there are 96
 * squares a side.
 */
export function groundMesh(ground: Ground, blocks: readonly Block[], lamps: readonly PlacedLamp[]): Mesh {
  const { reach, step, holds = () => true } = ground;
  const count = Math.round((reach * 2) / step);
  const position: number[] = [];
  const colour: number[] = [];
  const index: number[] = [];
  const corners = new Map<number, number>();
  // The tint is worked out once per lamp, as lightAt runs for each corner.
  const lights = lamps.map((lamp) => ({ ...lamp, tint: linear(lamp.colour) }));
  const corner = (column: number, row: number) => {
    // A row has one corner more than squares. With `count` alone, the last corner of a row would
    // share its key with the first of the next.
    const key = row * (count + 1) + column;
    const known = corners.get(key);
    if (known !== undefined) return known;
    const [x, z] = [column * step - reach, row * step - reach];
    corners.set(key, position.length / 3);
    position.push(x, 0, z);
    colour.push(...lightAt(ground, blocks, lights, x, z), ground.paved(x, z));
    return position.length / 3 - 1;
  };
  for (let row = 0; row < count; row++)
    for (let column = 0; column < count; column++) {
      if (!holds((column + 0.5) * step - reach, (row + 0.5) * step - reach)) continue;
      const [a, b] = [corner(column, row), corner(column + 1, row)];
      const [c, d] = [corner(column, row + 1), corner(column + 1, row + 1)];
      // Both triangles run counter-clockwise seen from above, matching the upward normals.
      index.push(a, c, b, b, c, d);
    }
  return {
    position: Float32Array.from(position),
    normal: Float32Array.from({ length: position.length }, (_, i) => (i % 3 === 1 ? 1 : 0)),
    colour: Float32Array.from(colour),
    index: Uint32Array.from(index),
  };
}

type Light = PlacedLamp & { tint: readonly [number, number, number] };

/** The night's light, darker beside what stands there and warmer below lamps. */
function lightAt(
  ground: Ground,
  blocks: readonly Block[],
  lamps: readonly Light[],
  x: number,
  z: number,
): number[] {
  // Half the light is left at a block's edge, about 0.9 at one unit away. The lower limit of 0
  // keeps places inside a block from getting darker than half.
  const shade = 1 - 0.5 * Math.exp(-Math.max(0, roomAround(blocks, x, z)) * 1.6);
  const light = ground.light(x, z).map((value) => value * shade);
  for (const { at, size, tint } of lamps) {
    // A lamp reaches 1.5 times its size. At half that way its tint is added with strength 0.2,
    // after the shade, so blocks do not dim it.
    const part = Math.hypot(at[0] - x, at[2] - z) / (size * 1.5);
    if (part >= 1) continue;
    const strength = (1 - part) ** 2 * 0.8;
    for (let i = 0; i < 3; i++) light[i] = Math.min(1, light[i]! + tint[i]! * strength);
  }
  return light;
}
