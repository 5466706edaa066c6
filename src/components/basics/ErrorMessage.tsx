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
import type {SectionKey} from '../../i18n/keys';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from './CustomText';
import {TryAgainButton} from './TryAgainButton';

interface ErrorMessageProps {
  image?: ImageSourcePropType;
  title?: string;
  message?: string;
  /** Why something could not be loaded: it says the reason. */
  error?: unknown;
  /** The section of the texts to look in first for that reason. */
  texts?: SectionKey;
  textColor?: string;
  /** Takes the place of the retry button. */
  customButton?: ReactNode;
  onTrayAgainPress?: () => unknown;
  /** Nothing has failed, there is just nothing: the button says "Refresh". */
  isEmpty?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the place of what could not be loaded, or of an empty list, and offers what can be done about it. */
export const ErrorMessage = ({
  image,
  title,
  error,
  texts,
  message = error === undefined ? undefined : ExceptionMessageResolver.getMessage(error, texts),
  // Below a title, that alone is red.
  textColor = error === undefined || title ? Colors.textDark : Colors.failedTextColor,
  customButton,
  onTrayAgainPress,
  isEmpty = false,
  style,
}: ErrorMessageProps) => (
  <View style={[styles.block, style]} aria-live="polite">
    {image !== undefined && <Image source={image} style={styles.image} resizeMode="contain" />}
    {title && (
      <CustomText fontWeight="bold" style={[styles.title, textColor === Colors.white && {color: textColor}]}>
        {title}
      </CustomText>
    )}
    {message && <CustomText style={[styles.message, {color: textColor}]}>{message}</CustomText>}
    {customButton ??
      (onTrayAgainPress && (
        <View style={styles.retry}>
          <TryAgainButton
            onPress={onTrayAgainPress}
            title={isEmpty ? i18n('general.refresh') : undefined}
            color={textColor === Colors.white ? Colors.white : undefined}
          />
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  block: {alignSelf: 'center', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20},
  image: {width: 160, height: 130, marginBottom: Spacing.edge},
  title: {fontSize: 15, lineHeight: 27, color: Colors.failedTextColor, textAlign: 'center'},
  message: {...Typography.row, lineHeight: 25, textAlign: 'center'},
  retry: {marginTop: Spacing.cards},
});
