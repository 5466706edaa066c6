import {StyleSheet} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';

/**
 * The looks of a button, to be combined: frames for `backgroundStyles`, labels for `textStyles`. Heights are the
 * least ones, so that a label of two lines finds room.
 */
export const CustomButtonStyles = StyleSheet.create({
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: Constants.buttonHeight,
    margin: 4,
    borderWidth: 1,
    borderColor: CustomerColors.primary,
    borderRadius: 10,
    backgroundColor: Colors.gray,
  },
  disable: {backgroundColor: Colors.disable, borderColor: Colors.disable, borderWidth: 1},
  primary: {backgroundColor: CustomerColors.primary, borderWidth: 0},
  secondary: {backgroundColor: Colors.white, borderWidth: 1, borderColor: CustomerColors.primary},
  flat: {backgroundColor: Colors.white, borderWidth: 0},
  small: {paddingVertical: 5, paddingHorizontal: 10},
  large: {paddingVertical: 25, paddingHorizontal: 40},
  rounded: {borderRadius: 10},
  round: {borderRadius: 10},
  fullWidth: {flexDirection: 'row', width: '100%', minHeight: 50, margin: 0},
  bottom: {
    flexDirection: 'row',
    minHeight: 42,
    margin: 0,
    marginStart: Constants.windowPadding,
    marginEnd: Constants.windowPadding,
    marginBottom: Constants.windowPadding,
  },

  textBase: {flexShrink: 1, padding: 5, color: CustomerColors.primary, fontSize: Constants.textMedium},
  disableText: {color: Colors.disableText},
  textPrimary: {color: Colors.white},
  textSecondary: {color: CustomerColors.primary},
  textSmall: {fontSize: Constants.textSmall},
  textLarge: {fontSize: Constants.textLarge},
});
