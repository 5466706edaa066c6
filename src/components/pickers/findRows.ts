import {searchFor} from '../../util/search';

/** The rows that have the text in one of their own. */
export const findRows = <Row>(
  rows: readonly Row[],
  text: string,
  textsOf: (row: Row) => readonly (string | number | null | undefined)[],
): Row[] => {
  const isFound = searchFor(text);
  return rows.filter(row => isFound(...textsOf(row)));
};
