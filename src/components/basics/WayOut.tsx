import {useEffect, useState} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {useChangeUnderWay} from '../../server/changesUnderWay';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Icon} from './Icon';
import {Touchable} from './Touchable';

/** It appears after this time, in milliseconds: most answers come sooner. */
const PATIENCE = 500;

interface WayOutProps {
  color: string;
  style: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

const Close = ({color, style, onPress}: WayOutProps) => {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    isShown && (
      <Touchable accessibilityLabel={i18n('general.close')} style={[styles.button, style]} onPress={onPress}>
        <Icon icon={Icons.generalMedium.close} size={Constants.topBarIconSize()} color={color} />
      </Touchable>
    )
  );
};

/** Whoever waits for the bank can leave, unless something is being changed there: then they have to see the outcome. */
export const WayOut = (props: WayOutProps) => !useChangeUnderWay() && <Close {...props} />;

const styles = StyleSheet.create({
  button: {position: 'absolute', width: 50, height: 50, alignItems: 'center', justifyContent: 'center'},
});
