/** Leads a new player through the first battles and the lobby. */
export class GuideSystem {
  /** A step lies over the screen. */
  readonly isShow: boolean = false;

  /** Shows the current step of the tutorial. */
  guideRun(): void {}

  /** Ends the current step and hides it. */
  guidePause(): void {}
}

declare module '../app/services' {
  interface Services {
    guideSystem: GuideSystem;
  }
}
