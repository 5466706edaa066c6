import type {ViewProps} from 'react-native';

/** Something that holds one of many values in a row, such as a wheel. */
interface AdjustableValue {
  label: string;
  /** What the value is called. */
  text: string;
  value: number;
  least: number;
  most: number;
  onStep: (step: 1 | -1) => void;
}

/** Properties for a view, with which a screen reader or the keyboard steps from value to value. */
export type Adjustable = (value: AdjustableValue) => ViewProps;
