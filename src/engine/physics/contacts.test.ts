/*
 * Checks who is told of whom, and what a ray meets, in small worlds of bodies placed by hand. Each
 * test builds a new world, adds bodies that are already in place and compares the names that were
 * noted or the hit that came back. Whether a contact is new or old takes at least two steps to
 * show, since a step can only look back at the one before it. Rays are cast without a step, as
 * they read the present places of the bodies.
 */
import { describe, expect, test } from 'vitest';
import { Body, type Shape } from './body';
import { Contacts } from './contacts';

const ball = (radius: number): Shape => ({ radius });
const pillar = (radius: number): Shape => ({ radius, height: 2 });
const box = (x: number, y: number, z: number): Shape => ({ half: [x, y, z] });

/** A world in which everyone's contacts are noted as "who-whom". */
function world() {
  const contacts = new Contacts<string>();
  const told: string[] = [];
  const add = (name: string, shape: Shape, x = 0, y = 0, z = 0, yaw = 0) => {
    const body = new Body(name, shape);
    // The one who is told comes first, so a meeting that both hear of leaves two lines.
    body.onEnter = (other) => told.push(`${name}-${other.owner}`);
    body.place(x, y, z, yaw);
    contacts.add(body);
    return body;
  };
  const step = () => {
    told.length = 0;
    contacts.step();
    // A copy, because the next step empties the list itself; sorted, because the order of telling
    // is not compared here.
    return [...told].sort();
  };
  return { contacts, add, step, told };
}

describe('contacts', () => {
  test('a body created on top of another touches it, once', () => {
    const { add, step } = world();
    add('hero', ball(0.6));
    add('bullet', ball(0.2), 0.3);
    expect(step()).toEqual(['bullet-hero', 'hero-bullet']);
    expect(step()).toEqual([]);
  });

  test('coming back is a new contact, whoever stands to the left', () => {
    const { add, step } = world();
    add('hero', ball(0.6));
    const prop = add('prop', ball(0.5), 1);
    expect(step()).toHaveLength(2);
    // The two change places in the order along x, yet a touch is remembered with the body of the
    // lower id, so this is still the old contact.
    prop.place(-1, 0, 0);
    expect(step()).toEqual([]);
    prop.place(-3, 0, 0);
    expect(step()).toEqual([]);
    // At the step before they were 3 apart, more than 0.6 + 0.5, so no touch was noted for it and
    // this one is new.
    prop.place(-1, 0, 0);
    expect(step()).toHaveLength(2);
  });

  test('switched off and on again within a step, it touches anew', () => {
    const { contacts, add, step } = world();
    const box1 = add('box', box(1, 1, 1));
    add('bullet', ball(0.2));
    expect(step()).toHaveLength(2);
    // Removing empties the box's list of touches and adding lets it count from the next step only,
    // so the first touch is forgotten.
    contacts.remove(box1);
    contacts.add(box1);
    expect(step()).toHaveLength(2);
    contacts.remove(box1);
    expect(step()).toEqual([]);
  });

  test('a bullet that dies at the first of two heroes never touches the second', () => {
    const { contacts, add, step, told } = world();
    const bullet = add('bullet', ball(0.1), -3);
    add('far', ball(0.6), 1.5);
    add('near', ball(0.6), 0);
    step();
    // Replaces the handler set by add. On its way of 6 the bullet meets near at x = -0.7, after
    // 0.38 of the step, and far at x = 0.8, after 0.63.
    bullet.onEnter = (hero) => {
      told.push(`hit ${hero.owner}`);
      contacts.remove(bullet);
    };
    bullet.place(3, 0, 0);
    // What near itself hears is left out of the comparison; a line from far would make it fail.
    expect(step().filter((line) => !line.startsWith('near'))).toEqual(['hit near']);
  });

  test.each([
    ['a fast bullet does not jump over a hero', ball(0.6), 3, true],
    ['nor over a pillar', pillar(0.6), 3, true],
    ['nor over a thin wall', box(0.05, 1, 4), 3, true],
    ['one that was put elsewhere touches nothing on the way', ball(0.6), 30, false],
  ])('%s', (_, shape, to, isTouched) => {
    const { add, step } = world();
    add('target', shape);
    const bullet = add('bullet', ball(0.1), -3);
    // A new body has no way behind it, so this step makes -3 the start. The way of 6 to x = 3 is
    // then followed, while 33 to x = 30 exceeds the longest step of 8.
    step();
    bullet.place(to, 0, 0);
    expect(step().length > 0).toBe(isTouched);
  });

  // An eighth of a turn. A box of half size 1 then reaches 1.41 along x, and 1 + 1.41 is more than
  // the 2.2 between the middles.
  const quarter = Math.PI / 4;
  test.each<[string, Shape, Shape, x: number, y: number, yaw: number, boolean]>([
    ['balls apart', ball(1), ball(1), 2.1, 0, 0, false],
    ['a ball above a box', box(1, 1, 1), ball(0.5), 0, 1.6, 0, false],
    ['a ball on a box', box(1, 1, 1), ball(0.5), 0, 1.4, 0, true],
    ['a ball past the corner of a box', box(1, 1, 1), ball(0.5), 1.6, 0, 0, false],
    ['boxes side by side', box(1, 1, 1), box(1, 1, 1), 2.2, 0, 0, false],
    ['a turned box reaches farther', box(1, 1, 1), box(1, 1, 1), 2.2, 0, quarter, true],
    ['boxes above each other', box(1, 1, 1), box(1, 1, 1), 0, 2.1, 0, false],
  ])('%s', (_, one, other, x, y, yaw, isTouched) => {
    const { add, step } = world();
    add('one', one);
    add('other', other, x, y, 0, yaw);
    expect(step().length > 0).toBe(isTouched);
  });

  // The same offset along x and z makes the distance 1.41 times as large: 1.95 gives 2.76, beyond
  // 2.5 + 0.2, but 1.85 gives 2.62. Looking along one axis at a time would find a touch in every
  // row.
  test.each<[string, Shape, Shape, aside: number, y: number, boolean]>([
    ['a bullet that passes a boss', pillar(2.5), ball(0.2), 1.95, 0, false],
    ['a bullet that meets a boss', pillar(2.5), ball(0.2), 1.85, 0, true],
    ['a ball off the rim on top of a pillar', pillar(1), ball(0.5), 0.95, 1.4, false],
    ['a ball on a pillar', pillar(1), ball(0.5), 0.5, 1.4, true],
    ['pillars apart', pillar(1), pillar(1), 1.45, 0, false],
    ['pillars side by side', pillar(1), pillar(1), 1.4, 0, true],
    ['a pillar past the corner of a box', box(1, 1, 1), pillar(0.5), 1.4, 0, false],
    ['a pillar at the corner of a box', box(1, 1, 1), pillar(0.5), 1.3, 0, true],
  ])('%s, as far along z as along x', (_, one, other, aside, y, isTouched) => {
    const { add, step } = world();
    add('one', one);
    add('other', other, aside, y, aside);
    expect(step().length > 0).toBe(isTouched);
  });

  test('both must be willing to touch', () => {
    const { add, step } = world();
    const bullet = add('bullet', ball(1));
    const other = add('other bullet', ball(1));
    const hero = add('hero', ball(1));
    // Group 2 is not in mask 1, so the bullets ignore each other although all three lie in one
    // place.
    bullet.group = other.group = 2;
    bullet.mask = other.mask = 1;
    hero.mask = 2;
    expect(step()).toEqual(['bullet-hero', 'hero-bullet', 'hero-other bullet', 'other bullet-hero']);
  });
});

