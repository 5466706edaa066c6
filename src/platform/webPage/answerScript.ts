/** Where a page comes from, as the system writes it: without the port that goes without saying. */
export const originOf = (address: string): string | undefined =>
  /^https?:\/\/[^/?#]+/i
    .exec(address)?.[0]
    .toLowerCase()
    .replace(/^(http:.+):80$|^(https:.+):443$/, '$1$2');

/** Older engines take these two for the end of a line, also inside a text. */
const escapeLineEnds = (literal: string): string =>
  literal.replace(/[\u2028\u2029]/g, end => `\\u${end.charCodeAt(0).toString(16)}`);

/** Hands the text to the page that has asked for it, and to no other that has taken its place meanwhile. */
export const answerScript = (origin: string, text: string): string =>
  `if (location.origin === ${JSON.stringify(origin)})
  window.ReactNativeWebView.onMessage(${escapeLineEnds(JSON.stringify(text))});
true;`;
