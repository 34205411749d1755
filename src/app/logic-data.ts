import type { Notice } from './notice';

/**
 * The names that the commits in progress have taken, of all records. A commit inside a handler works on the
 * stretch above its caller's, so no commit needs a list of its own.
 */
const taken: string[] = [];
let takenCount = 0;

const noArguments: unknown[] = [];

/** One registration: `handler` is called on `selector` when the notification `property` is delivered. */
export class RegistData {
  constructor(
    readonly property: string,
    readonly selector: object,
    // biome-ignore lint/suspicious/noExplicitAny: `regist` has checked that selector, handler and arguments fit
    readonly handler: (this: any, ...args: any[]) => void,
  ) {}
}

/** Base of every record, component and entity: tells others what changed, and writes itself as JSON. */
export class LogicData {
  /** Names of the fields that stay out of the written text. */
  readonly unSerializeList: string[] = [
    'unSerializeList',
    '_changeProperty',
    '_changePropertyParam',
    '_propertyChangeHandler',
  ];
  /** The names waiting for a commit, in the order of their first change. */
  private readonly _changeProperty: string[] = [];
  private readonly _changePropertyParam = new Map<string, unknown[]>();
  /** The lists are replaced, never changed, so a delivery that is under way keeps the one it began with. */
  private readonly _propertyChangeHandler = new Map<string, readonly RegistData[]>();

  /** Queues a notification. Only the arguments of the last change before the commit are delivered. */
  changeProperty<Args extends unknown[]>(property: Notice<Args>, ...args: NoInfer<Args>): void {
    if (!this._changeProperty.includes(property)) this._changeProperty.push(property);
    this._changePropertyParam.set(property, args);
  }

  /** Delivers what is waiting now. What the handlers change in names already delivered waits for the next commit. */
  commit(): void {
    const waiting = this._changeProperty;
    if (waiting.length === 0) return;
    const first = takenCount;
    for (const property of waiting) taken[takenCount++] = property;
    const end = takenCount;
    try {
      for (let i = first; i < end; i++) this.deliver(taken[i]!);
    } finally {
      takenCount = first;
    }
  }

  private deliver(property: string): void {
    const index = this._changeProperty.indexOf(property);
    if (index < 0) return; // a commit inside a handler was faster
    if (index === 0) this._changeProperty.shift();
    else this._changeProperty.splice(index, 1);
    const args = this._changePropertyParam.get(property)!;
    this._changePropertyParam.set(property, noArguments);
    this.excuteHandler(property, args);
  }

  /** Calls everyone who registered for `key`. */
  excuteHandler(key: string, params: unknown[]): void {
    const registrations = this._propertyChangeHandler.get(key);
    if (!registrations) return;
    for (const { selector, handler } of registrations) handler.apply(selector, params);
  }

  /** Calls `handler` on `selector` at each delivery. A selector's first handler for a name stays until `unregist`. */
  regist<Selector extends object, Args extends unknown[]>(
    property: Notice<Args>,
    selector: Selector,
    handler: (this: Selector, ...args: NoInfer<Args>) => void,
  ): void {
    const registrations = this._propertyChangeHandler.get(property) ?? [];
    if (this.hasSelectorRegist(registrations, selector)) return;
    this._propertyChangeHandler.set(property, [
      ...registrations,
      new RegistData(property, selector, handler),
    ]);
  }

  unregist(property: Notice<unknown[]>, selector: object): void {
    const registrations = this._propertyChangeHandler.get(property);
    if (!registrations) return;
    this._propertyChangeHandler.set(
      property,
      registrations.filter((registration) => registration.selector !== selector),
    );
  }

  hasSelectorRegist(handlerVec: readonly RegistData[], selector: object): boolean {
    return handlerVec.some((registration) => registration.selector === selector);
  }

  dispose(): void {
    this._changeProperty.length = 0;
    this._changePropertyParam.clear();
    this._propertyChangeHandler.clear();
  }

  /** Takes over the values whose names the record knows, through its setters. */
  fromConfigJson(data: Partial<this>): void {
    for (const key of Object.keys(data) as (keyof this)[]) {
      if (key in this && key !== '__proto__') this[key] = data[key] as this[typeof key];
    }
  }

  toJson(): string {
    return JSON.stringify(this.toPlain());
  }

  /** What `toJson` writes, before it becomes text. */
  toPlain(): Record<string, unknown> {
    return plainObject(this, this.unSerializeList);
  }

  /** One field as `toJson` would convert it, but with every element that is no record as text. */
  changeData(key: string, value: unknown): unknown {
    if (this.unSerializeList.includes(key)) return undefined;
    const element = (entry: unknown) =>
      entry instanceof LogicData ? entry.toPlain() : JSON.stringify(entry);
    if (value instanceof Map) return Array.from(value, ([name, entry]) => [name, element(entry)]);
    return Array.isArray(value) ? value.map(element) : value;
  }
}

function plain(value: unknown, skipped: readonly string[]): unknown {
  if (typeof value !== 'object' || value === null || 'toJSON' in value) return value;
  if (value instanceof Map) {
    return Array.from(value, ([key, entry]) => [key, plainElement(entry, skipped)]);
  }
  if (Array.isArray(value)) return value.map((entry) => plainElement(entry, skipped));
  return plainObject(value, skipped);
}

function plainObject(value: object, skipped: readonly string[]): Record<string, unknown> {
  const fields: Record<string, unknown> = {};
  for (const [name, field] of Object.entries(value)) {
    if (!skipped.includes(name)) fields[name] = plain(field, skipped);
  }
  return fields;
}

/** An element of a list or map: a record there follows its own skip list, not that of the record around it. */
function plainElement(entry: unknown, skipped: readonly string[]): unknown {
  return entry instanceof LogicData ? entry.toPlain() : plain(entry, skipped);
}
