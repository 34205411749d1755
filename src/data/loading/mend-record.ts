import {
  type FieldEntry,
  type FieldType,
  fieldsOf,
  isPrimitive,
  type RecordClass,
} from '../../app/serializer';
import { demands, isCount } from './demands';

export type Plain = Record<string, unknown>;

/**
 * The sound fields of a stored record. What is damaged or missing comes from the record's copy; a field that neither of
 * them holds is left out, and starts anew.
 */
export function mendRecord(type: RecordClass, stored: unknown, copy?: unknown): Plain {
  const [given, kept] = [isPlain(stored) ? stored : {}, isPlain(copy) ? copy : {}];
  const start = newRecord(type);
  const mended: Plain = {};
  for (const [field, entry] of fieldsOf(type)) {
    const { name } = entry;
    const isLivable = demands.get(type)?.[field];
    const value = mendField(given[name], kept[name], entry, start[field], isLivable);
    if (value !== undefined) mended[name] = value;
  }
  return mended;
}

function isPlain(value: unknown): value is Plain {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

const newRecords = new Map<RecordClass, Plain>();

/** What the fields hold in the beginning tells their kinds. */
function newRecord(type: RecordClass): Plain {
  const record = newRecords.get(type) ?? (new type() as Plain);
  newRecords.set(type, record);
  return record;
}

function mendField(
  value: unknown,
  copy: unknown,
  { type }: FieldEntry,
  start: unknown,
  isLivable: (value: never) => boolean = isUsual,
): unknown {
  const part = partType(type);
  if (Array.isArray(start) || start instanceof Map) return mendParts(value, copy, part);
  if (part) {
    if (value === null && start === null) return null;
    return isPlain(value) || isPlain(copy) ? mendRecord(part, value, copy) : undefined;
  }
  const given = [value, copy].filter((each) => isSameKind(each, start));
  return [...given, ...given.map(wholePart)].find((each) => isLivable(each as never));
}

/** What is left of a count when neither text has a whole one. */
function wholePart(value: unknown): unknown {
  return typeof value === 'number' ? Math.trunc(value) : value;
}

/** The class of the records in a field, if it holds some. */
function partType(type: FieldType | undefined): RecordClass | undefined {
  const part = type && 'category' in type ? type.subType : type;
  return isPrimitive(part) ? undefined : part;
}

/** Some fields are empty in the beginning. */
function isSameKind(value: unknown, start: unknown): boolean {
  if (start === null) return value === null || typeof value === 'string';
  if (start === undefined) return typeof value === 'string' || typeof value === 'number';
  return typeof value === typeof start;
}

function isUsual(value: unknown): boolean {
  return typeof value !== 'number' || isCount(value);
}

/** The sound parts of a stored list, or of a dictionary, whose parts are pairs of key and value. */
function mendParts(stored: unknown, copy: unknown, type: RecordClass | undefined): unknown {
  if (!Array.isArray(stored) && !Array.isArray(copy)) return undefined;
  if (Array.isArray(stored) && stored.length === 0) return []; // all that was in it has been taken
  const others: unknown[] = Array.isArray(copy) ? copy : [];
  const parts: unknown[] = Array.isArray(stored) ? stored : others;
  if (parts.some(Array.isArray)) return mendPairs(parts, others, type);
  if (!type) return [parts, others].find((list) => isEven(list, others));
  const needed = neededFields(others, type);
  const sound = parts.map((part) => mendRecord(type, part));
  const isWhole = (fields: Plain) => needed.every((name) => name in fields);
  // nothing fits: the text of another record
  if (others.length > 0 && !sound.some(isWhole)) return others;
  return sound.map((fields, i) => {
    return isWhole(fields) && isKept(parts[i], fields)
      ? fields
      : mendRecord(type, parts[i], twinOf(i, parts, others));
  });
}

/** Whether mending has left a value as it was. */
function isKept(value: unknown, mended: unknown): boolean {
  if (typeof value !== 'object' || value === null) return value === mended;
  return Object.entries(value).every(([name, each]) => isKept(each, (mended as Plain | undefined)?.[name]));
}

function mendPairs(parts: unknown[], others: unknown[], type: RecordClass | undefined): unknown[] {
  const pairs = (list: unknown[]) => list.filter((part) => Array.isArray(part) && part.length === 2);
  const known = new Map(pairs(others) as [unknown, unknown][]);
  const sound = new Map(pairs(parts) as [unknown, unknown][]);
  // whoever lost a pair finds it in the copy
  if (sound.size < parts.length) for (const [key, value] of known) if (!sound.has(key)) sound.set(key, value);
  return [...sound].flatMap(([key, value]) => {
    if (type) return [[key, mendRecord(type, value, known.get(key))]];
    const number = [value, known.get(key)].find(Number.isFinite);
    return number === undefined ? [] : [[key, number]];
  });
}

/** Whether all values of a list are of one kind. */
function isEven(list: unknown[], others: unknown[]): boolean {
  const kind = typeof (others[0] ?? list[0]);
  return list.every((value) => value !== null && typeof value === kind);
}

/** Fields that every part has. One that the copy doesn't have either is newer than both. */
function neededFields(others: unknown[], type: RecordClass): string[] {
  const start = newRecord(type);
  const whole = others.map((part) => Object.keys(mendRecord(type, part)));
  const names = whole.sort((one, other) => other.length - one.length)[0] ?? [];
  return names.filter((name) => start[name] !== undefined);
}

/** The part of the copy that a damaged one has most in common with. Those that are still there are others. */
function twinOf(index: number, parts: unknown[], others: unknown[]): Plain | undefined {
  const present = new Set(parts.map((part) => JSON.stringify(part)));
  const damaged = isPlain(parts[index]) ? parts[index] : {};
  let twin: Plain | undefined;
  let most = 0;
  others.forEach((other, i) => {
    if (!isPlain(other) || present.has(JSON.stringify(other))) return;
    const same = Object.keys(other).filter(
      (name) => JSON.stringify(other[name]) === JSON.stringify(damaged[name]),
    );
    const likeness = same.length + (i === index ? 0.5 : 0);
    if (likeness > most) [twin, most] = [other, likeness];
  });
  return twin;
}
