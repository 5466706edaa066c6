const FALLBACK = 'file';

const toPart = (text: string | null | undefined): string =>
  (text ?? '').replace(/[\u0000-\u001f\u007f/\\:*?"<>|]/g, '').replace(/^[.\s]+|[.\s]+$/g, '');

/** The name of a file that somebody else has named: it leads into no folder, and is never empty or hidden. */
export const toFileName = (name?: string | null, extension?: string | null): string =>
  [toPart(name) || FALLBACK, toPart(extension)].filter(Boolean).join('.');
