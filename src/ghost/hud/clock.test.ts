/*
 * Runs a fight out, adds time and goes back to the fight, to see that the clock does not react
 * twice afterwards.
 */
import { expect, test, vi } from 'vitest';
import { GameState } from '../../battle/rules/entity/game-state';
import { RoleType } from '../../battle/rules/entity/kinds';
import { startQuietHunt } from '../fixtures';

test('after extra time, each of the last seconds is felt once', async () => {
  const { battle, app, host, pass } = await startQuietHunt(RoleType.GhostKing);
  const ghostData = battle.ghostData!;
  ghostData.battleSurplusTime = 1;
  await host.until(() => battle.state === GameState.Revive);
  ghostData.addTime(20);
  battle.flowData.jumpToState(GameState.Fight);
  await pass(1);
  const vibrate = vi.spyOn(app.platformSystem, 'zhendong').mockReturnValue();
  // Within the last ten seconds, which vibrate; a clock still listening from the first round would
  // make it two calls.
  ghostData.battleSurplusTime = 9;
  ghostData.commit();
  expect(vibrate).toHaveBeenCalledTimes(1);
});
