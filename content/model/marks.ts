/** Flat marks on the ground below somebody. */
import { linear } from './paint';
import type { Mesh } from './skin';

type Corner = readonly [x: number, z: number, alpha: number];

/** A fan of triangles that looks up. */
function flat(middle: Corner, rim: readonly Corner[], colour: string, height: number): Mesh {
  const corners = [middle, ...rim];
  const light = linear(colour);
  return {
    position: Float32Array.from(corners.flatMap(([x, z]) => [x, height, z])),
    normal: Float32Array.from(corners.flatMap(() => [0, 1, 0])),
    colour: Float32Array.from(corners.flatMap(([, , alpha]) => [...light, alpha])),
    joints: new Uint16Array(corners.length * 4),
    weights: new Float32Array(corners.length * 4),
    index: Uint32Array.from(rim.flatMap((_, i) => [0, i + 1, ((i + 1) % rim.length) + 1])),
  };
}

/** A soft round shadow. */
export function shadow(radius: number): Mesh {
  const rim = Array.from({ length: 20 }, (_, i): Corner => {
    const angle = (i / 20) * Math.PI * 2;
    return [Math.sin(angle) * radius, Math.cos(angle) * radius, 0];
  });
  return flat([0, 0, 0.6], rim, '#2a1650', 0.02);
}

/** A small arrow that shows where the player looks. */
export const marker = (): Mesh =>
  flat(
    [0, 1.15, 1],
    [
      [0, 1.5, 1],
      [0.26, 1.02, 1],
      [0, 1.12, 1],
      [-0.26, 1.02, 1],
    ],
    '#ffd84a',
    0.03,
  );

/** Part of a disc towards +z; its rim is stronger than its middle. */
export function fan(degrees: number, colour: string, alpha: readonly [middle: number, rim: number]): Mesh {
  const steps = 18;
  const rim = Array.from({ length: steps + 1 }, (_, i): Corner => {
    const angle = ((i / steps - 0.5) * degrees * Math.PI) / 180;
    return [Math.sin(angle), Math.cos(angle), alpha[1]];
  });
  const mesh = flat([0, 0, alpha[0]], rim, colour, 0.03);
  // the last triangle would close the fan to a disc
  return { ...mesh, index: mesh.index.slice(0, -3) };
}

/** A band from the origin to z = 1, one unit wide. */
export const band = (colour: string, alpha: readonly [middle: number, rim: number]): Mesh =>
  flat(
    [0, 0.5, alpha[0]],
    [
      [-0.5, 0, alpha[1]],
      [-0.5, 1, alpha[1]],
      [0.5, 1, alpha[1]],
      [0.5, 0, alpha[1]],
    ],
    colour,
    0.03,
  );
