/*
 * Repairs a record after loading: each stored field is compared with that of a fresh instance of
 * the same class, and the repair then descends into nested records.
 */
import { LogicData } from '../../app/logic-data';

/** Gives each stored field of another kind than it should have the value that it has in a new record. */
export function mendFields(record: LogicData): void {
  const fields = record as unknown as Record<string, unknown>;
  const fresh = new (record.constructor as new () => LogicData)();
  for (const [name, start] of Object.entries(fresh)) {
    // These fields aren't saved, so they aren't checked.
    if (record.unSerializeList.includes(name)) continue;
    if (!isSameKind(fields[name], start)) fields[name] = start;
    for (const part of partsOf(fields[name])) if (part instanceof LogicData) mendFields(part);
  }
}

function isSameKind(value: unknown, start: unknown): boolean {
  // A null start tells no type, so null, text or a record will do.
  if (start === null) return value === null || typeof value === 'string' || value instanceof LogicData;
  // NaN, infinity and "5" all fail here.
  if (typeof start === 'number') return Number.isFinite(value);
  return typeof start === 'object' ? value instanceof start.constructor : typeof value === typeof start;
}

function partsOf(value: unknown): Iterable<unknown> {
  if (value instanceof Map) return value.values();
  return Array.isArray(value) ? value : [value];
}
