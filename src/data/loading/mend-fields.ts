import { LogicData } from '../../app/logic-data';

type Fields = Record<string, unknown>;
type Samples = Map<unknown, LogicData>;

/** Gives each stored field of another kind than it should have the value that it has in a new record. */
export function mendFields(record: LogicData, samples: Samples = new Map()): void {
  const type = record.constructor as new () => LogicData;
  const sample = samples.get(type) ?? new type();
  samples.set(type, sample);
  const fields = record as unknown as Fields;
  for (const [name, start] of Object.entries(sample)) {
    if (sample.unSerializeList.includes(name)) continue;
    if (!isSameKind(fields[name], start)) fields[name] = (new type() as unknown as Fields)[name];
    for (const part of partsOf(fields[name])) if (part instanceof LogicData) mendFields(part, samples);
  }
}

function isSameKind(value: unknown, start: unknown): boolean {
  if (start === null) return value === null || typeof value === 'string' || value instanceof LogicData;
  if (typeof start === 'number') return Number.isFinite(value);
  return typeof start === 'object' ? value instanceof start.constructor : typeof value === typeof start;
}

function partsOf(value: unknown): Iterable<unknown> {
  if (value instanceof Map) return value.values();
  return Array.isArray(value) ? value : [value];
}
