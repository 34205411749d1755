/**
 * Keeps the phone's screen on, which goes dark after half a minute without a touch. A browser may refuse: Safari does so
 * at first, but within a touch. Each lets go when the page is hidden.
 */
export class AwakeScreen {
  private isNeeded = false;
  private isAsking = false;
  private lock: WakeLockSentinel | undefined;

  constructor() {
    const ask = () => void this.ask();
    addEventListener('pointerup', ask, { capture: true, passive: true });
    document.addEventListener('visibilitychange', ask);
  }

  keep(isNeeded: boolean): void {
    if (isNeeded === this.isNeeded) return;
    this.isNeeded = isNeeded;
    if (isNeeded) void this.ask();
    else void this.lock?.release();
  }

  private async ask(): Promise<void> {
    const isOn = this.lock?.released === false;
    if (!this.isNeeded || isOn || this.isAsking || document.hidden) return;
    this.isAsking = true;
    try {
      this.lock = await navigator.wakeLock.request('screen');
      if (!this.isNeeded) await this.lock.release();
    } catch {
      // refused, or a browser that can't do it; the next touch asks again
    }
    this.isAsking = false;
  }
}
