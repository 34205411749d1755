import { type Foreign, withForeign } from '../../app/foreign';
import { type FieldEntry, fieldsOf, type RecordClass } from '../../app/serializer';
import { demands, isCount } from './demands';
import { findTwins } from './find-twins';
import { isForeign, isPlain, type Plain, partType, standIn, unknownFields } from './other-versions';

/**
 * The sound fields of a stored record. What is damaged or missing comes from the record's copy; a field that neither of
 * them holds is left out, and starts anew. What only another version of the game knows is no damage, and is put aside.
 */
export function mendRecord(type: RecordClass, stored: unknown, copy?: unknown): Plain {
  const [given, kept] = [isPlain(stored) ? stored : {}, isPlain(copy) ? copy : {}];
  const start = newRecord(type);
  const mended: Plain = {};
  const aside: Foreign = { fields: unknownFields(type, given, kept), entries: {}, values: {} };
  for (const [field, entry] of fieldsOf(type)) {
    const { name } = entry;
    const [own, other] = [given, kept].map((fields) => standIn(type, field, fields[name]));
    const value = mendField(own, other, entry, start[field], demands.get(type)?.[field]);
    if (value === undefined) continue;
    mended[name] = value;
    const part = partType(entry);
    if (part && Array.isArray(value)) {
      const strangers = new Set(value.filter((each) => isForeign(part, each)));
      if (strangers.size > 0) aside.entries[name] = [...strangers];
      mended[name] = value.filter((each) => !strangers.has(each));
    }
    const origin = value === own ? given[name] : value === other ? kept[name] : value;
    if (origin !== value) aside.values[name] = { stored: origin, used: value };
  }
  return withForeign(mended, aside);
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
  entry: FieldEntry,
  start: unknown,
  isLivable: (value: never) => boolean = isUsual,
): unknown {
  const part = partType(entry);
  if (start instanceof Map) return mendList(value, copy, (pairs, others) => mendPairs(pairs, others, part));
  if (Array.isArray(start)) return mendList(value, copy, (parts, others) => mendParts(parts, others, part));
  if (part) {
    if (value === null && start === null) return null;
    return isPlain(value) || isPlain(copy) ? mendRecord(part, value, copy) : undefined;
  }
  if (value === undefined && start === undefined) return undefined; // it needn't be there
  const given = [value, copy].filter((each) => isSameKind(each, start));
  return [...given, ...given.map(wholePart)].find((each) => isLivable(each as never));
}

/** What is left of a count when neither text has a whole one. */
function wholePart(value: unknown): unknown {
  return typeof value === 'number' ? Math.trunc(value) : value;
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

function mendList(
  stored: unknown,
  copy: unknown,
  mend: (parts: unknown[], others: unknown[]) => unknown,
): unknown {
  const others = Array.isArray(copy) ? copy : [];
  if (!Array.isArray(stored)) return Array.isArray(copy) ? mend(others, others) : undefined;
  return stored.length === 0 ? [] : mend(stored, others); // of an empty one all has been taken
}

/** The sound parts of a stored list. */
function mendParts(parts: unknown[], others: unknown[], type: RecordClass | undefined): unknown {
  if (!type) return [parts, others].find((list) => isEven(list, others));
  const twins = findTwins(parts, others, type);
  return parts.map((part, i) => mendPart(type, part, twins.get(i)));
}

/** The sound parts of a stored dictionary: pairs of key and value. */
function mendPairs(parts: unknown[], others: unknown[], type: RecordClass | undefined): unknown[] {
  const pairs = (list: unknown[]) => list.filter((part) => Array.isArray(part) && part.length === 2);
  const known = new Map(pairs(others) as [unknown, unknown][]);
  const sound = new Map(pairs(parts) as [unknown, unknown][]);
  // whoever lost a pair finds it in the copy
  if (sound.size < parts.length) for (const [key, value] of known) if (!sound.has(key)) sound.set(key, value);
  return [...sound].flatMap(([key, value]) => {
    if (type) return [[key, mendPart(type, value, known.get(key))]];
    const number = [value, known.get(key)].find(Number.isFinite);
    return number === undefined ? [] : [[key, number]];
  });
}

/** What belongs to another version stays as it came. */
function mendPart(type: RecordClass, part: unknown, twin: unknown): unknown {
  const whole = isPlain(part) ? part : twin;
  return isForeign(type, whole) ? whole : mendRecord(type, part, twin);
}

/** Whether all values of a list are of one kind. */
function isEven(list: unknown[], others: unknown[]): boolean {
  const kind = typeof (others[0] ?? list[0]);
  return list.every((value) => value !== null && typeof value === kind);
}
