/*
 * Runs the self-tests and the weapon box command on a game started anew for each test. The log is
 * caught in a list, so the printed report can be read line by line.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AppLog } from '../../app/app-log';
import { ConfigData } from '../../data/config/config-data';
import { type Game, startGame } from '../../start/fixtures';
import { Test } from './test';

let game: Game;
let log: string[];
beforeEach(async () => {
  game = await startGame({ Guide: '{"_guideIndex":15}' });
  log = [];
  vi.spyOn(AppLog, 'log').mockImplementation((line) => void log.push(String(line)));
});

test('the tables of the game are sound', () => {
  Test.TestClase(game.app);
  // Each fault would print a line of its own before the sum, so a single line means none.
  expect(log).toHaveLength(1);
  // The \1 repeats the number after "all:", so every check must have succeeded, and there must be
  // at least 100 of them.
  expect(log[0]).toMatch(/^TestAll {3}all:(\d{3,}) {2}success:\1 fail:0$/);
});

test('an effect with a buff that is gone is told once, with the place in the code', () => {
  // With one skill that has one effect, the missing buff can be met only once.
  const skill = ConfigData.skillConfigs.valueList.find(({ Effects }) => Effects.flat().length === 1)!;
  const effect = ConfigData.effectConfigs.get(skill.Effects[0]![0]!)!;
  vi.spyOn(ConfigData.skillConfigs, 'valueList', 'get').mockReturnValue([skill]);
  const { Buff } = effect;
  Object.assign(effect, { Buff: ['gone'] });
  Test.TestClase(game.app);
  // Put back before the expectations, which may throw: the row belongs to a table that other tests
  // read too.
  Object.assign(effect, { Buff });
  const [fault, sum] = log;
  expect(fault).toMatch(new RegExp(`^1 noBuff skill:${skill.ID} buff: gone\\n +at `));
  expect(sum).toContain('fail:1');
});

test('a weapon box falls into the first free slot, and none onto a full board', () => {
  const { mergeData } = game.app.appData;
  const ids = () => mergeData.slots.slice(0, 4).map(({ propItemInfo }) => propItemInfo?.PropId);
  Test.Test(game.app);
  expect(ids()).toEqual([10001, 20004, undefined, undefined]);
  // Two of the calls fill the third and fourth slot; the last one changes nothing.
  for (let i = 0; i < 3; i++) Test.Test(game.app);
  expect(ids()).toEqual([10001, 20004, 20004, 20004]);
});
