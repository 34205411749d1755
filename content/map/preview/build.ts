/** Writes the small scenes in which the hero, a boss and a weapon stand for their portraits. */
import { Document, type Node, NodeIO } from '@gltf-transform/core';
import type { Build } from '../../job';
import type { V3 } from '../../model/solid';
import { quaternion } from '../../model/turn';
import { previews } from '.';

/** An empty node, with those that hang on it. */
export interface Place {
  at?: V3;
  scale?: number;
  /** Turns to and fro between these angles, in degrees, once in so many seconds. */
  sway?: { from: V3; to: V3; seconds: number };
  children?: Readonly<Record<string, Place>>;
}

export interface Preview {
  /** Where the camera stands; it looks along -Z. */
  camera: V3;
  /** Degrees. Screens may choose to see without perspective. */
  view: number;
  places: Readonly<Record<string, Place>>;
}

const steps = 24;

/** The loader plays it by itself, over and over. */
function addSway(doc: Document, node: Node, { from, to, seconds }: NonNullable<Place['sway']>): void {
  const buffer = doc.getRoot().listBuffers()[0] ?? doc.createBuffer();
  const phases = Array.from({ length: steps + 1 }, (_, i) => i / steps);
  const turns = phases.flatMap((phase) => {
    const part = (1 - Math.cos(phase * Math.PI * 2)) / 2;
    const angle = (axis: 0 | 1 | 2) => from[axis] + (to[axis] - from[axis]) * part;
    return [...quaternion([angle(0), angle(1), angle(2)])];
  });
  const accessor = (type: 'SCALAR' | 'VEC4', values: number[]) =>
    doc.createAccessor().setType(type).setArray(Float32Array.from(values)).setBuffer(buffer);
  const sampler = doc
    .createAnimationSampler()
    .setInput(
      accessor(
        'SCALAR',
        phases.map((phase) => phase * seconds),
      ),
    )
    .setOutput(accessor('VEC4', turns));
  const channel = doc
    .createAnimationChannel()
    .setSampler(sampler)
    .setTargetNode(node)
    .setTargetPath('rotation');
  doc.createAnimation('Sway').setExtras({ loop: true }).addSampler(sampler).addChannel(channel);
  node.setExtras({ animated: true });
}

function addPlaces(doc: Document, places: Preview['places'], add: (node: Node) => unknown): void {
  for (const [name, place] of Object.entries(places)) {
    const { at: [x, y, z] = [0, 0, 0], scale = 1, sway, children = {} } = place;
    const node = doc.createNode(name).setTranslation([x, y, z]).setScale([scale, scale, scale]);
    if (sway) addSway(doc, node, sway);
    add(node);
    addPlaces(doc, children, (child) => node.addChild(child));
  }
}

const build: Build = async ({ name }: { name: string }, out) => {
  const { camera, view, places } = previews[name]!;
  const doc = new Document();
  const scene = doc.createScene(name);
  const lens = doc
    .createCamera('Main Camera')
    .setType('perspective')
    .setYFov((view * Math.PI) / 180)
    .setAspectRatio(1)
    .setZNear(0.1)
    .setZFar(20);
  scene.addChild(
    doc
      .createNode('Main Camera')
      .setTranslation([...camera])
      .setCamera(lens),
  );
  addPlaces(doc, places, (node) => scene.addChild(node));
  out.write(`3d/Conventional/${name}.scene.glb`, await new NodeIO().writeBinary(doc));
};
export default build;
