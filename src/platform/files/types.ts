export interface DownloadOptions {
  /** How much has come, from 0 to 1; it stays 0 when the server doesn't say how much there is. */
  onProgress: (part: number) => void;
  /** Ends the download, which then fails. */
  signal: AbortSignal;
}

/**
 * The app's own cache folder: each file by its path in it, "folder/name". No other app can reach the files; the
 * system may remove them when the device runs out of room.
 */
export interface Files {
  /** The names of the files in a folder; none when there is no such folder. */
  list(folder: string): Promise<string[]>;
  read(path: string): Promise<string>;
  write(path: string, text: string): Promise<void>;
  /** For files that aren't text, such as a PDF: `content` is Base64. */
  writeBase64(path: string, content: string): Promise<void>;
  /** Succeeds also when there is no such file. */
  remove(path: string): Promise<void>;
  /** Fails, and leaves no file behind, unless all of it has come. */
  download(address: string, path: string, options: DownloadOptions): Promise<void>;
}
