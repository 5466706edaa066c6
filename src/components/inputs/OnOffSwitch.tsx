import {useState} from 'react';
import {Switch} from 'react-native';
import {pressOnce} from '../../core/pressOnce';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';

interface OnOffSwitchProps {
  value: boolean;
  /** Further presses do nothing until the promise that it returns has ended. */
  onValueChange: (value: boolean) => unknown;
  disabled?: boolean;
  /** What it switches. */
  accessibilityLabel: string;
}

const ON = CustomerColors.switchAndRadioButtonColor;
const TRACK_ON = `${ON}66`;

/** The browser has names of its own for two of the colours. */
const BROWSER_COLORS: object = {activeThumbColor: ON, activeTrackColor: TRACK_ON};

/** Something that is on or off, and changes at once. */
export const OnOffSwitch = ({value, onValueChange, ...props}: OnOffSwitchProps) => {
  const [press] = useState(() =>
    pressOnce((handler: OnOffSwitchProps['onValueChange'], isOn: boolean) => handler(isOn)),
  );
  return (
    <Switch
      {...props}
      {...BROWSER_COLORS}
      value={value}
      onValueChange={isOn => void press(onValueChange, isOn)}
      thumbColor={value ? ON : Colors.white}
      trackColor={{true: TRACK_ON, false: Colors.buttonGrayBorder}}
    />
  );
};
