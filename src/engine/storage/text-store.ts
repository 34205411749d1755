type Backing = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/** Under this key stands the page that was opened last. */
const pageKey = 'page';

/**
 * Texts that outlive the game, by key. A browser may forbid its storage or find it full: what it refuses is kept in
 * memory, so that the game goes on for as long as it is open. The same holds for a page that is still open behind a
 * newer one, where it would write old texts over new ones.
 */
export class TextStore {
  private readonly refused = new Map<string, string>();
  private page = String(Math.random());

  /** `open` gives the browser's storage; without it everything stays in memory. */
  constructor(private readonly open?: () => Backing) {
    this.claim();
  }

  /** Whether the game was opened once more since. */
  get isOutdated(): boolean {
    return (this.ask((storage) => storage.getItem(pageKey)) ?? this.page) !== this.page;
  }

  get(key: string): string | null {
    return this.refused.get(key) ?? this.ask((storage) => storage.getItem(key)) ?? null;
  }

  set(key: string, text: string): void {
    const written = !this.isOutdated && this.write(key, text);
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
    this.claim();
  }

  /** In a full storage the earlier page's mark may have to do for both. */
  private claim(): void {
    this.write(pageKey, this.page);
    this.page = this.ask((storage) => storage.getItem(pageKey)) ?? this.page;
  }

  private write(key: string, text: string): boolean {
    const written = this.ask((storage) => {
      storage.setItem(key, text);
      return true;
    });
    return written ?? false;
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
