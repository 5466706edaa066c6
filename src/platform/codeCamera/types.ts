export interface CodeCameraProps {
  /** A code that stays before the camera is read again and again. */
  onRead: (read: {data: string}) => void;
}

export type UseCameraPermission = () => {
  /** The customer is asked when there is no answer yet; absent until they have given one. */
  isGranted?: boolean;
  /** Where a refusal can be taken back. */
  openSettings(this: void): Promise<unknown>;
};
