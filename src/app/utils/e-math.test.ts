/*
 * Checks angles, interpolation and distances against known results. The table holds results
 * already computed while it is built, and one shared assertion compares them to four decimals.
 */
import { expect, test } from 'vitest';
import { Vector2, Vector3 } from '../../engine/core/maths';
import { EMath } from './e-math';

const { forward, up } = EMath;
const right = new Vector3(1, 0, 0);
const left = new Vector3(-1, 0, 0);
const toRight = new Vector2(1, 0);

// Some functions are expected to give 90.0066 where `TwoVectorAngle` gives 90, so they aren't
// interchangeable at this precision. `LerpAngle` may leave the circle: halfway from 350 to 10 is
// 360, not 0.
test.each<[string, number, number]>([
  ['signed angle to the right', EMath.AngleSigned(forward, right, up), 90.0066],
  ['signed angle to the left', EMath.AngleSigned(forward, left, up), -90.0066],
  ['angle of two vectors', EMath.TwoVectorAngle(forward, left), 90],
  ['the shorter way over 360', EMath.DeltaAngle(350, 10), 20],
  ['the shorter way back', EMath.DeltaAngle(10, 350), -20],
  ['half a turn', EMath.DeltaAngle(0, 180), 180],
  ['half of the shorter way', EMath.LerpAngle(350, 10, 0.5), 360],
  ['beyond the end', EMath.Lerp(2, 4, 3), 4],
  ['a step towards an angle', EMath.MoveTowardsAngle(350, 10, 5), 355],
  ['the last step towards an angle', EMath.MoveTowardsAngle(350, 10, 25), 10],
  ['a step down', EMath.MoveTowards(5, 1, 3), 2],
  ['a negative part of a turn', EMath.Repeat(-90, 360), 270],
  ['the angle of a direction', EMath.VecToAngle(toRight), 90.0066],
  ['a turned direction', EMath.VecRotate(toRight, 90).y, 1],
  ['the direction of an angle', EMath.AngleToDir(90).x, 1],
  ['between two directions', EMath.SignVecAngle(new Vector2(0.1, -1), new Vector2(-0.1, -1)), -11.3955],
  ['no direction at all', EMath.TwoVectorAngle(EMath.ZERO, up), Number.NaN],
])('%s', (_, angle, expected) => {
  // NaN is close to nothing, not even itself, so it needs its own matcher.
  if (Number.isNaN(expected)) expect(angle).toBeNaN();
  else expect(angle).toBeCloseTo(expected, 4);
});

// Outside the segment the nearest point is its end: 3 along and 4 aside give 5.
test.each([
  ['beside the line', [5, 0, 3], 3],
  ['before its start', [-3, 0, 4], 5],
  ['beyond its end', [13, 0, 4], 5],
])('distance of a point %s', (_, [x, y, z], expected) => {
  const distance = EMath.GetPointToLintDistance(EMath.ZERO, new Vector3(10, 0, 0), new Vector3(x, y, z));
  expect(distance).toBeCloseTo(expected);
});

test('distance to a line without length', () => {
  // Start and end coincide, so the distance is the one to that single point, not NaN.
  expect(EMath.GetPointToLintDistance(up, up, EMath.ZERO)).toBe(1);
});
