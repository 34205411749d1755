import { beforeEach, expect, test } from 'vitest';
import type { UINode } from '../../../../engine/ui';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType, RoleModelType, RoleType } from '../../../rules/entity/kinds';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { lookDown, type Play, startFight } from '../fixtures';

let play: Play;
beforeEach(async () => {
  play = await startFight();
});

const key = (name: string) => play.host.engine.keys.down.run(name);
const slots = () => play.player.weaponComponent.slot;
const status = () => play.player.statusComponent;

/** Whether a key makes the player cast. */
function casts(name: string): boolean {
  const before = play.player.weaponComponent.CurrentSkillId;
  key(name);
  return play.player.weaponComponent.CurrentSkillId !== before;
}

test('a blow begins when the finger comes down, and two frames later it can be seen', () => {
  const { SkillBtn_0 } = play.view;
  const at = SkillBtn_0.localToGlobal(20, 80);
  play.host.press(at.x, at.y);
  play.pass(2);
  expect(play.player.motionComponent.motion).toMatch(/^Atk/);
});

test.each([
  ['before the fight', () => play.battle.flowData.jumpToState(GameState.GameStarAction)],
  [
    'without a skill',
    () => {
      slots()[1]!.orignSkill = null;
    },
  ],
  [
    'while the skill is locked',
    () => {
      slots()[1]!.skillInfo!.active = false;
    },
  ],
  [
    'while he is stunned',
    () => {
      status().stun = 1;
    },
  ],
  [
    'while he is hit',
    () => {
      status().isHited = 1;
    },
  ],
  [
    'when he is dead',
    () => {
      status().isDead = true;
    },
  ],
  [
    'during another skill',
    () => {
      status().isSkillAttacking = true;
    },
  ],
  ['while the skill cools down', () => slots()[1]!.resetCd(3)],
])('the player casts nothing %s', (_, hinder) => {
  hinder();
  expect(casts('1')).toBe(false);
});

test.each([
  ['Space', 0],
  ['1', 1],
  ['3', 3],
])('the key %s casts from slot %i', (name, slot) => {
  expect(casts(name)).toBe(true);
  expect(play.player.weaponComponent.CurrentSkillId).toBe(slots()[slot]!.skillInfo!.id);
});

test('a button that is pressed while the player staggers says why nothing happens, and then bears its name again', () => {
  const { view, host } = play;
  const name = view.skill1_name.text;
  status().stun = 1;
  host.tap(view.SkillBtn_1);
  const reason = view.skill1_name.text;
  expect([reason === name, view.SkillBtn_1.gray, play.player.weaponComponent.CurrentSkillId]).toEqual([
    false,
    true,
    null,
  ]);
  host.step(1000);
  expect([view.skill1_name.text, view.SkillBtn_1.gray]).toEqual([name, false]);
});

test('a locked skill says at which level it opens', () => {
  play.player.currentAttribute.level = 5;
  for (const slot of [2, 3]) slots()[slot]!.skillInfo!.active = false;
  key('2');
  key('3');
  expect(play.tips.map((tip) => /\d+/.exec(tip)?.[0])).toEqual(['6', '7']);
});

test('one more attack waits while one goes on, and never two', () => {
  key('Space');
  play.pass(12); // by now the button offers the next step
  key('Space');
  key('Space');
  expect(play.player.cacheOrders).toHaveLength(1);
});

test('a skill breaks an attack off and is counted, an attack is not', () => {
  key('Space');
  play.pass(3);
  key('1');
  const { ID } = slots()[1]!.skillInfo!.skillConfig;
  expect(play.player.weaponComponent.CurrentSkillId).toBe(ID);
  expect([...play.battle.skillUserCount]).toEqual([[ID, 1]]);
});

