const NAME = '[A-Za-z_$][\\w$.]*';

/** Messages of the script engine and React that contain nothing but names from the code. */
const FAULTS = [
  `Cannot (?:read|set) property '${NAME}' of (?:undefined|null)`,
  `Cannot (?:read|set) properties of (?:undefined|null) \\((?:reading|setting) '${NAME}'\\)`,
  `${NAME} is not (?:a function|a constructor|iterable|defined)`,
  `Property '${NAME}' doesn't exist`,
  'Maximum call stack size exceeded',
  'Minified React error #\\d+',
].join('|');

const HEADING = new RegExp(`^((?:Caused by: )?[\\w$.]*(?:Error|Exception))(?:: (${FAULTS})?|$)`);
const PLACE = /^\s+at .*(?::\d+\)?|\((?:native|<anonymous>|Native Method|Unknown Source)\))$/;

/**
 * The text of an error's stack without its message, for that may quote anything: what a customer has typed, or an
 * answer of the bank. What is left are the kinds of the errors, the faults above and the places in the code.
 */
export const withoutValues = (stack: string): string =>
  stack
    .split('\n')
    .flatMap(line => {
      if (PLACE.test(line)) return line;
      const [, kind, fault] = HEADING.exec(line) ?? [];
      if (!kind) return [];
      return fault ? `${kind}: ${fault}` : kind;
    })
    .join('\n');
