import type english from './en_us';

/** The English table defines which texts there are. The other languages must have the same keys. */
export type Texts = typeof english;

type Path<Name, Rest extends string> = `${Name & string}.${Rest}`;

type TextPath<Node> = {
  [Name in keyof Node]: Node[Name] extends string
    ? Name & string
    : Node[Name] extends readonly string[]
      ? never
      : Path<Name, TextPath<Node[Name]>>;
}[keyof Node];

type SectionPath<Node> = {
  [Name in keyof Node]: Node[Name] extends string
    ? never
    : Node[Name] extends readonly string[]
      ? Name & string
      : (Name & string) | Path<Name, SectionPath<Node[Name]>>;
}[keyof Node];

/** The dotted key of one text, such as "exceptions.login.ticket_error". */
export type TextKey = TextPath<Texts>;

/** The dotted key of a section of texts, such as "exceptions.login", or of a list of them. */
export type SectionKey = SectionPath<Texts>;

/** A list in which the customer finds something that was done; "exceptions.seenIn" has the texts. */
export type SeenIn = keyof Texts['exceptions']['seenIn'];
