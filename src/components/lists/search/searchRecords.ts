import {isEmpty, toSearchText} from '../../../util/texts';

/** The records of which at least one of the fields holds the query. */
export const searchRecords = <Row extends object>(
  records: readonly Row[],
  fields: readonly string[],
  query: string,
): readonly Row[] =>
  records.filter(record =>
    fields.some(field => {
      const value = (record as Record<string, string | number | null | undefined>)[field];
      return !isEmpty(value) && toSearchText(String(value)).includes(query);
    }),
  );
