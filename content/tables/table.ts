/**
 * Tables as typed rows. The game declares their columns, the content says what their cells can hold; `check` reports
 * every fault of every table at once, so that wrong data never reaches a phone.
 *
 *   const Shop = table('ShopConfig', ShopConfig, { ItemID: ref('ItemConfig'), Price: price });
 *   Shop.add({ ID: 1, ItemID: 1003, Price: 100 });
 */
import type { Columns } from '../../src/data/config/row';
import { findAlike, lineIn } from '../faults';
import { type Asset, amount, type Cell } from './cell';

export type Row<C extends Columns> = Pick<C, 'ID'> & Partial<C>;

/** What a column can hold, or a function that tells it for each row. */
type CellOf<R> = Cell | ((row: R) => Cell);

interface AnyTable {
  name: string;
  /** Each with the value of a cell that a row leaves out. */
  columns: Columns;
  cells: Readonly<Record<string, CellOf<never> | undefined>>;
  rows: Record<string, unknown>[];
  paired: readonly (readonly string[])[];
}

export const tables = new Map<string, AnyTable>();

export interface Table<C extends Columns> {
  readonly rows: readonly Row<C>[];
  add(...rows: Row<C>[]): void;
  get(id: C['ID']): Row<C> | undefined;
}

/** Where each row was added. Only an error knows, and its text is made when somebody reads it. */
const traces = new WeakMap<object, Error>();
const sourceOf = (row: object): string => lineIn(traces.get(row)!);

/** `paired` lists the columns that the game reads side by side, by position. */
export function table<C extends Columns>(
  name: string,
  { columns }: { readonly columns: C },
  cells: { readonly [K in keyof C]?: CellOf<Row<C>> } = {},
  paired: readonly (readonly (keyof C & string)[])[] = [],
): Table<C> {
  if (tables.has(name)) throw new Error(`${name} is declared twice`);
  const rows: Row<C>[] = [];
  const byId = new Map<unknown, Row<C>>();
  tables.set(name, { name, columns, cells, rows, paired });
  return {
    rows,
    add(...more) {
      const trace = new Error();
      for (const row of more) {
        traces.set(row, trace);
        rows.push(row);
        byId.set(row.ID, row);
      }
    },
    get: (id) => byId.get(id),
  };
}

const namesNothing = (key: unknown): boolean => key === '' || key === 0 || key === 'null';

function* cellsOf({ name, columns, cells, rows }: AnyTable) {
  for (const row of rows)
    for (const [column, usual] of Object.entries(columns)) {
      const told = cells[column];
      const cell = (typeof told === 'function' ? told(row as never) : told) ?? {};
      const place = `${name} ${row.ID} ${cell.called ?? column}`;
      yield { row, cell, value: column in row ? row[column] : usual, place };
    }
}

const entries = (value: unknown): unknown[] => [value].flat(3);

/** Every name of a kind of asset that the tables use, with the first place that uses it. */
export function named(kind: Asset): Map<string, string> {
  const names = new Map<string, string>();
  for (const t of tables.values())
    for (const { cell, value, place } of cellsOf(t))
      for (const [, pattern] of cell.assets?.filter(([asset]) => asset === kind) ?? [])
        for (const entry of entries(value)) {
          const name = pattern.replace('*', String(entry));
          if (!namesNothing(entry) && !names.has(name)) names.set(name, place);
        }
  return names;
}

type Names = ReadonlySet<unknown>;
const missing = (what: string, entry: unknown, names: Names) =>
  `there is no ${what} ${JSON.stringify(entry)}: ${findAlike(String(entry), [...names].map(String))}`;

function faultOfNumber(entry: number, { range = amount.range! }: Cell): string | undefined {
  const { is, from, to, whole } = range;
  if (!Number.isFinite(entry)) return `${entry} is no number`;
  if (entry >= from && entry <= to && (!whole || Number.isInteger(entry))) return undefined;
  const end = to === Number.POSITIVE_INFINITY ? 'upwards' : `to ${to}`;
  return `${entry} can't be: ${is} is a ${whole ? 'whole ' : ''}number from ${from} ${end}`;
}

/** All that is wrong, each with its file, row and column. `made` holds the names that exist, by kind. */
export function check(made: Partial<Record<Asset, ReadonlySet<string>>> = {}): string[] {
  const keys = new Map([...tables].map(([name, t]) => [name, new Set(t.rows.map((row) => row.ID))]));
  const faultOf = (cell: Cell, entry: unknown): string | undefined => {
    if (entry === undefined) return 'something is missing here, or a name is misspelt';
    const fault = typeof entry === 'number' && faultOfNumber(entry, cell);
    if (fault) return fault;
    if (namesNothing(entry)) return undefined;
    const rows = cell.table && keys.get(cell.table);
    if (rows && !rows.has(entry)) return missing(cell.table!, entry, rows);
    for (const [kind] of cell.assets ?? [])
      if (made[kind]?.has(String(entry)) === false) return missing(kind, entry, made[kind]);
    return undefined;
  };
  const faults: string[] = [];
  for (const t of tables.values()) {
    faults.push(...unknownTables(t, keys), ...unknownColumns(t), ...repeatedKeys(t), ...unevenPairs(t));
    for (const { row, cell, value, place } of cellsOf(t))
      for (const entry of entries(value)) {
        const fault = faultOf(cell, entry);
        if (fault) faults.push(`${sourceOf(row)}: ${place}: ${fault}`);
      }
  }
  return faults;
}

function unknownTables({ name, cells }: AnyTable, known: ReadonlyMap<string, unknown>): string[] {
  return Object.entries(cells).flatMap(([column, cell]) => {
    const wanted = typeof cell === 'object' && cell.table;
    return wanted && !known.has(wanted) ? [`${name} ${column}: there is no table ${wanted}`] : [];
  });
}

function unknownColumns({ name, columns, rows }: AnyTable): string[] {
  const known = new Set(Object.keys(columns));
  return rows.flatMap((row) =>
    Object.keys(row)
      .filter((column) => !known.has(column))
      .map((column) => `${sourceOf(row)}: ${name} ${row.ID}: ${missing('column', column, known)}`),
  );
}

function repeatedKeys({ name, rows }: AnyTable): string[] {
  const seen = new Set<unknown>();
  return rows.flatMap((row) => {
    if (seen.has(row.ID)) return [`${sourceOf(row)}: ${name} ${row.ID}: the key stands twice`];
    seen.add(row.ID);
    return [];
  });
}

function unevenPairs({ name, rows, paired }: AnyTable): string[] {
  const length = (row: Record<string, unknown>, column: string) =>
    (row[column] as unknown[] | undefined)?.length ?? 0;
  return rows.flatMap((row) =>
    paired
      .filter((columns) => new Set(columns.map((column) => length(row, column))).size > 1)
      .map((columns) => `${sourceOf(row)}: ${name} ${row.ID}: ${columns.join(' and ')} differ in length`),
  );
}

/** The file of a table as the game reads it: an object whose one key is the table's name. */
export function fileOf({ name, columns, rows }: AnyTable): string {
  const full = (row: Record<string, unknown>) =>
    Object.fromEntries(Object.entries(columns).map(([column, usual]) => [column, row[column] ?? usual]));
  return `{"${name}":[\n${rows.map((row) => JSON.stringify(full(row))).join(',\n')}\n]}\n`;
}
