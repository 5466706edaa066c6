import {convertNumbersToEnglish} from '../../util/digits';

type Searched = string | number | null | undefined;

/** The rows that have the text in one of their own, in whichever digits either is written. */
export const findRows = <Row>(
  rows: readonly Row[],
  text: string,
  textsOf: (row: Row) => readonly Searched[],
): Row[] => {
  const part = convertNumbersToEnglish(text);
  return rows.filter(row =>
    textsOf(row).some(searched => convertNumbersToEnglish(String(searched ?? '')).includes(part)),
  );
};
