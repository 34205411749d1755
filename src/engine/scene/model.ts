import {
  Fog,
  Group,
  type Material,
  type Mesh,
  MeshBasicMaterial,
  type Object3D,
  type PerspectiveCamera,
  Scene,
  SkinnedMesh,
  Sphere,
  Texture,
  Vector3,
} from 'three';
import { MeshoptDecoder } from 'three/examples/jsm/libs/meshopt_decoder.module.js';
import { type GLTF, GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { Animator } from './animator';
import { SceneCamera } from './camera';
import { castShadow } from './cast-shadow';
import { Collider, type ColliderRow } from './collider';
import { addCoarser } from './detail';
import { Emitter, type Layer } from './emitter';
import { GroundMaterial } from './ground-material';
import { GroundShadow } from './ground-shadow';
import { joinScenery, looks, ToonMaterial } from './look';
import { findChild } from './lookup';
import { MotionSet } from './motions';
import { outlineFor, outlineLayer } from './outline';
import { partsOf } from './parts';
import { replaceNode } from './replace-node';
import { isScattered, type Scatter, scatterShapes } from './scatter';
import { SkyMaterial } from './sky-material';
import { lightScene, type SceneLight, Sun } from './sun';
import { Trail, type TrailRow } from './trail';
import { getWorldEuler } from './transform';

/** What a node of a model file may say in its extras, besides its place and shape. */
export interface NodeExtras {
  /** On the root: the file with the motions of the node "Role", which many figures share. */
  clips?: string;
  /** On any other node that the file's own motions move. */
  animated?: boolean;
  particles?: Layer[];
  trail?: TrailRow;
  collider?: ColliderRow;
  /** Starts inactive. */
  hidden?: boolean;
  /** Scenes only: the mesh stands in all these places. */
  scatter?: Scatter;
}

/** What the scene of a file that ends in .scene.glb may say in its extras. */
export interface SceneExtras {
  fog?: { colour: string; start: number; end: number };
  light?: SceneLight;
  /** Scattered meshes are merged in squares of this size. */
  square?: number;
}

const loader = new GLTFLoader().setMeshoptDecoder(MeshoptDecoder);
// Node has no pictures; models work there without them. The name takes the place of the loader's own reading of WebP,
// which would come first.
if (typeof document === 'undefined')
  loader.register(() => ({ name: 'EXT_texture_webp', loadTexture: async () => new Texture() }));

/** Reads the motions that many figures share. */
export async function readMotions(file: ArrayBuffer): Promise<MotionSet> {
  return new MotionSet((await loader.parseAsync(file, '')).animations);
}

/** Reads a model or a scene and gives it the game's look, its animators, effects and colliders. Waits before each piece. */
export async function readModel(
  file: ArrayBuffer,
  name: string,
  isScene: boolean,
  loadMotions: (file: string) => Promise<MotionSet | null>,
  turn: () => Promise<void> = async () => {},
): Promise<Object3D> {
  const gltf = await loader.parseAsync(file, '');
  gltf.scene.traverse(restoreName);
  const root = isScene ? await makeScene(gltf, turn) : rootOf(gltf);
  root.name = name;
  const nodes: Object3D[] = [];
  root.traverse((node) => nodes.push(node));
  shareSkeleton(nodes.filter((node) => node instanceof SkinnedMesh));
  const own = gltf.animations.length ? new MotionSet(gltf.animations) : null;
  for (const node of nodes) {
    if (!(node as Mesh).isMesh) continue;
    await turn();
    dress(node as Mesh, isScene);
  }
  for (const node of nodes) {
    await turn();
    await equip(node, own, loadMotions);
  }
  return root;
}

/** The loader changes names that have blanks or occur twice; the game looks for the real ones. */
function restoreName(node: Object3D): void {
  if (typeof node.userData.name === 'string') node.name = node.userData.name;
}

/** A file's one root node, or one around all of them. */
function rootOf({ scene }: GLTF): Object3D {
  const [only, ...others] = scene.children;
  return only && !others.length ? only.removeFromParent() : new Group().add(...scene.children);
}

async function makeScene({ scene: { children, userData } }: GLTF, turn: () => Promise<void>): Promise<Scene> {
  const { fog, light, square = 16 } = userData as SceneExtras;
  const scene = new Scene();
  scene.add(...children);
  const shapes: Mesh[] = [];
  scene.traverse((node) => {
    if (isScattered(node)) shapes.push(node);
  });
  for (const shape of shapes) {
    await turn();
    shape.removeFromParent();
    addCoarser(shape.geometry); // of each but once, however many there are
  }
  for (const mesh of scatterShapes(shapes, square)) {
    scene.add(mesh);
    await turn();
  }
  if (fog) scene.fog = new Fog(fog.colour, fog.start, fog.end);
  for (const camera of scene.getObjectsByProperty('isPerspectiveCamera', true)) {
    const { fov, near, far } = camera as PerspectiveCamera;
    replaceNode(camera, Object.assign(new SceneCamera(), { fieldOfView: fov, near, far }));
  }
  findChild<Object3D>(scene, 'Directional Light')?.removeFromParent();
  const camera = findChild<Object3D>(scene, 'Main Camera');
  lightScene(scene, new Sun(camera && getWorldEuler(camera).y), light);
  return scene;
}

/**
 * The meshes of a figure hang on the same bones, but each file's way to store it gives it a skeleton of its own. With one for
 * all, the bones are sent to the graphics card once.
 */
function shareSkeleton([body, ...others]: SkinnedMesh[]): void {
  for (const mesh of others) {
    const toBody = body!.skeleton.boneInverses[0]!.clone().invert();
    mesh.bind(body!.skeleton, toBody.multiply(mesh.skeleton.boneInverses[0]!));
  }
}

/** Gives a mesh the game's shading and an outline. */
export function dress(mesh: Mesh, isMap: boolean): void {
  const old = mesh.material as Material & { map: Texture | null; emissiveMap: Texture | null };
  if (old.name === 'ground') {
    mesh.material = new GroundMaterial([old.map!, old.emissiveMap!]);
    mesh.receiveShadow = true;
    return;
  }
  if (old.name === 'sky') {
    Object.assign(mesh, { material: new SkyMaterial(), frustumCulled: false });
    return;
  }
  if (flatMarks.includes(old.name)) {
    mesh.material = new MeshBasicMaterial({ vertexColors: true, transparent: true, depthWrite: false });
    if (mesh.name === 'shadow') partsOf(mesh).shadow = new GroundShadow(mesh);
    return;
  }
  const material = new ToonMaterial(mesh instanceof SkinnedMesh ? looks.figure : looks.weapon);
  mesh.material = material;
  // first, as its outline takes it over
  if (mesh instanceof SkinnedMesh) mesh.boundingSphere = measureFigure(mesh);
  if (old.map) {
    // a picture draped over the shape below it, as a face
    Object.assign(material, { map: old.map, look: looks.face, transparent: true, depthWrite: false });
    Object.assign(material, { polygonOffset: true, polygonOffsetFactor: -1 });
    mesh.renderOrder = 1;
  } else {
    material.vertexColors = mesh.geometry.hasAttribute('color');
    addCoarser(mesh.geometry);
    castShadow(mesh);
    mesh.receiveShadow = !(mesh instanceof SkinnedMesh); // no face in the dark
    addOutline(mesh, material);
    if (isMap) joinScenery(mesh);
  }
}

/** Materials of what is painted on the ground below somebody. */
const flatMarks = ['shadow', 'zhizhen'];

function addOutline(mesh: Mesh, material: ToonMaterial): void {
  const hull = mesh.clone(false);
  hull.name = 'outline';
  hull.material = outlineFor(hull);
  hull.castShadow = hull.receiveShadow = false;
  hull.position.set(0, 0, 0);
  hull.quaternion.identity();
  hull.scale.set(1, 1, 1);
  hull.layers.set(outlineLayer);
  if (mesh instanceof SkinnedMesh) (hull as SkinnedMesh).bind(mesh.skeleton, mesh.bindMatrix);
  material.hull = hull;
  mesh.add(hull);
}

/** Room for all that a figure's motions may reach, so that it need not be measured in each pose. */
function measureFigure(mesh: SkinnedMesh): Sphere {
  const points = mesh.skeleton.bones.map((bone) => bone.getWorldPosition(new Vector3()));
  const sphere = new Sphere().setFromPoints(points);
  sphere.radius = sphere.radius * 1.5 + 0.8;
  return sphere.applyMatrix4(mesh.matrixWorld.clone().invert());
}

async function equip(
  node: Object3D,
  own: MotionSet | null,
  loadMotions: (file: string) => Promise<MotionSet | null>,
): Promise<void> {
  const { clips, animated, particles, trail, collider, hidden } = node.userData as NodeExtras;
  node.userData = {};
  if (clips) animate(findChild(node, 'Role'), await loadMotions(clips));
  if (animated) animate(node, own);
  if (particles) partsOf(node).emitter = new Emitter(particles);
  if (trail) partsOf(node).trail = new Trail(trail);
  if (collider) partsOf(node).collider = new Collider(node, collider);
  if (hidden) node.visible = false;
}

function animate(node: Object3D | undefined, motions: MotionSet | null): void {
  if (node && motions) partsOf(node).animator = new Animator(node, motions);
}
