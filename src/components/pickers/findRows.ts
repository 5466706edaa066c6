import {searchFor} from '../../util/search';

/** The rows with the searched text in one of their texts. */
export const findRows = <Row>(
  rows: readonly Row[],
  text: string,
  textsOf: (row: Row) => readonly (string | number | null | undefined)[],
): Row[] => {
  const isFound = searchFor(text);
  return rows.filter(row => isFound(...textsOf(row)));
};
