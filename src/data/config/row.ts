type Cell = number | string | readonly unknown[];
export type Columns = { ID: number | string } & Record<string, Cell>;

/** What cells that hold lists are by default. */
export const numbers: readonly number[] = [];
export const texts: readonly string[] = [];

export interface RowClass<Defaults> {
  /** The columns in the order of the file, each with its default. */
  readonly columns: Defaults;
  new (cells?: Partial<Defaults>): Readonly<Defaults>;
}

/**
 * Makes the base class of a table's rows from its columns, each with the value of a cell that the file leaves out:
 *
 *     export class ShopConfig extends row({ ID: 0, ItemID: 0, Price: 0 }) {}
 */
export function row<Defaults extends Columns>(defaults: Defaults): RowClass<Defaults> {
  const columns = Object.entries(defaults);
  class Row {
    static readonly columns = defaults;

    constructor(cells: Partial<Columns> = {}) {
      const values = this as Record<string, unknown>;
      for (const [column, value] of columns) values[column] = cells[column] ?? value;
    }
  }
  return Row as never;
}
