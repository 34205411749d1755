import type { Object3D } from 'three';
import { beforeAll, expect, test } from 'vitest';
import { BaseStage } from '../../../app/base-stage';
import { CareerType } from '../../../data/config/career-type';
import { engine } from '../../../engine';
import { Vector3 } from '../../../engine/core/maths';
import { animatorOf, findChild, getWorldEuler } from '../../../engine/scene';
import { type OpenLobby, openLobby } from '../../../lobby/fixtures';
import { MotionState } from '../../rules/entity/motion-state';
import { UIRoleData } from './ui-role-data';
import { UIRoleSystem } from './ui-role-system';

let lobby: OpenLobby;
let data: UIRoleData;

beforeAll(async () => {
  lobby = await openLobby();
  lobby.app.runWithStage(new BaseStage());
  await lobby.host.until(() => lobby.app.stage?.isStarted());
  data = UIRoleData.createLobbyData(lobby.app);
  lobby.app.stage!.addSystem(new UIRoleSystem(), data);
  await lobby.host.until(hero);
});

const holder = () =>
  engine.world.scenes.map((scene) => findChild<Object3D>(scene, 'ModelParent')).find(Boolean);
const hero = () => holder()?.children[0];
const role = () => findChild<Object3D>(hero()!, 'Role')!;

function show(change: Partial<UIRoleData>): void {
  Object.assign(data, change).commit();
}

test.each([
  [400, 40],
  [-370, -10],
])('a turn of %i degrees is kept as %i', (turned, kept) => {
  show({ localEulerAngles: new Vector3(0, turned, 0) });
  expect(data.localEulerAngles.y).toBe(kept);
  expect(getWorldEuler(hero()!).y).toBeCloseTo(kept, 3);
});

test('a victory can be celebrated again, and ends in standing', () => {
  show({ motion: MotionState.Victory });
  lobby.host.step(50, 10);
  show({ motion: MotionState.Victory });
  expect(animatorOf(role())!.normalizedTime).toBe(0);
  lobby.host.step(50, 60);
  expect(animatorOf(role())!.state).toBe('Warrior_Stand');
});

test('a victory ends although the game halts just then', () => {
  show({ motion: MotionState.Victory });
  while (animatorOf(role())!.normalizedTime < 0.7) lobby.host.step(20);
  lobby.host.step(1000);
  lobby.host.step(20, 2);
  expect(animatorOf(role())!.state).toBe('Warrior_Stand');
});

test('the hero who was asked for last is shown, with his weapon', async () => {
  show({ roleRes: 'Wizard_1', Career: CareerType.Wizard, weaponRes: 'Wand_1' });
  show({ roleRes: 'Archer_1', Career: CareerType.Archer, weaponRes: 'Bow_1' });
  await lobby.host.until(() => hero()?.name === 'Archer_1');
  expect(findChild(role(), 'Bow_1')).toBeTruthy(); // no hero stands there with empty hands
  lobby.host.step(50, 10);
  expect(holder()!.children.map(({ name }) => name)).toEqual(['Archer_1']);
});

test('nothing of it stays when it is closed', async () => {
  lobby.app.stage!.removeBean(lobby.app.stage!.getBean(UIRoleSystem)!);
  await lobby.host.until(() => engine.world.scenes.length === 0);
});
