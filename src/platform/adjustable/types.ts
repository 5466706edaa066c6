import type {ViewProps} from 'react-native';

/** A control that holds one of many values in a row, such as a wheel. */
interface AdjustableValue {
  label: string;
  /** The value as a screen reader says it. */
  text: string;
  value: number;
  least: number;
  most: number;
  onStep: (step: 1 | -1) => void;
}

/** Properties for a view, with which a screen reader or the keyboard steps from value to value. */
export type Adjustable = (value: AdjustableValue) => ViewProps;
