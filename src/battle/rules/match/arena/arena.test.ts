/*
 * Plays arenas to their end with kill() and checks who wins, which places are given and how long
 * the closing scene takes. arenaWith() brings a fight down to a few enemies at once, and
 * secondsToResults() then lets the battle loop run at 60 steps a second. Two tests let a falling
 * fighter strike from within his own death, where the order of ranking and dying shows. The tests
 * at the end start whole battles or let time pass, to check rivals, treasures, items and the
 * camera.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { CareerType } from '../../../../data/config/career-type';
import { loadTables } from '../../../../data/fixtures';
import { RoleStatusComponent } from '../../entity/components/role-status-component';
import { GameState } from '../../entity/game-state';
import { BattleType } from '../../entity/kinds';
import { BattleEntity } from '../../fighter/battle-entity';
import { begin } from '../../simulation/begin';
import { BattleData } from '../battle-data';
import { BattleLoop } from '../battle-loop';
import { fightWith, kill } from '../fixtures';

beforeAll(loadTables);

/** An arena in which this many enemies are left; they have killed each other. */
function arenaWith(enemiesLeft: number) {
  // The first fighter is the player. The second does the killing and is himself one of the enemies
  // left.
  const { battleData, fighters } = fightWith();
  const [player, last, ...others] = fighters as [BattleEntity, BattleEntity, ...BattleEntity[]];
  const offers: unknown[] = [];
  battleData.regist(BattleData.SHOW_REVIVE, offers, (killer) => offers.push(killer));
  // The killer counts as one, hence the minus 1: with 3 left, others[0] and others[1] stay and the
  // rest fall.
  for (const other of others.slice(enemiesLeft - 1)) kill(last, other);
  // Read in the order of rankArray, so [1, 2, 3] says that this order and the ranks agree.
  const places = () => battleData.rankArray.slice(0, 3).map(({ currentAttribute }) => currentAttribute.Rank);
  return { battleData, player, last, others, offers, places };
}

/** Seconds until the results. */
function secondsToResults(battleData: BattleData): number {
  const loop = new BattleLoop(battleData);
  let frames = 0;
  // The limit ends the loop if the results do not come; 1000 steps would then read as 16.7
  // seconds.
  for (; battleData.isNotThisState(GameState.Settlement) && frames < 1000; frames++) loop.step();
  // Sixty steps make a second, and the result is rounded to tenths: 360 / 6 = 60, and 60 / 10 = 6.
  return Math.round(frames / 6) / 10;
}

describe('an arena', () => {
  test('is won by whoever beats the last enemy; he celebrates for six seconds', () => {
    const { battleData, player, last, places } = arenaWith(1);
    const shown: unknown[] = [];
    player.regist(BattleEntity.PLYA_FOLLOW_FX, shown, (fx, _, seconds) => shown.push([fx, seconds]));
    kill(player, last);
    // Only the latest effect matters here: it lasts as long as the winner's pose.
    expect(shown.at(-1)).toEqual(['Battle/Prefabs/SpecialEffects/confetti', 6]);
    expect(battleData.IsWin()).toBe(true);
    expect(places()).toEqual([1, 2, 3]);
    expect(battleData.state).toBe(GameState.GameOver);
    expect(secondsToResults(battleData)).toBe(6);
  });

  test('is lost to the last enemy, who celebrates for two', () => {
    const { battleData, player, last, places, offers } = arenaWith(1);
    kill(last, player);
    // No offer is made: with a single enemy left the fight is over the moment the player falls.
    expect([battleData.Ranking, battleData.rankArray[0], offers]).toEqual([2, last, []]);
    expect(places()).toEqual([1, 2, 3]);
    expect(secondsToResults(battleData)).toBe(2);
  });

  test('goes on without the player, who is offered to come back', () => {
    const { battleData, player, last, others, offers } = arenaWith(3);
    kill(last, player);
    // Three stand ahead of him, so he is 4th. The fight goes on with three enemies and with two,
    // and ends when the last one is alone.
    expect([battleData.Ranking, battleData.state, offers]).toEqual([4, GameState.Fight, [last.nick]]);
    kill(last, others[0]!);
    expect(battleData.state).toBe(GameState.Fight);
    kill(last, others[1]!);
    expect([battleData.state, battleData.rankArray[0]]).toEqual([GameState.GameOver, last]);
  });

  /** Somebody's last shot: it strikes as he falls. */
  function avenge(fallen: BattleEntity, victim: BattleEntity): void {
    // Tied to the change of isDead, so the second kill runs inside the first death, before die()
    // has got to the buffs and the motion.
    fallen.statusComponent.regist(RoleStatusComponent.IS_DEAD_CHANGE, fallen, () => kill(fallen, victim));
  }

  test('is won by whoever beats the last enemy, even if that one shoots once more', () => {
    const { battleData, player, last } = arenaWith(1);
    // Without these items, being alive at the end can only mean that the late shot did no harm,
    // not that something saved him.
    player.propComponent.nearDeathItem.length = 0;
    avenge(last, player);
    kill(player, last);
    expect([battleData.Ranking, battleData.rankArray[0]]).toEqual([1, player]);
    expect(player.currentAttribute.IsAlive).toBe(true);
  });

  test('has a place for everybody when the player drags another one along', () => {
    const { battleData, player, last, others, places } = arenaWith(2);
    avenge(player, others[0]!);
    kill(last, player);
    expect(battleData.state).toBe(GameState.GameOver);
    // The player is entered while two enemies still stand, which makes him 3rd. Then others[0]
    // falls and goes in front of him, and that leaves one enemy and ends the fight.
    expect(battleData.rankArray.slice(0, 3)).toEqual([last, others[0], player]);
    expect([battleData.Ranking, ...places()]).toEqual([3, 1, 2, 3]);
  });

  test('gives a player who declines the place that he was told', () => {
    const { battleData, player, last, others } = arenaWith(4);
    kill(last, player);
    kill(last, others[0]!);
    // Nobody has won yet: three enemies live, and rankArray begins with others[0] and the player.
    // His index alone would make him 2nd, but he was told 5th.
    battleData.CalcRank();
    expect(player.currentAttribute.Rank).toBe(battleData.Ranking);
  });
});

