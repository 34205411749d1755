/** The console, as every part of the game uses it. */
export const AppLog = {
  /** Traces the behaviour trees. */
  printBTLog: false,

  log: (first: unknown, ...more: unknown[]): void => console.log(first, ...more),
  warn: (first: unknown, ...more: unknown[]): void => console.warn(first, ...more),
  error: (first: unknown, ...more: unknown[]): void => console.error(first, ...more),
};
