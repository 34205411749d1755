import { beforeEach, expect, test } from 'vitest';
import { drawFrom } from '../../../../app/utils/random';
import { RandomSource } from '../../../../engine/core/random';
import { BattleType } from '../../entity/kinds';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BattleData } from '../../match/battle-data';
import { mindOf, startBattle } from '../fixtures';
import { NOD_Mate_Death } from '../mate/mate-leaves';
import type { BTAction } from '../tree';
import { NOD_Death, NOD_Escape, NOD_Patrol } from '.';

const frame = 1 / 60;
let battle: BattleData;
let hero: BattleEntity;

beforeEach(async () => {
  battle = await startBattle(BattleType.PvP);
  hero = battle.entityComponent.players[1]!;
  hero.behaviorTree = null;
  hero.moveComponent.pos = { x: 0, y: 0, z: 0 };
});

/** Lets the fighter do nothing but this, and tells after how many seconds something first held. */
function secondsUntil(leaf: BTAction, happened: (status: number) => boolean): number {
  return drawFrom(new RandomSource(1), () => {
    for (let frames = 1; frames < 3600; frames++) {
      hero.frameUpdate(frame);
      mindOf(hero).updateTime(frame);
      if (happened(leaf.Update(mindOf(hero)))) return frames * frame;
    }
    return Number.POSITIVE_INFINITY;
  });
}

test('a dead one lies for 2 seconds, then sinks by half a metre a second', () => {
  hero.currentAttribute.hp = 0;
  expect(secondsUntil(new NOD_Death(''), () => hero.moveComponent.pos.y < -0.5)).toBeCloseTo(3, 1);
});

test.each([
  [1, 5],
  [2, 10],
  [4, 15],
])('a mate who died %d times is back after %d seconds', (deaths, seconds) => {
  hero.currentAttribute.hp = 0;
  hero.currentAttribute.DeadCount = deaths;
  const back = secondsUntil(new NOD_Mate_Death(''), () => hero.currentAttribute.IsAlive);
  expect(back).toBeCloseTo(seconds, 1);
});

test('a stroll ends within 3 seconds, then comes a rest', () => {
  const { waitTime } = mindOf(hero);
  const leaf = new NOD_Patrol('');
  expect(secondsUntil(leaf, (status) => status === 1)).toBeLessThan(3.1);
  expect(mindOf(hero).waitTime).not.toBe(waitTime);
  expect(hero.moveComponent.pos.length()).toBeGreaterThan(5);
});

test('whoever flees runs within the circle and forgets whom he fled from', () => {
  battle.entityComponent.safeAreaEntity!.radius = 12;
  expect(secondsUntil(new NOD_Escape(''), (status) => status === 1)).toBeLessThan(9.1);
  expect(hero.moveComponent.pos.length()).toBeLessThan(12);
  expect(mindOf(hero).target).toBeNull();
});
