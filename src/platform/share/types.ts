interface SharedPicture {
  /** Of a JPEG file in the app's cache folder. */
  path: string;
  /** Goes with the picture, where the other app takes a text too. */
  message?: string;
}

/**
 * The system's sheet, through which the customer hands something to another app. It ends when the sheet has closed;
 * whether they have shared anything, Android doesn't tell.
 */
export interface Sharing {
  shareText(text: string, title: string): Promise<void>;
  sharePicture(picture: SharedPicture, title: string): Promise<void>;
}
