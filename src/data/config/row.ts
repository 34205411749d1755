type Cell = number | string | readonly unknown[];
type Columns = { ID: number | string } & Record<string, Cell>;

/** What cells that hold lists are by default. */
export const numbers: readonly number[] = [];
export const texts: readonly string[] = [];

/**
 * Makes the base class of a table's rows from its columns, each with the value of a cell that the file leaves out:
 *
 *     export class ShopConfig extends row({ ID: 0, ItemID: 0, Price: 0 }) {}
 */
export function row<Defaults extends Columns>(
  defaults: Defaults,
): new (
  cells?: Partial<Defaults>,
) => Readonly<Defaults> {
  const columns = Object.entries(defaults);
  class Row {
    constructor(cells: Partial<Columns> = {}) {
      const values = this as Record<string, unknown>;
      for (const [column, value] of columns) values[column] = cells[column] ?? value;
    }
  }
  return Row as never;
}
