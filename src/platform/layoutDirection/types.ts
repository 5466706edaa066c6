import type {ViewProps} from 'react-native';

export interface LayoutDirection {
  /** Sets the direction of everything that is drawn from now on. */
  forceRtl(rtl: boolean): void;
  isRtl(): boolean;
  /** Properties that set the direction of a view and all inside it. Use them through `Directed`. */
  directionProps(rtl: boolean): ViewProps;
}
