type Backing = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/** Under this key stands the page that was opened last. Pages of other games may share the storage. */
const pageKey = 'ghost-arena.page';
/** Under this key stand texts that are being written together. */
const togetherKey = 'ghost-arena.together';
/** What the first version called them. */
const oldKeys = { page: 'page', together: 'together' };

/**
 * Texts that outlive the game, by key. A browser may forbid its storage or find it full: what it refuses is kept in
 * memory, so that the game goes on for as long as it is open. The same holds for a page that is still open behind a
 * newer one, where it would write old texts over new ones.
 */
export class TextStore {
  /** Goes on storage as a whole or not at all: a price and its goods may be among it. */
  private readonly refused = new Map<string, string>();
  private page = String(Math.random());

  /** `open` gives the browser's storage; without it everything stays in memory. */
  constructor(private readonly open?: () => Backing) {
    this.claim();
    this.finish(togetherKey);
    this.takeOver();
  }

  /** Whether the game was opened once more since. */
  get isOutdated(): boolean {
    return (this.ask((storage) => storage.getItem(pageKey)) ?? this.page) !== this.page;
  }

  get(key: string): string | null {
    return this.refused.get(key) ?? this.stored(key);
  }

  set(key: string, text: string): void {
    this.setAll(new Map([[key, text]]));
  }

  /** Should the game be closed in between, the next one finds all of these texts or none. */
  setAll(texts: ReadonlyMap<string, string>): void {
    for (const [key, text] of texts) this.refused.set(key, text);
    if (!this.isOutdated && this.writeAll(this.refused)) this.refused.clear();
  }

  /** Why the next game won't find all that is here: the storage has no room for it, or the browser allows none. */
  get trouble(): 'full' | 'forbidden' | null {
    if (!this.open || this.refused.size === 0 || this.isOutdated) return null;
    return this.ask((storage) => storage.getItem(pageKey)) === undefined ? 'forbidden' : 'full';
  }

  /** Writes what an earlier game could not write to the end. */
  private finish(key: string): void {
    const texts = this.ask((storage) => new Map<string, string>(JSON.parse(storage.getItem(key) ?? '[]')));
    if (texts && texts.size > 0) this.setAll(texts);
  }

  /** A page of an older version, which may still be open, writes nothing from now on. */
  private takeOver(): void {
    const page = Number(this.stored(oldKeys.page));
    if (!(page > 0 && page < 1)) return; // somebody else's
    this.finish(oldKeys.together);
    this.remove(oldKeys.together);
    this.write(oldKeys.page, '');
  }

  private writeAll(texts: ReadonlyMap<string, string>): boolean {
    if (texts.size <= 1) return this.replace(texts);
    const isNoted = this.write(togetherKey, JSON.stringify([...texts]));
    const isWritten = isNoted && this.replace(texts);
    this.ask((storage) => storage.removeItem(togetherKey));
    // without the note there may be room
    return isWritten || this.replace(texts);
  }

  /** Puts the earlier texts back when one has no room. */
  private replace(texts: ReadonlyMap<string, string>): boolean {
    const before = [...texts.keys()].map((key) => [key, this.stored(key)] as const);
    for (const [key, text] of texts) {
      if (this.write(key, text)) continue;
      const growth = ([name, old]: (typeof before)[number]) =>
        (old?.length ?? 0) - (this.stored(name)?.length ?? 0);
      // what makes room comes first
      for (const [name, old] of before.sort((one, other) => growth(one) - growth(other))) {
        if (old === null) this.ask((storage) => storage.removeItem(name));
        else this.write(name, old);
      }
      return false;
    }
    return true;
  }

  private stored(key: string): string | null {
    return this.ask((storage) => storage.getItem(key)) ?? null;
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
