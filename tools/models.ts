/** Shows many models at once, as the game draws them: /tools/models.html, then `show(shot)` in its console. */
import {
  CircleGeometry,
  Color,
  type Mesh,
  MeshLambertMaterial,
  Mesh as MeshNode,
  type MeshToonMaterial,
  type Object3D,
  Scene,
  TextureLoader,
  Vector3,
  WebGLRenderer,
} from 'three';
import { animatorOf, findChild, SceneCamera } from '../src/engine/scene';
import { readModel, readMotions } from '../src/engine/scene/model';
import { type Mood, moods } from '../src/engine/scene/moods';
import { outlineLayer, outlines } from '../src/engine/scene/outline';
import { findParts } from '../src/engine/scene/parts';
import { Quads, setSheet } from '../src/engine/scene/quads';
import { lightScene, Sun } from '../src/engine/scene/sun';

export interface Item {
  /** Name of the model. */
  model: string;
  at?: readonly [number, number, number];
  turn?: number;
  scale?: number;
  weapon?: string;
  /** Name of a motion without its career, and its phase from 0 to 1. */
  motion?: string;
  phase?: number;
  mood?: Mood;
  /** Shows just this child of the model. */
  only?: string;
  /** Seconds that its particles have been flying. */
  time?: number;
}

export interface Shot {
  width: number;
  height: number;
  items: readonly Item[];
  camera: readonly [number, number, number];
  target: readonly [number, number, number];
  fieldOfView: number;
  /** Width of outlines in pixels. */
  line?: number;
  floor?: boolean;
}

const fetchFile = async (name: string) => (await fetch(`/3d/Conventional/${name}.glb`)).arrayBuffer();
const load = async (name: string) =>
  readModel(await fetchFile(name), name, false, async (clips) => readMotions(await fetchFile(clips)));

async function show({ width, height, line = 1.8, ...shot }: Shot) {
  document.body.innerHTML = '';
  const renderer = new WebGLRenderer({ antialias: true, preserveDrawingBuffer: true });
  renderer.setSize(width, height);
  renderer.shadowMap.enabled = true;
  document.body.append(renderer.domElement);
  const scene = new Scene();
  scene.background = new Color('#8f7fe0');
  const distance = new Vector3(...shot.camera).distanceTo(new Vector3(...shot.target));
  const camera = Object.assign(new SceneCamera(), {
    fieldOfView: shot.fieldOfView,
    near: distance / 20,
    far: distance * 4,
  });
  camera.layers.enable(outlineLayer);
  camera.position.set(...shot.camera);
  camera.lookAt(...shot.target);
  camera.prepare(width, height);
  outlines.width.value = line;
  outlines.pixel.value.set(2 / width, 2 / height);
  const sun = new Sun(0);
  lightScene(scene, sun);
  if (shot.floor) scene.add(makeFloor());
  sun.castShadow = shot.floor === true;
  if (shot.floor) sun.follow(camera);
  else sun.position.set(-3.2, 7, 8);
  for (const item of shot.items) scene.add(await place(item));
  scene.add(await drawParticles(scene, camera));
  renderer.render(scene, camera);
}

function makeFloor(): Object3D {
  const floor = new MeshNode(new CircleGeometry(60, 48), new MeshLambertMaterial({ color: '#6f63a8' }));
  floor.rotateX(-Math.PI / 2);
  floor.receiveShadow = true;
  return floor;
}

async function drawParticles(scene: Scene, camera: SceneCamera): Promise<Object3D> {
  const sheet = await new TextureLoader().loadAsync('/Texture/particles.png');
  sheet.flipY = false;
  setSheet(sheet);
  const facing = { right: new Vector3(), up: new Vector3(), place: new Vector3() };
  camera.matrixWorld.extractBasis(facing.right, facing.up, facing.place);
  facing.place.copy(camera.position);
  const quads = new Quads();
  scene.updateMatrixWorld();
  quads.begin();
  scene.traverseVisible((node) => findParts(node)?.emitter?.draw(quads, node.matrixWorld, facing));
  quads.end();
  return quads.mesh;
}

async function place(item: Item): Promise<Object3D> {
  const root = await load(item.model);
  root.position.set(...(item.at ?? [0, 0, 0]));
  root.rotation.y = ((item.turn ?? 0) * Math.PI) / 180;
  root.scale.setScalar(item.scale ?? 1);
  if (item.weapon) findChild(root, 'Weapon')?.add(await load(item.weapon));
  for (const mark of ['zhizhen', 'shadow']) findChild(root, mark)?.removeFromParent();
  if (item.only) for (const child of root.children) child.visible = child.name === item.only;
  const [across, down] = moods[item.mood ?? 'open'];
  root.traverse((node) => {
    const { map } = ((node as Mesh).material ?? {}) as MeshToonMaterial;
    map?.offset.set(across, down);
    findParts(node)?.emitter?.advance(item.time ?? 0.5);
    const animator = animatorOf(node);
    const state = animator?.motions.names.find(
      (name) => name.replace(/^[A-Za-z]+_/, '') === (item.motion ?? 'Stand'),
    );
    if (state) animator!.play(state, item.phase ?? 0);
  });
  return root;
}

Object.assign(window, { show });
document.documentElement.dataset.ready = 'true';
