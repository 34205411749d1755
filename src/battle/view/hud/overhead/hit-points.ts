import { engine } from '../../../../engine';
import type { ImageNode, UINode } from '../../../../engine/ui';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import type { BoxEntity } from '../../../rules/fighter/box-entity';
import type { ScreenSpot } from './screen-spots';

/** Stage pixels from where somebody stands up to the lower edge of his bar. */
const height = 100;

/** Cuts a bar to what is left; a line of it always stays. */
export function fillHitPoints(
  { hp, HpMask }: { hp: ImageNode; HpMask: UINode },
  { currentAttribute, attributeComponent }: BattleEntity | BoxEntity,
): void {
  const part = currentAttribute.IsDead ? 0 : currentAttribute.hp / attributeComponent.maxHpValue;
  HpMask.width = Math.max(1, Math.min(part, 1) * hp.width);
}

/** Shows a bar over its place if it is wanted, and if it is inside the stage. */
export function placeBar(view: UINode, { x, y }: ScreenSpot, isWanted: boolean): void {
  const { stage } = engine;
  const top = y - height;
  const isSeen = isWanted && x > 0 && x < stage.width && top > 0 && top < stage.height;
  view.visible = isSeen;
  if (isSeen) view.pos(x, top);
}
