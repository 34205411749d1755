/** A list whose entries may come and go while it is walked: each that is there gets its turn, and only once. */
export class LiveList<Item> {
  readonly items: Item[] = [];
  private turn = 0;

  add(item: Item): void {
    this.items.push(item);
  }

  /** False if it wasn't there. */
  remove(item: Item): boolean {
    const { items } = this;
    const index = items.indexOf(item);
    if (index < 0) return false;
    for (let i = index + 1; i < items.length; i++) items[i - 1] = items[i]!;
    items.length -= 1;
    if (index < this.turn) this.turn -= 1;
    return true;
  }

  /** `for (let item = list.first(); item; item = list.next())` */
  first(): Item | undefined {
    this.turn = 0;
    return this.next();
  }

  next(): Item | undefined {
    const item = this.items[this.turn];
    this.turn += 1;
    return item;
  }
}
