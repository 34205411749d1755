import { beforeAll, expect, test, vi } from 'vitest';
import type { BaseApp } from '../../../app/base-app';
import { loadTables } from '../../../data/fixtures';
import { addFighter, anyAI, emptyBattle } from '../../rules/entity/fixtures';
import { BattleType, RoleType } from '../../rules/entity/kinds';
import { playSoundAt } from './sound-at';

beforeAll(loadTables);

type Who = 'player' | 'rival' | 'other' | 'boss';

test.each<[string, causer: Who | null, heardFrom: Who, inCrowd: boolean]>([
  ['the player strikes', 'player', 'rival', false],
  ['the player is struck', 'rival', 'player', false],
  ['others strike each other', 'rival', 'other', true],
  ['a boss roars', 'boss', 'boss', false],
  ['a boss is struck by others', 'rival', 'boss', true],
  ['somebody dies', null, 'rival', false],
])('%s', (_, causer, heardFrom, inCrowd) => {
  const battle = emptyBattle();
  const ai = anyAI();
  const people = {
    player: addFighter(battle),
    rival: addFighter(battle, { ai, at: [8, 6] }),
    other: addFighter(battle, { ai, at: [8, 6] }),
    boss: addFighter(battle, { ai, type: RoleType.Boss, at: [8, 6] }),
  };
  battle.playerInfo = people.player;
  const playSound = vi.fn();
  const weakenSound = () => 0.75;
  const app = { audioSystem: { playSound, weakenSound } } as unknown as BaseApp;
  playSoundAt(people[heardFrom], 'Skill/hit', app, causer && people[causer]);
  expect(playSound).toHaveBeenCalledExactlyOnceWith('Skill/hit', 1, 0.75, inCrowd);
});

test('whoever watches the king through the keyhole hears what he does, softer', () => {
  const battle = emptyBattle(BattleType.Ghost);
  battle.playerInfo = addFighter(battle, { type: RoleType.GhostMini });
  const king = addFighter(battle, { ai: anyAI(), type: RoleType.GhostKing, at: [50, 50] });
  const playSound = vi.fn();
  const weakenSound = (ear: object, source: object) => (ear === source ? 1 : 0);
  const app = { audioSystem: { playSound, weakenSound } } as unknown as BaseApp;
  playSoundAt(king, 'ghost_king/strike', app, king);
  expect(playSound).not.toHaveBeenCalled();
  battle.playerInfo.lookCompnent.lookEntity = king;
  playSoundAt(king, 'ghost_king/strike', app, king);
  expect(playSound).toHaveBeenCalledExactlyOnceWith('ghost_king/strike', 1, 0.6, false);
});
