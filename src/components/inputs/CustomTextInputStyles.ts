import {StyleSheet} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';

/** Ready-made changes to a text field, for its `inputStyles` or `backgroundStyles`. */
export const CustomTextInputStyles = StyleSheet.create({
  secondary: {borderColor: Colors.white},
  fullWidth: {flexDirection: 'row', width: '100%', marginHorizontal: 0},
  rounded: {borderRadius: Constants.roundedRadius},
  round: {borderRadius: Constants.roundRadius},
});
