/** One of the app's fonts by its family, as a "data:" address that holds the whole file. */
export type ReadFont = (family: string) => Promise<string>;
