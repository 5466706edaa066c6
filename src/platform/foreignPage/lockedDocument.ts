import type {ForeignPageProps} from './types';

const POLICY =
  "default-src 'none'; style-src 'unsafe-inline'; img-src data:; form-action 'none'; base-uri 'none'";

/** The markup as a page that the browser inside keeps from loading anything. */
export const lockedDocument = ({markup, css}: Pick<ForeignPageProps, 'markup' | 'css'>): string =>
  `<!DOCTYPE html><html><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${css} a {pointer-events: none}</style></head><body>${markup}</body></html>`;
