/*
 * Drives fighters through whole frames and checks where they stand, where they face and which
 * motion they show. `send` sets a fighter walking and `follow` gives a computer player a route;
 * `placeOf` reads the outcome. The expected places rest on a speed of 6 per second, on 1.2 between
 * the centres of two fighters who touch, and on a floor that ends at 8, unless a test lays its
 * own.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { loadTables } from '../../../../data/fixtures';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BattleData } from '../../match/battle-data';
import { addFighter, anyAI, emptyBattle, layFloor } from '../fixtures';
import { BattleType, RoleType } from '../kinds';

beforeAll(loadTables);

let battle: BattleData;
beforeEach(() => {
  battle = emptyBattle();
  layFloor(['####', '####', '####', '####'], 2);
});

/** Faces and walks along x. */
function send(fighter: BattleEntity, x = 1, z = 0): BattleEntity {
  // Wanted and present facing agree, so no turn bends the first step.
  const direction = { x, y: 0, z };
  fighter.moveComponent.rotateDirection = direction;
  fighter.moveComponent.forward = direction;
  fighter.statusComponent.isMove = 1;
  return fighter;
}

/**
 * Rounded to thousandths, so that floating-point remainders do not fail an exact comparison. The
 * height is left out, since being pushed aside changes it.
 */
const placeOf = ({ moveComponent: { pos } }: BattleEntity) =>
  [pos.x, pos.z].map((value) => Math.round(value * 1000) / 1000);

describe('turning', () => {
  const turn = (degrees: number, frames: number, stun = 0) => {
    const fighter = addFighter(battle);
    const { moveComponent, statusComponent } = fighter;
    const wanted = (degrees / 180) * Math.PI;
    moveComponent.forward = { x: 0, y: 0, z: 1 };
    // Three times the unit length on purpose: how long the wanted direction is must not change the
    // turn.
    moveComponent.rotateDirection = { x: 3 * Math.sin(wanted), y: 0, z: 3 * Math.cos(wanted) };
    statusComponent.stun = stun;
    return Array.from({ length: frames }, () => {
      fighter.frameUpdate(0.01);
      const { x, z } = moveComponent.forward;
      // Measured from the z axis, where the fighter faces at first, so the start reads as 0
      // degrees.
      return Math.round((Math.atan2(x, z) / Math.PI) * 180);
    });
  };

  // The limit is 10 degrees a frame. The last turn covers only the 5 that remain, and the fourth
  // frame changes nothing.
  test.each([
    [25, [10, 20, 25, 25]],
    [-25, [-10, -20, -25, -25]],
  ])('by %d degrees takes as many frames as the speed allows', (degrees, expected) => {
    expect(turn(degrees, 4)).toEqual(expected);
  });

  // A stun holds the steps, not the turning.
  test('goes on while stunned', () => {
    expect(turn(5, 1, 1)).toEqual([5]);
  });
});

