import type {ComponentType} from 'react';

export interface CardCameraProps {
  /** The first six digits of the cards that there are. */
  banksIIN: readonly string[];
  /** Gets the number as the scanner has read it. */
  onCompleted: (pan: string) => void;
  onFailed: () => void;
}

/** Reads the number that is printed on a card. */
export interface CardScanner {
  /** Asks the customer where they haven't decided yet. */
  mayUseCamera(): Promise<boolean>;
  /** The picture of the camera, which is on as long as this is drawn. */
  Camera: ComponentType<CardCameraProps>;
}
