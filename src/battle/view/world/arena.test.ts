import type { Material, Mesh, Object3D } from 'three';
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { BaseStage } from '../../../app/base-stage';
import { ConfigData } from '../../../data/config/config-data';
import { engine } from '../../../engine';
import type { Vector3 } from '../../../engine/core/maths';
import { animatorOf, findChild, getTint } from '../../../engine/scene';
import { materialOf } from '../../../engine/scene/fixtures';
import type { BattleEntity } from '../../rules/fighter/battle-entity';
import { DropExp } from '../../rules/match/loot/drops';
import { createFxEntity } from '../../rules/skill/create-fx';
import { CastPool } from './cast/cast-system';
import { FxPool } from './cast/fx-system';
import { DropItemPool } from './drop/drop-mediator';
import { type Seen, watchBattle } from './fixtures';

let seen: Seen;
let [player, enemy]: BattleEntity[] = [];

beforeAll(async () => {
  seen = await watchBattle();
  [player, enemy] = seen.battle.entityComponent.players;
});

const second = (count = 1) => seen.host.play(1000 / 60, count * 60);
const camera = () => seen.battle.camera!;
const put = async (who: BattleEntity, x: number, z: number) => {
  who.moveComponent.pos = { x, y: 0.05, z };
  who.moveComponent.commit();
  await second();
};
/** The model of a fighter, by where he stands. */
const modelOf = ({ moveComponent: { pos } }: BattleEntity): Object3D =>
  seen
    .find('RoleRoot')
    .children.find((node) => node.visible && node.position.distanceTo(pos as Vector3) < 0.1)!;
const shown = (pool: { all: readonly { owner: Object3D }[] }) =>
  pool.all.filter(({ owner }) => owner.visible).map(({ owner }) => owner.name);

beforeEach(async () => {
  await put(player!, 0, 0);
  await put(enemy!, 3, 2);
});

test('the camera follows the player softly', async () => {
  expect(camera().position.toArray()).toEqual([0, 22.85, -20.1].map((at) => expect.closeTo(at, 1)));
  player!.moveComponent.pos = { x: 6, y: 0.05, z: 0 };
  seen.host.step();
  expect(camera().position.x).toBeGreaterThan(0.5);
  expect(camera().position.x).toBeLessThan(2);
  await second();
  expect(camera().position.x).toBeCloseTo(6, 1);
});

test('an enemy who looks like the player stands in a colder light', () => {
  expect(enemy!.modelComponent.RoleRes).toBe(player!.modelComponent.RoleRes);
  const [own, others] = [player!, enemy!].map((who) =>
    getTint(materialOf(findChild(modelOf(who), 'Role')!)!),
  );
  expect(own).toEqual({ r: 1, g: 1, b: 1, a: 1 });
  expect(others!.r / others!.b).toBeLessThan(0.7);
});

test('a blow shakes the camera for a moment', async () => {
  player!.moveComponent.shake(0.1);
  player!.moveComponent.commit();
  const usual = camera().position.clone();
  const swings = Array.from({ length: 30 }, () => {
    seen.host.step();
    return camera().position.distanceTo(usual);
  });
  expect(Math.max(...swings.slice(0, 10))).toBeGreaterThan(0.02);
  expect(Math.max(...swings.slice(15))).toBeLessThan(0.001);
});

test('arrows around the circle go inwards, but never into it', () => {
  const arrows = seen.find('WayBack');
  const { geometry, matrix } = findChild(arrows, 'Arrows') as Mesh;
  const corner = arrows.position.clone();
  const { position } = geometry.attributes;
  const distances = Array.from({ length: position!.count }, (_, i) => {
    const { x, z } = corner.fromBufferAttribute(position!, i).applyMatrix4(matrix);
    return Math.hypot(x, z);
  });
  const sizes = Array.from({ length: 120 }, () => {
    seen.host.step();
    return arrows.scale.x;
  });
  expect(Math.min(...distances) * Math.min(...sizes)).toBeGreaterThan(0.995);
  expect(sizes.filter((size, i) => size > sizes[i - 1]!).length).toBeLessThan(3);
  expect(Math.min(...sizes)).toBeLessThan(0.93);
});

test('things open up before the nearest enemy, unless he is cloaked or far away', async () => {
  const opening = () => camera().subjects[1]!;
  await second();
  expect(opening().toArray()).toEqual([3, 1.05, 2, 1.5].map((value) => expect.closeTo(value, 1)));
  enemy!.colorComponent.Cloaking = true;
  await second();
  expect(opening().w).toBeLessThan(0.1);
  enemy!.colorComponent.Cloaking = false;
  await second();
  expect(opening().w).toBeGreaterThan(1.4);
  await put(enemy!, 30, 0);
  expect(opening().w).toBeLessThan(0.1);
});

test('a fighter is moved and drawn only while the camera sees him', async () => {
  const body = findChild(modelOf(enemy!), 'Role')!;
  expect(body.visible).toBe(true);
  await put(enemy!, 30, 0);
  expect(body.visible).toBe(false);
  await put(enemy!, 3, 2);
  expect(body.visible).toBe(true);
});

