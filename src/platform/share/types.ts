export interface SharedPicture {
  /** Of a JPEG file in the app's cache folder. */
  path: string;
  /** Goes with the picture, where the other app takes a text too. */
  message?: string;
}

/**
 * The system's sheet, through which the customer hands something to another app. False when they have closed it
 * without doing so.
 */
export interface Sharing {
  shareText(text: string, title: string): Promise<boolean>;
  sharePicture(picture: SharedPicture, title: string): Promise<boolean>;
}
