/** Of plain characters: no part of it leads into another folder. */
export interface SavedFile {
  name: string;
  /** As Base64. */
  content: string;
}

/**
 * Gives the customer a file of their own, in the folder for downloads or where they want it; one of the same name stays
 * as it is. Answers whether they kept it.
 */
export type SaveFile = (file: SavedFile) => Promise<boolean>;
