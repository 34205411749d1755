/*
 * Checks how a face picks its mood from the animator's state and its own clock. `mood` is worked
 * out whenever it is read, so a new state shows without a call of `advance`.
 */
import { AnimationClip, Group, Mesh } from 'three';
import { expect, test } from 'vitest';
import { Animator } from './animator';
import { type Face, findFace } from './face';
import { ToonMaterial } from './look';
import { MotionSet } from './motions';

const states = ['Warrior_Stand', 'Warrior_Hited', 'Warrior_Victory'];

function figure(): { animator: Animator; face: Face } {
  const role = new Group();
  const mesh = new Mesh(undefined, new ToonMaterial());
  mesh.name = 'Face';
  role.add(mesh);
  const animator = new Animator(role, new MotionSet(states.map((name) => new AnimationClip(name, 1, []))));
  return { animator, face: findFace(role, animator)! };
}

test.each([
  ['Warrior_Hited', 'hurt'],
  ['Warrior_Victory', 'happy'],
])('%s looks %s', (state, mood) => {
  const { animator, face } = figure();
  animator.play(state);
  expect(face.mood).toBe(mood);
});

test('eyes close for a moment every few seconds', () => {
  const { face } = figure();
  // Ten seconds hold two or three blinks of 0.13 seconds, each 7 or 8 frames long, so the sum
  // stays between about 0.23 and 0.4 wherever the face's clock starts.
  const blinks = Array.from({ length: 600 }, () => {
    face.advance(1 / 60);
    return face.mood === 'blink';
  });
  const closed = blinks.filter(Boolean).length / 60;
  expect(closed).toBeGreaterThan(0.2);
  expect(closed).toBeLessThan(0.8);
});

test('a thing without a face has none', () => {
  const { animator } = figure();
  expect(findFace(new Group(), animator)).toBeUndefined();
});
