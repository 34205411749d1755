/**
 * Shows a model, an effect or a battle's scene by itself: /tools/model.html?model=Archer_1&clip=Archer_Run. `at` holds
 * the clip at a part of its length, `turn` and `tilt` place the camera in degrees, `danger` shows marks on the ground as
 * those whom they endanger see them. Without a name it lists what there is.
 */
import { Box3, Color, type Object3D, Scene, Vector3 } from 'three';
import { startInBrowser } from '../src/engine/host/browser';
import { type Animator, animatorOf, restart, SceneCamera, setDanger } from '../src/engine/scene';
import { hasSheet } from '../src/engine/scene/quads';
import { lightScene } from '../src/engine/scene/sun';
import { passTime } from './pass-time';

const query = new URLSearchParams(location.search);
const name = query.get('model');
const number = (key: string, usual: number) => Number(query.get(key) ?? usual);
const folder = '3d/Conventional/';

function link(text: string, change: Record<string, string>) {
  const address = new URLSearchParams([...query, ...Object.entries(change)].reverse());
  const anchor = Object.assign(document.createElement('a'), { textContent: text });
  anchor.href = `/tools/model.html?${new URLSearchParams(Object.fromEntries([...address].reverse()))}`;
  document.querySelector('nav')!.append(anchor);
}

function findAnimator(model: Object3D): Animator | undefined {
  let animator: Animator | undefined;
  model.traverse((node) => {
    animator ??= animatorOf(node);
  });
  return animator;
}

/** Sees all of the model, from the side that the battle's camera shows. */
function aim(camera: SceneCamera, model: Object3D) {
  const box = new Box3().setFromObject(model);
  const middle = box.getCenter(new Vector3());
  const size = Math.max(box.getSize(new Vector3()).length(), 0.5) * number('far', 1);
  const turn = (number('turn', 25) * Math.PI) / 180;
  const tilt = (number('tilt', 20) * Math.PI) / 180;
  const way = new Vector3(Math.sin(turn) * Math.cos(tilt), Math.sin(tilt), Math.cos(turn) * Math.cos(tilt));
  camera.fieldOfView = 30;
  camera.position.copy(middle).addScaledVector(way, size * 2.6);
  camera.lookAt(middle);
}

async function show(name: string) {
  const engine = await startInBrowser();
  const world = await engine.loadWorld();
  const model = await world.load(`${folder}${name}.glb`);
  if (!model) throw new Error(`There is no model "${name}"`);
  const isScene = model instanceof Scene;
  const scene = isScene ? model : new Scene();
  if (!isScene) {
    scene.background = new Color('#7a6ba8');
    lightScene(scene);
    scene.add(model);
  }
  const camera = new SceneCamera();
  aim(camera, model);
  scene.add(camera);
  world.add(scene);
  restart(model);
  setDanger(model, query.has('danger'));
  const animator = findAnimator(model);
  const clip = query.get('clip');
  if (animator && clip) animator.play(clip, number('at', 0));
  if (animator && query.has('at')) animator.speed = 0;
  for (const state of animator?.motions.names ?? []) link(state, { clip: state });
  while (!hasSheet()) await new Promise(requestAnimationFrame); // without it no effect is seen
  passTime(number('after', 0.2));
  await new Promise(requestAnimationFrame);
  document.documentElement.dataset.ready = 'true';
}

if (name) await show(name);
else {
  const versions = (await (await fetch('version.json')).json()) as Record<string, unknown>;
  const models = Object.keys(versions).filter((path) => path.startsWith(folder) && !path.includes('Clips_'));
  for (const path of models) {
    const model = path.slice(folder.length, -'.glb'.length);
    link(model, { model });
  }
}
