import { engine } from '../../engine';
import { ImageNode, type Touch } from '../../engine/ui';
import { aboveAll } from './above-all';

type DragEnd = (touch: Touch) => void;

/** Lets the player drag a copy of a picture across the whole screen. */
export class DragSystem {
  private copy: ImageNode | undefined;

  /** Only one finger at a time may drag. */
  get isDragging(): boolean {
    return this.copy !== undefined;
  }

  /**
   * `dragEnd` gets the touch where it was let go; its target is the node under the finger. When the system takes the
   * touch away, as for a call, the target is the node where it began: nothing is dropped.
   */
  startDrag(source: ImageNode, touch: Touch, dragEnd: DragEnd): void {
    const { width, height, skin } = source;
    this.copy = Object.assign(new ImageNode(), { skin, zOrder: aboveAll, touch: 'off' });
    this.copy.resize(width, height).pos(touch.x - width / 2, touch.y - height / 2);
    engine.stage.addChild(this.copy);
    touch.carry(this.copy);
    this.listen(touch, dragEnd);
  }

  /** Other fingers may come and go meanwhile. */
  private listen(dragged: Touch, dragEnd: DragEnd): void {
    const { stage } = engine;
    const end = (touch: Touch) => {
      if (touch !== dragged) return;
      stage.off('up', this, end).off('out', this, putBack);
      dragEnd(touch);
    };
    const putBack = (touch: Touch) => {
      if (touch === dragged) touch.target = touch.pressed;
      end(touch);
    };
    stage.on('up', this, end).on('out', this, putBack);
  }

  stopDrag(): void {
    this.copy?.destroy();
    this.copy = undefined;
  }
}

declare module '../../app/services' {
  interface Services {
    dragSystem: DragSystem;
  }
}
