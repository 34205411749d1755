/** A map that keeps the order of first insertion and answers by position as well as by key. */
export class Dictionary<K, V> extends Map<K, V> {
  private readonly _keysList: K[] = [];
  private readonly _valuesList: V[] = [];

  constructor(entries: Iterable<readonly [K, V]> = []) {
    super(); // without the entries: it would call `set` before the two lists exist
    for (const [key, value] of entries) this.set(key, value);
  }

  /** The dictionary's own lists, not copies: they follow every later change. */
  get keyList(): readonly K[] {
    return this._keysList;
  }

  get valueList(): readonly V[] {
    return this._valuesList;
  }

  override set(key: K, value: V): this {
    if (this.has(key)) {
      this._valuesList[this._keysList.indexOf(key)] = value;
    } else {
      this._keysList.push(key);
      this._valuesList.push(value);
    }
    return super.set(key, value);
  }

  override delete(key: K): boolean {
    if (!super.delete(key)) return false;
    const index = this._keysList.indexOf(key);
    this._keysList.splice(index, 1);
    this._valuesList.splice(index, 1);
    return true;
  }

  override clear(): void {
    super.clear();
    this._keysList.length = 0;
    this._valuesList.length = 0;
  }

  getByIndex(index: number): V | undefined {
    return this._valuesList[index];
  }

  filter(predicate: (value: V) => boolean): V[] {
    return this._valuesList.filter(predicate);
  }
}
