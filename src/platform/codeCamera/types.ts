export interface CodeCameraProps {
  /** Called again and again while a code is in front of the camera. */
  onRead: (read: {data: string}) => void;
  /** Ignores barcodes. */
  qrOnly?: boolean;
  /** Turns the phone's lamp on. */
  hasLight?: boolean;
}

export interface CameraPermission {
  /** Missing until the customer has answered. They are asked as soon as the hook is used. */
  isGranted?: boolean;
  /** The phone doesn't ask again: the customer can allow the camera only in the settings. */
  isFinal: boolean;
  /** Asks again, or opens the settings. */
  askAgain(this: void): Promise<unknown>;
}

export type UseCameraPermission = () => CameraPermission;
