/** Adds each row to the list of its group, in the order of the rows. */
export function groupRows<Row>(
  rows: readonly Row[],
  groups: Map<number, Row[]>,
  groupOf: (row: Row) => number,
): void {
  for (const row of rows) {
    const group = groups.get(groupOf(row));
    if (group) group.push(row);
    else groups.set(groupOf(row), [row]);
  }
}
