/*
 * Checks which pop-ups a lobby stage queues for a given state of the records, and where the label
 * for the next entry stands. Each case opens a lobby, changes the records and then runs a second
 * stage, because the queue is built while a stage initialises.
 */
import { expect, test, vi } from 'vitest';
import { engine } from '../engine';
import { openLobby } from './fixtures';
import { LobbyMediator } from './lobby-mediator';
import { LobbyStage } from './lobby-stage';
import { LobbyStageData } from './lobby-stage-data';
import { LobbySystem } from './lobby-system';

// Only the date is frozen, so timers and the waiting for a started stage go on as usual. It must
// come before the records below read the current time.
vi.useFakeTimers({ toFake: ['Date'] }); // a new day would greet with more

const usual = {
  /** Past the tutorial. */
  step: 15,
  coins: null as string | null,
  signed: Date.now(),
  day: 1,
  wins: 0,
  next: 0,
  states: [1, 1],
  games: 0,
};

// Each row changes a few of the usual values and names the expected systems in their order. The
// last row keeps a due sign-in out, as the tutorial at step 12 lets only the entry through.
test.each<[string, Partial<typeof usual>, string[]]>([
  ['nothing when nothing waits', {}, []],
  ['what was earned offline before the sign-in', { coins: '5', signed: 0 }, ['OfflineSystem', 'SignSystem']],
  ['no sign-in after the seventh day', { signed: 0, day: 7 }, []],
  ['a panel after two wins', { wins: 2 }, ['TreasureShopSystem']],
  ['a panel beside one pop-up', { signed: 0, wins: 2 }, ['SignSystem', 'TreasureShopSystem']],
  ['no panel beside two', { coins: '5', signed: 0, wins: 2 }, ['OfflineSystem', 'SignSystem']],
  ['no panel that is still locked', { wins: 2, next: 1, states: [0, 1] }, []],
  [
    'an entry that opens, also in the tutorial',
    { step: 12, signed: 0, games: 2, states: [0, 1] },
    ['LobbyEntrySystem'],
  ],
])('the lobby greets with %s', async (_, given, expected) => {
  const { step, coins, signed, day, wins, next, states, games } = { ...usual, ...given };
  const { host, app } = await openLobby();
  const { guideData, userInfo, signInfo, lobbyEntryData } = app.appData;
  guideData.guideIndex = step;
  Object.assign(userInfo, { offLineCoin: coins, winCount: wins, winIndex: next });
  Object.assign(signInfo, { lastSignTime: signed, day });
  Object.assign(lobbyEntryData, { entry_states: states, ghost_game_count: games });
  const stage = new LobbyStage();
  app.runWithStage(stage, new LobbyStageData());
  await host.until(() => stage.isStarted());
  expect(stage.systemStack.map((system) => system.constructor.name)).toEqual(expected);
});

test.each([
  [[0, 0], 'dial'],
  [[1, 0], 'task'],
] as const)('with the entries %j the label for what opens next stands below the %s', async (states, name) => {
  const { host, app } = await openLobby();
  app.appData.lobbyEntryData.entry_states = [...states];
  const stage = new LobbyStage();
  app.runWithStage(stage, new LobbyStageData());
  await host.until(() => stage.isStarted());
  engine.stage.prepare();
  const { view } = stage.getBean(LobbySystem)!.getBean(LobbyMediator)!;
  const [tip, locked] = [view.entryLocked_tip, view[name]];
  // Both points are the middle of a bottom edge: the label must be centred on the button and end
  // 14 below it.
  const end = tip.localToGlobal(tip.width / 2, tip.height);
  const start = locked.localToGlobal(locked.width / 2, locked.height);
  expect([tip.visible, tip.alpha, start.x - end.x, end.y - start.y]).toEqual([true, 1, 0, 14]);
});