describe('the player', () => {
  test('walks along the facing', () => {
    const player = send(addFighter(battle, { at: [1, 1] }));
    player.frameUpdate(0.5);
    // Half a second at 6 per second is 3.
    expect(placeOf(player)).toEqual([4, 1]);
  });

  // The negative rate is cut off at 0 when the step is measured; otherwise he would walk
  // backwards.
  test.each([
    ['is stunned', (player: BattleEntity) => (player.statusComponent.stun = 1)],
    ['casts in place', (player: BattleEntity) => (player.statusComponent.spasticity = 1)],
    [
      'casts and is slowed to less than nothing',
      (player: BattleEntity) => (player.moveComponent.skillRate = -1),
    ],
    ['does not want to', (player: BattleEntity) => (player.statusComponent.isMove = 0)],
  ])('stays who %s', (_, hold) => {
    const player = send(addFighter(battle, { at: [1, 1] }));
    hold(player);
    player.frameUpdate(0.5);
    expect(placeOf(player)).toEqual([1, 1]);
  });

  test('slides along the rim of the floor', () => {
    const player = send(addFighter(battle, { at: [7.9, 1] }), Math.SQRT1_2, Math.SQRT1_2);
    player.frameUpdate(0.1);
    // The step of 0.6 leads 0.424 along each axis, to (8.324, 1.424). The floor ends at 8, so x is
    // pulled back and z is kept.
    expect(placeOf(player)).toEqual([8, 1.424]);
  });

  test('returns to the floor when something has dragged it off', () => {
    const player = send(addFighter(battle, { at: [9, 1] }), 1);
    // He faces away from the floor, yet each frame takes him up to 0.3 back towards it: 8.7, 8.4,
    // 8.1 and then the rim.
    for (let i = 0; i < 20; i++) player.frameUpdate(0.05);
    expect(placeOf(player)[0]).toBeLessThanOrEqual(8);
  });

  // The step ends at 2, only 1 from the other, so he is moved back by 0.2. With 0.5 hp the other
  // counts as dead and does not hinder him.
  test.each([
    ['stops at the edge of somebody alive', 100, [1.8, 1]],
    ['walks through the dead', 0.5, [2, 1]],
  ])('%s', (_, hp, expected) => {
    const player = send(addFighter(battle, { at: [1.4, 1] }));
    addFighter(battle, { at: [3, 1] }).currentAttribute.hp = hp;
    player.frameUpdate(0.1);
    expect(placeOf(player)).toEqual(expected);
  });

  test('comes out of somebody who stands at the very same place, but not in one leap', () => {
    const player = send(addFighter(battle, { at: [3, 3] }));
    // Without a step of his own, whatever moves him is the push. At the same place there is no
    // direction to push in, so z is taken.
    player.moveComponent.skillRate = 0;
    addFighter(battle, { at: [3, 3] });
    player.frameUpdate(0.1);
    expect(placeOf(player)).toEqual([3, 3.2]);
    for (let i = 0; i < 9; i++) player.frameUpdate(0.1);
    // At 0.2 a frame he is 1.2 away after six frames, and the remaining ones leave him there.
    expect(placeOf(player)).toEqual([3, 4.2]);
  });

  test.each([
    ['no nearer to the camera of hide-and-seek', 1, [3.1, 3]],
    ['but away from it', -1, [2.5, 3]],
  ])('walks %s', (_, x, expected) => {
    battle = emptyBattle(BattleType.Ghost);
    // Made in a battle of its own, so it is not among the fighters of this one. The player stands
    // 1.9 from it, just within the 2 at which he may come no nearer.
    const camera = addFighter(emptyBattle(), { at: [5, 3] });
    battle.entityComponent.cameraEntity = camera;
    const player = send(addFighter(battle, { at: [3.1, 3] }), x);
    player.frameUpdate(0.1);
    expect(placeOf(player)).toEqual(expected);
  });
});

describe('a computer player', () => {
  const follow = (path: [x: number, z: number][], type = RoleType.Hero) => {
    // The AI makes this a computer player, which walks only while it has a path.
    const fighter = send(addFighter(battle, { at: [1, 1], ai: anyAI(), type }));
    fighter.moveComponent.path = path.map(([x, z]) => ({ x, y: 0, z }));
    fighter.moveComponent.nextPathIndex = 0;
    return fighter;
  };

  test('goes from way point to way point and stops at most a step before the last one', () => {
    const fighter = follow([
      [2, 1],
      [2, 2.05],
    ]);
    // Enough for a turn of any size in one frame, so that the bend costs no detour.
    fighter.attributeComponent.rotateSpeed.skillValue = 180;
    const places = Array.from({ length: 25 }, () => {
      fighter.frameUpdate(1 / 60);
      return placeOf(fighter);
    });
    // A frame covers 0.1, so the tenth ends on the first way point.
    expect(places[9]).toEqual([2, 1]);
    expect(places[24]![0]).toBeCloseTo(2, 0);
    // On arrival `isMove` is cleared before the step is carried out, so the last bit to 2.05 is
    // not walked.
    expect(places[24]![1]).toBeCloseTo(2, 1);
    expect(fighter.statusComponent.isMove).toBe(0);
    expect(fighter.moveComponent.path).toBeNull();
  });

  // The step leads to 1.6, which is 1.05 from the other. A hero is set back by the missing 0.15; a
  // boss does not ask who stands there.
  test.each([
    ['a hero is pushed out of others', RoleType.Hero, [1.45, 1]],
    ['a boss walks through them', RoleType.Boss, [1.6, 1]],
  ])('%s', (_, type, expected) => {
    const fighter = follow([[6, 1]], type);
    addFighter(battle, { at: [2.65, 1] });
    fighter.frameUpdate(0.1);
    expect(placeOf(fighter)).toEqual(expected);
  });

  const arrival = (fighter: BattleEntity) => {
    // Two seconds, enough for 12 at full speed, so a detour still leaves time to arrive. Whole
    // numbers suffice, because the exact end depends on the way around.
    for (let i = 0; i < 120; i++) fighter.frameUpdate(1 / 60);
    return placeOf(fighter).map((value) => Math.round(value));
  };

  // The push undoes the step completely, and he would stand there for good if he did not step
  // sideways once held up.
  test('walks around somebody who stands exactly in the way', () => {
    const fighter = follow([[6, 1]]);
    addFighter(battle, { at: [3, 1] });
    expect(arrival(fighter)).toEqual([6, 1]);
  });

  test('goes on to the next way point when somebody stands on a bend', () => {
    const fighter = follow([
      [4, 1],
      [4, 6],
    ]);
    // Covers the bend at (4, 1), which therefore can't be reached. The route has to go on to its
    // next point.
    addFighter(battle, { at: [4.3, 0.9] });
    expect(arrival(fighter)).toEqual([4, 6]);
  });

  test('has arrived when somebody stands on the end of the way', () => {
    const fighter = follow([[4, 1]]);
    addFighter(battle, { at: [4, 1] });
    // He stops 1.2 before the other, at about 2.8, which rounds to 3.
    expect(arrival(fighter)).toEqual([3, 1]);
    expect(fighter.statusComponent.isMove).toBe(0);
  });

  test('does not run into a wall in a bend that it takes too slowly', () => {
    // The second row has floor only from x = 6 to 8, so the bend leads into a passage with a wall
    // ahead.
    layFloor(['####', '   #'], 2);
    const fighter = follow([
      [7, 1],
      [7, 3.5],
    ]);
    // At half a degree a frame, a right angle takes 180 frames. His facing alone would carry him
    // past the rim at 8; there he steps straight towards the way point instead.
    fighter.attributeComponent.rotateSpeed.skillValue = 0.5;
    let most = 0;
    for (let i = 0; i < 200; i++) {
      fighter.frameUpdate(1 / 60);
      most = Math.max(most, fighter.moveComponent.pos.x);
    }
    expect(most).toBeCloseTo(8, 1);
    expect(placeOf(fighter)[1]).toBeCloseTo(3.5, 0);
  });
});

