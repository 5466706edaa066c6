import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {CustomText} from '../../basics/CustomText';
import {HeaderBar} from './HeaderBar';
import {Touchable} from '../../basics/Touchable';

interface MultiSelectHeaderProps {
  title?: string;
  buttonText?: string;
  onButtonClick?: () => unknown;
}

/** The header of a sheet in which several things are chosen and then confirmed. */
export const MultiSelectHeader = ({title, buttonText, onButtonClick}: MultiSelectHeaderProps) => (
  <HeaderBar
    backgroundColor={CustomerColors.modalCustomHeader.background}
    closeColor={Colors.textLight}
    closeIcon={Icons.close}
    closeSize={16}
  >
    <Touchable activeOpacity={0.8} style={styles.touchArea} onPress={() => onButtonClick?.()}>
      <View style={styles.button}>
        <CustomText numberOfLines={1} style={styles.buttonText}>
          {buttonText}
        </CustomText>
      </View>
    </Touchable>
    <CustomText role="heading" numberOfLines={2} maxFontSizeMultiplier={1.3} style={styles.title}>
      {title}
    </CustomText>
  </HeaderBar>
);

const styles = StyleSheet.create({
  touchArea: {alignSelf: 'stretch', justifyContent: 'center', paddingStart: 15},
  button: {
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderRadius: 5,
    backgroundColor: '#65727C',
  },
  buttonText: {color: Colors.textLight},
  title: {flex: 1, marginHorizontal: 8, lineHeight: 24, textAlign: 'center', color: Colors.textLight},
});
