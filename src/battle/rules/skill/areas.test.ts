/*
 * Checks by tables whom a sector and a band reach, mostly with pairs of places just inside and
 * just outside an edge.
 */
import { expect, test } from 'vitest';
import { Vector3 } from '../../../engine/core/maths';
import { ScaleCompent } from '../entity/components/scale-component';
import { FrontSectorInfo, RectRangeInfo } from './areas';

const ahead = new Vector3(0, 0, 1);
/** A place so far from the middle, that many degrees off the way ahead. */
const at = (distance: number, degrees: number) => {
  // Sine goes to x and cosine to z, so 0 degrees lies on the z axis, the way ahead.
  const angle = (degrees * Math.PI) / 180;
  return new Vector3(Math.sin(angle) * distance, 0, Math.cos(angle) * distance);
};

// An opening of 120 degrees leaves 60 to each side. A body of 0.6 is reached up to 3.6 units, so
// 3.5 is inside and 3.7 is not.
test.each([
  ['at its edge', 120, at(2, 60), 0, true],
  ['beside its edge, however big', 120, at(2, 61), 1, false],
  ['too far, but big enough to reach in', 120, at(3.5, 0), 0.6, true],
  ['too far', 360, at(3.7, 0), 0.6, false],
  ['behind a full circle’s middle', 360, at(2, 180), 0, true],
  ['exactly ahead of a sector without width', 0, at(2.7, 0), 0, true],
  ['where it begins', 0, at(0, 0), 0, true],
])('a sector of 3 units reaches who stands %s', (_, angle, place, r, isInside) => {
  const sector = new FrontSectorInfo();
  sector.SetData(new Vector3(), 3, ahead, angle);
  expect(sector.IsInRange(place, r)).toBe(isInside);
});

// Corners are round for a body of 0.5: 0.3 past both edges gives 0.18, within 0.25, but 0.4 gives
// 0.32.
test.each([
  ['within', 1.4, 10, true],
  ['beside it, but wide enough', 1.9, 10, true],
  ['beside it', 2.1, 10, false],
  ['just behind it', 0, -0.4, true],
  ['at its corner', 1.8, 20.3, true],
  ['past its corner', 1.9, 20.4, false],
])('a band 3 wide and 20 long reaches who stands %s', (_, x, z, isInside) => {
  const [line, band] = [new ScaleCompent(), new RectRangeInfo()];
  line.StartPoint = new Vector3();
  line.EndPoint = new Vector3(0, 0, 20);
  band.SetData(line, ahead, 1.5);
  expect(band.IsInRange(new Vector3(x, 0, z), 0.5)).toBe(isInside);
});
