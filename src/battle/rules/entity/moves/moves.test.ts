/*
 * Puts move actions on entities, lets frames of a fixed length pass and compares the places,
 * directions or beam sizes that result. Most cases take the action from the entity with
 * `GetAction`, set its numbers, queue it and then drive the entity's own `frameUpdate`, so the
 * queue is exercised along with the movement. A new battle and a new entity before each test keep
 * one case's actions and positions out of the next.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import type { FxConfig, ProjectileConfig } from '../../../../data/config/skills';
import { loadTables } from '../../../../data/fixtures';
import { type ReadonlyVector3, Vector3 } from '../../../../engine/core/maths';
import type { BattleData } from '../../match/battle-data';
import { addFighter, emptyBattle, layFloor } from '../fixtures';
import { TransformEntity } from '../transform-entity';
import { CurveMoveAction, DirectionMoveAction, KeepPosAction, TraceMoveAction } from './flights';
import { FollowMoveAction } from './follow-move-action';
import { HookMoveAction } from './hook-move-action';
import { HitBackMoveAction, PosMoveAction } from './pushes';
import { LinkMoveAction, ScaleMoveAction, StretchMoveAction } from './stretches';

beforeAll(loadTables);

/**
 * Height comes last and defaults to the ground, so `at(4, 0)` points along x and `at(0, 100)`
 * along z.
 */
const at = (x: number, z: number, y = 0) => new Vector3(x, y, z);
/**
 * Two decimals hide floating-point noise, so places can be compared with `toEqual`.
 */
const round = (vector: ReadonlyVector3) => vector.toArray().map((value) => Math.round(value * 100) / 100);

let battle: BattleData;
let entity: TransformEntity;
beforeEach(() => {
  battle = emptyBattle();
  entity = new TransformEntity();
});

/** Lets some frames pass and answers the places after each. */
function places(moved: TransformEntity, frames: number, delta = 0.25): number[][] {
  // Each entry advances the same entity further, so a second call goes on where the first one
  // stopped.
  return Array.from({ length: frames }, () => {
    moved.frameUpdate(delta);
    return round(moved.moveComponent.pos);
  });
}

describe('flying', () => {
  test('straight on goes by the velocity until the time is over', () => {
    const action = entity.GetAction(DirectionMoveAction);
    entity.moveComponent.forward = at(4, 0);
    action.duration = 0.5;
    entity.AddAction(action);
    // A velocity of 4 gives 1 unit per frame of 0.25 s. The duration of 0.5 s is used up after two
    // frames, so the third one changes nothing.
    expect(places(entity, 3)).toEqual([
      [1, 0, 0],
      [2, 0, 0],
      [2, 0, 0],
    ]);
    // The entity still hands out the same instance after the move is over, which is why a later
    // move has to set its numbers anew.
    expect(entity.GetAction(DirectionMoveAction)).toBe(action);
  });

  // The duration stays at its initial 0 here, and `MoveAction.frameUpdate` returns before any step
  // in that case.
  test('without a duration nothing moves', () => {
    entity.moveComponent.forward = at(4, 0);
    entity.AddAction(entity.GetAction(DirectionMoveAction));
    expect(places(entity, 1)).toEqual([[0, 0, 0]]);
  });

  test('what keeps its place waits until its entity dies', () => {
    const action = entity.GetAction(KeepPosAction);
    action.duration = 0.25;
    entity.AddAction(action);
    places(entity, 3);
    // Three frames are 0.75 s, well past the duration of 0.25 s, and yet the action is still
    // queued.
    expect(entity.actionQueue.actionList).toHaveLength(1);
    entity.die();
    places(entity, 1);
    expect(entity.actionQueue.actionList).toEqual([]);
  });

  test('after a target turns by so many degrees a frame and keeps its speed', () => {
    const target = new TransformEntity();
    target.moveComponent.pos = at(0, 100);
    const { moveComponent } = entity;
    moveComponent.forward = at(4, 0);
    const action = Object.assign(entity.GetAction(TraceMoveAction), {
      target,
      perFrameAngle: 30,
      duration: 9,
    });
    entity.AddAction(action);
    entity.frameUpdate(0.1);
    // One turn of 30 degrees takes (4, 0) to (4 cos 30°, 4 sin 30°), about 3.46 and 2. The angle
    // counts per frame, so the 0.1 s has no part in it.
    expect(round(moveComponent.forward)).toEqual([3.46, 0, 2]);
    places(entity, 5);
    expect(moveComponent.forward.length()).toBeCloseTo(4, 6);
    expect(moveComponent.forward.z).toBeCloseTo(4, 2);
  });

  test('as if thrown comes down again', () => {
    entity.moveComponent.forward = at(2, 0);
    const action = entity.GetAction(CurveMoveAction);
    Object.assign(action, { duration: 1, InitUpSpeed: at(0, 0, 4.9) });
    entity.AddAction(action);
    const way = places(entity, 100, 0.01);
    // Index 50 is the place after 51 frames, about 0.51 s and near the top of the arc. One decimal
    // of precision allows for the error of stepping in hundredths of a second.
    expect(way[50]![1]).toBeCloseTo(1.25, 1);
    expect(way[99]![0]).toBe(2);
    expect(way[99]![1]).toBeCloseTo(0, 0);
  });
});

