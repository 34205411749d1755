import {
  type BufferGeometry,
  DynamicDrawUsage,
  type Frustum,
  InstancedBufferAttribute,
  InstancedMesh,
  type Material,
  Matrix4,
  type Mesh,
  Object3D,
  type Scene,
  Sphere,
} from 'three';
import { castShadow } from './cast-shadow';
import { keepMemory } from './gpu-memory';
import { ToonMaterial } from './look';
import { OutlineMaterial, outlineFor } from './outline';
import { partsOf } from './parts';
import { replaceNode } from './replace-node';

const nowhere = new Matrix4().makeScale(0, 0, 0);

/** How far beyond a thing its shadow may reach. */
const shadowReach = 2;
const ball = new Sphere();

/** A shape that many copies of a model have: all of them are drawn at once, wherever they are. Filled anew for each picture. */
export class Stamps {
  private readonly meshes: InstancedMesh[];
  private places = new InstancedBufferAttribute(new Float32Array(16 * 16), 16).setUsage(DynamicDrawUsage);
  private count = 0;
  private isNew = true;
  private readonly shape: BufferGeometry;

  constructor(source: Mesh, scene: Scene) {
    this.shape = source.geometry;
    if (!this.shape.boundingSphere) this.shape.computeBoundingSphere();
    const { hull } = source.material as ToonMaterial;
    this.meshes = [source, hull].flatMap((shape) => (shape ? [this.copy(shape)] : []));
    scene.add(...this.meshes);
  }

  private copy(shape: Mesh): InstancedMesh {
    const mesh = new InstancedMesh(shape.geometry, shape.material as Material, 0);
    if (shape.material instanceof OutlineMaterial) mesh.material = outlineFor(mesh, shape.material.yielding);
    mesh.instanceMatrix = this.places;
    mesh.name = shape.name;
    mesh.frustumCulled = false;
    mesh.layers.mask = shape.layers.mask;
    if (shape.castShadow) castShadow(mesh);
    mesh.receiveShadow = shape.receiveShadow;
    mesh.renderOrder = shape.renderOrder;
    keepMemory(mesh);
    return mesh;
  }

  begin(): void {
    this.count = 0;
  }

  /** Whether one that stands there, or its shadow, may be in sight. */
  isIn(sight: Frustum, place: Matrix4): boolean {
    ball.copy(this.shape.boundingSphere!).applyMatrix4(place).radius += shadowReach;
    return sight.intersectsSphere(ball);
  }

  add(place: Matrix4): void {
    if ((this.count + 1) * 16 > this.places.array.length) this.grow();
    this.places.array.set(place.elements, this.count * 16);
    this.count += 1;
  }

  /** To be drawn once although nobody sees it, or its first picture would stall the game later on. */
  get isUntried(): boolean {
    return this.isNew && this.count === 0;
  }

  end(isTried: boolean): void {
    if (isTried) this.add(nowhere);
    this.isNew &&= this.count === 0;
    for (let i = 0; i < this.meshes.length; i++) {
      const mesh = this.meshes[i]!;
      mesh.count = this.count;
      mesh.visible = this.count > 0;
    }
    this.places.needsUpdate = true;
  }

  private grow(): void {
    const { array } = this.places;
    this.places = new InstancedBufferAttribute(new Float32Array(array.length * 2), 16);
    this.places.setUsage(DynamicDrawUsage).array.set(array);
    for (const mesh of this.meshes) mesh.instanceMatrix = this.places;
  }
}

/**
 * Draws all meshes of one shape below a node at once, and all later copies of them. Figures with bones can't, and none of
 * them can be tinted any more. Answers what has to be filled.
 */
export function shareShapes(root: Object3D, scene: Scene): Stamps[] {
  const meshes: Mesh[] = [];
  root.traverse((node) => {
    const { isMesh, isSkinnedMesh, name } = node as Mesh & { isSkinnedMesh?: boolean };
    if (isMesh && !isSkinnedMesh && name !== 'outline') meshes.push(node as Mesh);
  });
  const shared = new Map<BufferGeometry, Stamps>();
  for (const mesh of meshes) {
    const stamps = shared.get(mesh.geometry) ?? new Stamps(mesh, scene);
    shared.set(mesh.geometry, stamps);
    if (mesh.material instanceof ToonMaterial) mesh.material.hull?.removeFromParent();
    const node = new Object3D();
    replaceNode(mesh, node);
    partsOf(node).stamps = stamps;
  }
  return [...shared.values()];
}
