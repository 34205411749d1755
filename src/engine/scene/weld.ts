/*
 * Merges the toon-shaded meshes below a held object into a skinned body, leaving one shape and one
 * skeleton. The weld function appends their bones and inverse matrices to copies of the body's
 * lists and notes where each piece's bones begin. From that, join copies all corners into one
 * geometry with shifted bone numbers, dress gives it to the body and its hull, and hide takes the
 * old meshes off the screen last.
 */
import {
  type Bone,
  BufferAttribute,
  BufferGeometry,
  Matrix4,
  type Mesh,
  type Object3D,
  Skeleton,
  SkinnedMesh,
} from 'three';
import { joinTriangles } from './detail';
import { freeMemory, keepMemory } from './gpu-memory';
import { ToonMaterial } from './look';

/** A part of what is joined: its bones begin at this number in the common skeleton. */
interface Piece {
  mesh: Mesh;
  firstBone: number;
}

/**
 * Joins what a figure holds to its body, so that both are drawn at once. It moves as before: its nodes stay where they are
 * and serve as bones, and only its shapes go over.
 */
export function weld(body: SkinnedMesh, held: Object3D): void {
  const meshes: Mesh[] = [];
  held.traverse((node) => {
    if ((node as Mesh).material instanceof ToonMaterial) meshes.push(node as Mesh);
  });
  if (!meshes.length) return;
  const bones = [...body.skeleton.bones];
  const inverses = [...body.skeleton.boneInverses];
  const pieces: Piece[] = [{ mesh: body, firstBone: 0 }];
  // Three.js applies the body's bind matrix to a corner before the bones. This inverse cancels it
  // for held corners, so that a plain mesh is moved by just its own world matrix.
  const toBody = body.bindMatrix.clone().invert();
  for (const mesh of meshes) {
    // Taken before the piece's own bones are pushed: behind a body of 20 bones, a plain mesh
    // begins at 20 and the next piece at 21.
    pieces.push({ mesh, firstBone: bones.length });
    if (mesh instanceof SkinnedMesh) {
      const { skeleton, bindMatrix } = mesh;
      bones.push(...skeleton.bones);
      for (const inverse of skeleton.boneInverses)
        inverses.push(new Matrix4().multiplyMatrices(inverse, bindMatrix).multiply(toBody));
    } else {
      bones.push(mesh as Object3D as Bone);
      inverses.push(toBody);
    }
  }
  dress(body, join(pieces), new Skeleton(bones, inverses));
  for (const mesh of meshes) hide(mesh);
}

/** Its outline and face are moved by the same bones. */
function dress(body: SkinnedMesh, shape: BufferGeometry, skeleton: Skeleton): void {
  const { hull } = body.material as ToonMaterial;
  // Kept aside because binding the body changes body.skeleton during the walk, and later nodes
  // would no longer match.
  const before = body.skeleton;
  body.parent!.traverse((node) => {
    if (!(node instanceof SkinnedMesh) || node.skeleton !== before) return;
    if (node === body || node === hull) {
      freeMemory(node);
      node.geometry = shape;
      node.boundingSphere = body.boundingSphere;
      keepMemory(node);
    }
    // The bind matrix has to be passed: without it, three.js would recalculate the inverses from
    // the current pose.
    node.bind(skeleton, node.bindMatrix);
  });
}

/** Its node still moves, and may carry lights. */
function hide(mesh: Mesh): void {
  // Layers count for this object alone, while visible = false would hide its children too.
  mesh.layers.disableAll();
  (mesh.material as ToonMaterial).hull?.layers.disableAll();
}

function join(pieces: readonly Piece[]): BufferGeometry {
  const corners = pieces.reduce((sum, { mesh }) => sum + mesh.geometry.attributes.position!.count, 0);
  const lists = {
    position: new BufferAttribute(new Float32Array(corners * 3), 3),
    normal: new BufferAttribute(new Float32Array(corners * 3), 3),
    color: new BufferAttribute(new Uint8Array(corners * 4), 4, true),
    skinIndex: new BufferAttribute(new Uint8Array(corners * 4), 4),
    skinWeight: new BufferAttribute(new Uint8Array(corners * 4), 4, true),
  };
  let corner = 0;
  for (const { mesh, firstBone } of pieces) {
    const { attributes } = mesh.geometry;
    const { position, skinIndex, skinWeight } = attributes;
    for (let i = 0; i < position!.count; i++, corner++) {
      for (const name of ['position', 'normal', 'color'] as const) {
        const [from, into] = [attributes[name]!, lists[name]];
        for (let part = 0; part < into.itemSize; part++)
          into.setComponent(corner, part, from.getComponent(i, part));
      }
      for (let part = 0; part < 4; part++) {
        // Bone 3 of a piece that begins at 20 becomes 23. A mesh without skinning hangs on one
        // bone, its own node, with the full weight in the first of four parts.
        lists.skinIndex.setComponent(corner, part, firstBone + (skinIndex?.getComponent(i, part) ?? 0));
        const weight = skinWeight ? skinWeight.getComponent(i, part) : part === 0 ? 1 : 0;
        lists.skinWeight.setComponent(corner, part, weight);
      }
    }
  }
  const shape = new BufferGeometry();
  for (const [name, list] of Object.entries(lists)) shape.setAttribute(name, list);
  joinTriangles(
    shape,
    pieces.map(({ mesh }) => mesh.geometry),
  );
  return shape;
}
