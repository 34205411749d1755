type Backing = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/** Under this key stands the page that was opened last. */
const pageKey = 'page';
/** Under this key stand texts that are being written together. */
const togetherKey = 'together';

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
    this.finish();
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

  /** Should the game be closed in between, the next one finds all of these texts or none. */
  setAll(texts: ReadonlyMap<string, string>): void {
    if (texts.size > 1 && !this.isOutdated) this.write(togetherKey, JSON.stringify([...texts]));
    for (const [key, text] of texts) this.set(key, text);
    if (texts.size > 1) this.ask((storage) => storage.removeItem(togetherKey));
  }

  /** Writes what an earlier game could not write to the end. */
  private finish(): void {
    const texts = this.ask(
      (storage) => new Map<string, string>(JSON.parse(storage.getItem(togetherKey) ?? '[]')),
    );
    if (texts) this.setAll(texts);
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
