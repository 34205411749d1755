import { expect, test } from 'vitest';
import { RoleType } from '../battle/rules/entity/kinds';
import { engine } from '../engine';
import { findView } from '../engine/ui';
import { startGame } from '../start/fixtures';

test('whoever will hide is a ghost among ghosts while the others are found', async () => {
  const { host, app } = await startGame({ Guide: '{"_guideIndex":15}', isFirstBattle: '3' });
  app.battlePrepareSystem.BattleGhost(RoleType.GhostMini);
  const seats = () => findView(engine.stage, 'Matching/MatchingGhostMini')?.list_role.cells ?? [];
  const me = () => seats().find(({ text_name }) => text_name.visible && text_name.color === '#ff0000');
  await host.until(me);
  expect(me()!.image_icon.skin).toBe('Texture/RoleIcon/GhostMini_1.png');
});
