type Plain = Record<string, unknown>;

/**
 * What another version of the game has stored and this one doesn't know. It stays with its record and is written back as
 * it came, so that a step back to an older version costs nothing.
 */
export interface Foreign {
  /** Fields, by their names in the text. */
  readonly fields: Plain;
  /** Entries of the record's lists, which the game goes on without: by the list's name. */
  readonly entries: Record<string, unknown[]>;
  /** Values for which the game uses others, by the field's name. Once it has changed the field, that counts. */
  readonly values: Record<string, { stored: unknown; used: unknown }>;
}

/** Where a record keeps it: no list of fields shows the name, and no text. */
const foreign = Symbol('foreign');

export const foreignIn = (record: object): Foreign | undefined =>
  (record as { [foreign]?: Foreign })[foreign];

/** Lets a record keep what there is. */
export function withForeign<T extends object>(record: T, kept: Foreign | undefined): T {
  const isAny = kept && Object.values(kept).some((part) => Object.keys(part).length > 0);
  return isAny ? Object.assign(record, { [foreign]: kept }) : record;
}

/** Adds what a record keeps to the fields that it is about to write. */
export function addForeign(record: object, plain: Plain): Plain {
  const kept = foreignIn(record);
  if (!kept) return plain;
  for (const [name, { stored, used }] of Object.entries(kept.values))
    if (plain[name] === used) plain[name] = stored;
  for (const [name, entries] of Object.entries(kept.entries))
    plain[name] = [...((plain[name] as unknown[]) ?? []), ...entries];
  for (const [name, value] of Object.entries(kept.fields)) if (!(name in plain)) plain[name] = value;
  return plain;
}
