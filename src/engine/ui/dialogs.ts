import type { TimelineDesc } from './description';
import { ImageNode } from './image';
import { UINode } from './node';
import { Timeline } from './timeline';

const opening: TimelineDesc = {
  name: 'opening',
  tracks: [
    ...(['scaleX', 'scaleY'] as const).map((prop) => ({
      node: 'window',
      prop,
      keys: [
        { t: 0, v: 0.6 },
        { t: 260, v: 1, ease: 'backOut' },
      ],
    })),
    {
      node: 'view',
      prop: 'alpha',
      keys: [
        { t: 0, v: 0 },
        { t: 120, v: 1 },
      ],
    },
  ],
};

/** A view fades in while its window jumps into place. What darkens the stage around the window keeps still. */
export function openWindow(view: UINode, window = view): void {
  Object.assign(window, { anchorX: 0.5, anchorY: 0.5 });
  new Timeline(opening, (name) => (name === 'view' ? view : window)).play();
}

/** Holds the open dialogs. While there is one, nothing beneath it can be touched. */
export class Dialogs extends UINode {
  constructor() {
    super();
    this.touch = 'through';
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0 });
  }

  /** Opens a dialog over the others, in the middle of the stage. */
  popup(dialog: UINode): void {
    const back = new ImageNode();
    back.name = 'back';
    back.touch = 'on';
    const isWhole = dialog.width >= this.width && dialog.height >= this.height;
    back.color = '#000000';
    back.alpha = isWhole ? 0 : 0.6;
    this.addChild(back);
    Object.assign(back, { left: 0, right: 0, top: 0, bottom: 0 });
    this.addChild(dialog);
    if (!isWhole) Object.assign(dialog, { centerX: 0, centerY: 0 });
    openWindow(dialog, dialog.find('window'));
  }

  /** Takes a dialog off without destroying it, so that it can be opened again. */
  close(dialog: UINode): void {
    const place = this.children.indexOf(dialog);
    if (place < 0) return;
    this.children[place - 1]?.destroy();
    dialog.removeSelf();
  }
}
