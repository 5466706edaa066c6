export interface PickedFile {
  name: string;
  /** The MIME type; empty when the system doesn't know it. */
  type: string;
  /** In bytes. */
  size: number;
  /** The whole of it, as Base64. */
  read(): Promise<string>;
}

/** Nothing when the customer has chosen none. */
type Picking = Promise<PickedFile | undefined>;

/**
 * The system's own choosers: none of them lets the app see more than the chosen file. A phone makes a picture smaller
 * until it has no more than `maxSize` bytes.
 */
export interface FilePicker {
  /** `types` are the allowed MIME types; an empty list allows all. */
  pickFile(types: readonly string[]): Picking;
  pickPicture(maxSize: number): Picking;
  /** "refused" when the app may not use the camera. */
  takePicture(maxSize: number): Promise<PickedFile | 'refused' | undefined>;
  /** Opens the phone's settings, where the customer can still allow the camera. */
  openSettings(): void;
}
