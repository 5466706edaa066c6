/**
 * The React keys of the rows, by their ids. A row that the bank sends twice gets two keys: with equal ones, React leaves
 * it on the screen after it has gone from the list.
 */
export const rowKeys = <Row>(rows: readonly Row[], idOf: (row: Row) => string | number | undefined) => {
  const counts = new Map<string, number>();
  const keys = rows.map(row => {
    const id = String(idOf(row));
    const count = counts.get(id) ?? 0;
    counts.set(id, count + 1);
    return `${id} ${count}`;
  });
  return (_row: Row, index: number): string => keys[index] ?? String(index);
};
