export interface CodeCameraProps {
  /** A code that stays before the camera is read again and again. */
  onRead: (read: {data: string}) => void;
  /** Barcodes beside the QR code are passed over. */
  qrOnly?: boolean;
  /** The phone's lamp is on. */
  hasLight?: boolean;
}

export interface CameraPermission {
  /** The customer is asked when there is no answer yet; absent until they have given one. */
  isGranted?: boolean;
  /** Only the settings can take the refusal back. */
  isFinal: boolean;
  /** Asks again, or opens the settings. */
  askAgain(this: void): Promise<unknown>;
}

export type UseCameraPermission = () => CameraPermission;
