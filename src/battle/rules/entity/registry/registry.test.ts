/*
 * Puts questions to the registry of a battle: who is near whom, who is found at a place, who is
 * the best fighter, and what the circle, the ghost minis and the rooms answer. Each test begins
 * with an empty PvP battle in `battle` and `registry`; one that needs another type calls `start`
 * again before it adds anybody. Measured distances come out of `frameUpdate`, so tests that ask
 * for them run a frame first.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { AppLog } from '../../../../app/app-log';
import { loadTables } from '../../../../data/fixtures';
import { Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import { BoxEntity } from '../../fighter/box-entity';
import { SafeAreaEntity } from '../../match/arena/safe-area-entity';
import type { BattleData } from '../../match/battle-data';
import { addFighter, emptyBattle, layFloor } from '../fixtures';
import { BattleType, EntityType, RoleType } from '../kinds';
import type { BattleEntityComponent } from './battle-entity-component';

beforeAll(loadTables);

let battle: BattleData;
let registry: BattleEntityComponent;
beforeEach(() => {
  start(BattleType.PvP);
});

/**
 * Replaces both variables together, so that fighters, boxes and questions belong to the same
 * battle.
 */
function start(type: BattleType): void {
  battle = emptyBattle(type);
  registry = battle.entityComponent;
}

const addBox = (x: number, z: number) => {
  const box = new BoxEntity(battle);
  box.currentAttribute.hp = 10;
  box.moveComponent.r = 1;
  box.placeAt({ x, y: 0, z });
  registry.AddBox(box);
  return box;
};

describe('distances', () => {
  test('are measured for one fighter in each frame', () => {
    const [a, b, c] = [0, 3, 10].map((x) => addFighter(battle, { at: [x, 0] }));
    const box = addBox(0, 4);
    registry.frameUpdate(0.1);
    // These are squares: 3 apart gives 9, 4 apart gives 16. A pair that was measured from one end
    // answers from the other too.
    expect([
      registry.GetDistance(a!, b!),
      registry.GetDistance(b!, a!),
      registry.GetDistance(a!, box),
    ]).toEqual([9, 9, 16]);
    // The first frame measured from the first fighter only, so this pair counts as endlessly far.
    // The second frame takes the next fighter: 7 apart, hence 49.
    expect(registry.GetDistance(b!, c!)).toBe(Number.MAX_VALUE);
    registry.frameUpdate(0.1);
    expect(registry.GetDistance(b!, c!)).toBe(49);
  });

  test('choose the nearest who lives, and of equals the one who was measured first', () => {
    const [own, first, second] = [0, 3, -3].map((x) => addFighter(battle, { at: [x, 0] }));
    addBox(1, 0);
    registry.frameUpdate(0.1);
    // Both stand 3 away, one on each side. The box at 1 is nearer but is no fighter, so it does
    // not count here.
    expect(registry.GetClosestBattleEntity(own!, 0)).toBe(first);
    first!.currentAttribute.hp = 0;
    expect(registry.GetClosestBattleEntity(own!, 0)).toBe(second);
    expect(registry.GetClosestEntity(own!, 2, () => true)).toBe(registry.boxes[0]);
    // Asked on behalf of a box there is no answer, though a fighter stands 1 away from it.
    expect(registry.GetClosestEntity(registry.boxes[0]!, 2, () => true)).toBeNull();
  });

  test('on foot go around walls', () => {
    layFloor(['####', '#  #', '####']);
    const [from, to] = [0.5, 2.5].map((z) => addFighter(battle, { at: [2, z] }));
    // Length of the way, not its square: from (2, 0.5) by the corners (1, 1) and (1, 2) to (2,
    // 2.5) is 1.118 + 1 + 1.118. Straight through the hole it would be 2.
    expect(registry.GetNavDistance(from!, to!)).toBeCloseTo(3.236, 3);
    expect(registry.GetNavDistance(from!, null)).toBe(Number.MAX_VALUE);
  });
});

test('a search finds fighters before boxes, and none of the dead', () => {
  const box = addBox(0, 0);
  const [dead, alive] = [addFighter(battle), addFighter(battle)];
  // Less than one whole point of hp already counts as dead.
  dead.currentAttribute.hp = 0.5;
  const find = (kinds: number) => registry.GetRangeEntity((_, r) => r > 0, kinds);
  expect(find(EntityType.Hero | EntityType.Chest)).toEqual([alive, box]);
  expect(find(EntityType.PropItem)).toEqual([]);
  // The box has a radius of 1 and the asked circle 0.6, together 1.6. At 1.2 they overlap; at
  // exactly 1.6 they only touch, which is not enough.
  expect(registry.GetEntityByPosExcept({ x: 0, y: 0, z: 1.2 }, 0.6, dead)).toBe(box);
  expect(registry.GetEntityByPosExcept({ x: 0, y: 0, z: 1.6 }, 0.6, dead)).toBeNull();
});