describe('rays', () => {
  test.each<[string, to: number, mask: number, string | undefined, distance: number]>([
    ['meet the nearest body', 10, -1, 'wall', 3],
    ['pass through what the mask leaves out', 10, 1, 'hero', 6.4],
    ['end before what lies behind', 2, -1, undefined, 0],
  ])('%s', (_, to, mask, owner, distance) => {
    const { contacts, add } = world();
    add('hero', ball(0.6), 7);
    // The quarter turn lays the half size of 0.5 along x, so the wall begins at 3.5 - 0.5 = 3.
    add('wall', box(1, 2, 0.5), 3.5, 0, 0, Math.PI / 2).group = 2;
    const hit = contacts.castRay({ x: 0, y: 0, z: 0 }, { x: to, y: 0, z: 0 }, mask);
    expect(hit?.body.owner).toBe(owner);
    expect(hit?.distance ?? 0).toBeCloseTo(distance);
  });

  // At 0.5 beside the axis, a circle of radius 1 is entered the square root of 1 - 0.25 before its
  // middle.
  test.each([
    ['through a pillar', 0.5, 0, 5 - Math.sqrt(0.75)],
    ['past a pillar', 1.1, 0, undefined],
    ['over a pillar', 0.5, 1.1, undefined],
  ])('%s', (_, z, y, distance) => {
    const { contacts, add } = world();
    add('hero', pillar(1), 5);
    const hit = contacts.castRay({ x: 0, y, z }, { x: 10, y, z });
    // A miss has to give undefined, which the && passes on unchanged.
    expect(hit?.distance).toEqual(distance && expect.closeTo(distance));
  });

  test('meet the body in which they start', () => {
    const { contacts, add } = world();
    add('wall', box(1, 1, 1));
    expect(contacts.castRay({ x: 0, y: 0, z: 0 }, { x: 5, y: 0, z: 0 })).toMatchObject({ distance: 0 });
  });
});
