/** Icons of things that the game shows in 3D, drawn from the built models, so that both always look alike. */
import { type Node, NodeIO, type Primitive, type Root, type Skin, type vec3 } from '@gltf-transform/core';
import { EXTMeshoptCompression, KHRMeshQuantization } from '@gltf-transform/extensions';
import { MeshoptDecoder } from 'meshoptimizer';
import { Matrix4, Vector3 } from 'three';
import { type Mood, moods } from '../../../src/engine/scene/moods';
import type { Overlay } from '../../model/glb';
import type { Pose } from '../../model/motion/clip';
import { outlined, portrait, type View } from '../../model/portrait';
import { type Mesh, merge } from '../../model/skin';
import { quaternion } from '../../model/turn';
import { type Pixels, toImage } from '../../pixels';

const io = new NodeIO()
  .registerExtensions([EXTMeshoptCompression, KHRMeshQuantization])
  .registerDependencies({ 'meshopt.decoder': MeshoptDecoder });

const world = (node: Node) => new Matrix4().fromArray(node.getWorldMatrix());

/** Turns and shifts the bones that a posture names; all others stay as they were built. */
function strike(root: Root, { turns = {}, shifts = {} }: Posture): void {
  for (const bone of new Set(root.listSkins().flatMap((skin) => skin.listJoints()))) {
    const [angles, way] = [turns[bone.getName()], shifts[bone.getName()]];
    if (angles) bone.setRotation([...quaternion(angles)]);
    if (way) bone.setTranslation(bone.getTranslation().map((value, i) => value + way[i]!) as vec3);
  }
}

/** Where each bone has brought what hangs on it; a mesh without bones has one place. */
function places(node: Node): Matrix4[] {
  const skin = node.getSkin();
  if (!skin) return [world(node)];
  const inverse = skin.getInverseBindMatrices()!;
  return skin
    .listJoints()
    .map((bone, i) => world(bone).multiply(new Matrix4().fromArray(inverse.getElement(i, []))));
}

function values(shape: Primitive, name: string, size: number): Float32Array<ArrayBuffer> {
  const found = shape.getAttribute(name)!;
  const all = new Float32Array(found.getCount() * size);
  for (let i = 0; i < found.getCount(); i++) all.set(found.getElement(i, []).slice(0, size), i * size);
  return all;
}

/** Leaves out what hangs on hidden bones, as the arrow of a bow. */
function seen(shape: Primitive, skin: Skin | null): Uint32Array<ArrayBuffer> {
  const index = Uint32Array.from(shape.getIndices()!.getArray()!);
  const hidden = skin?.listJoints().map((bone) => bone.getWorldScale()[0] < 0.01);
  if (!hidden?.includes(true)) return index;
  const bones = values(shape, 'JOINTS_0', 1);
  return index.filter((_, i) => !hidden[bones[index[i - (i % 3)]!]!]);
}

/** The place of each corner, between those of the bones that pull it. */
function pulled(shape: Primitive, all: readonly Matrix4[]): (corner: number) => Matrix4 {
  if (all.length === 1) return () => all[0]!;
  const [joints, weights] = [values(shape, 'JOINTS_0', 4), values(shape, 'WEIGHTS_0', 4)];
  const sum = new Matrix4();
  return (corner) => {
    sum.elements.fill(0);
    for (let i = corner * 4; i < corner * 4 + 4; i++)
      all[joints[i]!]!.elements.forEach((value, k) => {
        sum.elements[k]! += value * weights[i]!;
      });
    return sum;
  };
}

type Corners = Pick<Mesh, 'position' | 'normal'>;

/** Corners where they stand, each in a place of its own if need be. */
export function moved(corners: Corners, placeOf: (corner: number) => Matrix4): Corners {
  const [position, normal] = [Float32Array.from(corners.position), Float32Array.from(corners.normal)];
  const corner = new Vector3();
  for (let i = 0; i < position.length; i += 3) {
    const place = placeOf(i / 3);
    corner.fromArray(position, i).applyMatrix4(place).toArray(position, i);
    corner.fromArray(normal, i).transformDirection(place).toArray(normal, i);
  }
  return { position, normal };
}

function placed(shape: Primitive, node: Node) {
  const corners = { position: values(shape, 'POSITION', 3), normal: values(shape, 'NORMAL', 3) };
  return { ...moved(corners, pulled(shape, places(node))), index: seen(shape, node.getSkin()) };
}

interface Model {
  /** Painted meshes. */
  bodies: Mesh[];
  face?: Overlay;
  /** Height at which a bust is cut off. */
  neck: number;
}

/** How somebody stands in a picture, and what face he makes. */
export interface Posture {
  turns?: Pose;
  shifts?: Pose;
  face?: Mood;
}

async function readModel(glb: Uint8Array, posture: Posture): Promise<Model> {
  await MeshoptDecoder.ready;
  const root = (await io.readBinary(glb)).getRoot();
  strike(root, posture);
  const head = root.listNodes().find((node) => node.getName() === 'Head');
  const neck = head ? head.getWorldTranslation()[1] - 0.1 * head.getWorldScale()[1] : 0;
  const bodies: Mesh[] = [];
  let face: Overlay | undefined;
  for (const node of root.listNodes())
    for (const shape of node.getMesh()?.listPrimitives() ?? []) {
      const solid = placed(shape, node);
      const picture = shape.getMaterial()?.getBaseColorTexture()?.getImage();
      if (picture) {
        const uv = values(shape, 'TEXCOORD_0', 2).map(
          (value, i) => value + moods[posture.face ?? 'open'][i % 2]!,
        );
        face = { ...solid, uv, picture };
      }
      if (shape.getMaterial()?.getName() === 'body')
        bodies.push({
          ...solid,
          colour: values(shape, 'COLOR_0', 4),
        });
    }
  return { bodies, neck, ...(face && { face }) };
}

/** Hats and ears may stand over the ring that holds a portrait; shoulders keep within it. */
const bustShape = (size: number) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 100 100"><path d="M0 0H100V36L94 52A44 44 0 0 1 6 52L0 36Z"/></svg>`,
  );

export interface Drawing extends Posture {
  /** Of figures only head and shoulders. */
  bust?: boolean;
  /** Width of the dark line around the picture. */
  line?: number;
  /** A pale line around that, for whoever appears on dark ground. */
  pale?: number;
}

/** Draws a built model inside a square of `size` pixels, its lines included. */
export async function drawModel(
  glb: Uint8Array,
  size: number,
  view: View,
  { bust = false, line = 4, pale = 0, ...posture }: Drawing = {},
): Promise<Pixels> {
  const { bodies, face, neck } = await readModel(glb, posture);
  const inner = size - 2 * (line + 1) - (pale && 2 * (pale + 1));
  const shown = bust ? { ...view, from: neck } : view;
  const whole = await portrait(merge(bodies), inner, shown, face);
  if (bust)
    whole.data = await toImage(whole)
      .composite([{ input: bustShape(inner), blend: 'dest-in' }])
      .raw()
      .toBuffer();
  const drawn = outlined(whole, line);
  return pale ? outlined(drawn, pale, '#e4dcff') : drawn;
}
