/**
 * Tables as typed rows. A column knows its default and what its cells name; `check` reports every fault of
 * every table at once, so that wrong data never reaches a phone.
 *
 *   const Shop = table('ShopConfig', { ID: num(), ItemID: idRef('ItemConfig'), Price: num() });
 *   Shop.add({ ID: 1, ItemID: 1003, Price: 100 });
 */

/** What a cell can name besides rows of other tables. `text` is a key of the language table. */
export const assets = [
  'text',
  'model',
  'scene',
  'effect',
  'sound',
  'motion',
  'skill icon',
  'role icon',
  'item icon',
  'picture',
] as const;
export type Asset = (typeof assets)[number];

export interface Column<T> {
  default: T;
  /** The table whose keys the cell names; a key is compared strictly, as the game does. */
  table?: string;
  asset?: Asset;
}

export const num = (value = 0): Column<number> => ({ default: value });
export const str = (value = ''): Column<string> => ({ default: value });
export const nums = (): Column<readonly number[]> => ({ default: [] });
export const strs = (): Column<readonly string[]> => ({ default: [] });

/** Keys of another table: `ref` and `refs` for text keys, `idRef` and `idRefs` for number keys. "" and 0 name nothing. */
export const ref = (table: string): Column<string> => ({ default: '', table });
export const refs = (table: string): Column<readonly string[]> => ({ default: [], table });
export const idRef = (table: string): Column<number> => ({ default: 0, table });
export const idRefs = (table: string): Column<readonly number[]> => ({ default: [], table });
/** Lists of lists of text keys, as the hit groups of a skill. */
export const groups = (table: string): Column<readonly (readonly string[])[]> => ({ default: [], table });

/** The name of something that another part of the content makes. "" and "null" name nothing. */
export const asset = (kind: Asset): Column<string> => ({ default: '', asset: kind });
export const text = (): Column<string> => asset('text');

type Columns = { ID: Column<number> | Column<string> } & Record<string, Column<unknown>>;
type Cell<C> = C extends Column<infer T> ? T : never;
export type Row<C extends Columns> = { ID: Cell<C['ID']> } & { [K in keyof C]?: Cell<C[K]> };

interface AnyTable {
  name: string;
  columns: Record<string, Column<unknown>>;
  rows: Record<string, unknown>[];
  paired: readonly (readonly string[])[];
}

export const tables = new Map<string, AnyTable>();

export interface Table<C extends Columns> {
  readonly rows: readonly Row<C>[];
  add(...rows: Row<C>[]): void;
  get(id: Cell<C['ID']>): Row<C> | undefined;
}

/** Declares a table. `paired` lists the columns that the game reads side by side, by position. */
export function table<C extends Columns>(
  name: string,
  columns: C,
  paired: readonly (readonly (keyof C & string)[])[] = [],
): Table<C> {
  if (tables.has(name)) throw new Error(`${name} is declared twice`);
  const rows: Row<C>[] = [];
  const byId = new Map<unknown, Row<C>>();
  tables.set(name, { name, columns, rows, paired });
  return {
    rows,
    add(...more) {
      for (const row of more) {
        rows.push(row);
        byId.set(row.ID, row);
      }
    },
    get: (id) => byId.get(id),
  };
}

const namesNothing = (key: unknown): boolean => key === '' || key === 0 || key === 'null';

function* cellsOf({ name, columns, rows }: AnyTable) {
  for (const row of rows)
    for (const [column, kind] of Object.entries(columns))
      yield { kind, value: row[column] ?? kind.default, place: `${name} ${row.ID} ${column}` };
}

const entries = (value: unknown): unknown[] => [value].flat(3);

/** Every name of a kind of asset that the tables use, with the first place that uses it. */
export function named(kind: Asset): Map<string, string> {
  const names = new Map<string, string>();
  for (const t of tables.values())
    for (const cell of cellsOf(t))
      if (cell.kind.asset === kind)
        for (const name of entries(cell.value))
          if (!namesNothing(name) && !names.has(String(name))) names.set(String(name), cell.place);
  return names;
}

/** All that is wrong, each with its table, row and column. `made` holds the names that exist, by kind. */
export function check(made: Partial<Record<Asset, ReadonlySet<string>>> = {}): string[] {
  const keys = new Map([...tables].map(([name, t]) => [name, new Set(t.rows.map((row) => row.ID))]));
  const faultOf = (kind: Column<unknown>, entry: unknown): string | undefined => {
    if (typeof entry === 'number' && !Number.isFinite(entry)) return `${entry} is no number`;
    if (namesNothing(entry)) return undefined;
    if (kind.table && keys.get(kind.table)?.has(entry) === false)
      return `no ${kind.table} ${JSON.stringify(entry)}`;
    if (kind.asset && made[kind.asset]?.has(String(entry)) === false) return `no ${kind.asset} "${entry}"`;
    return undefined;
  };
  const faults: string[] = [];
  for (const t of tables.values()) {
    faults.push(...unknownTables(t, keys), ...repeatedKeys(t), ...unevenPairs(t));
    for (const { kind, value, place } of cellsOf(t))
      for (const entry of entries(value)) {
        const fault = faultOf(kind, entry);
        if (fault) faults.push(`${place}: ${fault}`);
      }
  }
  return faults;
}

function unknownTables({ name, columns }: AnyTable, known: ReadonlyMap<string, unknown>): string[] {
  return Object.entries(columns)
    .filter(([, { table }]) => table && !known.has(table))
    .map(([column, { table }]) => `${name} ${column}: there is no table ${table}`);
}

function repeatedKeys({ name, rows }: AnyTable): string[] {
  const seen = new Set<unknown>();
  return rows.flatMap(({ ID }) => {
    if (seen.has(ID)) return [`${name} ${ID}: the key stands twice`];
    seen.add(ID);
    return [];
  });
}

function unevenPairs({ name, rows, paired }: AnyTable): string[] {
  const length = (row: Record<string, unknown>, column: string) =>
    (row[column] as unknown[] | undefined)?.length ?? 0;
  return rows.flatMap((row) =>
    paired
      .filter((columns) => new Set(columns.map((column) => length(row, column))).size > 1)
      .map((columns) => `${name} ${row.ID}: ${columns.join(' and ')} differ in length`),
  );
}

/** The file of a table as the game reads it: an object whose one key is the table's name. */
export function fileOf({ name, columns, rows }: AnyTable): string {
  const full = (row: Record<string, unknown>) =>
    Object.fromEntries(
      Object.entries(columns).map(([column, kind]) => [column, row[column] ?? kind.default]),
    );
  return `{"${name}":[\n${rows.map((row) => JSON.stringify(full(row))).join(',\n')}\n]}\n`;
}
