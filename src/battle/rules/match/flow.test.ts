/*
 * Tests how FlowData leads a battle from state to state, by noting each change that the battle
 * data announces. Two further tests check when the choice of skills is left out, and which
 * messages remain when many arrive at once.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { loadTables } from '../../../data/fixtures';
import { GameState } from '../entity/game-state';
import { BattleType } from '../entity/kinds';
import { BattleData } from './battle-data';
import { BattlePrepareData } from './battle-prepare-data';
import { FlowData } from './flow-data';
import { MessageComponent } from './message-component';

beforeAll(loadTables);

const { Fight, GameOver, GameStarAction, Prepare, Revive, Settlement } = GameState;

/**
 * Adding states enters none of them, so the flow starts at index -1 and the list of entered states
 * is empty.
 */
function flowOf(...states: GameState[]): { flow: FlowData; entered: GameState[] } {
  const battleData = new BattleData();
  const flow = new FlowData(battleData);
  for (const state of states) flow.addState(state);
  const entered: GameState[] = [];
  battleData.regist(BattleData.STATE_CHANGE, entered, () => entered.push(battleData.state));
  return { flow, entered };
}

describe('a battle walks through its states', () => {
  test('and stays in the last one', () => {
    const { flow, entered } = flowOf(Prepare, GameStarAction, Fight, GameOver, Settlement);
    // Seven steps for five states: the index stops at 4, and entering the last state again isn't
    // announced as a change.
    for (let i = 0; i < 7; i++) flow.GoNextState();
    expect(entered).toEqual([Prepare, GameStarAction, Fight, GameOver, Settlement]);
  });

  test('an offer to go on comes right after the fight', () => {
    const { flow, entered } = flowOf(Fight, Settlement);
    flow.GoNextState();
    // The index is 0 here, so Revive is put at place 1 and pushes Settlement to place 2.
    flow.addNextState(Revive);
    for (let i = 0; i < 2; i++) flow.GoNextState();
    expect(entered).toEqual([Fight, Revive, Settlement]);
  });

  test('developers jump only to states that it has', () => {
    const { flow, entered } = flowOf(Fight, Settlement);
    // GameOver isn't in the list, so this jump does nothing. The next one skips Fight, which shows
    // that a jump needn't go step by step.
    flow.jumpToState(GameOver);
    flow.jumpToState(Settlement);
    expect(entered).toEqual([Settlement]);
  });
});

// Each row gives what differs from an ordinary battle, whether ads are wiped, the skin on trial
// and the expected answer. The last row has two reasons to leave the choice out, yet a later
// battle outweighs both.
test.each([
  ['in the very first battle', { isFirstBattle: 0 }, false, 0, true],
  ['usually not', {}, false, 0, false],
  ['without ads', {}, true, 0, true],
  ['with a weapon skin on trial', {}, false, 30001, true],
  ['never in a later battle of a series', { currentBattleCount: 2 }, true, 30001, false],
])('the choice of skills is left out: %s', (_, record, isAdWipe, trialEquipSkin, isLeftOut) => {
  // The row's record is assigned last, so it overrides the defaults.
  const battleData = Object.assign(new BattleData(), { isFirstBattle: 3, currentBattleCount: 1 }, record);
  const prepared = { battleType: BattleType.PvP, trialEquipSkin };
  battleData.battlePrepareData = Object.assign(new BattlePrepareData(), prepared);
  expect(battleData.isNotSelectSkill(isAdWipe)).toBe(isLeftOut);
});

test('of eight kills in a row the first six and the last are told', () => {
  const messages = new MessageComponent();
  // The loop sends one message for each digit. The first six stay, and the eighth takes the place
  // of the seventh.
  for (const line of '12345678') messages.ShowMessage(line);
  expect(messages.showText.join('')).toBe('1234568');
});