test('somebody who joins meanwhile has his first frame at once', () => {
  const first = addFighter(battle);
  first.behaviorTree = {
    Evaluate: () => true,
    // Adds the second fighter in the middle of the frame, while the registry is busy with the
    // first.
    Update: () => addFighter(battle, { at: [5, 5] }),
    Transition() {},
  };
  first.workingData = { updateTime() {} };
  registry.frameUpdate(0.1);
  expect(registry.players).toHaveLength(2);
  expect(registry.players[1]!.motionComponent.motion).toBe('Stand');
});

// Each fighter is given as kills, hp and time of the last kill. Being alive is worth 10 and an
// earlier kill 1, so in the second row 310 beats 301. Equal scores leave the first one in place,
// and a missing MVP shows as index -1.
test.each([
  ['more kills', [4, 0, 1], [3, 100, 1], 0],
  ['being alive', [3, 0, 1], [3, 100, 2], 1],
  ['the earlier last kill', [3, 100, 2], [3, 100, 1], 1],
  ['having come first', [3, 100, 1], [3, 100, 1], 0],
  ['nothing: two kills are too few', [2, 100, 1], [2, 100, 1], -1],
])('the best fighter is so by %s', (_, first, second, best) => {
  for (const [killCount, hp, lastKillTime] of [first, second])
    Object.assign(addFighter(battle).currentAttribute, { killCount, hp, lastKillTime });
  registry.RoleDie();
  expect(registry.players.indexOf(registry.MVP as BattleEntity)).toBe(best);
  // The winner becomes the boss, so the second election has to pass him over.
  battle.bossInfo = registry.MVP ?? undefined;
  registry.RoleDie();
  expect(registry.MVP === null || !battle.IsBoss(registry.MVP)).toBe(true);
});

describe('the circle', () => {
  // The rim itself is still inside. In a boss battle the radius of 10 holds nobody out.
  test.each([
    [BattleType.PvP, 10, true],
    [BattleType.PvP, 10.1, false],
    [BattleType.Boss, 99, true],
  ])('in a battle of type %d holds a place %d away: %s', (type, distance, isInside) => {
    start(type);
    registry.safeAreaEntity = new SafeAreaEntity(battle);
    registry.safeAreaEntity.radius = 10;
    expect(registry.isInSafeArea(new Vector3(distance, 0, 0))).toBe(isInside);
  });
});

test('ghost minis are counted with their doubles, and named without', () => {
  start(BattleType.Ghost);
  const minis = [1, 2, 3].map(() => addFighter(battle, { type: RoleType.GhostMini, camp: 1000 }));
  addFighter(battle, { type: RoleType.GhostKing, camp: 1001 });
  // One double, one dead and one plain mini: the count takes the double in, the list of the living
  // leaves it out, and the list of all keeps even the dead. The tip goes to the living minis,
  // double included, but not to the king.
  minis[0]!.isBunShin = true;
  minis[1]!.currentAttribute.hp = 0;
  registry.addGhostMiniTip();
  expect(registry.getAliveGhostMiniCount()).toBe(2);
  expect(registry.getAliveGhostMini()).toEqual([minis[2]]);
  expect(registry.getAllGhostMini()).toEqual(minis);
  expect(registry.players.map(({ tipComponent }) => tipComponent.isTip)).toEqual([true, false, true, false]);
});

test('a room that there is not is reported', () => {
  // Keeps the expected errors out of the test output and counts them: one for each index without a
  // room.
  const errors = vi.spyOn(AppLog, 'error').mockImplementation(() => {});
  const room = addFighter(battle);
  registry.addRoom(room);
  expect([0, 1, -1].map((index) => registry.getRoom(index))).toEqual([room, null, null]);
  expect(errors).toHaveBeenCalledTimes(2);
  errors.mockRestore();
});

test('the next battle on the same record remembers nobody', () => {
  const [player] = [addFighter(battle), addFighter(battle, { at: [3, 0] })];
  registry.frameUpdate(0.1);
  registry.MVP = player!;
  registry.reset();
  // Only one of the two is put back. A distance left over from the frame before would still lead
  // to the other.
  registry.players.push(player!);
  expect(registry.GetClosestBattleEntity(player!, 0)).toBeNull();
  expect(registry.MVP).toBeNull();
});
