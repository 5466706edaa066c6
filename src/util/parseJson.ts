/** Spares most texts the slow search below. */
const SEEMS_LONG = /(?:^|[[:,])\s*-?\d{16,}\s*(?:$|[\],}])/;

const TEXT_OR_NUMBER = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d[\d.eE+-]*/g;

const isInexact = (part: string): boolean => /^-?\d{16,}$/.test(part) && !Number.isSafeInteger(Number(part));

/**
 * `JSON.parse`, but a whole number that is too long for JavaScript becomes a text: a reference number would lose its last
 * digits.
 */
export const parseJson = (json: string): unknown =>
  JSON.parse(
    SEEMS_LONG.test(json)
      ? json.replace(TEXT_OR_NUMBER, part => (isInexact(part) ? `"${part}"` : part))
      : json,
  );