test('each of the three arenas of a dan has stronger rivals than the one before, and more treasures', () => {
  const mean = (values: number[]) => values.reduce((sum, one) => sum + one) / values.length;
  const arenaAt = (dan: number, arena?: number) => {
    // Hero, equipment and seed are the same throughout, so what differs comes from the dan and the
    // arena.
    const someone = { type: BattleType.PvP, hero: 101, worn: [10001], player: 'passive', seed: 1 } as const;
    const { entityComponent } = begin({ ...someone, dan, arena });
    // The player is the first in the list and is left out of the averages.
    const rivals = entityComponent.players.slice(1).map(({ attributeComponent }) => attributeComponent);
    return {
      attack: mean(rivals.map(({ attackValue }) => attackValue)),
      hp: mean(rivals.map(({ maxHpValue }) => maxHpValue)),
      treasures: entityComponent.boxes.filter(({ config }) => config.Res === 'Box_Treasure').length,
    };
  };
  for (const dan of [7, 20, 54]) {
    const [first, second, third] = [1, 2, 3].map((arena) => arenaAt(dan, arena));
    // Naming no arena must give the first one, down to the same averages.
    expect(arenaAt(dan)).toEqual(first);
    for (const what of ['attack', 'hp', 'treasures'] as const) {
      expect(second![what], `${what} at dan ${dan}`).toBeGreaterThan(first![what]);
      expect(third![what], `${what} at dan ${dan}`).toBeGreaterThan(second![what]);
    }
  }
});

test('an arena of archers has every archer of its dan and of the one before', () => {
  const archers = { type: BattleType.PvP, career: CareerType.Archer, hero: 102, worn: [10002] } as const;
  const { players } = begin({ ...archers, dan: 12, player: 'passive', seed: 1 }).entityComponent;
  const rivals = players.slice(1).map(({ roleConfig }) => roleConfig.ID);
  // Profiles are drawn with repeats, hence the set. Only two roles remain, as drawProfile() keeps
  // to the profiles of the player's career.
  expect([...new Set(rivals)].sort()).toEqual([105, 108]);
});

test('where something was taken, something else lies twenty seconds later', () => {
  const { battleData, player } = arenaWith(9);
  const spawn = battleData.entityComponent.props[0]!;
  const taken = spawn.propInfo;
  const loop = new BattleLoop(battleData);
  // One step on the spot is enough to take the item. Then he is moved away, or he would take the
  // next one as well.
  player.moveComponent.pos = spawn.place;
  loop.step();
  player.moveComponent.pos = { x: 0, y: 0, z: 0 };
  const isEmpty = [19, 1].map((seconds) => {
    for (let i = 0; i < seconds * 60; i++) loop.step();
    // The Timer still runs after 19 seconds and has run out after one more.
    return spawn.Timer > 0;
  });
  expect(isEmpty).toEqual([true, false]);
  expect(spawn.propInfo).not.toBe(taken);
});

test('the camera comes down in front of a player who has won', () => {
  const { battleData, player, last } = arenaWith(1);
  const winOffset = { x: 0, y: 0, z: 0 };
  // The camera moves only if there is an offset, and the move changes this very object, so the
  // test can read the height from it below.
  battleData.mapInfo.cameraData.winOffset = winOffset;
  kill(player, last);
  const loop = new BattleLoop(battleData);
  // Read after 2, 3 and 5 seconds: at the end of the delay, one second into the move, and when it
  // is done. Of the 18 units down, about 17 are covered in that first second.
  const heights = [2, 1, 2].map((seconds) => {
    for (let i = 0; i < seconds * 60; i++) loop.step();
    return Math.round(winOffset.y);
  });
  expect(heights).toEqual([0, -17, -18]);
  expect(winOffset.z).toBe(11);
});
