import type {PutCaret, ReadChange} from './types';

export const readChange: ReadChange = event => {
  const {value, selectionEnd} = event.target as unknown as HTMLInputElement;
  const {inputType} = event.nativeEvent as unknown as InputEvent;
  // An input for e-mail addresses keeps its caret to itself.
  const caret = selectionEnd ?? value.length;
  return {
    ahead: value.slice(0, caret),
    behind: value.slice(caret),
    isForward: inputType === 'deleteContentForward',
  };
};

export const putCaret: PutCaret = (input, place) => {
  const field = input as unknown as HTMLInputElement | null;
  if (typeof field?.selectionEnd === 'number') field.setSelectionRange(place, place);
};
