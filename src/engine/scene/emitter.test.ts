import { Matrix4, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { Emitter, type Layer } from './emitter';
import type { Quads } from './quads';

const facing = { right: new Vector3(1, 0, 0), up: new Vector3(0, 1, 0), place: new Vector3(0, 0, 100) };

/** Where the particles are after some seconds. */
function placesAt(seconds: number, row: Partial<Layer>): Vector3[] {
  const places: Vector3[] = [];
  // The middle is cloned, so that a vector used again for the next particle could not change the
  // places already noted.
  const quads = { add: (_: number, middle: Vector3) => places.push(middle.clone()) };
  const emitter = new Emitter([{ sprite: 'glow', count: 8, life: 1, size: 1, colour: '#ffffff', ...row }]);
  emitter.advance(seconds);
  emitter.draw(quads as unknown as Quads, new Matrix4(), facing);
  return places;
}

/**
 * Measured from +X towards +Z, brought into 0 to 359 and sorted, so that the order of drawing does
 * not count.
 */
const angles = (places: Vector3[]) =>
  places.map(({ x, z }) => Math.round((Math.atan2(z, x) * 180) / Math.PI + 360) % 360).sort((a, b) => a - b);

test('particles of an even ring stand at even distances', () => {
  const places = placesAt(0, { ring: true, even: true, radius: 2 });
  expect(angles(places)).toEqual([0, 45, 90, 135, 180, 225, 270, 315]);
  for (const place of places) expect(place.length()).toBeCloseTo(2);
});

// Half a second at 60 degrees turns the pair by 30. A positive turn about Y leads from +X towards
// -Z, so 0 and 180 become 330 and 150.
test('an orbit turns them about the upright axis', () => {
  expect(angles(placesAt(0.5, { count: 2, ring: true, even: true, radius: 1, orbit: 60 }))).toEqual([
    150, 330,
  ]);
});

test('a disc is flat and filled', () => {
  const places = placesAt(0, { count: 200, disc: true, radius: 3 });
  const reaches = places.map((place) => place.length());
  expect(Math.max(...places.map(({ y }) => Math.abs(y)))).toBeCloseTo(0);
  expect(Math.max(...reaches)).toBeLessThanOrEqual(3);
  // Half the radius holds a quarter of the area, about 50 of 200 if spread evenly. The low bound
  // leaves room for chance but rules out a mere ring.
  expect(reaches.filter((reach) => reach < 1.5).length).toBeGreaterThan(20);
});

test.each([
  ['ends with its last particle', {}, 0],
  ['goes on when it loops', { loop: true }, 8],
])('an effect %s', (_, row, left) => expect(placesAt(1.5, row)).toHaveLength(left));

test('what is in front comes nearer to the camera', () => {
  expect(placesAt(0, { count: 1, front: 4 })[0]!.z).toBeCloseTo(4);
});

test('a mark that warns is red for those whom it endangers, and some show to nobody else', () => {
  const emitter = new Emitter([
    { sprite: 'ring', count: 1, life: 1, size: 1, colour: '#0000ff', warns: true },
    { sprite: 'puff', count: 1, life: 1, size: 1, colour: '#0000ff' },
    { sprite: 'ring', count: 1, life: 1, size: 1, colour: '#0000ff', onlyInDanger: true },
  ]);
  const colours = (isDanger: boolean) => {
    const seen: string[] = [];
    const add = (...[, , , , [red, , blue]]: Parameters<Quads['add']>) =>
      seen.push(red > blue ? 'red' : 'blue');
    // `isDanger` is read while drawing, so the same emitter can be drawn for both sides without a
    // restart.
    Object.assign(emitter, { isDanger }).draw({ add } as unknown as Quads, new Matrix4(), facing);
    return seen;
  };
  expect([colours(true), colours(false)]).toEqual([
    ['red', 'blue', 'blue'],
    ['blue', 'blue'],
  ]);
});
