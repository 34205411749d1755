import { ImageNode, type UINode } from '../src/engine/ui';

/** Puts a picture of a fight behind a screen, so that its texts can be judged on busy ground. */
export function overBattle(view: UINode, x = view.x, y = view.y): void {
  const ground = new ImageNode();
  ground.skin = '.cache/sheets/battle.png';
  view.parent!.addChildAt(ground, 0).resize(750, view.parent!.height);
  view.pos(x, y);
}
