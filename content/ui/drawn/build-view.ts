/** Draws a corner of the arena as a small model, as it stands in the game. */
import { Matrix4, Vector3 } from '../../../src/engine/core/maths';
import type { Build } from '../../job';
import { radians } from '../../map/blocks';
import { courtyard } from '../../map/places/courtyard';
import type { Spot } from '../../map/plan';
import { modelOf } from '../../map/shapes';
import { linear } from '../../model/paint';
import { outlined, portrait } from '../../model/portrait';
import { type Mesh, merge } from '../../model/skin';
import { toImage } from '../../pixels';
import { moved } from './model';

export interface ViewRow {
  name: string;
  /** Its middle. */
  at: Spot;
  /** Colour of the ground. */
  ground: string;
}

/**
 * Radius of the ground and also the limit for picking things. Only a thing's middle is measured,
 * so a wide one near the rim may stand out over it.
 */
const reach = 4.9;

const build: Build = async ({ name, at, ground, size }: ViewRow & { size: number }, out) => {
  const model = merge([disc(ground), ...thingsAround(at)]);
  const picture = await portrait(model, size, { turn: 180, tilt: 24 });
  out.write(`meta/icons/view/${name}.png`, await toImage(outlined(picture, 4)).png().toBuffer());
};
export default build;

const thingsAround = ([atX, atZ]: Spot): Mesh[] =>
  courtyard.things
    .filter(([, x, z]) => Math.hypot(x - atX, z - atZ) < reach)
    .map(([thing, x, z, turn = 0, size = 1, height = 0]) => {
      // `makeRotationY` resets the whole matrix, so the position has to be set after it. Taking
      // `at` away brings the chosen spot to the middle of the disc.
      const place = new Matrix4().makeRotationY(radians(turn + 180)).scale(new Vector3().setScalar(size));
      place.setPosition(x - atX, height, z - atZ);
      const model = modelOf(thing);
      // `moved` gives new positions and normals; colours and index stay the model's own.
      return { ...model, ...moved(model, () => place) };
    });

/** The piece of land on which all stands. */
function disc(colour: string): Mesh {
  const corners = 48;
  const [top, side] = [linear(colour), linear('#4a3a86')];
  const rim = (y: number, r: number) =>
    Array.from({ length: corners }, (_, i) => {
      const angle = (i / corners) * Math.PI * 2;
      return [Math.cos(angle) * r, y, Math.sin(angle) * r] as const;
    });
  // Point 0 is the middle, 1 to 48 the rim of the top, 49 to 96 the same rim again for the side,
  // 97 to 144 the narrower lower rim. The rim is there twice because top and side need different
  // normals and colours at the same place.
  const points = [[0, 0, 0] as const, ...rim(0, reach), ...rim(0, reach), ...rim(-1.1, reach * 0.9)];
  const normals = [...Array.from({ length: corners + 1 }, () => [0, 1, 0]), ...[...rim(0, 1), ...rim(0, 1)]];
  const index = Array.from({ length: corners }, (_, i) => {
    // The last corner joins the first again: for i = 47, next is 0.
    const next = (i + 1) % corners;
    const [upper, lower] = [1 + corners, 1 + corners * 2];
    // One triangle of the top and two of the side. Their order makes them face up and outwards;
    // the underside has none.
    return [0, 1 + next, 1 + i, upper + i, upper + next, lower + i, lower + i, upper + next, lower + next];
  });
  return {
    position: Float32Array.from(points.flat()),
    normal: Float32Array.from(normals.flat()),
    colour: Float32Array.from(points.flatMap((_, i) => [...(i <= corners ? top : side), 1])),
    index: Uint32Array.from(index.flat()),
  };
}
