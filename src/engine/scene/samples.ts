import {
  Bone,
  BufferGeometry,
  Float32BufferAttribute,
  Fog,
  Group,
  type Material,
  Mesh,
  MeshBasicMaterial,
  type Object3D,
  Scene,
  Skeleton,
  SkinnedMesh,
  Texture,
} from 'three';
import { dress } from './model';
import { Quads } from './quads';
import { shareShapes } from './stamps';
import { lightScene, Sun } from './sun';

/** The smallest of each kind of shape that model files hold, by what it stands for. */
const shapes = {
  ground: () => still(paint('ground', new Texture()), true),
  sky: () => still(paint('sky'), true),
  mark: () => still(paint('zhizhen')),
  house: () => still(paint(), true),
  figure: () => moving(),
  face: () => moving(paint('', new Texture())),
  weapon: () => still(),
};

/**
 * One scene after the other, which together hold all that the game ever draws: battles have fog, portraits none. Once
 * each has been drawn, no shader is missing any more.
 */
export function* sampleScenes(): Generator<Scene> {
  for (const shape of Object.values(shapes)) yield sceneOf(shape(), true);
  const model = new Group().add(shapes.weapon(), shapes.house(), shapes.mark());
  const copies = sceneOf(model, true);
  for (const stamps of shareShapes(model, copies)) stamps.end(true);
  yield copies;
  for (const shape of [shapes.figure, shapes.face, shapes.weapon]) yield sceneOf(shape(), false);
  yield sceneOf(new Quads().mesh, false);
}

function sceneOf(node: Object3D, isFoggy: boolean): Scene {
  const scene = new Scene();
  if (isFoggy) scene.fog = new Fog('white');
  const sun = new Sun();
  sun.setShadow(1, 1);
  lightScene(scene, sun);
  node.traverse((each) => {
    each.frustumCulled = false;
  });
  return scene.add(node);
}

function still(material = paint(), isMap = false): Mesh {
  const mesh = new Mesh(triangle(), material);
  dress(mesh, isMap);
  return mesh;
}

function moving(material = paint()): SkinnedMesh {
  const mesh = new SkinnedMesh(triangle(), material);
  const bone = new Bone();
  mesh.add(bone);
  mesh.bind(new Skeleton([bone]));
  dress(mesh, false);
  return mesh;
}

/** What a file says about a material. */
const paint = (name = '', map: Texture | null = null): Material =>
  Object.assign(new MeshBasicMaterial({ name, map }), { emissiveMap: map });

function triangle(): BufferGeometry {
  const shape = new BufferGeometry().setIndex([0, 1, 2]);
  const sizes = { position: 3, normal: 3, color: 4, uv: 2, skinIndex: 4, skinWeight: 4 };
  for (const [name, size] of Object.entries(sizes))
    shape.setAttribute(name, new Float32BufferAttribute(new Float32Array(size * 3), size));
  return shape;
}
