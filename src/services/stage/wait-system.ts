import type { BaseApp } from '../../app/base-app';
import { GetLangStr } from '../../app/language';
import { engine } from '../../engine';

/** Milliseconds after which an answer of the native app is no longer expected. */
const longestWait = 180_000;

/** Milliseconds without an answer after which a player begins to wonder. */
const patience = 700;

/** What the native app may be asked for while all else stands back, with the words for it. */
const errandTexts = {
  video: () => GetLangStr('wait_video'),
  payment: () => GetLangStr('wait_payment'),
};
type Errand = keyof typeof errandTexts;

/**
 * Knows what the player waits for, and shows it when it takes noticeable time: a video, a payment, or a screen or stage
 * that is loading.
 */
export class WaitSystem {
  private readonly errands = new Set<{ readonly kind: Errand }>();
  private waited = 0;
  private shown: string | null = null;

  constructor(private readonly app: BaseApp) {
    engine.loop.add('animate', this.pass, this); // an ad stops everything else
  }

  isAwaited(kind: Errand): boolean {
    return [...this.errands].some((errand) => errand.kind === kind);
  }

  /**
   * Lets nothing take a press until the native app has done this errand; with `null` the game goes on meanwhile. Whoever
   * hears from the app calls what he gets here. After three minutes of silence `giveUp` is called.
   */
  expect(kind: Errand | null, giveUp: () => void): () => void {
    const { layerSystem } = this.app;
    const errand = kind && { kind };
    const end = () => {
      clearTimeout(timeout);
      if (errand && this.errands.delete(errand) && this.errands.size === 0) layerSystem.hideGlobalMask();
    };
    // the game's own timers may stand still now
    const timeout = setTimeout(() => {
      end();
      giveUp();
    }, longestWait);
    if (errand) {
      this.errands.add(errand);
      layerSystem.showGlobalMask();
    }
    return end;
  }

  private pass(ms: number): void {
    const { text } = this;
    this.waited = text === null ? 0 : this.waited + ms;
    const shown = this.waited >= patience ? text : null;
    if (shown !== this.shown) engine.host.showWaiting(shown);
    this.shown = shown;
  }

  /** Screens need no words. */
  private get text(): string | null {
    const [errand] = this.errands;
    if (errand) return errandTexts[errand.kind]();
    return this.isScreenAwaited ? '' : null;
  }

  private get isScreenAwaited(): boolean {
    const { stage, transitionSystem } = this.app;
    if (!stage?.isAwaited || transitionSystem.isShown) return false;
    return stage.isStarted() || !stage.isBattleStage(); // the search for players covers the loading of a battle
  }
}

declare module '../../app/services' {
  interface Services {
    waitSystem: WaitSystem;
  }
}
