export interface SavedFile {
  /** Without a folder: make it with `toFileName` if somebody else has chosen it. */
  name: string;
  /** As Base64. */
  content: string;
}

/**
 * Saves a file for the customer, among the downloads or where they choose. Never replaces an existing file. Returns
 * whether the file was saved.
 */
export type SaveFile = (file: SavedFile) => Promise<boolean>;
