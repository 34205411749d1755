import { BaseMediator } from '../app/base-mediator';
import type { AnySystem } from '../app/base-system';
import { engine } from '../engine';
import type { Button, UINode } from '../engine/ui';
import { AdSystem } from './ads/ad-system';

/** Milliseconds. */
const fadeTime = 200;

interface Offer {
  canGive?: () => boolean;
  onPress?: () => void;
  giveLate?: () => void;
}

/** A mediator with a view of its own. When it stops, the view and the mediator's timers go with it. */
export abstract class ScreenMediator<System extends AnySystem = AnySystem> extends BaseMediator<System> {
  abstract readonly view: UINode;

  override doStart(): Promise<void> {
    if (!this.view.parent) this.place();
    return super.doStart();
  }

  /** A screen opens over the main view, unless it says otherwise. */
  protected place(): void {
    this.app.layerSystem.addToModuleLayer(this.view);
  }

  /** Opens the screen, which grows clear. */
  protected fadeIn(alpha = 0): void {
    this.view.alpha = alpha;
    this.place();
    engine.tweens.to(this.view, { alpha: 1 }, fadeTime);
  }

  override doStop(): Promise<void> {
    engine.timers.clearAll(this);
    engine.tweens.clear(this.view);
    this.app.layerSystem.close(this.view);
    return super.doStop();
  }

  /** Closes the screen with all its parts. */
  protected close(): void {
    this.stage.removeBean(this.system);
  }

  /**
   * Lets a button give something after an ad. No ad is asked for while `canGive` says no. A video may be answered when the
   * screen was closed long ago: `giveLate` tells what it still gives then, if it isn't the same.
   */
  protected offer(
    button: Button,
    scene: string,
    give: () => void,
    { canGive, onPress = () => {}, giveLate = give }: Offer = {},
  ): void {
    const onAdEnd = (result: number) => {
      if (result > AdSystem.CLOSED) (this.isStopped() ? giveLate : give).call(this);
    };
    this.app.touchSystem.Regist(this, button, onPress, scene, onAdEnd, canGive);
  }
}
