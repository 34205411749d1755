type Backing = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/**
 * Texts that outlive the game, by key. A browser may forbid its storage or find it full: what it refuses is kept in
 * memory, so that the game goes on for as long as it is open.
 */
export class TextStore {
  private readonly refused = new Map<string, string>();

  /** `open` gives the browser's storage; without it everything stays in memory. */
  constructor(private readonly open?: () => Backing) {}

  get(key: string): string | null {
    return this.refused.get(key) ?? this.ask((storage) => storage.getItem(key)) ?? null;
  }

  set(key: string, text: string): void {
    const written = this.ask((storage) => {
      storage.setItem(key, text);
      return true;
    });
    if (written) this.refused.delete(key);
    else this.refused.set(key, text);
  }

  remove(key: string): void {
    this.refused.delete(key);
    this.ask((storage) => storage.removeItem(key));
  }

  clear(): void {
    this.refused.clear();
    this.ask((storage) => storage.clear());
  }

  /** Even looking at a forbidden storage throws. */
  private ask<T>(question: (storage: Backing) => T): T | undefined {
    try {
      return this.open && question(this.open());
    } catch {
      return undefined;
    }
  }
}
