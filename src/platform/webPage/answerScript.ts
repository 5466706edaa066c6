/** The origin of an address in the form that the system uses, without the default port. */
export const originOf = (address: string): string | undefined =>
  /^https?:\/\/[^/?#]+/i
    .exec(address)?.[0]
    .toLowerCase()
    .replace(/^(http:.+):80$|^(https:.+):443$/, '$1$2');

/** Older JavaScript engines take these two characters for line ends, which a string literal must not contain. */
const escapeLineEnds = (literal: string): string =>
  literal.replace(/[\u2028\u2029]/g, end => `\\u${end.charCodeAt(0).toString(16)}`);

/** A script that passes the text to the page that asked for it. If another page has replaced it, nothing happens. */
export const answerScript = (origin: string, text: string): string =>
  `if (location.origin === ${JSON.stringify(origin)})
  window.ReactNativeWebView.onMessage(${escapeLineEnds(JSON.stringify(text))});
true;`;
