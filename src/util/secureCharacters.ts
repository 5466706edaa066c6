interface SecureCharacter {
  /** The text that no input may hold. */
  key: string;
  /** What the message to the customer calls it. */
  value: string;
}

const ENTER = 'Enter';

/** In the order in which they are looked for: "&amp;" before "&" and ";". */
export const SECURE_CHARACTERS: readonly SecureCharacter[] = [
  ...[
    '&amp;',
    '%',
    '|',
    '$',
    '#',
    '(',
    ')',
    "\\'",
    '`',
    '\\"',
    '&gt;',
    '&lt;',
    'null',
    '../',
    '..\\',
    '\\\\',
  ],
  ...['/*', '*/', ';', '&', '@', "'", '<', '>', '+', ',', '\\', ':', '!'],
]
  .map(key => ({key, value: key}))
  .concat({key: '\r', value: ENTER}, {key: '\n', value: ENTER});

interface SecureCharacterCheck {
  hasSecureCharacter: boolean;
  secureCharacter: string | null;
}

/** Finds the first forbidden text in the input. Those that are in `before` already are allowed. */
export const checkSecureCharacters = (text: string, before = ''): SecureCharacterCheck => {
  const found = SECURE_CHARACTERS.find(({key}) => text.includes(key) && !before.includes(key));
  return {hasSecureCharacter: found !== undefined, secureCharacter: found?.value ?? null};
};
