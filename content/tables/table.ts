/**
 * Tables as typed rows. The game declares their columns, the content what the cells name; `check` reports every
 * fault of every table at once, so that wrong data never reaches a phone.
 *
 *   const Shop = table('ShopConfig', ShopConfig, { ItemID: ref('ItemConfig') });
 *   Shop.add({ ID: 1, ItemID: 1003, Price: 100 });
 */
import type { Columns } from '../../src/data/config/row';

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

/** What the cells of a column name; "", "null" and 0 name nothing. */
export interface Link {
  /** The table whose keys they are; a key is compared strictly, as the game does. */
  table?: string;
  asset?: Asset;
}

export const ref = (table: string): Link => ({ table });
/** Something that another part of the content makes. */
export const asset = (kind: Asset): Link => ({ asset: kind });
export const text = asset('text');

export type Row<C extends Columns> = Pick<C, 'ID'> & Partial<C>;

interface AnyTable {
  name: string;
  /** Each with the value of a cell that a row leaves out. */
  columns: Columns;
  links: Readonly<Record<string, Link | undefined>>;
  rows: Record<string, unknown>[];
  paired: readonly (readonly string[])[];
}

export const tables = new Map<string, AnyTable>();

export interface Table<C extends Columns> {
  readonly rows: readonly Row<C>[];
  add(...rows: Row<C>[]): void;
  get(id: C['ID']): Row<C> | undefined;
}

/** `paired` lists the columns that the game reads side by side, by position. */
export function table<C extends Columns>(
  name: string,
  { columns }: { readonly columns: C },
  links: { readonly [K in keyof C]?: Link } = {},
  paired: readonly (readonly (keyof C & string)[])[] = [],
): Table<C> {
  if (tables.has(name)) throw new Error(`${name} is declared twice`);
  const rows: Row<C>[] = [];
  const byId = new Map<unknown, Row<C>>();
  tables.set(name, { name, columns, links, rows, paired });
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

function* cellsOf({ name, columns, links, rows }: AnyTable) {
  for (const row of rows)
    for (const [column, usual] of Object.entries(columns))
      yield { link: links[column], value: row[column] ?? usual, place: `${name} ${row.ID} ${column}` };
}

const entries = (value: unknown): unknown[] => [value].flat(3);

/** Every name of a kind of asset that the tables use, with the first place that uses it. */
export function named(kind: Asset): Map<string, string> {
  const names = new Map<string, string>();
  for (const t of tables.values())
    for (const cell of cellsOf(t))
      if (cell.link?.asset === kind)
        for (const name of entries(cell.value))
          if (!namesNothing(name) && !names.has(String(name))) names.set(String(name), cell.place);
  return names;
}

/** All that is wrong, each with its table, row and column. `made` holds the names that exist, by kind. */
export function check(made: Partial<Record<Asset, ReadonlySet<string>>> = {}): string[] {
  const keys = new Map([...tables].map(([name, t]) => [name, new Set(t.rows.map((row) => row.ID))]));
  const faultOf = (link: Link | undefined, entry: unknown): string | undefined => {
    if (typeof entry === 'number' && !Number.isFinite(entry)) return `${entry} is no number`;
    if (namesNothing(entry)) return undefined;
    if (link?.table && keys.get(link.table)?.has(entry) === false)
      return `no ${link.table} ${JSON.stringify(entry)}`;
    if (link?.asset && made[link.asset]?.has(String(entry)) === false) return `no ${link.asset} "${entry}"`;
    return undefined;
  };
  const faults: string[] = [];
  for (const t of tables.values()) {
    faults.push(...unknownTables(t, keys), ...repeatedKeys(t), ...unevenPairs(t));
    for (const { link, value, place } of cellsOf(t))
      for (const entry of entries(value)) {
        const fault = faultOf(link, entry);
        if (fault) faults.push(`${place}: ${fault}`);
      }
  }
  return faults;
}

function unknownTables({ name, links }: AnyTable, known: ReadonlyMap<string, unknown>): string[] {
  return Object.entries(links)
    .filter(([, link]) => link?.table && !known.has(link.table))
    .map(([column, link]) => `${name} ${column}: there is no table ${link!.table}`);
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
    Object.fromEntries(Object.entries(columns).map(([column, usual]) => [column, row[column] ?? usual]));
  return `{"${name}":[\n${rows.map((row) => JSON.stringify(full(row))).join(',\n')}\n]}\n`;
}
