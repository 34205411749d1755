/** Can be registered with the update loop, which calls the hooks that it has. */
export interface Updatable {
  /** Called every frame with the frame's time in seconds. */
  frameUpdate?(delta: number): void;
  /** Called about once a second with the number of whole seconds that passed. */
  secondUpdate?(delta: number): void;
}
