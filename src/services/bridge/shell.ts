/** Carries out named calls in the native app. An answer is one text; it comes later, or never. */
export interface NativeBridge {
  call(answer: (text: string) => void, name: string, ...values: (string | number)[]): void;
}

/** What the native app lays into the page, as `gameShell`, before the game's scripts run. */
export interface NativeShell {
  /** "ios" or "android"; other systems have no bridge. */
  readonly system: string;
  /** `className` is "NativeBridge" on iOS, "app.NativeBridge" on Android. */
  createBridge(className: string): NativeBridge;
  /** Android: what the back key does from now on. */
  onBackKey?(pressed: () => void): void;
  setOrientation(orientation: 'portrait'): void;
  /** Takes away the picture that covers the game while it starts. */
  hideSplash(): void;
  exit(): void;
  /** What the app notes about the files that it has downloaded, for reports of errors; may be empty. */
  assetCache(key: string): string;
}

declare global {
  var gameShell: NativeShell | undefined;
}

/** The native app around the page; nothing in a plain browser, where everything plays without it. */
export function nativeShell(): NativeShell | undefined {
  return globalThis.gameShell;
}
