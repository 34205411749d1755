/*
 * Plays short clips on a tiny figure and reads back where its nodes end up. The clips move one
 * node between known values, so that its height tells which state plays, how far it has come and
 * how much of a fade is done. Time passes only through advance, while play and crossFade show
 * their pose at once, which is why some heights are read before any time has gone by.
 */
import { AnimationClip, Group, QuaternionKeyframeTrack, VectorKeyframeTrack } from 'three';
import { expect, test } from 'vitest';
import { Animator } from './animator';
import { findChild } from './lookup';
import { MotionSet } from './motions';

/** Moves the hips from one height to another. */
function motion(name: string, from: number, to: number, { seconds = 1, loop = false } = {}): AnimationClip {
  const clip = new AnimationClip(name, seconds, [
    new VectorKeyframeTrack('Hips.position', [0, seconds], [0, from, 0, 0, to, 0]),
  ]);
  clip.userData.loop = loop;
  return clip;
}

function figure(...clips: AnimationClip[]) {
  const role = new Group();
  const hips = new Group();
  hips.name = 'Hips';
  // Set before the animator is made, which takes its rest pose from the node. The clips here stay
  // between 0 and 30, so 50 can only be that rest pose.
  hips.position.y = 50;
  role.add(hips);
  const animator = new Animator(role, new MotionSet(clips));
  // Rounded, because poses are kept as 32-bit numbers and mixing leaves small errors that an exact
  // comparison would notice.
  return { animator, hips, height: () => Math.round(hips.position.y * 100) / 100 };
}

const rise = motion('Boss_Atk_1', 0, 10);
const stand = motion('Boss_Stand', 20, 30, { loop: true, seconds: 2 });
const rest = new AnimationClip('Boss_Down', 1, []);

test('the default state plays unasked, loops, and its time goes on past 1', () => {
  const { animator, height } = figure(rise, stand);
  expect([animator.state, height()]).toEqual(['Boss_Stand', 20]);
  // 3 s of a state of 2 s make 1.5; the loop keeps the half, which lies at 20 + 0.5 * 10 = 25.
  animator.advance(3);
  expect([animator.normalizedTime, height()]).toEqual([1.5, 25]);
});

test('a state that does not loop holds its last pose', () => {
  const { animator, height } = figure(stand, rise);
  animator.play('Boss_Atk_1', 0.5);
  expect(height()).toBe(5);
  animator.advance(9);
  expect([animator.normalizedTime, height()]).toEqual([9.5, 10]);
});

test('a fade lasts a part of the state that is left', () => {
  const { animator, height } = figure(stand, rise);
  // The part is taken of the 2 s of the state being left, so the fade lasts 0.4 s. After 0.2 s it
  // is half done, between 20 and the 2 that the rise has reached: 11.
  animator.crossFade('Boss_Atk_1', 0.2);
  expect(height()).toBe(20);
  animator.advance(0.2);
  expect(height()).toBe(11);
  animator.advance(0.3);
  expect(height()).toBe(5);
});

test('fading to the playing state starts it again', () => {
  const { animator } = figure(stand, rise);
  animator.play('Boss_Atk_1', 0.8);
  animator.crossFade('Boss_Atk_1', 0.1);
  expect([animator.state, animator.normalizedTime]).toEqual(['Boss_Atk_1', 0]);
});

test('an unknown state changes nothing', () => {
  const { animator } = figure(stand, rise);
  animator.advance(1);
  animator.play('Boss_Dance');
  animator.crossFade('Boss_Dance', 0.1);
  expect([animator.state, animator.normalizedTime]).toEqual(['Boss_Stand', 0.5]);
});

test('each state keeps its own speed', () => {
  const { animator } = figure(stand, rise);
  animator.speed = 2;
  animator.advance(1);
  expect(animator.normalizedTime).toBe(1);
  animator.play('Boss_Atk_1');
  expect(animator.speed).toBe(1);
  animator.restart();
  expect([animator.state, animator.speed]).toEqual(['Boss_Stand', 2]);
});

test('what a motion does not move returns to its place', () => {
  const { animator, height } = figure(stand, rest);
  // The clip has no tracks, so the hips get their rest value instead of keeping the height at
  // which they stood.
  animator.play('Boss_Down');
  expect(height()).toBe(50);
});

test('turns take the shorter way', () => {
  const half = Math.SQRT1_2;
  // Both keys are the same turn with opposite signs. Mixed as they are, they would cancel out to
  // zero halfway, so the sign of one has to be flipped first.
  const turn = new AnimationClip('Turn', 1, [
    new QuaternionKeyframeTrack('Hips.quaternion', [0, 1], [0, half, 0, half, 0, -half, 0, -half]),
  ]);
  const { animator, hips } = figure(turn);
  animator.play('Turn', 0.5);
  expect(Math.abs(hips.quaternion.y)).toBeCloseTo(half);
  expect(findChild(animator.node, 'Hips')).toBe(hips);
});

test('what is hung on a figure later moves with it', () => {
  const bow = new AnimationClip('Archer_Stand', 1, [
    new VectorKeyframeTrack('Nock.position', [0, 1], [0, 0, 0, 0, 10, 0]),
  ]);
  const { animator, hips } = figure(bow);
  animator.advance(0.5);
  const nock = new Group();
  nock.name = 'Nock';
  // The nock sits one level down in what is added, so the whole new branch must be searched. It
  // takes its pose at once, without another advance.
  hips.add(new Group().add(nock));
  expect(nock.position.y).toBe(5);
});

test('who walks while he strikes goes on to step, as fast as he walks, and stands in the blow again after it', () => {
  // One key for each second, so the walk lifts the leg by 10 per second.
  const lifted = (name: string, ...heights: number[]) => {
    const times = heights.map((_, second) => second);
    const points = heights.flatMap((height) => [0, height, 0]);
    return new AnimationClip(name, heights.length - 1, [
      new VectorKeyframeTrack('LegL.position', times, points),
    ]);
  };
  const role = new Group();
  const leg = new Group();
  leg.name = 'LegL';
  role.add(leg);
  const motions = new MotionSet([lifted('Hero_Move', 0, 10, 20, 30, 40), lifted('Hero_Atk_1', 90, 90, 90)]);
  const animator = new Animator(role, motions);
  animator.play('Hero_Move');
  animator.advance(1);
  animator.play('Hero_Atk_1');
  animator.stepSpeed = 0.5;
  // The steps go on from the 1 s reached in the walk to 1 + 0.5 = 1.5 s, which is height 15. A
  // whole second is far longer than the 0.12 s fade, so nothing of the blow's 90 is left in the
  // leg.
  animator.advance(1);
  expect(leg.position.y).toBeCloseTo(15);
  animator.stepSpeed = 0;
  animator.advance(1);
  expect(leg.position.y).toBeCloseTo(90);
});
