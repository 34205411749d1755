/*
 * Runs the overhead systems in a real fight and reads the views they leave on the stage. Each test
 * changes the battle's data, steps the host so that the mediators update, and then looks at
 * position, text and visibility. The expected places rest on a view from above in which one unit
 * of the battle is 100 stage pixels and the middle of the stage is (375, 667).
 */
import { beforeEach, expect, test } from 'vitest';
import { DamageType } from '../../../../data/config/skill-codes';
import type { Label, UINode } from '../../../../engine/ui';
import { addFighter } from '../../../rules/entity/fixtures';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType, RoleModelType, RoleType } from '../../../rules/entity/kinds';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { DamageComponent } from '../../../rules/match/damage-component';
import type { DamageInfo } from '../../../rules/skill/damage-info';
import { lookDown, type Play, startFight } from '../fixtures';
import { ArrowMediator } from './arrow-mediator';
import { ArrowSystem } from './arrow-system';
import { DamageMediator } from './damage-mediator';
import { DamageSystem } from './damage-system';
import { HpMediator } from './hp-mediator';
import { HpSystem } from './hp-system';

/**
 * Shared by the helpers and replaced by start(). A test that wants another kind of battle must
 * call start() before bars() or numbers(), since these add their system to the fight of that
 * moment.
 */
let play: Play;

async function start(type?: BattleType, role?: RoleType): Promise<void> {
  play = await startFight(type, role);
  lookDown(play);
}
beforeEach(() => start());

/** The views of a kind that can be seen, the enemy's first. */
const seen = (host: { root: UINode }) => host.root.children.filter(({ visible }) => visible);

/**
 * The answered function steps the host before it looks, so a change made just ahead of the call is
 * already drawn. The cast reaches the mediator's protected root and used.
 */
async function bars() {
  const system = new HpSystem();
  await play.add(system);
  const mediator = system.getBean(HpMediator)! as unknown as {
    root: UINode;
    used: { target: object; view: UINode & { Hp: Label; HpMask: UINode } }[];
  };
  return (fighter = play.enemy) => {
    play.host.step();
    return mediator.used.find(({ target }) => target === fighter)!.view;
  };
}

test('a bar stands over its fighter and shows whole hit points', async () => {
  const barOf = await bars();
  play.enemy.attributeComponent.maxHp.roleValue = 100.6;
  play.enemy.currentAttribute.hp = 37.9;
  const { x, y, Hp, visible } = barOf();
  // The fighter is seen at y 967 and placeBar hangs the bar 100 higher, at 867. Both 37.9 and
  // 100.6 are rounded down.
  expect([Math.round(x), Math.round(y), Hp.text, visible]).toEqual([375, 667 + 300 - 100, '37/100', true]);
});

test.each([
  [
    'dead',
    () => {
      play.enemy.currentAttribute.hp = 0;
    },
  ],
  [
    'outside the screen',
    () => {
      // 375 + 380 = 755, just beyond the stage width of 750.
      play.enemy.moveComponent.pos = { x: 3.8, y: 0, z: 0 };
    },
  ],
  [
    'there when the battle is decided',
    () => {
      play.battle.state = GameState.GameOver;
    },
  ],
])('nobody has a bar who is %s', async (_, change) => {
  const barOf = await bars();
  expect(barOf().visible).toBe(true);
  change();
  expect(barOf().visible).toBe(false);
});

test('the ghost king sees the bar of a mini for two seconds after each hit, unless it hides', async () => {
  await start(BattleType.Ghost, RoleType.GhostKing);
  const barOf = await bars();
  // At full health the first comparison starts no countdown, because hp is not below the maximum.
  expect(barOf().visible).toBe(false);
  play.enemy.currentAttribute.hp = 50;
  expect(barOf().visible).toBe(true);
  play.enemy.modelComponent.roleModelType = RoleModelType.Camouflage;
  expect(barOf().visible).toBe(false);
  play.enemy.modelComponent.roleModelType = RoleModelType.Self;
  // 118 frames of a sixtieth are about 1.97 seconds, just within the two; the 50 ms below go past
  // them. The countdown also ran on while the mini was hidden.
  play.host.step(1000 / 60, 118);
  expect(barOf().visible).toBe(true);
  play.host.step(50);
  expect(barOf().visible).toBe(false);
});

/** Answers the numbers that can be seen, whenever it is called. */
async function numbers() {
  const system = new DamageSystem();
  await play.add(system);
  const mediator = system.getBean(DamageMediator)! as unknown as { root: UINode };
  return () => seen(mediator) as Label[];
}

/** Tells that somebody has lost or won hit points. */
function tell(amount: number, type = DamageType.DAMAGE, target = play.enemy): void {
  const { damageComponent } = play.battle;
  // The order is the one OnShowDamage takes apart. As long as no current damage is set,
  // concernsPlayer finds no source and lets every number through.
  damageComponent.changeProperty(DamageComponent.SHOW_DAMAGE, [amount, type, target]);
  damageComponent.commit();
}

