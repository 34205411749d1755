/** What comes and goes many times a second, made once and used again. */
export class Pool<Item> {
  private readonly ready: Item[] = [];
  private readonly resting: Item[] = [];

  constructor(private readonly create: () => Item) {}

  take(): Item {
    return this.ready.pop() ?? this.create();
  }

  /** It rests until the next frame: whoever has just ended it may still look at it. */
  giveBack(item: Item): void {
    this.resting.push(item);
  }

  wakeRested(): void {
    for (let item = this.resting.pop(); item; item = this.resting.pop()) this.ready.push(item);
  }
}
