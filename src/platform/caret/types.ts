import type {TextInput, TextInputChangeEvent} from 'react-native';

/** A text that is being typed, on both sides of the caret. */
export interface Typed {
  ahead: string;
  behind: string;
  /** The Delete key has removed what stood behind the caret. Only a browser tells. */
  isForward?: boolean;
}

/** What a key, or the clipboard, has made of the text in an input. */
export type ReadChange = (event: TextInputChangeEvent) => Typed;

export type PutCaret = (input: TextInput | null, place: number) => void;
