import type {PutCaret, ReadChange} from './types';

/** React Native's types don't know the caret. */
interface Change {
  text: string;
  selection: {end: number};
}

export const readChange: ReadChange = ({nativeEvent}) => {
  const {text, selection} = nativeEvent as unknown as Change;
  return {ahead: text.slice(0, selection.end), behind: text.slice(selection.end)};
};

export const putCaret: PutCaret = (input, place) => input?.setSelection(place, place);
