interface SecureCharacter {
  /** The text that no input may hold. */
  key: string;
  /** How the customer reads it. */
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

/** The first forbidden text that the input holds, but for those that it held before. */
export const checkSecureCharacters = (text: string, before = ''): SecureCharacterCheck => {
  const found = SECURE_CHARACTERS.find(({key}) => text.includes(key) && !before.includes(key));
  return {hasSecureCharacter: found !== undefined, secureCharacter: found?.value ?? null};
};
