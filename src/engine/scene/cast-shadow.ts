import { InstancedMesh, type Mesh, MeshDepthMaterial, SkinnedMesh } from 'three';
import { details, showDetail } from './detail';

/** One would do, but then the renderer looks its shader up anew wherever another kind of mesh follows. */
const painters = {
  still: new MeshDepthMaterial(),
  moving: new MeshDepthMaterial(),
  many: new MeshDepthMaterial(),
};

export function castShadow(mesh: Mesh): void {
  mesh.castShadow = true;
  const kind = mesh instanceof SkinnedMesh ? 'moving' : mesh instanceof InstancedMesh ? 'many' : 'still';
  mesh.customDepthMaterial = painters[kind];
  mesh.onBeforeShadow = (_renderer, _mesh, _camera, _light, shape) => showDetail(shape, details.shadow);
  mesh.onAfterShadow = (_renderer, _mesh, _camera, _light, shape) => showDetail(shape, details.near);
}
