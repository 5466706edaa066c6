import {StyleSheet} from 'react-native';
import {Constants} from '../../theme/Constants';
import {format} from '../../util/masks';
import {CustomText} from '../basics/CustomText';

const groupDigits = (code: string): string =>
  format(code, code.length === 4 ? '## ##' : '### ### ### ###').trimEnd();

/** A code in groups of digits, which stand from left to right in every language. */
export const OtpValue = ({value = '', fontSize}: {value?: string; fontSize: number}) => (
  <CustomText number style={[styles.code, {fontSize, lineHeight: fontSize * 1.6}]}>
    {value && Constants.LTR_CHAR + groupDigits(value)}
  </CustomText>
);

const styles = StyleSheet.create({code: {textAlign: 'center'}});
