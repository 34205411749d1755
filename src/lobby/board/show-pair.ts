import { engine } from '../../engine';
import { Easing } from '../../engine/core/tweens';
import { ImageNode } from '../../engine/ui';
import { holdsWeapon, nextWeapon } from './board-cmds';
import type { SlotMediator } from './slot-mediator';

const name = 'pairHint';
/** Milliseconds from one weapon to the other. */
const wayTime = 800;
const middle = { anchorX: 0.5, anchorY: 0.5, touch: 'off' } as const;

/**
 * A hand carries the picture of a weapon to its double, for whoever doesn't know how to make room on the board. Answers
 * whether there are two to merge.
 */
export function showPair(slots: readonly SlotMediator[]): boolean {
  const [from, to] = findPair(slots);
  const board = from?.view.parent;
  if (!from || !to || !board) return false;
  if (board.childByName(name)) return true;
  const { Icon, x, y } = from.view;
  const copy = Object.assign(new ImageNode(), { ...middle, name, skin: Icon.skin });
  copy.resize(Icon.width, Icon.height).pos(x + Icon.x, y + Icon.y);
  const hand = Object.assign(new ImageNode(), { ...middle, skin: 'Texture/hand.png' });
  copy.addChild(hand.resize(90, 90).pos(90, 100));
  board.addChild(copy);
  const end = { x: to.view.x + Icon.x, y: to.view.y + Icon.y };
  void engine.tweens
    .to(copy, end, wayTime, { ease: Easing.Sinusoidal.InOut, repeat: 1 })
    .done.then(() => copy.destroy());
  return true;
}

function findPair(slots: readonly SlotMediator[]): SlotMediator[] {
  for (const [i, from] of slots.entries()) {
    const { slotInfo } = from;
    if (!holdsWeapon(slotInfo) || !nextWeapon(slotInfo.propItemInfo)) continue;
    const { PropId } = slotInfo.propItemInfo;
    const to = slots
      .slice(i + 1)
      .find(({ slotInfo: other }) => holdsWeapon(other) && other.propItemInfo.PropId === PropId);
    if (to) return [from, to];
  }
  return [];
}
