import {
  DynamicDrawUsage,
  InstancedBufferAttribute,
  InstancedMesh,
  type Material,
  Matrix4,
  type Mesh,
  Object3D,
  type Scene,
} from 'three';
import { castShadow } from './cast-shadow';
import { keepMemory } from './gpu-memory';
import { ToonMaterial } from './look';
import { OutlineMaterial, outlineFor } from './outline';
import { partsOf } from './parts';
import { replaceNode } from './replace-node';

const nowhere = new Matrix4().makeScale(0, 0, 0);

/** A shape that many copies of a model have: all of them are drawn at once, wherever they are. Filled anew for each picture. */
export class Stamps {
  private readonly meshes: InstancedMesh[];
  private places = new InstancedBufferAttribute(new Float32Array(16 * 16), 16).setUsage(DynamicDrawUsage);
  private count = 0;
  private isNew = true;

  constructor(source: Mesh, scene: Scene) {
    const { hull } = source.material as ToonMaterial;
    this.meshes = [source, hull].flatMap((shape) => (shape ? [this.copy(shape)] : []));
    scene.add(...this.meshes);
  }

  private copy(shape: Mesh): InstancedMesh {
    const mesh = new InstancedMesh(shape.geometry, shape.material as Material, 0);
    if (shape.material instanceof OutlineMaterial) mesh.material = outlineFor(mesh);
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
 * Lets all later copies of a model share their draw calls. Figures with bones can't, and nothing of it can be tinted
 * any more. Answers what has to be filled.
 */
export function shareShapes(model: Object3D, scene: Scene): Stamps[] {
  const shapes: Mesh[] = [];
  model.traverse((node) => {
    const { isMesh, isSkinnedMesh, name } = node as Mesh & { isSkinnedMesh?: boolean };
    if (isMesh && !isSkinnedMesh && name !== 'outline') shapes.push(node as Mesh);
  });
  return shapes.map((shape) => {
    const stamps = new Stamps(shape, scene);
    if (shape.material instanceof ToonMaterial) shape.material.hull?.removeFromParent();
    const node = new Object3D();
    replaceNode(shape, node);
    partsOf(node).stamps = stamps;
    return stamps;
  });
}
