import {convertNumbersToEnglish} from '../../../util/digits';
import {fixPersianString, isEmpty} from '../../../util/texts';

/** The same for every keyboard; letter case counts. */
export const toQuery = (text: string): string => convertNumbersToEnglish(fixPersianString(text));

/** The records of which at least one of the fields holds the query. */
export const searchRecords = <Row extends object>(
  records: readonly Row[],
  fields: readonly string[],
  query: string,
): readonly Row[] =>
  records.filter(record =>
    fields.some(field => {
      const value = (record as Record<string, string | number | null | undefined>)[field];
      return !isEmpty(value) && toQuery(String(value)).includes(query);
    }),
  );
