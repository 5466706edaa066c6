/** Opens a PDF file of the app's cache folder in whatever the system reads such files with; fails when there is none. */
export type OpenPdf = (path: string) => Promise<void>;
