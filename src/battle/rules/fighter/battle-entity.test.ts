/*
 * Drives single fighters by hand in an empty battle that is made anew before each test. A test
 * changes a fighter's state, calls die(), revive() or a few frames of known length, and then reads
 * the components or the order in which listeners were told. Timing and order are what matters:
 * which clocks run, which stand still, and what a frame does last. The tables are loaded once,
 * since a fighter looks up its role in them.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { loadTables } from '../../../data/fixtures';
import { HeroHitedAction } from '../entity/actions/hero-hited-action';
import { RoleStatusComponent } from '../entity/components/role-status-component';
import { SoundComponent } from '../entity/components/sound-component';
import { addFighter, anyAI, emptyBattle } from '../entity/fixtures';
import { RoleModelType, RoleType } from '../entity/kinds';
import type { BattleData } from '../match/battle-data';
import type { BattleEntity } from './battle-entity';

beforeAll(loadTables);

let battle: BattleData;
beforeEach(() => {
  battle = emptyBattle();
});

/**
 * The duration is set before the hit enters the queue, so its very first frame already counts
 * against it.
 */
const hit = (fighter: BattleEntity, duration: number) => {
  const action = new HeroHitedAction(fighter);
  action.duration = duration;
  fighter.AddAction(action);
};

test('hits that hold somebody add up, and death does not lose count', () => {
  const fighter = addFighter(battle);
  const { statusComponent } = fighter;
  hit(fighter, 0.75);
  // A step is a quarter of a second. The first hit lasts 0.75 and is over in step 2; the second
  // starts in step 1, lasts 1.25 and is over in step 5. Death comes in step 2, yet the second hit
  // runs its full time and takes back its count, so isHited ends at 0.
  const counts = Array.from({ length: 7 }, (_, i) => {
    if (i === 1) hit(fighter, 1.25);
    if (i === 2) fighter.die();
    fighter.frameUpdate(0.25);
    return statusComponent.isHited;
  });
  expect(counts).toEqual([1, 2, 1, 1, 1, 0, 0]);
});

test.each([
  ['paused', (fighter: BattleEntity, holds: boolean) => (fighter.isPause = holds)],
  ['not ready', (fighter: BattleEntity, holds: boolean) => (fighter.statusComponent.prepareState = holds)],
])('for somebody who is %s no time passes', (_, hold) => {
  const fighter = addFighter(battle);
  const slot = fighter.weaponComponent.slot[1]!;
  Object.assign(slot, { cd: 1, isUpdateCd: true });
  hold(fighter, true);
  // These 0.4 seconds must be lost: only the later 0.25 come off the cooldown, 1 - 0.25 = 0.75.
  // Had both counted, 0.35 would be left.
  fighter.frameUpdate(0.4);
  hold(fighter, false);
  fighter.frameUpdate(0.25);
  expect(slot.cd).toBe(0.75);
});

test('a death is seen and heard, and a revival undoes it', () => {
  const fighter = addFighter(battle);
  const news: string[] = [];
  fighter.soundComponent.regist(SoundComponent.PLAY_SOUND, news, (sound, _causer) => news.push(sound));
  fighter.statusComponent.regist(RoleStatusComponent.IS_DEAD_CHANGE, news, () => news.push('state'));
  fighter.revive(battle);
  // He is still alive, so revive() returns at once and tells nobody.
  expect(news).toEqual([]);
  fighter.currentAttribute.hp = 0;
  fighter.die();
  // A frame after death must leave 'Die' in place. After the revival it is the frame that brings
  // 'Stand', as revive() sets no motion itself.
  fighter.frameUpdate(0.1);
  expect(fighter.motionComponent.motion).toBe('Die');
  expect(fighter.currentAttribute.DeadCount).toBe(1);
  fighter.revive(battle);
  fighter.frameUpdate(0.1);
  expect(fighter.motionComponent.motion).toBe('Stand');
  expect(fighter.currentAttribute.hp).toBe(100);
  expect(news).toEqual(['state', 'death', 'state']);
});

test('a tree decides last in each frame, in those of the dead too', () => {
  const fighter = addFighter(battle, { ai: anyAI() });
  const calls: string[] = [];
  fighter.workingData = { updateTime: (delta) => calls.push(`time ${delta}`) };
  fighter.behaviorTree = {
    // Alive, the tree gets Update; dead, Evaluate fails and it gets Transition instead.
    Evaluate: () => fighter.statusComponent.isAlive,
    Update: () => calls.push('decides'),
    Transition: () => calls.push('gives up'),
  };
  fighter.frameUpdate(0.5);
  fighter.die();
  fighter.frameUpdate(0.5);
  expect(calls).toEqual(['time 0.5', 'decides', 'time 0.5', 'gives up']);
});

test.each([
  ['still and disguised', {}, false],
  ['moving', { isMove: 1 }, true],
  ['showing itself', { model: RoleModelType.Self }, true],
  ['given away by a tip', { tip: true }, true],
  ['moving but cloaked', { isMove: 1, Cloaking: true }, false],
  ['moving but dead', { isMove: 1, hp: 0 }, false],
])('the ghost king notices a mini that is %s: %s', (_, state, isNoticed) => {
  // A case names only what differs from a living, still, disguised and uncloaked mini, so the
  // result can be put down to those changes.
  const {
    isMove = 0,
    model = RoleModelType.Camouflage,
    tip,
    Cloaking = false,
    hp = 9,
  } = state as Record<string, never>;
  const mini = addFighter(battle, { type: RoleType.GhostMini });
  mini.statusComponent.isMove = isMove;
  mini.modelComponent.roleModelType = model;
  mini.colorComponent.Cloaking = Cloaking;
  mini.currentAttribute.hp = hp;
  if (tip) mini.tipComponent.addTip();
  expect(mini.PriorityGhostMini()).toBe(isNoticed);
});
