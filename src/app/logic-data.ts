import { AppLog } from './app-log';
import { addForeign } from './foreign';
import type { Notice } from './notice';

/**
 * The names that the commits in progress have taken, of all records. A commit inside a handler works on the
 * stretch above its caller's, so no commit needs a list of its own.
 */
const taken: string[] = [];
let takenCount = 0;

const noArguments: unknown[] = [];

/** What a notification can carry: `changeProperty` has a parameter for each. */
type UpToFive = [unknown?, unknown?, unknown?, unknown?, unknown?];

/** The record's own bookkeeping, which no text ever holds. */
const ownFields: readonly string[] = [
  '_unSerializeList',
  '_changeProperty',
  '_changePropertyParam',
  '_propertyChangeHandler',
];

/** One registration: `handler` is called on `selector` when the notification `property` is delivered. */
export class RegistData {
  constructor(
    readonly property: string,
    readonly selector: object,
    // biome-ignore lint/suspicious/noExplicitAny: `regist` has checked that selector, handler and arguments fit
    readonly handler: (this: any, ...args: any[]) => void,
  ) {}
}

/**
 * Base of every record, component and entity: tells others what changed, and writes itself as JSON. A fighter has
 * dozens of them, and most never have a listener, so each list is made on first use.
 */
export class LogicData {
  private _unSerializeList: string[] | undefined;
  /** The names waiting for a commit, in the order of their first change. */
  private _changeProperty: string[] | undefined;
  /** The arguments of each name that ever had some; nothing while they are being delivered. */
  private _changePropertyParam: Map<string, unknown[] | undefined> | undefined;
  /** The lists are replaced, never changed, so a delivery that is under way keeps the one it began with. */
  private _propertyChangeHandler: Map<string, readonly RegistData[]> | undefined;

  /** Names of the fields that stay out of the written text. */
  get unSerializeList(): string[] {
    this._unSerializeList ??= [...ownFields];
    return this._unSerializeList;
  }

  /** Queues a notification. Only the arguments of the last change before the commit are delivered. */
  changeProperty<Args extends UpToFive>(property: Notice<Args>, ...args: NoInfer<Args>): void;
  changeProperty(
    property: string,
    first?: unknown,
    second?: unknown,
    third?: unknown,
    fourth?: unknown,
    fifth?: unknown,
  ): void {
    if (!this._changeProperty) this._changeProperty = [property];
    else if (!this._changeProperty.includes(property)) this._changeProperty.push(property);
    // biome-ignore lint/complexity/noArguments: a rest parameter would leave garbage at each change
    const count = arguments.length - 1;
    let kept = this._changePropertyParam?.get(property);
    if (count === 0 && !kept) return;
    if (kept?.length !== count) {
      kept = new Array(count);
      this._changePropertyParam ??= new Map();
      this._changePropertyParam.set(property, kept);
    }
    if (count > 0) kept[0] = first;
    if (count > 1) kept[1] = second;
    if (count > 2) kept[2] = third;
    if (count > 3) kept[3] = fourth;
    if (count > 4) kept[4] = fifth;
  }

  /** Delivers what is waiting now. What the handlers change in names already delivered waits for the next commit. */
  commit(): void {
    const waiting = this._changeProperty;
    if (!waiting || waiting.length === 0) return;
    const first = takenCount;
    for (const property of waiting) taken[takenCount++] = property;
    const end = takenCount;
    try {
      for (let i = first; i < end; i++) this.deliver(waiting, taken[i]!);
    } finally {
      takenCount = first;
    }
  }

  private deliver(waiting: string[], property: string): void {
    const index = waiting.indexOf(property);
    if (index < 0) return; // a commit inside a handler was faster
    waiting.copyWithin(index, index + 1);
    waiting.pop();
    const args = this._changePropertyParam?.get(property);
    if (!args) {
      this.excuteHandler(property, noArguments);
      return;
    }
    // a handler that changes the same name gets another list
    this._changePropertyParam!.set(property, undefined);
    this.excuteHandler(property, args);
    args.fill(undefined);
    // one that changed it without arguments has asked for none
    const isFree = !this._changePropertyParam!.get(property) && !waiting.includes(property);
    if (isFree) this._changePropertyParam!.set(property, args);
  }

  /** Calls everyone who registered for `key`. */
  excuteHandler(key: string, params: unknown[]): void {
    const registrations = this._propertyChangeHandler?.get(key);
    if (!registrations) return;
    for (const { selector, handler } of registrations) handler.apply(selector, params);
  }

  /** Calls `handler` on `selector` at each delivery. For each name a selector has one handler: a second one is refused. */
  regist<Selector extends object, Args extends unknown[]>(
    property: Notice<Args>,
    selector: Selector,
    handler: (this: Selector, ...args: NoInfer<Args>) => void,
  ): void {
    this._propertyChangeHandler ??= new Map();
    const registrations = this._propertyChangeHandler.get(property) ?? [];
    if (this.hasSelectorRegist(registrations, selector)) {
      AppLog.error(
        `${selector.constructor.name} hears "${property}" already: its second handler is never called`,
      );
      return;
    }
    this._propertyChangeHandler.set(property, [
      ...registrations,
      new RegistData(property, selector, handler),
    ]);
  }

  unregist(property: Notice<unknown[]>, selector: object): void {
    const registrations = this._propertyChangeHandler?.get(property);
    if (!registrations) return;
    this._propertyChangeHandler!.set(
      property,
      registrations.filter((registration) => registration.selector !== selector),
    );
  }

  hasSelectorRegist(handlerVec: readonly RegistData[], selector: object): boolean {
    return handlerVec.some((registration) => registration.selector === selector);
  }

  dispose(): void {
    this._changeProperty?.splice(0);
    this._changePropertyParam?.clear();
    this._propertyChangeHandler?.clear();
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
    return plainObject(this, this._unSerializeList ?? ownFields);
  }

  /** One field as `toJson` would convert it, but with every element that is no record as text. */
  changeData(key: string, value: unknown): unknown {
    if ((this._unSerializeList ?? ownFields).includes(key)) return undefined;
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
  return addForeign(value, fields);
}

/** An element of a list or map: a record there follows its own skip list, not that of the record around it. */
function plainElement(entry: unknown, skipped: readonly string[]): unknown {
  return entry instanceof LogicData ? entry.toPlain() : plain(entry, skipped);
}
