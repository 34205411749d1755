import { beforeAll, expect, test, vi } from 'vitest';
import type { BaseApp } from '../../../app/base-app';
import { loadTables } from '../../../data/fixtures';
import { SceneCamera } from '../../../engine/scene';
import { addFighter, anyAI, emptyBattle } from '../../rules/entity/fixtures';
import { RoleType } from '../../rules/entity/kinds';
import { playSoundAt, sideOf } from './sound-at';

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
  expect(playSound).toHaveBeenCalledExactlyOnceWith('Skill/hit', 1, 0.75, { side: 0, inCrowd });
});

test.each([
  ['left of the picture', [-10, 0], -0.8],
  ['straight ahead', [0, -10], 0],
  ['behind it to the right', [5, 5], 0.6],
])('what is %s is heard there', (_, [x, z], side) => {
  expect(sideOf({ camera: new SceneCamera() }, { x: x!, y: 0, z: z! })).toBeCloseTo(side);
});
