import {useState} from 'react';
import {StyleSheet, Switch} from 'react-native';
import {pressOnce} from '../../core/pressOnce';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';

interface OnOffSwitchProps {
  value: boolean;
  /** Further presses do nothing until the promise that it returns has ended. */
  onValueChange: (value: boolean) => unknown;
  disabled?: boolean;
  /** For a ground in the bank's own colour: the usual colour may be too close to it. */
  inWhite?: boolean;
  /** What it switches. */
  accessibilityLabel: string;
}

/** Something that is on or off, and changes at once. */
export const OnOffSwitch = ({value, onValueChange, inWhite, ...props}: OnOffSwitchProps) => {
  const [press] = useState(() =>
    pressOnce((handler: OnOffSwitchProps['onValueChange'], isOn: boolean) => handler(isOn)),
  );
  const thumb = inWhite ? Colors.white : CustomerColors.switchAndRadioButtonColor;
  const track = `${thumb}66`;
  // The browser has names of its own for two of the colours.
  const browserColors: object = {activeThumbColor: thumb, activeTrackColor: track};
  return (
    <Switch
      {...props}
      {...browserColors}
      // Where its row says: by itself, an iPhone's switch stands at the start.
      style={styles.place}
      value={value}
      onValueChange={isOn => void press(onValueChange, isOn)}
      thumbColor={value ? thumb : Colors.white}
      trackColor={{true: track, false: Colors.buttonGrayBorder}}
    />
  );
};

const styles = StyleSheet.create({place: {alignSelf: 'auto'}});
