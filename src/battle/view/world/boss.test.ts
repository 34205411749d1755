import { type BufferGeometry, InstancedMesh, type Mesh } from 'three';
import { beforeAll, expect, test } from 'vitest';
import { engine } from '../../../engine';
import { animatorOf, findChild, getTint } from '../../../engine/scene';
import { materialOf } from '../../../engine/scene/fixtures';
import { ToonMaterial } from '../../../engine/scene/look';
import { GameState } from '../../rules/entity/game-state';
import { BattleType } from '../../rules/entity/kinds';
import { kill } from '../../rules/match/fixtures';
import { BossNameMediator } from '../hud/boss/boss-name-mediator';
import { BossUISystem } from '../hud/boss/boss-ui-system';
import { type Seen, watchBattle } from './fixtures';

let seen: Seen;
beforeAll(async () => {
  seen = await watchBattle(BattleType.Boss, GameState.BossShow);
});

test('before the fight the camera shows the boss, then glides to the player and lets the battle go on once', async () => {
  const { battle, host } = seen;
  const { bossInfo, playerInfo, camera } = battle;
  const way = () =>
    [bossInfo!, playerInfo].map(({ moveComponent: { pos } }) =>
      Math.round(Math.hypot(camera!.position.x - pos.x, camera!.position.z + 20.1 - pos.z)),
    );
  const [, distance] = way();
  await host.play(1000 / 60, 170);
  expect(way()).toEqual([0, distance]);
  const sign = () => seen.app.stage!.getBean(BossUISystem)!.getBean(BossNameMediator)?.view;
  expect([sign()!.text_name.text, sign()!.alpha]).toEqual(['南瓜大爷', 1]);
  expect(battle.state).toBe(GameState.BossShow);
  await host.play(1000 / 60, 30);
  expect([way()[0]! > 0, sign()!.alpha]).toEqual([true, 0]);
  await host.until(() => battle.state !== GameState.BossShow);
  expect(way()[1]).toBe(0);
  expect(sign()).toBeUndefined();
  expect(battle.state).toBe(GameState.GameStarAction);
});

test('whoever stands before the player opens wide enough to show him, and only he himself stays whole', async () => {
  const { battle, host, find } = seen;
  await host.until(() => battle.state === GameState.Fight);
  const { scene, camera, playerInfo } = battle;
  engine.world.prepare(scene!, camera!, 375, 667);
  const openings = find('RoleRoot')
    .children.filter((model) => model.visible && findChild(model, 'Body'))
    .map((model) => {
      const isPlayer = model.position.distanceTo(playerInfo.moveComponent.pos) < 0.1;
      const { material } = findChild(model, 'Body') as Mesh<BufferGeometry, ToonMaterial>;
      const name = isPlayer ? 'player' : model.name.replace(/^(?!Boss).*/, 'somebody');
      return `${name} ${material.seen.value.w.toFixed(1)}`;
    });
  expect(new Set(openings)).toEqual(new Set(['player 0.0', 'Boss_1 1.8', 'somebody 0.8']));
});

test('an ally who looks like the player stands in a colder light', () => {
  const { playerInfo } = seen.battle;
  playerInfo.copyComponent.copy(playerInfo);
  playerInfo.copyComponent.commit();
  const lights = seen
    .find('RoleRoot')
    .children.filter(({ name }) => name === playerInfo.modelComponent.RoleRes)
    .map((model) => getTint(materialOf(findChild(model, 'Body')!)!));
  expect(lights.map(({ r, b }) => r / b)).toEqual([1, 0.6]);
});

test('nor do rocks that fall on the player hide him, or whatever else flies and stands about', async () => {
  const { battle, host } = seen;
  await host.until(() => battle.state === GameState.Fight);
  engine.world.prepare(battle.scene!, battle.camera!, 375, 667);
  const things = battle.scene!.children.flatMap((node) => {
    const { material } = node as Mesh<BufferGeometry, ToonMaterial>;
    const isThing = node instanceof InstancedMesh && material instanceof ToonMaterial;
    return isThing && !('SCENERY' in material.defines!) ? [material.seen.value.w.toFixed(1)] : [];
  });
  expect(new Set(things)).toEqual(new Set(['0.8']));
});

test('a boss who falls where the player does not look is seen to fall, by the camera that comes to him', async () => {
  const { battle, host, find } = seen;
  await host.until(() => battle.state === GameState.Fight);
  const { bossInfo, playerInfo } = battle;
  const { moveComponent } = playerInfo;
  moveComponent.pos = { ...moveComponent.pos.clone(), z: bossInfo!.moveComponent.pos.z + 25 };
  moveComponent.commit();
  await host.play(1000 / 60, 60);
  const boss = animatorOf(findChild(find('Boss_1'), 'Role')!)!;
  const hidden = !boss.node.visible;
  kill(playerInfo, bossInfo!);
  await host.play(1000 / 60, 30);
  expect([hidden, boss.node.visible, boss.state]).toEqual([true, true, 'Boss_Die']);
  expect(boss.normalizedTime).toBeLessThan(0.5);
  // nothing opens in him to show his middle
  expect(battle.camera!.subjects.map(({ w }) => w)).toEqual([0]);
});
