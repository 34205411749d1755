/** Browsers may clear what a page has stored when room gets scarce, unless it asks them not to. */
export function keepStored(): void {
  const asksPlayer = /Firefox\//.test(navigator.userAgent);
  if (!asksPlayer) void navigator.storage?.persist?.().catch(() => {});
}
