/**
 * Replaces "{0}" by the first value, "{1}" by the second and so on. Only the first occurrence of each is replaced, and
 * placeholders without a value stay.
 */
export const replacePlaceholders = (
  text: string,
  ...values: (string | number | null | undefined)[]
): string => {
  const filled = new Set<string>();
  return text.replace(/\{(\d+)\}/g, (placeholder, index: string) => {
    if (Number(index) >= values.length || filled.has(placeholder)) return placeholder;
    filled.add(placeholder);
    return String(values[Number(index)] ?? '');
  });
};

/** Fills "%NAME%" with the value of that name, wherever it stands. */
export const replaceNamedPlaceholders = (
  text: string,
  values: Readonly<Record<string, string | number>>,
): string =>
  text.replace(/%(\w+)%/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name]) : placeholder,
  );
