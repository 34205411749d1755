import { foreignIn, withForeign } from './foreign';
import { Dictionary } from './utils/dictionary';

type Class = abstract new (...args: never[]) => unknown;
export type RecordClass = new () => object;
type PrimitiveClass = NumberConstructor | StringConstructor | BooleanConstructor;
type ValueClass = RecordClass | PrimitiveClass;

/** What the value of a field is built as. */
export type FieldType = ValueClass | { category: 'Array' | 'Dictionary'; subType: ValueClass };

export interface FieldEntry {
  /** The key in the JSON text. */
  name: string;
  /** Without a type, the parsed value is taken as it is. */
  type?: FieldType;
}

type Built<Type> = Type extends PrimitiveClass
  ? ReturnType<Type>
  : Type extends new () => infer Instance
    ? Instance
    : Type extends { category: 'Array'; subType: infer SubType }
      ? Built<SubType>[]
      : Type extends { category: 'Dictionary'; subType: infer SubType }
        ? // biome-ignore lint/suspicious/noExplicitAny: the keys keep the type that they have in the text
          Dictionary<any, Built<SubType>>
        : never;

/** `unknown` when a field can hold what its registration builds, else nothing fits. Private fields aren't checked. */
type Fits<Target, Key, Type> = Key extends keyof Target
  ? Built<Type> extends Target[Key]
    ? unknown
    : Built<Type>[] extends Target[Key]
      ? unknown
      : never
  : unknown;

/** What JSON gives back as it was: values, lists and objects of them, but nothing that has methods. */
type Plain<Value> = Value extends string | number | boolean | null | undefined
  ? Value
  : unknown extends Value
    ? Value
    : Value extends (...args: never[]) => unknown
      ? never
      : { [Key in keyof Value]: Plain<Value[Key]> };

/** `never` for a record, or a list or dictionary of records: without a type it would come back without its methods. */
type NeedsNoType<Target, Key> = Key extends keyof Target
  ? Target[Key] extends Plain<Target[Key]>
    ? unknown
    : never
  : unknown;

const tables = new WeakMap<Class, Map<string, FieldEntry>>();
const readable = new WeakSet<Class>();

/** Registers a field for reading, under its own name in the JSON text or under another. */
export function JsonProperty(
  name?: string,
): <Target extends object, Field extends string>(
  target: Target,
  field: Field & NeedsNoType<Target, Field>,
) => void;
export function JsonProperty<const Type extends FieldType>(param: {
  name?: string;
  type: Type;
}): <Target extends object, Field extends string>(
  target: Target,
  field: Field & Fits<Target, Field, Type>,
) => void;
export function JsonProperty(param?: string | Partial<FieldEntry>) {
  return (target: object, field: string): void => {
    const owner = target.constructor as Class;
    const table = tableOf(owner) ?? new Map<string, FieldEntry>();
    tables.set(owner, table.set(field, createJsonPropertyMetaData(field, param)));
  };
}

export function createJsonPropertyMetaData(
  propName: string,
  param?: string | Partial<FieldEntry>,
): FieldEntry {
  if (typeof param === 'string') return { name: param };
  return { name: param?.name ?? propName, type: param?.type };
}

/** Marks a class as one that `deserialize` may fill. Subclasses need a mark of their own. */
export function Serializable(): (type: Class) => void {
  return (type) => {
    readable.add(type);
  };
}

/** A family of classes shares the table of its highest member that registers a field. */
function tableOf(type: Class): Map<string, FieldEntry> | undefined {
  for (let link: Class | null = type; link; link = Object.getPrototypeOf(link)) {
    const table = tables.get(link);
    if (table) return table;
  }
  return undefined;
}

const primitives = new Set<unknown>([Number, String, Boolean]);

/** The fields that are read for a class; some may belong to others of its family. */
export function fieldsOf(type: RecordClass): Iterable<[field: string, entry: FieldEntry]> {
  return (readable.has(type) && tableOf(type)) || [];
}

export function isPrimitive(type: unknown): type is PrimitiveClass {
  return primitives.has(type);
}

/** Builds a record from parsed JSON. Fields that aren't registered, or missing in the text, start as in a new record. */
export function deserialize<Type extends ValueClass>(dataSource: unknown, targetType: Type): Built<Type>;
export function deserialize(dataSource: unknown, targetType: ValueClass): unknown {
  if (primitives.has(targetType)) return dataSource;
  const instance = new targetType() as Record<string, unknown>;
  if (!readable.has(targetType)) return instance;

  const table = tableOf(targetType);
  if (!table) throw new Error(`${targetType.name} is read from JSON but registers no field`);
  for (const [field, entry] of table) {
    const value = (dataSource as Record<string, unknown>)[entry.name];
    // A typed 0, '' or false counts as missing; a plain one is a value like any other.
    const isGiven = entry.type ? Boolean(value) : value !== undefined && value !== null;
    if (isGiven) instance[field] = createModelValueFromJson(entry, value);
  }
  return withForeign(instance, foreignIn(dataSource as object));
}

/** Builds the value of one field. */
export function createModelValueFromJson({ type }: FieldEntry, jsonValue: unknown): unknown {
  if (!type) return jsonValue;
  if ('category' in type) {
    const build = (value: unknown) => deserialize(value, type.subType);
    if (type.category === 'Array') return (jsonValue as unknown[]).map(build);
    return new Dictionary((jsonValue as [unknown, unknown][]).map(([key, value]) => [key, build(value)]));
  }
  return Array.isArray(jsonValue)
    ? jsonValue.map((value) => deserialize(value, type))
    : deserialize(jsonValue, type);
}
