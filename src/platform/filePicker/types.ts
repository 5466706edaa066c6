export interface PickedFile {
  name: string;
  /** The MIME type; empty when the system doesn't know it. */
  type: string;
  /** In bytes. */
  size: number;
  /** The whole of it, as Base64. */
  read(): Promise<string>;
}

export interface FileRules {
  /** The allowed MIME types; an empty list allows all. */
  types: readonly string[];
  /** In bytes. */
  maxSize: number;
}

/** What the app may not use. Up to Android 9, taking a picture needs the phone's storage, too. */
export type Refused = 'camera refused' | 'storage refused';

/** Nothing when the customer has chosen none. */
type Picking = Promise<PickedFile | undefined>;

/**
 * The system's own choosers: none of them lets the app see more than the chosen file. A phone changes pictures so that
 * they keep the rules.
 */
export interface FilePicker {
  pickFile(types: FileRules['types']): Picking;
  pickPicture(rules: FileRules): Picking;
  takePicture(rules: FileRules): Promise<PickedFile | Refused | undefined>;
  /** Opens the phone's settings, where the customer can still allow the camera. */
  openSettings(): void;
}
