import { afterEach, expect, test, vi } from 'vitest';
import { UIRoleSystem } from '../battle/view/preview/ui-role-system';
import { loseFiles } from '../start/fixtures';
import { mergeBest, openLobby } from './fixtures';

afterEach(() => vi.restoreAllMocks());

test.each([
  ['smooth', 50],
  ['halting', 1500],
])('a hero who was turned goes back a while after he was let go, also with %s frames', async (_, frame) => {
  const { host, app, view } = await openLobby();
  const hero = app.stage!.getBean(UIRoleSystem)!.systemData;
  const { x, y } = view.roleImg.localToGlobal(100, 200);
  host.press(x, y);
  host.move(x + 90, y);
  host.step(frame, 3000 / frame);
  host.release(x + 90, y);
  expect(hero.localEulerAngles.y).toBeCloseTo(90);
  host.step(frame, 1500 / frame);
  expect(hero.localEulerAngles.y).toBeCloseTo(90);
  host.step(frame, 3000 / frame);
  host.step(16, 4);
  expect(hero.localEulerAngles.y).toBe(15);
});

test.each([
  ['model', /\/(Warrior|Archer|Wizard)_\d+\.glb$/],
  ['stage', /\/UIHero\.scene\.glb$/],
  ['motions', /\/Clips_\w+\.glb$/],
  ['weapon', /\/Sword_\d+\.glb$/],
])('a hero without his %s stops neither the lobby nor the merge board', async (_, lost) => {
  loseFiles(lost);
  const lobby = await openLobby();
  lobby.host.tap(lobby.view.buyBtn);
  const { view } = await mergeBest(lobby);
  lobby.host.tap(view.btnContinue);
  expect(lobby.app.appData.mergeData.MergeLevel).toBe(2);
});