describe('the motion', () => {
  const warrior = 101;
  const archer = 102;
  // Shows the order of precedence: death before stun, stun before a hit, a hit before an attack,
  // an attack before walking. Only a warrior on the move gets the running form, and only of a
  // motion with "Atk" in its name, so "Save" stays as it is.
  test.each<[string, number, (fighter: BattleEntity) => object]>([
    ['Stand', warrior, () => ({})],
    ['Move', warrior, () => ({ isMove: 1 })],
    ['RunAtk_2', warrior, () => ({ isMove: 1, attackMotion: 'Atk_2' })],
    ['Save', warrior, () => ({ isMove: 1, attackMotion: 'Save' })],
    ['Atk_2', warrior, () => ({ attackMotion: 'Atk_2' })],
    ['Atk_2', archer, () => ({ isMove: 1, attackMotion: 'Atk_2' })],
    ['Hited', warrior, () => ({ isHited: 1, attackMotion: 'Atk_2' })],
    ['Stand', warrior, () => ({ isHited: 1, stun: 1 })],
    ['Die', warrior, () => ({ isHited: 1, stun: 1, isDead: true })],
  ])('is %s for role %d', (motion, role, stateOf) => {
    const fighter = addFighter(battle, { role });
    Object.assign(fighter.statusComponent, stateOf(fighter));
    fighter.frameUpdate(0.01);
    expect(fighter.motionComponent.motion).toBe(motion);
  });

  test('of steps is as fast as they are, that of a normal attack stays as the cast has set it', () => {
    const fighter = addFighter(battle);
    // The states add up on one fighter. Walking sets 6 / 4.5, the normal attack leaves that
    // untouched, and once it is over, standing sets 1.
    const speeds = [{ isMove: 1 }, { isMove: 0, isNormalAttacking: true }, { isNormalAttacking: false }].map(
      (state) => {
        Object.assign(fighter.statusComponent, state);
        fighter.frameUpdate(0.01);
        return fighter.motionComponent.motionSpeed;
      },
    );
    expect(speeds).toEqual([6 / 4.5, 6 / 4.5, 1]);
  });

  test('lets the legs step on below a blow, as fast as he still walks', () => {
    const fighter = addFighter(battle, { role: archer });
    fighter.moveComponent.skillRate = 0.5;
    const stepsOf = (state: object) => {
      Object.assign(fighter.statusComponent, { isMove: 1, attackMotion: 'Atk_1' }, state);
      fighter.frameUpdate(0.01);
      return fighter.motionComponent.stepSpeed;
    };
    // Half the rate makes 3 of the speed of 6. A cast in place stops the legs although he still
    // wants to walk, and so does not wanting to.
    expect([{}, { spasticity: 1 }, { spasticity: 0, isMove: 0 }].map(stepsOf)).toEqual([3 / 4.5, 0, 0]);
  });
});
