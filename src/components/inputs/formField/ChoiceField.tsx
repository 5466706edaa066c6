import type {Ref} from 'react';
import {CustomTextInput} from '../CustomTextInput';
import type {CustomTextInputProps} from '../textInput/props';

interface ChoiceFieldProps extends Pick<
  CustomTextInputProps,
  'value' | 'required' | 'error' | 'displayError'
> {
  ref?: Ref<CustomTextInput>;
  title?: string;
  /** The icon of the button at its side. */
  icon?: string;
  onOpen: () => unknown;
  /** Absent where the choice can't be taken back. */
  onClear?: () => void;
}

/** A field that nobody types into: a press opens what its value is chosen from. */
export const ChoiceField = ({title, icon, onOpen, onClear, ...field}: ChoiceFieldProps) => (
  <CustomTextInput
    {...field}
    editable={false}
    number
    placeholder={title}
    buttons={[{icon, onPress: onOpen, accessibilityLabel: title}]}
    onPress={onOpen}
    clearButton={onClear !== undefined}
    onClearButtonPress={onClear}
  />
);
