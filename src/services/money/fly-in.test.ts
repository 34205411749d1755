/*
 * Plays real moves in an opened lobby and counts the icons on the stage by their picture, which
 * shows how bursts start, overlap and reuse their icons.
 */
import { expect, test } from 'vitest';
import { engine } from '../../engine';
import { ImageNode, type UINode } from '../../engine/ui';
import { boardText } from '../../lobby/board/fixtures';
import { drag, mergeBest, type OpenLobby, openLobby } from '../../lobby/fixtures';

/** Icons of this picture that are on their way now. */
function flying(picture: string, node: UINode = engine.stage): number {
  // Walks the whole tree below the node, so it doesn't matter on which layer the icons fly.
  const own = node instanceof ImageNode && node.skin === picture ? 1 : 0;
  return node.children.reduce((sum, child) => sum + flying(picture, child), own);
}

const coins = () => flying('Lobby/ws_coin.png');

function sell(lobby: OpenLobby, slot: 0 | 1 | 2): void {
  drag(lobby, lobby.view[`Slot_${slot}`], lobby.view.deleteBtn);
}

// The first burst empties the pool of 10, so the second has to make 10 more. After 3.2 seconds all
// 20 are back, and the third sale sends out all of them.
test('coins fly from the bin to their counter; a burst in between brings its own', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [2, 2, 2]) });
  const { host } = lobby;
  sell(lobby, 0);
  expect(coins()).toBe(10);
  host.step(16, 10);
  sell(lobby, 1);
  expect(coins()).toBe(20);
  host.step(16, 200);
  expect(coins()).toBe(0);
  sell(lobby, 2);
  expect(coins()).toBe(20);
});

test('the diamonds for a new weapon fly to theirs', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 5]) });
  const popUp = await mergeBest(lobby);
  lobby.host.tap(popUp.view.btnContinue);
  await Promise.resolve(); // it is saved first
  expect(flying('Lobby/zuanshi.png')).toBe(10);
});
