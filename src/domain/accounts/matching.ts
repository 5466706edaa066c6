/** The records whose fields have exactly the given values; a value `undefined` asks for the field to be absent. */
export const matching = <Item extends object>(items: readonly Item[], fields: Partial<Item>): Item[] =>
  items.filter(item => (Object.keys(fields) as (keyof Item)[]).every(name => item[name] === fields[name]));
