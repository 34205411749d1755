/** Milliseconds between two tries. */
const pauses = [300, 1500];

export const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Tries a few times, as a phone's line drops for a moment now and then. Null when nothing came. */
export async function attempt<T>(bring: () => Promise<T | null>): Promise<T | null> {
  for (const pause of pauses) {
    const brought = await bring().catch(() => null);
    if (brought !== null) return brought;
    await wait(pause);
  }
  return bring().catch(() => null);
}

/**
 * For what the game can't do without: never gives up. After some tries it asks the player, who decides when to go on;
 * `ask` is told how often he has already been asked.
 */
export async function insist<T>(
  bring: () => Promise<T | null>,
  ask: (times: number) => Promise<void>,
): Promise<T> {
  for (let times = 0; ; times++) {
    const brought = await attempt(bring);
    if (brought !== null) return brought;
    await ask(times);
  }
}

/** The ways on when the line fails. */
export interface WaysOn {
  /** Tells the player. Resolves when he wants another try, when the line is back, or when what he waits for has come. */
  askAgain(awaited?: Promise<unknown>): Promise<void>;
  /** Begins the game anew, and never resolves; null while the player would lose by it what is not saved yet. */
  restart(): Promise<null>;
  /** Resolves when scripts that are still awaited will never reach this page. */
  scriptsLost(isHere: () => boolean): Promise<void>;
  /** Lets the next try ask for scripts that failed, instead of getting them from the browser's memory. */
  renewScripts(): Promise<void>;
}

/** Where there is no line, nothing comes later either. */
export const noWayOn: WaysOn = {
  askAgain: () => Promise.reject(new Error('A file that the game needs is missing')),
  restart: () => Promise.reject(new Error('The game would start anew')),
  scriptsLost: () => new Promise(() => {}),
  renewScripts: async () => {},
};