// Rounding goes downwards, not towards zero: -12.3 becomes -13, but 7.9 becomes 7. A dodge shows
// its sign without a number.
test.each([
  [-12.3, DamageType.DAMAGE, '-13', 'common'],
  [-12.3, DamageType.CRITICAL, 'C-13', 'crit'],
  [-12.3, DamageType.GAUARD, 'G-13', 'common'],
  [7.9, DamageType.CURE, '+7', 'cure'],
  [0, DamageType.Dodge, 'D', 'common'],
])('%d hit points of type %i are shown as "%s"', async (amount, type, text, font) => {
  const shown = await numbers();
  tell(amount, type);
  play.host.step();
  expect(shown()).toMatchObject([{ text, font }]);
  // 25 steps of 0.1 seconds fill the 2.5 seconds a number lives, after which it is hidden in the
  // pool.
  play.host.step(100, 25);
  expect(shown()).toEqual([]);
});

// The text is 96 wide, so its middle must keep 48 from either edge. At x -3.7 the fighter is seen
// at 5 and the number would stand at 30 after two steps; it is held at 48.
test.each([
  ['at the left edge', -3.7, 48],
  ['at the right edge', 3.7, 750 - 48],
  ['on somebody half outside', 4.3, 750 - 48],
])('a number can be read to its last digit %s', async (_, x, middle) => {
  const shown = await numbers();
  play.enemy.moveComponent.pos = { x, y: 0, z: 0 };
  play.enemy.moveComponent.commit();
  tell(-233);
  // Two steps outlast the 0.1 seconds of growing, so the scale is 1 again when the width counts.
  play.host.step(100, 2);
  expect(shown()).toMatchObject([{ x: middle, textWidth: 96 }]);
});

// At z -1 the fighter is seen 100 pixels above the player, between the limits of 25 and 185, so
// his number is lifted by 205: 723 - 200 - 205 = 318.
test.each([
  ['on a fighter before the player', 1, 723],
  ['over one behind him, clear of his own hit points', -1, 318],
])('a number begins to rise %s', async (_, z, middle) => {
  const shown = await numbers();
  play.enemy.moveComponent.pos = { x: 0, y: 0, z };
  play.enemy.moveComponent.commit();
  tell(-5);
  play.host.step();
  // A precision of -1 allows a difference of less than 5 pixels.
  expect(shown()[0]!.y).toBeCloseTo(middle, -1);
});

test.each([
  ['around a boss', BattleType.Boss],
  ['in the arena', BattleType.PvP],
])('in the crowd %s only what the player deals and takes is shown', async (_, type) => {
  await start(type);
  const shown = await numbers();
  const { battle, player, enemy } = play;
  const mate = addFighter(battle, { at: [1, 0] });
  const hit = (source: object, target: BattleEntity, amount: number, type?: DamageType) => {
    // Must be set before tell(), as the mediator reads the source while it handles the event.
    battle.damageComponent.current = { source } as DamageInfo;
    tell(amount, type, target);
  };
  hit(mate, enemy, -1);
  hit(enemy, mate, -2);
  hit(player, enemy, -3);
  hit(enemy, player, -4);
  // 0.9 percent of the hit points is under the trifle of 1 percent, so this cure stays unseen
  // although it is the player's own.
  hit(player, player, 0.009 * player.attributeComponent.maxHpValue, DamageType.LifeSteal);
  play.host.step();
  // Each blow has its own amount, so the text tells which one was shown.
  const sizes = Object.fromEntries(shown().map(({ text, size }) => [text, size]));
  expect(Object.keys(sizes).sort()).toEqual(['-3', '-4']);
  expect(sizes['-4']).toBeLessThan(sizes['-3']!); // it would cover the player
});

// From the middle, the way to (9, 10) meets the right rim at about (750, 1084) before it reaches
// the lower one; 50 pixels back along it lies (717, 1047).
test.each([
  ['stands before an enemy in view', 0, 5, true, [375, 667 + 500 - 50]],
  ['lies where the way to him leaves the screen', 9, 0, true, [750 - 50, 667]],
  ['chooses the nearer rim', 9, 10, true, [717, 1047]],
  ['is gone when he is near', 0, 4, false, []],
  ['is gone when he is far', 0, 20, false, []],
] as const)('the sign of an enemy %s', async (_, x, z, isSeen, place) => {
  play.enemy.moveComponent.pos = { x, y: 0, z };
  for (let i = 0; i < 2; i++) play.battle.entityComponent.frameUpdate(1 / 60);
  // Set again after the frames, so that the sign is measured from exactly these coordinates.
  play.enemy.moveComponent.pos = { x, y: 0, z };
  const system = new ArrowSystem();
  await play.add(system);
  play.host.step();
  const signs = seen(system.getBean(ArrowMediator)! as unknown as { root: UINode });
  expect(signs).toHaveLength(Number(isSeen));
  if (isSeen) expect([signs[0]!.x, signs[0]!.y].map(Math.round)).toEqual(place.map(Math.round));
});