test('a button shows what is locked, resting or gone', () => {
  const { view, host } = play;
  slots()[1]!.skillInfo!.active = false;
  slots()[1]!.skillInfo!.SkillBeInterrupt();
  slots()[2]!.resetCd(4);
  slots()[3]!.orignSkill = null;
  for (const slot of slots()) slot.commit();
  slots()[1]!.orignSkill = slots()[1]!.orignSkill;
  slots()[1]!.commit();
  host.step();
  expect([view.SkillBtn_1.gray, view.mask_2.visible, view.SkillBtn_3.visible]).toEqual([true, true, false]);
});

test('a button shows when its skill opens', () => {
  const { view, player, host } = play;
  const skill = slots()[1]!.skillInfo!;
  skill.active = false;
  player.skillComponent.AddSkillLevel(skill.skillConfig.ID);
  host.step();
  const before = view.SkillBtn_1.gray;
  player.skillComponent.activeSkill(skill.skillConfig.ID);
  host.step();
  expect([before, view.SkillBtn_1.gray]).toEqual([true, false]);
});

test('while everyone hides, a ghost mini can only use its first skill', async () => {
  play = await startFight(BattleType.Ghost, RoleType.GhostMini, GameState.GhostPrepare);
  play.battle.state = GameState.GhostPrepare;
  play.battle.commit();
  expect([play.view.SkillBtn_0.gray, play.view.SkillBtn_1.gray]).toEqual([false, true]);
  expect([casts('1'), casts('Space')]).toEqual([false, true]);
  expect(play.tips).toHaveLength(1);
});

/** He stands at the middle of the button, or at another part of its height. */
function putBehindButton({ host, view, enemy }: Play, button: UINode = view.SkillBtn_0, part = 0.5): void {
  lookDown(play);
  const { x, y } = button.localToGlobal(button.width / 2, button.height * part);
  const { width, height } = host.engine.stage;
  enemy.moveComponent.pos = { x: (x - width / 2) / 100, y: 0, z: (y - height / 2) / 100 };
  host.step(50, 20);
}

test('an enemy behind a button can be seen through it, and through no other', () => {
  const { host, view, enemy } = play;
  putBehindButton(play);
  expect([view.SkillBtn_0.alpha, view.Background.alpha].map(Math.round)).toEqual([0, 1]);
  enemy.currentAttribute.hp = 0;
  host.step(50, 20);
  expect(view.SkillBtn_0.alpha).toBeCloseTo(1, 1);
});

test.each([
  ['fades before a giant', 1, 0.4],
  ['stays as it is below his feet', 0, 1],
])('a button %s', (_, part, alpha) => {
  play.enemy.moveComponent.r = 2.5;
  putBehindButton(play, play.view.SkillBtn_0, part);
  expect(play.view.SkillBtn_0.alpha).toBeCloseTo(alpha, 1);
});

test.each([
  ['fades before a rival', BattleType.PvP, 0.4],
  ['can be read before a boss', BattleType.Boss, 1],
])('the name of a skill on offer %s', async (_, type, alpha) => {
  play = await startFight(type);
  play.view.SkillChoose.visible = true;
  putBehindButton(play, play.view.SkillName_1);
  expect(play.view.SkillName_1.alpha).toBeCloseTo(alpha, 1);
});

test.each<[string, (enemy: BattleEntity) => void]>([
  ['is cloaked', ({ colorComponent }) => Object.assign(colorComponent, { Cloaking: true })],
  [
    'looks like furniture',
    ({ modelComponent }) => Object.assign(modelComponent, { roleModelType: RoleModelType.Camouflage }),
  ],
  [
    'is on his side',
    ({ campElementComponent: side }) => Object.assign(side, { Camp: play.player.campElementComponent.Camp }),
  ],
])('a button stays as it is before somebody who %s', (_, change) => {
  change(play.enemy);
  putBehindButton(play);
  expect(play.view.SkillBtn_0.alpha).toBe(1);
});

test('the dead are told nothing about skills', () => {
  slots()[1]!.skillInfo!.active = false;
  play.player.currentAttribute.hp = 0;
  key('1');
  expect(play.tips).toEqual([]);
});
