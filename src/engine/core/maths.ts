// Vectors, turns and matrices, the same that 3D nodes use. These files draw nothing, so the battle's logic may use them.
import type { Vector3 } from 'three/src/math/Vector3.js';

export { Euler } from 'three/src/math/Euler.js';
export { MathUtils } from 'three/src/math/MathUtils.js';
export { Matrix4 } from 'three/src/math/Matrix4.js';
export { Quaternion } from 'three/src/math/Quaternion.js';
export { Vector2 } from 'three/src/math/Vector2.js';
export { Vector3 } from 'three/src/math/Vector3.js';
export { Vector4 } from 'three/src/math/Vector4.js';

/** A place, whatever holds it. */
export interface Point {
  x: number;
  y: number;
  z: number;
}

/** A vector that only its owner may change: whoever wants to reckon with it copies it. */
export type ReadonlyVector3 = Readonly<Point> &
  Pick<
    Vector3,
    | 'angleTo'
    | 'clone'
    | 'distanceTo'
    | 'distanceToSquared'
    | 'dot'
    | 'equals'
    | 'length'
    | 'lengthSq'
    | 'toArray'
  >;
