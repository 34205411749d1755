import type {
  BufferGeometry,
  InstancedMesh,
  Light,
  Material,
  Mesh,
  Object3D,
  SkinnedMesh,
  Texture,
} from 'three';

/** Copies of a model share its shapes and pictures. Here is counted how many still use each. */
const users = new Map<BufferGeometry | Texture, number>();

export function keepMemory(node: Object3D): void {
  for (const thing of memoryOf(node)) users.set(thing, (users.get(thing) ?? 0) + 1);
}

/** Frees on the graphics card what no other node uses. It comes back by itself when a new copy is drawn. */
export function freeMemory(node: Object3D): void {
  for (const thing of memoryOf(node)) {
    const left = (users.get(thing) ?? 1) - 1;
    if (left > 0) users.set(thing, left);
    else {
      users.delete(thing);
      thing.dispose();
    }
  }
  (node as SkinnedMesh).skeleton?.dispose();
  if ((node as InstancedMesh).isInstancedMesh) (node as InstancedMesh).dispose(); // its places
  if ((node as Light).isLight) (node as Light).dispose(); // its shadow map
}

function memoryOf(node: Object3D): (BufferGeometry | Texture)[] {
  const { isMesh, geometry, material } = node as Mesh;
  if (!isMesh) return nothing;
  const { map, pictures = [] } = material as Material & {
    map?: Texture | null;
    pictures?: readonly Texture[];
  };
  return map ? [geometry, map] : [geometry, ...pictures];
}

const nothing: never[] = [];