test('a cloaked enemy is not seen at all, the player himself faintly', () => {
  for (const { colorComponent } of [player!, enemy!]) {
    colorComponent.Cloaking = true;
    colorComponent.commit();
  }
  const opacityOf = (who: BattleEntity) =>
    ((findChild(modelOf(who), 'Body') as Mesh).material as Material).opacity;
  expect([opacityOf(player!), opacityOf(enemy!)]).toEqual([0.2, 0]);
  for (const { colorComponent } of [player!, enemy!]) {
    colorComponent.Cloaking = false;
    colorComponent.commit();
  }
  expect([opacityOf(player!), opacityOf(enemy!)]).toEqual([1, 1]);
});

const animatorOfEnemy = () => animatorOf(findChild(modelOf(enemy!), 'Role')!)!;

test('a figure moves as its fighter does, and goes on with a blow when he begins to run', () => {
  const { motionComponent } = enemy!;
  const animator = animatorOfEnemy();
  Object.assign(motionComponent, { motion: 'Atk_1', motionSpeed: 2 }).commit();
  seen.host.step(1000 / 60, 6);
  const phase = animator.normalizedTime;
  expect([animator.state, animator.speed, phase > 0.1]).toEqual(['Warrior_Atk_1', 2, true]);
  Object.assign(motionComponent, { motion: 'RunAtk_1' }).commit();
  expect([animator.state, animator.normalizedTime]).toEqual(['Warrior_RunAtk_1', phase]);
});

test('nobody dies once more when the camera comes back to him', async () => {
  const { motionComponent, currentAttribute } = enemy!;
  const animator = animatorOfEnemy();
  const { hp } = currentAttribute;
  Object.assign(currentAttribute, { hp: 0 }).commit();
  Object.assign(motionComponent, { motion: 'Die' }).commit();
  await put(enemy!, 30, 0);
  await put(enemy!, 3, 2);
  expect([animator.state, animator.normalizedTime >= 1]).toEqual(['Warrior_Die', true]);
  Object.assign(currentAttribute, { hp }).commit();
  Object.assign(motionComponent, { motion: 'Stand' }).commit();
});

const effect = (target: BattleEntity, id = 'FX_wudi', seconds = 0.5) =>
  createFxEntity(
    player!,
    target,
    player!.skillComponent.skills[0]!,
    Object.assign(Object.create(ConfigData.fxConfigs.get('FX_wudi')!), { Path: id }),
    seconds,
  );

test('an effect is shown for as long as it lasts, if the player is near', async () => {
  effect(enemy!);
  expect(shown(FxPool)).toEqual(['FX_wudi']);
  await second();
  expect(shown(FxPool)).toEqual([]);
  await put(enemy!, 16, 0);
  effect(enemy!);
  expect(shown(FxPool)).toEqual([]);
});

test('an effect that nobody thought of comes when its model has come, unless it is over by then', async () => {
  effect(enemy!, 'FX_boss_roar', 60);
  expect(shown(FxPool)).toEqual([]);
  await second();
  expect(shown(FxPool)).toEqual(['FX_boss_roar']);
  effect(enemy!, 'FX_boss_slam', 0.01);
  seen.host.step(1000 / 60, 3);
  await second();
  expect(shown(FxPool)).toEqual(['FX_boss_roar']);
});

test('experience flies to whoever earned it', async () => {
  DropExp(player!, enemy!, 10);
  const orbs = DropItemPool.all.filter(({ owner }) => owner.visible);
  expect(orbs).toHaveLength(5);
  const far = () =>
    Math.max(...orbs.map(({ owner }) => owner.position.distanceTo(player!.moveComponent.pos)));
  const start = far();
  await seen.host.play(1000 / 60, 90);
  expect(far()).toBeLessThan(start / 2);
  await second();
  expect(shown(DropItemPool)).toEqual([]);
});

test('a gift lies there until somebody takes it', () => {
  const [prop] = seen.battle.entityComponent.props;
  const place = seen.find('PropItem0');
  expect([place.visible, findChild(place, 'Buff_Yellow')!.visible]).toEqual([true, true]);
  Object.assign(prop!, { Timer: 20 }).commit();
  expect(place.visible).toBe(false);
  Object.assign(prop!, { Timer: 0 }).commit();
  expect(place.visible).toBe(true);
});

test('a broken box opens, sinks and is gone', async () => {
  const [box] = seen.battle.entityComponent.boxes;
  const { x, z } = box!.moveComponent.pos;
  await put(player!, x + 2, z);
  const model = seen.find('BoxItem0');
  const lid = animatorOf(findChild(model, 'Box')!)!;
  box!.currentAttribute.hp = 0;
  box!.currentAttribute.commit();
  box!.Disppear();
  expect(lid.state).toBe('open');
  await second(5);
  expect([model.position.y < -4, model.children.some(({ visible }) => visible)]).toEqual([true, false]);
});

test('nothing stays of a battle that was left, nor of what was still on its way', async () => {
  effect(enemy!, 'FX_boss_breath_ice', 60);
  seen.app.runWithStage(new BaseStage());
  await second();
  expect(engine.world.scenes).toHaveLength(0);
  expect([FxPool, CastPool, DropItemPool].map(({ all }) => all.length)).toEqual([0, 0, 0]);
  expect(FxPool.has('FX_boss_breath_ice')).toBe(false);
});
