import type { ImageNode, UINode } from '../../engine/ui';

interface StarLook {
  /** Skins of the stars that are won, and of those that aren't yet. */
  won: string;
  open: string;
  /** Pixels from star to star. */
  step: number;
}

/** Shows so many of a box's stars side by side in its middle, the first ones as won. */
export function fillStars(box: UINode, count: number, won: number, look: StarLook): void {
  (box.children as ImageNode[]).forEach((star, i) => {
    star.visible = i < count;
    star.x = box.width / 2 + ((2 * i - (count - 1)) * look.step) / 2;
    star.skin = i < won ? look.won : look.open;
  });
}
