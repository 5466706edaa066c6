import type {ViewProps} from 'react-native';

export interface LayoutDirection {
  /** What is drawn from now on runs from right to left, or doesn't. */
  forceRtl(rtl: boolean): void;
  isRtl(): boolean;
  /** For a view: everything inside it follows. `Directed` draws such a view. */
  directionProps(rtl: boolean): ViewProps;
}
