import {searchFor} from '../../../util/search';

/** The records of which at least one of the fields holds the query. */
export const searchRecords = <Row extends object>(
  records: readonly Row[],
  fields: readonly string[],
  query: string,
): readonly Row[] => {
  const isFound = searchFor(query);
  return records.filter(record =>
    isFound(...fields.map(field => (record as Record<string, string | number | null | undefined>)[field])),
  );
};
