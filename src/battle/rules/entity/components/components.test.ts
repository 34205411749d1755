/*
 * Checks the rules of a fighter's components, some on bare components and some on fighters in a
 * small battle. The tables are loaded once, and each test gets an empty battle of its own, so
 * fighters and sides don't carry over. Several tests are sequences in which a later step counts on
 * what the earlier ones left behind, so their lines can't be reordered freely.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { loadTables } from '../../../../data/fixtures';
import { CreateItem } from '../../../../data/records/create-item';
import { Vector3 } from '../../../../engine/core/maths';
import { BoxEntity } from '../../fighter/box-entity';
import type { BattleData } from '../../match/battle-data';
import { addFighter, emptyBattle } from '../fixtures';
import { LookType, RoleModelType, RoleType } from '../kinds';
import { CampComponent } from './camp-component';
import { ChatComponent } from './chat-component';
import { CopyComponent } from './copy-component';
import { MoveComponent } from './move-component';
import { RoleStatusComponent } from './role-status-component';

beforeAll(loadTables);

let battle: BattleData;
beforeEach(() => {
  battle = emptyBattle();
});

describe('states', () => {
  test('hold until the last one that brought them has gone', () => {
    const status = new RoleStatusComponent();
    // The running total is 1, 2, 1, 0, -1, 0, and the stun holds while it is above 0. One removal
    // too many leaves a debt: the last +1 merely brings it back to 0. Stopping the count at 0
    // would make the last answer true.
    const stunned = [1, 1, -1, -1, -1, 1].map((change) => {
      status.stun += change;
      return status.isStun;
    });
    expect(stunned).toEqual([true, true, true, false, false, false]);
  });

  // Walking and casting are blocked separately: spasticity stops only the first, a skill attack
  // only the second, and a normal attack neither. A count below 0, as in the row with -3, blocks
  // nothing.
  test.each([
    [{}, true, true],
    [{ stun: 1 }, false, false],
    [{ isHited: 1 }, false, false],
    [{ isDead: true }, false, false],
    [{ spasticity: 1 }, false, true],
    [{ spasticity: -3 }, true, true],
    [{ isNormalAttacking: true }, true, true],
    [{ isSkillAttacking: true }, true, false],
  ])('with %o somebody can walk: %s, and cast: %s', (state, canMove, canCast) => {
    const status = Object.assign(new RoleStatusComponent(), state);
    expect([status.isCanMove, status.isCanCastSkill]).toEqual([canMove, canCast]);
  });
});

describe('sides', () => {
  test('are dealt anew for each battle', () => {
    const camps = new CampComponent();
    const deal = () => [camps.GetNewCamp(), camps.GetNewCamp()];
    expect(deal()).toEqual([1, 2]);
    camps.reset();
    expect(deal()).toEqual([1, 2]);
  });

  test('a box is on none', () => {
    const fighter = addFighter(battle, { camp: 1 });
    const mate = addFighter(battle, { camp: 1 });
    // Nobody gives the box a camp, so its Camp stays undefined.
    const box = new BoxEntity(battle);
    const { campElementComponent: camp } = fighter;
    expect([mate, box].map((other) => camp.IsSameCamp(other))).toEqual([true, false]);
    // Not the opposite of the line above: for a box both questions are answered with no, so
    // neither may be written as the negation of the other.
    expect([mate, box].map((other) => camp.IsNotSameCamp(other))).toEqual([false, false]);
    // Compares the bare camps, 1 and undefined, which differ. That makes a box hostile to
    // everybody who has a side.
    expect([mate, box].map((other) => CampComponent.IsHostile(fighter, other))).toEqual([false, true]);
  });
});

test('a range counts the radius of the one who is asked about', () => {
  const small = Object.assign(new MoveComponent(), { r: 1 });
  const big = Object.assign(new MoveComponent(), { r: 3, pos: new Vector3(8, 0, 0) });
  // The centres are 8 apart. With the big one's radius of 3 a range of 5 reaches exactly 8, which
  // is not enough, while 5.1 reaches 8.1. The other way round the radius is 1, and 6.1 falls
  // short.
  expect([small.IsInRange(big, 5), small.IsInRange(big, 5.1), big.IsInRange(small, 5.1)]).toEqual([
    false,
    true,
    false,
  ]);
  // A bare position has no radius, so here the asker's own 3 is added, with the same limit at 8.
  expect([big.IsPosInRange(small.pos, 5), big.IsPosInRange(small.pos, 5.1)]).toEqual([false, true]);
});

test('hate is mutual only if both say so, and all of it can be forgotten', () => {
  const [king, ...minis] = [0, 1, 2].map(() => addFighter(battle));
  for (const mini of minis) {
    // Added twice on purpose: hate stops at 1, so the single removal further down is enough to end
    // it.
    king!.hateComponent.addHate(mini, 1);
    king!.hateComponent.addHate(mini, 1);
    mini.hateComponent.addHate(king!, 1);
  }
  king!.hateComponent.removeHate(minis[0]!, 1);
  expect(minis.map((mini) => king!.hateComponent.isHate(mini))).toEqual([false, true]);
  // Hated again so that the king's list holds both minis. removeAllEnemyHate walks that list
  // alone, and a mini absent from it would go on hating the king.
  king!.hateComponent.addHate(minis[0]!, 1);
  king!.hateComponent.removeAllEnemyHate();
  expect(king!.hateComponent.hates.size).toBe(0);
  expect(minis.map((mini) => mini.hateComponent.isHate(king!))).toEqual([false, false]);
});

test('lines of a chat are said in order, then there are none', () => {
  const chat = new ChatComponent();
  chat.addChat('boo');
  chat.addChat('here');
  expect([chat.getOneChat(), chat.getOneChat(), chat.getOneChat(), chat.haveChat]).toEqual([
    'boo',
    'here',
    '',
    false,
  ]);
});

test('items that save a life stack, and each blow uses up one', () => {
  const { propComponent, currentAttribute, actionQueue } = addFighter(battle);
  const fighter = battle.entityComponent.players[0]!;
  propComponent.AddNearDeathItem(CreateItem(11, 1));
  propComponent.AddNearDeathItem(CreateItem(11, 1));
  // Two items allow two rescues, each leaving between 1 and 5 hp. At the third blow none is left,
  // and hp stays at 0.
  const lives = [1, 2, 3].map(() => {
    currentAttribute.hp = 0;
    propComponent.useNearDeathItem(fighter);
    return currentAttribute.hp >= 1 && currentAttribute.hp <= 5;
  });
  expect(lives).toEqual([true, true, false]);
  // No frame runs in this test, and the queue drops actions only in frameUpdate, so both are still
  // there.
  expect(actionQueue.actionList).toHaveLength(2); // its skill, cast each time
});

describe('the camera', () => {
  test('goes through the enemies, the dead too, and comes home', () => {
    // Camps 1, 1, 2 and 3 make one mate and two enemies who are on different sides.
    const [player, mate, ...enemies] = [1, 1, 2, 3].map((camp) => addFighter(battle, { camp }));
    enemies[1]!.currentAttribute.hp = 0;
    const { lookCompnent } = player!;
    const seen = [LookType.Enemy, LookType.Enemy, LookType.Enemy, LookType.Mate, LookType.Self].map(
      (type) => {
        lookCompnent.SetLookType(type);
        return lookCompnent.lookEntity;
      },
    );
    // The third look at an enemy wraps round to the first. The second is seen although its hp is
    // 0.
    expect(seen).toEqual([...enemies, enemies[0], mate, player]);
    // The cast gets a number past the type check that is no LookType, to reach the final throw.
    expect(() => lookCompnent.SetLookType(7 as LookType)).toThrow('no this LookType :7');
  });

  test('turns to its fighter’s back by small steps', () => {
    const { cameraComponent, moveComponent } = addFighter(battle);
    moveComponent.forward = new Vector3(0, 0, 1);
    cameraComponent.lookFace();
    expect(cameraComponent.rotationY).toBeCloseTo(Math.PI, 2);
    // Just short of half a turn, and negative, so the steps below lower the angle.
    expect(cameraComponent.differenceAng).toBeCloseTo(-179.98, 1);
    // The difference goes from about -180 to -80, then to -30. The last step may turn by 50 but
    // takes just the 30 that remain, so it doesn't overshoot.
    cameraComponent.autoLookBack(100);
    cameraComponent.autoLookBack(50);
    expect(cameraComponent.differenceAng).toBeCloseTo(-30, 0);
    cameraComponent.autoLookBack(50);
    expect(cameraComponent.differenceAng).toBeCloseTo(0, 1);
  });
});

test('a double is like its original now, and not bound to it later', () => {
  const source = addFighter(battle, { type: RoleType.GhostMini, camp: 1000 });
  source.currentAttribute.hp = 40;
  source.attributeComponent.attack.buffValue = 7;
  source.modelComponent.roleModelType = RoleModelType.Camouflage;
  const clones: unknown[] = [];
  // Registered before copying, and commit is called before the list is checked, so that the notice
  // has reached it.
  source.copyComponent.regist(CopyComponent.COPY, clones, (clone) => clones.push(clone));
  const clone = source.copyComponent.copy(source);
  source.copyComponent.commit();
  // Changed after copying: the clone must keep its 7, which it would lose if both shared one stat.
  source.attributeComponent.attack.buffValue = 0;
  expect(clones).toEqual([clone]);
  expect(clone).toMatchObject({ isBunShin: true, roleType: RoleType.GhostMini });
  expect(clone.aIConfig).not.toBeNull();
  expect(clone.currentAttribute.hp).toBe(40);
  expect(clone.attributeComponent.attack.value).toBe(7);
  expect(clone.modelComponent.isCamouflageModel).toBe(true);
  // The disguise is drawn at random, so equal names show that the clone took it over and didn't
  // draw its own.
  expect(clone.modelComponent.camouflageRes).toBe(source.modelComponent.camouflageRes);
});
