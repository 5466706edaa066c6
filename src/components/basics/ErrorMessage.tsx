import type {ReactNode} from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {CustomText} from './CustomText';
import {Icon} from './Icon';
import {Touchable} from './Touchable';

interface ErrorMessageProps {
  image?: ImageSourcePropType;
  title?: string;
  message?: string;
  textColor?: string;
  /** Takes the place of the retry button. */
  customButton?: ReactNode;
  onTrayAgainPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the place of what could not be loaded, or of an empty list, and offers what can be done about it. */
export const ErrorMessage = ({
  image,
  title,
  message,
  textColor = Colors.textDark,
  customButton,
  onTrayAgainPress,
  style,
}: ErrorMessageProps) => (
  <View style={[styles.block, style]} aria-live="polite">
    {image !== undefined && <Image source={image} style={styles.image} resizeMode="contain" />}
    {title && (
      <CustomText fontWeight="bold" style={styles.title}>
        {title}
      </CustomText>
    )}
    {message && <CustomText style={[styles.message, {color: textColor}]}>{message}</CustomText>}
    {customButton ??
      (onTrayAgainPress && (
        <Touchable onPress={() => onTrayAgainPress()} style={[styles.button, {borderColor: textColor}]}>
          <Icon icon={Icons.refresh} size={16} color={textColor} />
          <CustomText style={[styles.buttonText, {color: textColor}]}>{i18n('general.tryAgain')}</CustomText>
        </Touchable>
      ))}
  </View>
);

const styles = StyleSheet.create({
  block: {alignSelf: 'center', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20},
  image: {width: 50, height: 50, marginVertical: 10},
  title: {fontSize: 15, lineHeight: 27, color: Colors.failedTextColor, textAlign: 'center'},
  message: {...Typography.row, textAlign: 'center'},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginTop: 12,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 22,
  },
  buttonText: {...Typography.row, marginStart: 8},
});