// The followed fighter stands at x 1 and z 2. Without a config, and with `Pos` 1, the follower is
// expected right there; with `Pos` 4 it is 1.2 further along x, the way he faces, and 1.47 up.
test.each([
  ['the body', null, [1, 0, 2]],
  ['the feet', 1, [1, 0, 2]],
  ['the weapon', 4, [2.2, 1.47, 2]],
])('what follows somebody stays at %s', (_, Pos, expected) => {
  const followed = addFighter(battle, { at: [1, 2] });
  followed.modelComponent.roleConfig = followed.roleConfig;
  followed.moveComponent.forward = at(1, 0);
  const action = entity.GetAction(FollowMoveAction);
  Object.assign(action, { source: followed, fxConfig: Pos ? ({ Pos } as FxConfig) : null, duration: 1 });
  entity.AddAction(action);
  expect(places(entity, 1)).toEqual([expected]);
});

describe('pushed', () => {
  beforeEach(() => layFloor(['####'], 1));

  const knock = (distance: number) => {
    const fighter = addFighter(battle, { at: [0.5, 0.5] });
    const action = fighter.GetAction(HitBackMoveAction);
    action.clear();
    action.direction = at(1, 0);
    action.endPos = at(0.5 + distance, 0.5);
    // The speed has to fit the duration: a knock of 2 units in 0.1 s needs 20 units per second.
    Object.assign(action, { speed: distance / 0.1, duration: 0.1 });
    fighter.AddAction(action);
    return fighter;
  };

  test('back, somebody lands exactly where he should, and nothing stops that', () => {
    const fighter = knock(2);
    places(fighter, 1, 0.07);
    // Cleaning in mid-flight, after 1.4 of the 2 units, must not leave him at 1.9: `canInterrupt`
    // is false for this action.
    fighter.CleanAction();
    expect(places(fighter, 2, 0.07)).toEqual([
      [2.5, 0, 0.5],
      [2.5, 0, 0.5],
    ]);
  });

  test('against the rim of the floor, he stays on it', () => {
    // At 100 units per second, a frame of 0.03 s covers 3 units. The first takes him from 0.5 to
    // 3.5; the next would end at 6.5, off the floor, so it is refused, as is the end position
    // 10.5.
    expect(places(knock(10), 4, 0.03).at(-1)).toEqual([3.5, 0, 0.5]);
  });

  // Both results come from a radius of 0.6. From 0.5 to 5 there are 4.5 units, less 0.6 makes 3.9,
  // hence 4.4. From 0.5 to 0.7 there are 0.2, less 0.6 makes -0.4, hence 0.1.
  test.each([
    ['to a point, until the edges touch', 5, [4.4, 0, 0.5]],
    ['to a point that he already touches, away from it', 0.7, [0.1, 0, 0.5]],
  ])('%s', (_, x, expected) => {
    const fighter = addFighter(battle, { at: [0.5, 0.5] });
    const action = fighter.GetAction(PosMoveAction);
    action.setData(at(x, 0.5), 20);
    fighter.AddAction(action);
    expect(places(fighter, 4, 0.1).at(-1)).toEqual(expected);
    expect(action.isComplete).toBe(true);
  });
});

