/*
 * Runs World frame by frame on a real FrameLoop, without a painter or real files, and checks which
 * scripts are called, who touches whom and what a ray meets. Noisy scripts write their calls into
 * a shared list; frame starts a new list, runs the loop once and returns what came in, so an
 * expected array holds the calls of one frame in order.
 */
import { Group, Scene } from 'three';
import { beforeEach, expect, test } from 'vitest';
import { Loader } from '../assets';
import { FrameLoop } from '../core/frame-loop';
import { Collider, type ColliderRow } from './collider';
import { copyNode, destroyNode } from './copy';
import { addScript, colliderOf, partsOf, removeScript, type Script, scriptsOf } from './parts';
import { World } from './world';

let world: World;
let loop: FrameLoop;
let scene: Scene;
let calls: string[];

beforeEach(() => {
  loop = new FrameLoop();
  const files = { prepare: async () => {}, read: async () => null, url: String, size: () => 0 };
  world = new World(loop, new Loader(files));
  scene = new Scene();
  world.add(scene);
  calls = [];
});

class Noisy implements Script {
  constructor(readonly name: string) {}
  awake = () => void calls.push(`${this.name} awake`);
  update = () => void calls.push(`${this.name} update`);
  lateUpdate = () => void calls.push(`${this.name} late`);
  triggerEnter = (other: { name: string }) => void calls.push(`${this.name} touches ${other.name}`);
}

function frame(): string[] {
  // A new array instead of an emptied one, so a list returned earlier stays as it was. The scripts
  // look up the variable when they run and so write into the new one.
  calls = [];
  loop.run(16);
  return calls;
}

test('scripts wake once, and all update before any late update', () => {
  const one = new Group();
  const two = new Group();
  scene.add(one, two);
  addScript(one, new Noisy('a'));
  addScript(two, new Noisy('b'));
  // Waking belongs to the update pass, right before a script's first update, so b wakes only after
  // a has updated.
  expect(frame()).toEqual(['a awake', 'a update', 'b awake', 'b update', 'a late', 'b late']);
  expect(frame()).toEqual(['a update', 'b update', 'a late', 'b late']);
});

test('an inactive node, or one below it or outside the world, gets nothing', () => {
  const parent = new Group();
  const node = new Group();
  parent.add(node);
  addScript(node, new Noisy('a'));
  expect(frame()).toEqual([]);
  scene.add(parent);
  parent.visible = false;
  expect(frame()).toEqual([]);
  parent.visible = true;
  // The silent frames before did not use up the waking.
  expect(frame()).toEqual(['a awake', 'a update', 'a late']);
  world.remove(scene);
  expect(frame()).toEqual([]);
});

test('a node that is switched off during the frame gets no more of it', () => {
  const node = new Group();
  scene.add(node);
  addScript(node, {
    update() {
      // World asks before each script whether the node still shows, so the second one is not even
      // woken.
      node.visible = false;
    },
  });
  addScript(node, new Noisy('b'));
  expect(frame()).toEqual([]);
});

test('a removed script is silent', () => {
  const node = new Group();
  scene.add(node);
  addScript(node, { update: () => void calls.push('first') });
  const noisy = addScript(node, new Noisy('a'));
  frame();
  removeScript(node, noisy);
  expect(frame()).toEqual(['first']);
});

test('a script that another one removes is silent in the same frame', () => {
  const node = new Group();
  scene.add(node);
  const noisy = new Noisy('a');
  // The update pass looks a script up in the node's list before running it, and this one is gone
  // by then.
  addScript(node, { update: () => removeScript(node, noisy) });
  addScript(node, noisy);
  expect(frame()).toEqual([]);
});

function thing(name: string, x: number, row: ColliderRow): Group {
  const node = new Group();
  node.name = name;
  node.position.x = x;
  partsOf(node).collider = new Collider(node, row);
  addScript(node, new Noisy(name));
  scene.add(node);
  return node;
}

test('colliders report a touch once to both, and again after they were switched on anew', () => {
  const hero = thing('hero', 0, { radius: 0.6, height: 2 });
  const bullet = thing('bullet', 5, { radius: 0.2, at: [0, 1, 0], trigger: true });
  const touches = () => frame().filter((call) => call.includes('touches'));
  expect(touches()).toEqual([]);
  // 0.3 apart is less than both radii together, 0.6 + 0.2 = 0.8, so the two now overlap.
  bullet.position.x = 0.3;
  expect(touches().sort()).toEqual(['bullet touches hero', 'hero touches bullet']);
  expect(touches()).toEqual([]);
  colliderOf(bullet)!.enabled = false;
  // This frame is needed: only a pass that finds the collider off drops it from the contacts,
  // which makes the next touch a new one.
  expect(touches()).toEqual([]);
  colliderOf(bullet)!.enabled = true;
  expect(touches()).toHaveLength(2);
  hero.visible = false;
  frame();
  hero.visible = true;
  expect(touches()).toHaveLength(2);
});

test('rays meet solids and walls, not triggers', () => {
  thing('Trigger', 2, { half: [1, 1, 1], trigger: true });
  const wall = thing('wall', 5, { half: [0.1, 2, 2], wall: true });
  thing('hero', 8, { radius: 0.6, height: 2 });
  // Rays search the contacts, and colliders get in there only while a frame runs.
  frame();
  const ray = () => world.castRay({ x: 0, y: 1, z: 0 }, { x: 10, y: 1, z: 0 })?.name;
  expect(ray()).toBe('wall');
  destroyNode(wall);
  // Takes the destroyed wall out of the contacts, so that the hero at 8 is the next solid on the
  // way from 0 to 10.
  frame();
  expect(ray()).toBe('hero');
});

test('copies have colliders of their own and no scripts', () => {
  const hero = thing('hero', 0, { radius: 0.6, height: 2 });
  const copy = copyNode(hero);
  expect(colliderOf(copy)!.node).toBe(copy);
  expect(scriptsOf(copy)).toEqual([]);
});
