import type {ReactNode} from 'react';

/** The bar under a face, and what a press on it does with the face's record. */
export type FooterProps<Args extends unknown[] = []> =
  | {itemFooterView?: undefined; itemFooterButton?: undefined; onItemFooterButtonPress?: undefined}
  | {
      itemFooterView: ReactNode;
      itemFooterButton?: ReactNode;
      /** If it returns a promise, further presses do nothing until that has ended. */
      onItemFooterButtonPress: (...args: Args) => unknown;
    };
