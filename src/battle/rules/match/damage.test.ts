/*
 * Checks how queued damage becomes hit points, shown numbers and the consequences of a death. Each
 * test builds its own battle, in which the first fighter is the player and the others are his
 * enemies. `hit` only queues a change, and `ShowDamage` applies what has gathered. The table of
 * hits goes through `play`, while the later tests use `kill` and look at experience, loot, tasks
 * and the state after an error.
 */
import { beforeAll, describe, expect, test, vi } from 'vitest';
import { TaskConditionType } from '../../../data/config/rewards';
import { DamageType } from '../../../data/config/skill-codes';
import { loadTables } from '../../../data/fixtures';
import { GameState } from '../entity/game-state';
import { BattleEntityComponent } from '../entity/registry/battle-entity-component';
import { DamageComponent } from './damage-component';
import { fightWith, hit, kill } from './fixtures';

beforeAll(loadTables);

describe('hits', () => {
  /** Health of the first enemies after hits by the player, and the numbers that were shown. */
  function play(hits: [enemy: number, value: number, type?: DamageType][], state = GameState.Fight) {
    const { battleData, fighters } = fightWith();
    const [player, ...enemies] = fighters;
    const shown: number[] = [];
    battleData.damageComponent.regist(DamageComponent.SHOW_DAMAGE, shown, ([value]) => shown.push(value));
    // A round number instead of each enemy's own health, so the expected values can be read as 100
    // minus the hits.
    for (const enemy of enemies) enemy.currentAttribute.hp = 100;
    battleData.state = state;
    for (const [enemy, value, type] of hits) hit(player!, enemies[enemy]!, value, type);
    // Runs once after all hits are queued, since only changes that wait together are added up.
    battleData.damageComponent.ShowDamage();
    return { health: enemies.slice(0, 2).map(({ currentAttribute }) => currentAttribute.hp), shown };
  }

  // Each row holds a name, the hits, the health of the first two enemies and the numbers shown.
  // Hits of -30 and -20 of one kind merge to -50 and leave 50. If one is critical the health is
  // the same, but both numbers appear. A hit of -0.5 still costs health, though changes below one
  // are not announced unless they are dodges.
  test.each([
    [
      'of one kind show as one number',
      [
        [0, -30],
        [0, -20],
      ],
      [50, 100],
      [-50],
    ],
    [
      'on two people stay apart',
      [
        [0, -30],
        [1, -20],
      ],
      [70, 80],
      [-30, -20],
    ],
    [
      'of two kinds show one by one',
      [
        [0, -30],
        [0, -20, DamageType.CRITICAL],
      ],
      [50, 100],
      [-30, -20],
    ],
    ['below one show nothing', [[0, -0.5]], [99.5, 100], []],
    ['that are dodged show a nothing', [[0, 0, DamageType.Dodge]], [100, 100], [0]],
  ] as [string, [number, number, DamageType?][], number[], number[]][])('%s', (_, hits, health, shown) => {
    expect(play(hits)).toEqual({ health, shown });
  });

  test('wait until the fight goes on', () => {
    // Outside the fight `ShowDamage` returns at once and leaves the hit in the list.
    expect(play([[0, -30]], GameState.Revive)).toEqual({ health: [100, 100], shown: [] });
  });

  test('nobody is healed beyond his health', () => {
    const { battleData, fighters } = fightWith();
    const [player] = fighters;
    const { hp } = player!.currentAttribute;
    // The player starts with full health, so all of the 1000 is cut off at his maximum.
    hit(player!, player!, 1000, DamageType.CURE);
    battleData.damageComponent.ShowDamage();
    expect(player!.currentAttribute.hp).toBe(hp);
  });
});

test('the first deadly blow leaves the player a few hit points, the next one nothing', () => {
  const { battleData, fighters } = fightWith();
  const [player, enemy] = fighters;
  const health = () => player!.currentAttribute.hp;
  // The blow takes him to 0 first; then the item against near death lifts him to between 1 and 5
  // before the death would be counted.
  hit(enemy!, player!, -1_000_000);
  battleData.damageComponent.ShowDamage();
  expect(health()).toBeGreaterThanOrEqual(1);
  expect(health()).toBeLessThanOrEqual(5);
  kill(enemy!, player!);
  expect(health()).toBe(0);
});

test('a kill brings experience, everything that was collected, and a line for all to read', () => {
  const { battleData, fighters } = fightWith();
  const [player, enemy] = fighters;
  const [treasure] = player!.equipComponent.equipInfos;
  enemy!.drops.push(treasure!);
  player!.currentAttribute.exp = 30; // a kill is worth the whole first level
  kill(player!, enemy!);
  expect(player!.drops).toEqual([treasure]);
  expect(enemy!.drops).toEqual([]);
  const { killCount, level, exp } = player!.currentAttribute;
  // The kill's experience fills the first level completely, so the 30 from before are left over in
  // level 2.
  expect({ killCount, level, exp }).toEqual({ killCount: 1, level: 2, exp: 30 });
  expect(battleData.messageComponent.showText).toHaveLength(1);
  expect(battleData.mapInfo.enemyCount).toBe(8);
});

test('a fault while a death is counted leaves the others as easy to hurt as before', () => {
  const { battleData, fighters } = fightWith();
  const [player, enemy, other] = fighters;
  // Throws in the middle of counting the death, while further damage is being held back.
  battleData.entityComponent.regist(BattleEntityComponent.KILL, battleData, () => {
    throw new Error('broken');
  });
  // The mark that holds damage back is cleared even when the count throws; otherwise the hit below
  // would wait forever.
  expect(() => kill(player!, enemy!)).toThrow('broken');
  const before = other!.currentAttribute.hp;
  hit(player!, other!, -30);
  battleData.damageComponent.ShowDamage();
  expect(other!.currentAttribute.hp).toBe(before - 30);
});

test('the player’s kills count for his tasks, those of others don’t', () => {
  const { battleData, fighters } = fightWith();
  const [player, enemy, ...others] = fighters;
  const { Daily_Total_Kill, Daily_Combo_Kill, OneGame_KillSpecify, MultiGame_UseSpecifyKill } =
    TaskConditionType;
  const progress = vi.spyOn(battleData.outside, 'addTaskProgress');
  const milestones = vi.spyOn(battleData.outside, 'reportMilestone');
  // The milestone is reported for a first kill only, so the player must not have one yet. Of his
  // two kills here just one reports it.
  battleData.outside.appData.userInfo.IsKilled = false;
  kill(enemy!, others[0]!);
  kill(player!, others[1]!);
  kill(player!, others[2]!);
  // Two kills by the player make four reports each; the enemy's kill adds none.
  expect(progress).toHaveBeenCalledTimes(8);
  // The last four belong to the second kill, which is why the combo stands at 2.
  expect(progress.mock.calls.slice(4)).toEqual([
    [Daily_Total_Kill, 0, 1],
    [Daily_Combo_Kill, 2, 1],
    [OneGame_KillSpecify, others[2]!.roleConfig.Career, 1],
    [MultiGame_UseSpecifyKill, 1, 1],
  ]);
  expect(milestones.mock.calls).toEqual([['1stkill']]);
});

test('somebody who dies by his own hand has beaten nobody', () => {
  const { fighters } = fightWith();
  // Killer and victim are the same, so the death is settled as nobody's kill.
  kill(fighters[1]!, fighters[1]!);
  expect(fighters[1]!.currentAttribute.killCount).toBe(0);
});
