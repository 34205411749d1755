/*
 * Copies a tree of nodes in two passes, and takes one down. `copyTree` clones the nodes and fills
 * a map from source to copy. Only then are bones, hulls and parts tied, since they may refer to
 * nodes elsewhere in the tree.
 */
import { type Material, type Mesh, type Object3D, Skeleton, SkinnedMesh } from 'three';
import { Animator } from './animator';
import { castShadow } from './cast-shadow';
import { Collider } from './collider';
import { Emitter } from './emitter';
import { findFace } from './face';
import { simplifyFromAfar } from './from-afar';
import { freeMemory, keepMemory } from './gpu-memory';
import { GroundShadow } from './ground-shadow';
import { ToonMaterial } from './look';
import { dropParts, findParts, partsOf } from './parts';
import { Trail } from './trail';

/**
 * A deep copy of a node with materials, bones, animators, effects and colliders of its own. Shapes and pictures are
 * shared, scripts are not copied.
 */
export function copyNode<T extends Object3D>(source: T): T {
  const copies = new Map<Object3D, Object3D>();
  const copy = copyTree(source, copies);
  const skeletons = new Map<Skeleton, Skeleton>();
  for (const [from, to] of copies) {
    if ((from as SkinnedMesh).isSkinnedMesh)
      bindCopy(from as SkinnedMesh, to as SkinnedMesh, copies, skeletons);
    const { material } = to as Mesh;
    // `copies` is keyed by source nodes, so a hull outside the copied tree becomes null.
    if (material instanceof ToonMaterial) material.hull = (copies.get(material.hull!) as Mesh) ?? null;
    keepMemory(to);
    copyParts(from, to);
  }
  return copy as T;
}

function copyTree(source: Object3D, copies: Map<Object3D, Object3D>): Object3D {
  const copy = source.clone(false);
  copies.set(source, copy);
  const material = (source as Mesh).material as Material | undefined;
  if (material) (copy as Mesh).material = material.clone();
  // `clone` takes over the `castShadow` flag but neither the depth material nor the shadow
  // callbacks, so they are set again.
  if (material && source.castShadow) castShadow(copy as Mesh);
  if (copy instanceof SkinnedMesh) simplifyFromAfar(copy);
  for (const child of source.children) copy.add(copyTree(child, copies));
  return copy;
}

function bindCopy(
  from: SkinnedMesh,
  to: SkinnedMesh,
  copies: Map<Object3D, Object3D>,
  skeletons: Map<Skeleton, Skeleton>,
): void {
  // Meshes with a common skeleton get a common copy of it.
  let skeleton = skeletons.get(from.skeleton);
  if (!skeleton) {
    // A bone outside the copied tree stays the source's own, so the copy goes on following it.
    const bones = from.skeleton.bones.map((bone) => (copies.get(bone) ?? bone) as typeof bone);
    skeleton = new Skeleton(bones, from.skeleton.boneInverses);
    skeletons.set(from.skeleton, skeleton);
  }
  // Without the matrix, `bind` would recalculate the inverses from the present pose, in the array
  // shared with the source's skeleton.
  to.bind(skeleton, from.bindMatrix);
}

function copyParts(from: Object3D, to: Object3D): void {
  const parts = findParts(from);
  if (!parts) return;
  const { animator, emitter, trail, shadow, collider, stamps } = parts;
  const copies = partsOf(to);
  if (animator) {
    copies.animator = new Animator(to, animator.motions, animator.rest);
    // A face holds its material and animator, so it is found anew among the copied children, whose
    // materials are already clones.
    copies.face = findFace(to, copies.animator);
  }
  // Built from the rows alone, it starts at time 0 with `isDanger` false, whatever the source's
  // state.
  if (emitter) copies.emitter = new Emitter(emitter.rows);
  if (trail) copies.trail = new Trail(trail.row);
  if (shadow) copies.shadow = new GroundShadow(to as Mesh);
  if (collider) copies.collider = new Collider(to, collider.row);
  if (stamps) copies.stamps = stamps;
}

/** Takes a node out of the world for good, with all below it. */
export function destroyNode(node: Object3D): void {
  node.removeFromParent();
  node.traverse((each) => {
    freeMemory(each);
    dropParts(each);
  });
}