describe('a beam', () => {
  test('links the weapon with the last target', () => {
    const source = addFighter(battle);
    const near = addFighter(battle, { at: [2, 0] });
    const far = addFighter(battle, { at: [0, 8] });
    source.moveComponent.forward = at(0, 1);
    const action = entity.GetAction(LinkMoveAction);
    // The point (9, 9) must have no effect, as it counts only when the source is among its own
    // targets.
    action.setData(source, { skillTarget: [near, far], targetPoint: at(9, 9) });
    action.duration = 0.2;
    entity.AddAction(action);
    entity.frameUpdate(0.1);
    expect(round(entity.scaleComponent.scale)).toEqual([1, 1, 7.47]);
    expect(round(entity.scaleComponent.EndPoint)).toEqual([0, 0, 8]);
    entity.frameUpdate(0.1);
    // The second frame uses up the 0.2 s, and `complete` sets the scale back to 1 in that same
    // frame, after the step has stretched it.
    expect(round(entity.scaleComponent.scale)).toEqual([1, 1, 1]);
  });

  test('grows to its full length and no further', () => {
    const source = addFighter(battle);
    source.moveComponent.forward = at(0, 1);
    entity.moveComponent.forward = at(0, 1);
    const action = entity.GetAction(StretchMoveAction);
    Object.assign(action, { distance: 5, Speed: 20, source });
    entity.AddAction(action);
    const ends = [1, 2, 3, 4].map(() => {
      entity.frameUpdate(0.1);
      return entity.scaleComponent.EndPoint.z;
    });
    // The weapon is 0.6 ahead of the fighter, so the ends are 0.6 plus 2, 4 and 5. The third step
    // is cut from 2 to 1, and the action is complete after it.
    expect(ends).toEqual([2.6, 4.6, 5.6, 5.6]);
  });

  test('keeps its size for as long as it is told', () => {
    const action = entity.GetAction(ScaleMoveAction);
    Object.assign(action, { scale: at(1, 7, 1), duration: 0.2 });
    entity.AddAction(action);
    const lengths = [1, 2].map(() => {
      entity.frameUpdate(0.1);
      return entity.scaleComponent.scale.z;
    });
    expect(lengths).toEqual([7, 1]);
  });
});

describe('a hook', () => {
  // Has just what `HookMoveAction` reads: a speed, a length and a flag that `closeCollider` turns
  // off.
  class Hook extends TransformEntity {
    config = { Speed: 10, MaxLength: 2.5 } as ProjectileConfig;
    colliderType = true;
    closeCollider(): void {
      this.colliderType = false;
    }
  }

  const fire = () => {
    const hook = new Hook();
    const source = addFighter(battle);
    // The length of 10 doesn't matter, since `setData` normalizes the direction; the speed comes
    // from the config.
    hook.moveComponent.forward = at(0, 10);
    hook.GetAction(HookMoveAction).setData(source, hook);
    hook.AddAction(hook.GetAction(HookMoveAction));
    return { hook, source };
  };
  const depths = (hook: Hook, frames: number) => places(hook, frames, 0.1).map(([, , z]) => z);

  test('that catches nobody flies as far as it can and back to where it came from', () => {
    const { hook, source } = fire();
    // On the way back the steps are 1, 1 and the remaining 0.5, so the hook stops exactly at its
    // start.
    expect(depths(hook, 6)).toEqual([1, 2, 2.5, 1.5, 0.5, 0]);
    expect(hook.colliderType).toBe(false);
    expect(source.statusComponent.attackMotion).toBe('Gouzi2');
    // The seventh frame moves nothing; it is the one that runs `end` and resets the motion.
    depths(hook, 1);
    expect(source.statusComponent.attackMotion).toBe('None');
  });

  test('that has caught somebody turns at once', () => {
    const { hook } = fire();
    depths(hook, 1);
    hook.closeCollider();
    // It was 1 unit out, so a single step of 1 brings it home, and the second frame only ends the
    // action.
    expect(depths(hook, 2)).toEqual([0, 0]);
  });
});
