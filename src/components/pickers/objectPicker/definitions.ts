export type Definition = string | boolean | readonly (string | boolean)[] | null | undefined;

/** What the server says of the rows that a field offers: for each name the accepted values. */
export type Definitions = Readonly<Record<string, Definition>>;

const toList = (definition: Definition): readonly string[] =>
  [definition].flat().flatMap(value => String(value ?? '') || []);

/** Without a definition, every value is accepted. */
export const accepts = (definition: Definition, value: unknown): boolean => {
  const accepted = toList(definition);
  return accepted.length === 0 || accepted.includes(String(value));
};

export const isOn = (definition: Definition): boolean => toList(definition).join() === 'true';

export const firstOf = (definition: Definition): string | undefined => toList(definition)[0];
