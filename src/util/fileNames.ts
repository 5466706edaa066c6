const FALLBACK = 'file';

const toPart = (text: string | null | undefined): string =>
  (text ?? '').replace(/[\u0000-\u001f\u007f/\\:*?"<>|]/g, '').replace(/^[.\s]+|[.\s]+$/g, '');

/** Makes a safe file name of one that somebody else has chosen: it contains no folder and is never empty or hidden. */
export const toFileName = (name?: string | null, extension?: string | null): string =>
  [toPart(name) || FALLBACK, toPart(extension)].filter(Boolean).join('.');
