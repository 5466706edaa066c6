import {Switch} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';

interface OnOffSwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** What it switches. */
  accessibilityLabel: string;
}

const ON = CustomerColors.switchAndRadioButtonColor;
const TRACK_ON = `${ON}66`;

/** The browser has names of its own for two of the colours. */
const BROWSER_COLORS: object = {activeThumbColor: ON, activeTrackColor: TRACK_ON};

/** Something that is on or off, and changes at once. */
export const OnOffSwitch = ({value, ...props}: OnOffSwitchProps) => (
  <Switch
    {...props}
    {...BROWSER_COLORS}
    value={value}
    thumbColor={value ? ON : Colors.white}
    trackColor={{true: TRACK_ON, false: Colors.buttonGrayBorder}}
  />
);
