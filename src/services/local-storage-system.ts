import { engine } from '../engine';

/** The way to everything that outlives the game. Values are texts; what is written is on storage at once. */
export class LocalStorageSystem {
  /** What is being written together. */
  private texts: Map<string, string> | null = null;
  private isClosed = false;

  /** All that is written during this work gets on storage at its end, and as a whole: also when the game is closed then. */
  together<T>(work: () => T): T {
    if (this.texts) return work();
    const texts = new Map<string, string>();
    this.texts = texts;
    try {
      return work();
    } finally {
      this.texts = null;
      if (texts.size > 0) engine.storage.setAll(texts);
    }
  }

  HaveInt(key: string): boolean {
    return !Number.isNaN(this.GetInt(key, Number.NaN));
  }

  /** The whole number with which the stored text begins. */
  GetInt(key: string, defaultValue = 0): number {
    const value = Number.parseInt(this.GetString(key) ?? '', 10);
    return Number.isNaN(value) ? defaultValue : value;
  }

  /** A text is stored as it is. */
  SetInt(key: string, value: number | string): void {
    this.SetString(key, String(value));
  }

  /** The number with which the stored text begins, or NaN. */
  GetFloat(key: string): number {
    const value = Number.parseFloat(this.GetString(key) ?? '');
    return Number.isFinite(value) ? value : Number.NaN;
  }

  SetFloat(key: string, value: number): void {
    this.SetString(key, String(value));
  }

  GetString(key: string): string | null {
    return this.texts?.get(key) ?? engine.storage.get(key);
  }

  SetString(key: string, text: string): void {
    if (this.isClosed) return;
    if (this.texts) this.texts.set(key, text);
    else engine.storage.set(key, text);
  }

  /** Forgets everything. Nothing is stored any more until the next start, which finds a new player. */
  clear(): void {
    this.isClosed = true;
    this.texts?.clear();
    engine.storage.clear();
  }
}

declare module '../app/services' {
  interface Services {
    localStorageSystem: LocalStorageSystem;
  }
}
