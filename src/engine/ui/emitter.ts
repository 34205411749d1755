// biome-ignore lint/suspicious/noExplicitAny: each event brings its own arguments
type Handler = (...args: any[]) => void;

interface Listener {
  owner: unknown;
  run: Handler;
  once: boolean;
  dropped: boolean;
}

/** Calls listeners by event name. A listener belongs to an owner, which is its `this`. */
export class Emitter<Events extends { [Name in keyof Events]: unknown[] }> {
  /** Lists are replaced, never changed, so that listeners may come and go while they are called. */
  private listeners: Map<keyof Events, readonly Listener[]> | undefined;

  on<Name extends keyof Events>(event: Name, owner: unknown, run: (...args: Events[Name]) => void): this {
    return this.listen(event, { owner, run: run as Handler, once: false, dropped: false });
  }

  once<Name extends keyof Events>(event: Name, owner: unknown, run: (...args: Events[Name]) => void): this {
    return this.listen(event, { owner, run: run as Handler, once: true, dropped: false });
  }

  off<Name extends keyof Events>(event: Name, owner: unknown, run: (...args: Events[Name]) => void): this {
    return this.drop(event, (listener) => listener.owner === owner && listener.run === run);
  }

  /** Removes all listeners of an event, or all there are. */
  offAll(event?: keyof Events): this {
    for (const name of event === undefined ? (this.listeners?.keys() ?? []) : [event])
      this.drop(name, () => true);
    return this;
  }

  hears(event: keyof Events): boolean {
    return !!this.listeners?.get(event)?.length;
  }

  emit<Name extends keyof Events>(event: Name, ...args: Events[Name]): void {
    const listeners = this.listeners?.get(event);
    if (!listeners) return;
    for (const listener of listeners) {
      if (listener.dropped) continue;
      if (listener.once) this.drop(event, (other) => other === listener);
      listener.run.apply(listener.owner, args);
    }
  }

  private listen(event: keyof Events, listener: Listener): this {
    this.listeners ??= new Map();
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
    return this;
  }

  private drop(event: keyof Events, matches: (listener: Listener) => boolean): this {
    const kept = this.listeners?.get(event)?.filter((listener) => {
      listener.dropped ||= matches(listener);
      return !listener.dropped;
    });
    if (kept) this.listeners!.set(event, kept);
    return this;
  }
}
