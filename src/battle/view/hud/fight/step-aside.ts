import { engine } from '../../../../engine';
import type { UINode } from '../../../../engine/ui';

type Place = Partial<Pick<UINode, 'left' | 'alpha'>>;

/** Milliseconds. */
const readingTime = 5000;
const wayTime = 300;

/** Brings news into view, and out of the fight's way when they have been read. */
export class StepAside {
  constructor(
    private readonly nodes: readonly UINode[],
    private readonly seen: Place,
    private readonly aside: Place,
  ) {}

  show(): void {
    this.stop();
    this.move(this.seen);
    engine.timers.once(readingTime, this, () => this.move(this.aside));
  }

  stop(): void {
    engine.timers.clearAll(this);
    for (const node of this.nodes) engine.tweens.clear(node);
  }

  private move(to: Place): void {
    for (const node of this.nodes) engine.tweens.to(node, to, wayTime);
  }
}
