import {
  type FieldEntry,
  type FieldType,
  fieldsOf,
  isPrimitive,
  type RecordClass,
} from '../../app/serializer';
import { demands } from './demands';
import { mendParts } from './mend-parts';

export type Plain = Record<string, unknown>;

/**
 * The sound fields of a stored record. What is damaged or missing comes from the record's copy; a field that neither of
 * them holds is left out, and starts anew.
 */
export function mendRecord(stored: unknown, copy: unknown, type: RecordClass): Plain {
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

export function isPlain(value: unknown): value is Plain {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

const newRecords = new Map<RecordClass, Plain>();

/** What the fields hold in the beginning tells their kinds. */
export function newRecord(type: RecordClass): Plain {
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
    return isPlain(value) || isPlain(copy) ? mendRecord(value, copy, part) : undefined;
  }
  return [value, copy].find((each) => isSameKind(each, start) && isLivable(each as never));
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

/** Hardly anything that the game counts falls below 0, or has more digits than a number can hold. */
function isUsual(value: unknown): boolean {
  return typeof value !== 'number' || (value >= 0 && value <= Number.MAX_SAFE_INTEGER);
}
