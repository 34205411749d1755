/*
 * Builds three tiny glTF files in memory, a figure, its motions and a map, and loads them through
 * a real `Loader` and `World`. What the builders write into names and extras is what `readModel`
 * later turns into animators, colliders, outlines, cameras and emitters, so the numbers expected
 * in the tests come from the builders. Each test opens a world of its own, so no loaded model
 * carries over from one to the next.
 */
import { Document, NodeIO } from '@gltf-transform/core';
import type { Mesh, Object3D, Scene, SkinnedMesh } from 'three';
import { expect, test } from 'vitest';
import { type FileSource, Loader } from '../assets';
import { FrameLoop } from '../core/frame-loop';
import { SceneCamera } from './camera';
import { materialOf } from './fixtures';
import { findChild } from './lookup';
import type { NodeExtras } from './model';
import { animatorOf, colliderOf, findParts } from './parts';
import { getTint, setTint } from './tint';
import { World } from './world';

/** A figure of one triangle that hangs on one bone. */
function figure(): Document {
  const doc = new Document();
  const buffer = doc.createBuffer();
  const accessor = (type: 'VEC3' | 'VEC4' | 'MAT4', values: number[], isIndex = false) => {
    const array = isIndex ? new Uint16Array(values) : new Float32Array(values);
    return doc.createAccessor().setType(type).setArray(array).setBuffer(buffer);
  };
  // One group of four weights per corner, all of it on the first joint, so the whole triangle
  // follows "Hips".
  const corners = [0, 1, 2].flatMap(() => [1, 0, 0, 0]);
  // The material has no picture and a name that `dress` does not treat specially, so the body
  // becomes a `ToonMaterial` with an outline hull, which the fading test needs.
  const shape = doc
    .createPrimitive()
    .setAttribute('POSITION', accessor('VEC3', [0, 0, 0, 1, 0, 0, 0, 1, 0]))
    .setAttribute('NORMAL', accessor('VEC3', [0, 0, 1, 0, 0, 1, 0, 0, 1]))
    .setAttribute('COLOR_0', accessor('VEC4', new Array(12).fill(1)))
    .setAttribute('JOINTS_0', accessor('VEC4', new Array(12).fill(0), true))
    .setAttribute('WEIGHTS_0', accessor('VEC4', corners))
    .setMaterial(doc.createMaterial('body'));
  const hips = doc.createNode('Hips');
  const identity = [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1];
  const skin = doc.createSkin().addJoint(hips).setInverseBindMatrices(accessor('MAT4', identity));
  const body = doc.createNode('Body').setMesh(doc.createMesh('Body').addPrimitive(shape)).setSkin(skin);
  // `equip` reads these from the root: `clips` leads to the motion file, which then drives the
  // child named "Role", and the collider belongs to the root itself.
  const extras: NodeExtras = { clips: 'Clips_Boss', collider: { radius: 2.5, height: 4 } };
  const root = doc.createNode('Boss_1').setExtras({ ...extras });
  // The bone must lie below "Role", because the animator is made for that node and not for the
  // root.
  doc.createScene().addChild(root.addChild(doc.createNode('Role').addChild(hips).addChild(body)));
  return doc;
}

function clips(): Document {
  const doc = new Document();
  const buffer = doc.createBuffer();
  const times = doc
    .createAccessor()
    .setType('SCALAR')
    .setArray(new Float32Array([0, 1]))
    .setBuffer(buffer);
  // Two keys, one per time: height 1 at second 0 and height 3 at second 1. The figure's own bone
  // rests at height 0, so any other height comes from the motion.
  const values = new Float32Array([0, 1, 0, 0, 3, 0]);
  const places = doc.createAccessor().setType('VEC3').setArray(values).setBuffer(buffer);
  // This node shares nothing with the figure's bone but its name, so both files must spell "Hips"
  // alike.
  const hips = doc.createNode('Hips');
  const sampler = doc.createAnimationSampler().setInput(times).setOutput(places);
  const channel = doc
    .createAnimationChannel()
    .setSampler(sampler)
    .setTargetNode(hips)
    .setTargetPath('translation');
  doc.createAnimation('Boss_Stand').setExtras({ loop: true }).addSampler(sampler).addChannel(channel);
  doc.createScene().addChild(hips);
  return doc;
}

function map(): Document {
  const doc = new Document();
  const camera = doc
    .createCamera('Main Camera')
    .setType('perspective')
    .setYFov(0.5)
    .setZNear(0.2)
    .setZFar(50);
  const scene = doc.createScene().setExtras({ fog: { colour: '#8f7fe0', start: 20, end: 100 } });
  scene.addChild(doc.createNode('Main Camera').setCamera(camera));
  scene.addChild(doc.createNode('Directional Light'));
  // The loader makes double names unique. `restoreName` has to bring the real one back for both
  // nodes to be found as "Trigger".
  for (const name of ['Trigger', 'Trigger']) scene.addChild(doc.createNode(name).setExtras({ hidden: true }));
  const glow: NodeExtras = { particles: [{ sprite: 'glow', count: 1, life: 1, size: 1, colour: '#fff000' }] };
  scene.addChild(doc.createNode('Lamp').setExtras({ ...glow }));
  return doc;
}

