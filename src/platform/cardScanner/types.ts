import type {ComponentType} from 'react';

export interface CardCameraProps {
  /** The first six digits (IIN) of the cards of every known bank. */
  banksIIN: readonly string[];
  /** Gets the number as the scanner has read it. */
  onCompleted: (pan: string) => void;
  onFailed: () => void;
}

/** Reads the number that is printed on a card. */
export interface CardScanner {
  /** Asks the customer for permission if they haven't decided yet. */
  mayUseCamera(): Promise<boolean>;
  /** Shows the camera's picture. The camera is on as long as this is mounted. */
  Camera: ComponentType<CardCameraProps>;
}
