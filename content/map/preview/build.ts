/** Writes the small scenes in which the hero, a boss and a weapon stand for their portraits. */
import { Document, type Node, NodeIO } from '@gltf-transform/core';
import type { Build } from '../../job';
import type { V3 } from '../../model/solid';
import { previews } from '.';

/** An empty node, with those that hang on it. */
export interface Place {
  at?: V3;
  scale?: number;
  children?: Readonly<Record<string, Place>>;
}

export interface Preview {
  /** Where the camera stands; it looks along -Z. */
  camera: V3;
  /** Degrees. Screens may choose to see without perspective. */
  view: number;
  places: Readonly<Record<string, Place>>;
}

function addPlaces(doc: Document, places: Preview['places'], add: (node: Node) => unknown): void {
  for (const [name, { at: [x, y, z] = [0, 0, 0], scale = 1, children = {} }] of Object.entries(places)) {
    const node = doc.createNode(name).setTranslation([x, y, z]).setScale([scale, scale, scale]);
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
