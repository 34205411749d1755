/** Icons of things that the game shows in 3D, drawn from the built models, so that both always look alike. */
import { type Node, NodeIO, type Primitive, type Skin } from '@gltf-transform/core';
import { EXTMeshoptCompression, KHRMeshQuantization } from '@gltf-transform/extensions';
import { MeshoptDecoder } from 'meshoptimizer';
import sharp from 'sharp';
import { Matrix4, Vector3 } from 'three';
import type { Overlay } from '../model/glb';
import { outlined, portrait, type View } from '../model/portrait';
import { type Mesh, merge } from '../model/skin';

const io = new NodeIO()
  .registerExtensions([EXTMeshoptCompression, KHRMeshQuantization])
  .registerDependencies({ 'meshopt.decoder': MeshoptDecoder });

/** Where a mesh stands when nothing moves; that of a skinned mesh lies in its bones. */
function standing(node: Node): Matrix4 {
  const skin = node.getSkin();
  const bone = skin?.listJoints()[0];
  if (!skin || !bone) return new Matrix4().fromArray(node.getWorldMatrix());
  const inverse = new Matrix4().fromArray(skin.getInverseBindMatrices()!.getElement(0, []));
  return new Matrix4().fromArray(bone.getWorldMatrix()).multiply(inverse);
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

function placed(shape: Primitive, skin: Skin | null, at: Matrix4) {
  const position = values(shape, 'POSITION', 3);
  const normal = values(shape, 'NORMAL', 3);
  const corner = new Vector3();
  for (let i = 0; i < position.length; i += 3) {
    corner.fromArray(position, i).applyMatrix4(at).toArray(position, i);
    corner.fromArray(normal, i).transformDirection(at).toArray(normal, i);
  }
  return { position, normal, index: seen(shape, skin) };
}

interface Model {
  /** Painted meshes. */
  bodies: Mesh[];
  face?: Overlay;
  /** Height at which a bust is cut off. */
  neck: number;
}

async function readModel(glb: Uint8Array): Promise<Model> {
  await MeshoptDecoder.ready;
  const root = (await io.readBinary(glb)).getRoot();
  const head = root.listNodes().find((node) => node.getName() === 'Head');
  const neck = head ? head.getWorldTranslation()[1] - 0.1 * head.getWorldScale()[1] : 0;
  const bodies: Mesh[] = [];
  let face: Overlay | undefined;
  for (const node of root.listNodes())
    for (const shape of node.getMesh()?.listPrimitives() ?? []) {
      const solid = placed(shape, node.getSkin(), standing(node));
      const picture = shape.getMaterial()?.getBaseColorTexture()?.getImage();
      if (picture) face = { ...solid, uv: values(shape, 'TEXCOORD_0', 2), picture };
      else if (shape.getMaterial()?.getName() === 'body')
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

export interface Drawing {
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
  { bust = false, line = 4, pale = 0 }: Drawing = {},
): Promise<Buffer> {
  const { bodies, face, neck } = await readModel(glb);
  const inner = size - 2 * (line + 1) - (pale && 2 * (pale + 1));
  const shown = bust ? { ...view, from: neck } : view;
  const whole = await portrait(merge(bodies), inner, shown, face);
  const picture = bust
    ? await sharp(whole)
        .composite([{ input: bustShape(inner), blend: 'dest-in' }])
        .png()
        .toBuffer()
    : whole;
  const drawn = await outlined(picture, line);
  return pale ? outlined(drawn, pale, '#e4dcff') : drawn;
}
