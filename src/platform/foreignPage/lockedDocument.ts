import type {ForeignPageProps} from './types';

const POLICY =
  "default-src 'none'; style-src 'unsafe-inline'; img-src data:; font-src data:; form-action 'none'";

/**
 * The markup as a page that can't load anything. Its links can't be clicked. A link opened by keyboard targets the
 * whole window (`_top`), and neither the browser's frame nor the phone's web view allows that.
 */
export const lockedDocument = ({markup, css}: Pick<ForeignPageProps, 'markup' | 'css'>): string =>
  `<!DOCTYPE html><html><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_top">
<style>${css} a {pointer-events: none}</style></head><body>${markup}</body></html>`;