async function openWorld(): Promise<World> {
  const io = new NodeIO();
  const files: Record<string, Uint8Array> = {
    '3d/Conventional/Boss_1.glb': await io.writeBinary(figure()),
    '3d/Conventional/Clips_Boss.glb': await io.writeBinary(clips()),
    '3d/Conventional/Battle_1.scene.glb': await io.writeBinary(map()),
  };
  const source: FileSource = {
    prepare: async () => {},
    // The copy made by `slice` has a buffer with exactly the file's bytes, while the original
    // array may be a view into a larger one. An unknown path gives null.
    read: async (path) => files[path]?.slice().buffer ?? null,
    url: String,
    size: () => 0,
  };
  const assets = new Loader(source);
  const world = new World(new FrameLoop(), assets);
  // Makes a reader for either kind of file. A missing file passes through as null and is never
  // parsed.
  const read = (kind: 'read' | 'readMotions') => async (path: string) => {
    const file = await source.read(path);
    return file && (kind === 'read' ? world.read(path, file) : world.readMotions(file));
  };
  assets.addReader('model', read('read'), { keep: true });
  assets.addReader('motions', read('readMotions'), { keep: true });
  return world;
}

test('a figure comes with its name, motions and collider', async () => {
  const boss = (await (await openWorld()).load('3d/Conventional/Boss_1.glb'))!;
  const animator = animatorOf(findChild(boss, 'Role')!)!;
  // Height 1 is the motion's first key, so the figure already stands in its pose before anybody
  // advances the animator.
  expect([boss.name, animator.state, findChild(boss, 'Hips')!.position.y]).toEqual([
    'Boss_1',
    'Boss_Stand',
    1,
  ]);
  expect(colliderOf(boss)!.node).toBe(boss);
});

test('copies of a model move, shine and fade by themselves', async () => {
  const world = await openWorld();
  const [one, other] = await Promise.all([1, 2].map(() => world.load('3d/Conventional/Boss_1.glb')));
  const bodyOf = (model: Object3D | null | undefined) => findChild(model!, 'Body') as SkinnedMesh;
  // Half a second lies midway between the keys: 1 + (3 - 1) * 0.5 = 2. The other copy must stay at
  // 1, which fails if both hang on the same bones.
  animatorOf(findChild(one!, 'Role')!)!.advance(0.5);
  setTint(materialOf(bodyOf(one))!, { r: 1, g: 0, b: 0, a: 0.2 });
  expect(bodyOf(one).skeleton.bones[0]!.position.y).toBe(2);
  expect(bodyOf(other).skeleton.bones[0]!.position.y).toBe(1);
  expect(getTint(materialOf(bodyOf(other))!)).toEqual({ r: 1, g: 1, b: 1, a: 1 });
  // Only the shape is shared between copies; this is why `gpu-memory.ts` counts users before it
  // frees one.
  expect((bodyOf(one) as Mesh).geometry).toBe(bodyOf(other).geometry);
});

test('outlines follow their figure when it fades', async () => {
  const boss = (await (await openWorld()).load('3d/Conventional/Boss_1.glb'))!;
  const body = findChild(boss, 'Body')!;
  // A function, so that visibility is read anew after each tint. The outline is a child of the
  // body mesh, where `addOutline` puts it.
  const outline = () => findChild(body, 'outline')!.visible;
  setTint(materialOf(body)!, { r: 1, g: 1, b: 1, a: 0.5 });
  expect(outline()).toBe(false);
  setTint(materialOf(body)!, { r: 1, g: 1, b: 1, a: 1 });
  expect(outline()).toBe(true);
});

test('a scene has its camera, light, fog and effects, and names may occur twice', async () => {
  const scene = (await (await openWorld()).load<Scene>('3d/Conventional/Battle_1.scene.glb'))!;
  const camera = findChild<Object3D>(scene, 'Main Camera');
  expect(camera).toBeInstanceOf(SceneCamera);
  // glTF stores the angle in radians and the camera keeps degrees: 0.5 becomes about 28.65.
  expect((camera as SceneCamera).fieldOfView).toBeCloseTo((0.5 * 180) / Math.PI);
  const lights = scene.children.filter(({ name }) => name === 'Directional Light');
  // `makeScene` removes the file's plain node of this name and adds a `Sun`. Exactly one real
  // light may remain, so a leftover node would fail here too.
  expect(lights).toEqual([expect.objectContaining({ isDirectionalLight: true })]);
  expect(scene.fog).toMatchObject({ near: 20, far: 100 });
  const triggers = scene.children.filter(({ name }) => name === 'Trigger');
  expect(triggers.map(({ visible }) => visible)).toEqual([false, false]);
  expect(findParts(findChild<Object3D>(scene, 'Lamp')!)?.emitter).toBeDefined();
});

test('a missing model gives nothing', async () => {
  expect(await (await openWorld()).load('3d/Conventional/Nobody.glb')).toBeNull();
});
