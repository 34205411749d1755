import type { BaseApp } from '../../app/base-app';
import { drawItem } from '../../battle/mode/item-card';
import type { ItemConfig } from '../../data/config/items';
import type { Label } from '../../engine/ui';

/** Shows a piece of a hero's gear. Weapons keep their level to themselves: the merge board counts it. */
export function drawGear(
  app: BaseApp,
  face: Parameters<typeof drawItem>[1] & { level: Label },
  row: ItemConfig,
): void {
  drawItem(app, face, row);
  if (row.isWeapon) face.level.text = '';
}
