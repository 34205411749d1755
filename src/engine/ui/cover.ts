import { ImageNode } from './image';
import type { UINode } from './node';

/**
 * Screens beneath one that hides them all are neither prepared nor drawn. Answers whether there is such a screen, so
 * that the world need not be drawn either.
 */
export function leaveOutCovered(stage: UINode): boolean {
  let isCovered = false;
  const layers = stage.drawingOrder();
  for (let i = layers.length - 1; i >= 0; i--) {
    const layer = layers[i]!;
    const screens = layer.drawingOrder();
    for (let k = screens.length - 1; k >= 0; k--) {
      const screen = screens[k]!;
      if (screen === layer.mask) continue;
      screen.display.renderable = !isCovered;
      isCovered ||= hidesAll(screen, stage) && isWhole(layer, stage);
    }
  }
  return isCovered;
}

/** A screen's background is its first child. */
function hidesAll(screen: UINode, stage: UINode): boolean {
  const back = screen.children[0];
  return back instanceof ImageNode && back.isOpaque && isWhole(back, stage) && isWhole(screen, stage);
}

function isWhole({ display, x, y, width, height }: UINode, stage: UINode): boolean {
  const { visible, alpha, scale } = display;
  const isPlain = visible && alpha === 1 && scale.x === 1 && scale.y === 1;
  return isPlain && x <= 0 && y <= 0 && x + width >= stage.width && y + height >= stage.height;
}
