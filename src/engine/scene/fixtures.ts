import type { Material, Mesh, Object3D } from 'three';

/** For tests: the material of a mesh; for the root of a model that of its first mesh. */
export function materialOf(node: Object3D): Material | undefined {
  const mesh = (node as Mesh).isMesh ? node : node.children.find((child) => (child as Mesh).isMesh);
  return (mesh as Mesh | undefined)?.material as Material | undefined;
}
