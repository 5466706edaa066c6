/**
 * Types chromium.mjs for TypeScript: the call returns the browser's path or ends the process.
 */
export const ensureChromium: () => string;
