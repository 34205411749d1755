/*
 * Drives the suit window through the hero window with two suits prepared: one with its full set of
 * pieces, one short of its first. The setup runs anew before each test and leaves the game and the
 * suit view in shared variables, from which the tests read cells and press buttons.
 */
import { beforeEach, expect, test } from 'vitest';
import { ConfigData } from '../../data/config/config-data';
import { AddSuitEquipCmd } from '../../data/records/add-suit-equip-cmd';
import { SuitState } from '../../data/records/equip-suit-data';
import type { Label, List } from '../../engine/ui';
import { type HeroWindow, opened, openHeroWindow, press } from '../fixtures';
import { EquipSuitMediator } from './equip-suit-mediator';
import { EquipSuitSystem } from './equip-suit-system';

/** Of the warriors' first suits: one is complete, the next lacks a piece. */
const [complete, almost] = [101, 102];

let game: HeroWindow;
let view: EquipSuitMediator['view'];

beforeEach(async () => {
  game = await openHeroWindow('equipment', (app) => {
    const pieces = [complete, almost].map((id) => ConfigData.EquipSuitConfigs.get(id)!.Equips);
    // slice(1) holds back the first piece of the second suit, which gives 5 of 6 and a mask on
    // cell 0.
    for (const id of [...pieces[0]!, ...pieces[1]!.slice(1)]) void new AddSuitEquipCmd(app).send(id);
  });
  press(game, game.window.btn_suit);
  ({ view } = (await opened(game, EquipSuitSystem)).getBean(EquipSuitMediator)!);
});

const lines = (list: List) => list.cells.map((row) => (row.childByName('text') as Label).text);
/**
 * Visibility in the order way, can unlock, unlocked; a locked suit reads true, false, false.
 */
const buttons = (index: number) => {
  const { btn_way, btn_canUnlock, unlock } = view.List.cells[index]!;
  return [btn_way, btn_canUnlock, unlock].map(({ visible }) => visible);
};

test('a suit that lacks a piece shows which, and where to look for it', () => {
  const row = view.List.cells[1]!;
  expect(row.text_name.text).toMatch(/\(5\/6\)$/);
  expect(row.list_equip.cells.map(({ image_mask }) => image_mask.visible)).toEqual([
    true,
    ...Array(5).fill(false),
  ]);
  expect(buttons(1)).toEqual([true, false, false]);
});

test('a complete suit is activated by hand, and counts from then on', () => {
  const { app, reports, window } = game;
  // The command changes this same record, so the new state can be read from it after the press.
  const suit = app.appData.equipSuitData.EquipSuit.get(complete)!;
  expect(buttons(0)).toEqual([false, true, false]);
  // sumOfSuits makes a line for a suit that is not yet unlocked but adds nothing to it, hence 0.0%
  // and not a missing line.
  expect(lines(view.AttributeList)).toContain('生命加成: 0.0%');
  expect([window.text_equipSuitPre.text, window.image_equipSuitRed.visible]).toEqual(['6/6', true]);
  press(game, view.List.cells[0]!.btn_canUnlock);
  expect(suit.state).toBe(SuitState.UnLock);
  expect(buttons(0)).toEqual([false, false, true]);
  expect(lines(view.AttributeList)).toContain('生命加成: 2.5%');
  // With the first suit unlocked, the button gives the same 5/6 as the second one, and the red
  // mark goes.
  expect([window.text_equipSuitPre.text, window.image_equipSuitRed.visible]).toEqual(['5/6', false]);
  // 800000 plus the suit id 101.
  expect(reports).toContain('800101');
});
