/**
 * Shows a battle's map as the game's cameras see it: /tools/map.html?map=Battle_1&at=10,-5. `view` is battle, close, hunt (with
 * `yaw` in degrees), king (the ghost king's scenes) or above; `people` puts heroes around the place. `with` adds other models,
 * each as name,x,z,turn,scale,motion with a + between them, and `after` lets so many seconds pass.
 */
import type { Object3D, Scene } from 'three';
import { startInBrowser } from '../src/engine/host/browser';
import { animatorOf, findChild, SceneCamera, setEuler } from '../src/engine/scene';
import { passTime } from './pass-time';

export interface View {
  at?: readonly [x: number, z: number];
  view?: 'battle' | 'close' | 'hunt' | 'king' | 'above';
  yaw?: number;
}

const query = new URLSearchParams(location.search);
const folder = '3d/Conventional/';
const name = query.get('map') ?? 'Battle_1';

const engine = await startInBrowser();
const world = await engine.loadWorld();
const scene = await world.load<Scene>(`${folder}${name}.scene.glb`);
if (!scene) throw new Error(`There is no map "${name}"`);
findChild<Object3D>(scene, 'Main Camera')!.visible = false;
const camera = new SceneCamera();
scene.add(camera);
world.add(scene);
if (query.has('plain')) world.isPlain = true;
const { fog } = scene;
const reach = name.startsWith('Terrace') ? 25 : name === 'Battle_1' ? 42 : 200;
findChild<Object3D>(scene, 'SafeArea')!.scale.set(reach, 1, reach);

const crowd = [
  ['Warrior_1', 0, 0, 200],
  ['Archer_4', 2.6, 2.4, 150],
  ['Wizard_6', -2.7, 1.8, 215],
  ['GhostMini', -1.4, 4.6, 180],
] as const;
const add = async (model: string, dx: number, dz: number, turn: number) => {
  const node = (await world.load(`${folder}${model}.glb`))!;
  node.rotation.y = (turn * Math.PI) / 180;
  scene.add(node);
  return { node, dx, dz };
};
const people = await Promise.all(crowd.map(([model, dx, dz, turn]) => add(model, dx, dz, turn)));
for (const [i, place] of findChild<Object3D>(scene, 'BoxRoot')?.children.entries() ?? [])
  place.add((await world.load(`${folder}${i % 4 ? 'Box_Crate' : 'Box_Treasure'}.glb`))!);
for (const [i, place] of findChild<Object3D>(scene, 'PropRoot')!.children.entries())
  place.children[i]!.visible = name !== 'Battle_5';
// a third of the furniture is taken away when a hunt begins
const furniture = findChild<Object3D>(scene, 'DaoJu')?.children.flatMap((room) => room.children) ?? [];
for (const [i, prop] of furniture.entries()) prop.visible = i % 3 !== 2;
const added = await Promise.all(
  (query.get('with')?.split(' ') ?? []).map(async (text) => {
    const [model = '', dx = 0, dz = 0, turn = 0, size = 1, motion] = text.split(',');
    const thing = await add(model, Number(dx), Number(dz), Number(turn));
    thing.node.scale.setScalar(Number(size));
    if (motion) animatorOf(findChild(thing.node, 'Role')!)!.play(motion);
    return thing;
  }),
);
const king = (await world.load(`${folder}GhostKing.glb`))!;
king.position.copy(findChild<Object3D>(scene, 'Spawn0')!.position);
king.scale.setScalar(0.8);
scene.add(king);

function look({ at: [x, z] = [0, 0], view = 'battle', yaw = 0 }: View): void {
  const angle = (yaw * Math.PI) / 180;
  const behind = (distance: number) =>
    [x - Math.sin(angle) * distance, z - Math.cos(angle) * distance] as const;
  const place = (height: number, distance: number, pitch: number, fieldOfView: number) => {
    const [left, far] = behind(distance);
    camera.position.set(left, height, far);
    setEuler(camera, pitch, yaw + 180, 0);
    camera.fieldOfView = fieldOfView;
  };
  camera.far = 100;
  if (view === 'battle') place(22.8, 20.1, -48, 30);
  if (view === 'close') place(8, 7, -45, 40);
  if (view === 'hunt') place(5.6, 5.58, -30, 70);
  if (view === 'above') {
    place(150, 75, -64, 48);
    camera.far = 400;
  }
  if (view === 'king') {
    camera.position.set(0, 4.5, -25);
    setEuler(camera, -25, 0, 0);
    camera.fieldOfView = 60;
  }
  scene!.fog = view === 'above' ? null : fog;
  king.visible = view === 'king';
  const isHunt = view === 'hunt';
  for (const { node, dx, dz } of people) {
    const isGhost = node.name === 'GhostMini';
    node.visible = query.has('people') && (isGhost || !isHunt);
    if (isGhost && isHunt) node.position.set(x, 0.05, z);
    else node.position.set(x + dx, 0.05, z + dz);
  }
  for (const { node, dx, dz } of added) node.position.set(x + dx, 0.05, z + dz);
  passTime(Number(query.get('after') ?? 0.1));
}

const [x = 0, z = 0] = (query.get('at') ?? '').split(',').map(Number);
look({ at: [x, z], view: (query.get('view') ?? 'battle') as View['view'], yaw: Number(query.get('yaw')) });
Object.assign(window, { look });
document.documentElement.dataset.ready = 'true';
