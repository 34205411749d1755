/*
 * Plays boss battles on the loaded tables and checks the allies' ranks and choice, the end of the
 * fight, the boss's scenes, the boxes and the levels they bring. Before each test a new battle is
 * built and its fighters are split into the player, the boss and the allies, which the tests share
 * as variables. A test queues damage with `hit` or brings about a death with `kill`, lets time go
 * by with `pass` and reads the result. Damage waits in a list, so `ShowDamage` has to follow `hit`
 * before anything can be seen.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ConfigData } from '../../../../data/config/config-data';
import { EquipType } from '../../../../data/config/items';
import { loadTables } from '../../../../data/fixtures';
import { SoundComponent } from '../../entity/components/sound-component';
import { GameState } from '../../entity/game-state';
import { BattleType } from '../../entity/kinds';
import type { BattleEntity } from '../../fighter/battle-entity';
import { BattleData } from '../battle-data';
import { BattleLoop } from '../battle-loop';
import { fightWith, hit, kill } from '../fixtures';
import { createMode } from '../modes';

beforeAll(loadTables);

let battleData: BattleData;
let player: BattleEntity;
let boss: BattleEntity;
let mates: BattleEntity[];
beforeEach(() => {
  battleData = fightWith(BattleType.Boss).battleData;
  // The order matters: the player comes first, the boss second, and whoever follows is an ally.
  [player, boss, ...mates] = battleData.entityComponent.players as [BattleEntity, BattleEntity];
  for (const fighter of [boss, ...mates]) fighter.behaviorTree = null;
});

function pass(seconds: number): void {
  const loop = new BattleLoop(battleData);
  // Sixty steps make a second, so `pass(0.1)` runs 6 of them; a fraction of a step counts as a
  // whole one.
  for (let i = 0; i < seconds * 60; i++) loop.step();
}

test('allies are ranked by what they do to the boss; whoever did as much first stays above', () => {
  const rank = ({ damageStatisticSelementComponent }: BattleEntity) => damageStatisticSelementComponent.Rank;
  const ranks = (mate: BattleEntity, damage: number) => {
    // A hit's value is a change of hit points, so damage goes in as a negative number and comes
    // out as a positive sum of boss damage.
    hit(mate, boss, -damage);
    battleData.damageComponent.ShowDamage();
    return [player, ...mates.slice(0, 3)].map(rank);
  };
  expect(ranks(mates[2]!, 50)).toEqual([2, 3, 4, 1]);
  // `mates[0]` draws level at 50 and gets place 2, below `mates[2]`, who had 50 before him; the
  // player slips to 3.
  expect(ranks(mates[0]!, 50)).toEqual([3, 2, 4, 1]);
  expect(ranks(player, 51)).toEqual([1, 3, 4, 2]);
});

test('allies are chosen for what the hero wears now', () => {
  const { role } = battleData.outside.appData.roleData;
  const steps = ['40001', '40002', '40003', '40004']; // no hero has them
  // The copy inherits the first map's settings, so the two that are assigned below don't touch the
  // shared tables.
  const map = Object.create(ConfigData.bossMapConfigs.getByIndex(0)!);
  const get = vi.spyOn(ConfigData.bossMapConfigs, 'get');
  // `role.fight` is read once here. The recommended strength therefore stays as it was when the
  // weapon comes off later.
  get.mockReturnValue(Object.assign(map, { RecommendCE: role.fight, CorrectionSkills: steps }));
  const step = () => {
    createMode(battleData).prepare();
    const { skillComponent } = battleData.entityComponent.players.at(-1)!;
    // Tells which of the four skills the last fighter got, or -1 if he has none.
    return steps.findIndex((id) => skillComponent.hasSkill(id));
  };
  const before = step();
  role.AddEquip(EquipType.Weapon, null);
  // At exactly the recommended strength he gets the second skill, and without the weapon the
  // first.
  expect([before, step()]).toEqual([1, 0]);
  get.mockRestore();
});

test('the fight goes on without the player and ends with the boss, five seconds after his fall', () => {
  const news: string[] = [];
  battleData.regist(BattleData.SHOW_BOSS_REVIVE, news, () => news.push('come back?'));
  battleData.regist(BattleData.SHOW_KILL_BOSS_TIP, news, (nick) => news.push(nick));
  kill(boss, player);
  expect(battleData.state).toBe(GameState.Fight);
  kill(mates[0]!, boss);
  pass(4.9);
  expect([battleData.state, news]).toEqual([GameState.Fight, ['come back?', mates[0]!.nick]]);
  // Together with the 4.9 seconds before, this makes 5.1 and crosses the limit of five.
  pass(0.2);
  expect(battleData.state).toBe(GameState.Settlement);
});

test.each([
  ['has roared', 3.5],
  ['is cut short', 2],
])('the player watches the boss arrive until he %s', (_, seconds) => {
  const heard: string[] = [];
  const { soundComponent, motionComponent } = boss;
  soundComponent.regist(SoundComponent.PLAY_SOUND, heard, (...[sound]) => void heard.push(sound));
  pass(0.1); // this one came before the fight
  battleData.mode.createFlowData(false);
  battleData.flowData.GoNextState();
  const seen = () => [motionComponent.motion, player.lookCompnent.lookEntity === boss];
  pass(1);
  expect([battleData.state, ...seen()]).toEqual([GameState.BossShow, 'Enter', true]);
  // One second has already gone by, so 2.5 or 1 are left.
  pass(seconds - 1);
  battleData.flowData.GoNextState();
  // The scene notices only in its next frame that the state has changed; then it puts the boss
  // back to standing and the camera back to the player.
  pass(0.1);
  expect(seen()).toEqual(['Stand', false]);
  // After two seconds the warning and the slam have been heard; the roar comes later and is
  // missing when the scene is cut short.
  expect(heard).toEqual(['Skill/warn', 'Skill/slam', 'Skill/roar'].slice(0, seconds > 2.1 ? 3 : 2));
});

test('nothing hurts who has beaten a boss, and everybody who lives cheers', () => {
  const offers: string[] = [];
  battleData.regist(BattleData.SHOW_BOSS_REVIVE, offers, () => offers.push('come back?'));
  kill(boss, mates[1]!);
  kill(mates[0]!, boss);
  const { pos } = player.moveComponent;
  // Copied into an array, because `pos` itself would change along with the player.
  const before = pos.toArray();
  player.statusComponent.isMove = 1;
  // The first cheer comes 2.1 to 2.8 seconds after the fall, so three seconds are enough, and the
  // result is not yet due.
  pass(3);
  const motions = [player, mates[0]!, mates[1]!].map(({ motionComponent }) => motionComponent.motion);
  expect([motions, pos.toArray()]).toEqual([['Victory', 'Victory', 'Die'], before]);
  // The boss has fallen, so this blow is dropped: the player lives and no revival is offered.
  kill(boss, player);
  expect([offers, player.currentAttribute.IsAlive]).toEqual([[], true]);
});

test('of eight broken boxes six come back after 90 seconds', () => {
  const { boxes } = battleData.entityComponent;
  const standing = () => boxes.filter(({ currentAttribute }) => currentAttribute.IsAlive).length;
  for (const box of boxes.slice(0, 8)) hit(mates[0]!, box, -1_000_000);
  battleData.damageComponent.ShowDamage();
  const counts = [standing()];
  // 89 seconds are just too few, and two more make 91. Six of the eight return then, from 6
  // standing to 12, and two stay broken.
  for (const seconds of [89, 2]) {
    pass(seconds);
    counts.push(standing());
  }
  expect(counts).toEqual([6, 6, 12]);
});

test('each of the first two chests that somebody breaks brings him a level, and with it a skill', () => {
  const levels = battleData.entityComponent.boxes.slice(0, 2).map((box) => {
    hit(player, box, -1_000_000);
    battleData.damageComponent.ShowDamage();
    return player.currentAttribute.level;
  });
  expect(levels).toEqual([2, 3]);
});
