/*
 * Tells the customer that something failed to load, with a title, the reason and a way to try
 * again. The unknown error becomes readable text through ExceptionMessageResolver in both layouts.
 * The isPartial flag picks the layout: a narrow line for when the rest of the content is there, or
 * a box in the dimensions of a slider face that stands in its place.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {faceHeight, faceWidth} from '../../components/accounts/slider/SliderStyles';
import {Touchable} from '../../components/basics/Touchable';
import {i18n} from '../../i18n/i18n';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Typography} from '../../theme/Typography';

/**
 * What a screen needs to hand over about a failure. The retry is kept out of it, so that a method
 * such as DepositManagement.failure() can describe the failure without knowing how to load again.
 */
export interface Failure {
  title: string;
  error: unknown;
}

interface LoadFailureProps extends Failure {
  /**
   * Runs on each press of the retry control. The unknown result lets a function that returns a
   * promise be passed as it is.
   */
  onRetry: () => unknown;
  /** The rest is there: a line above it is enough. */
  isPartial?: boolean;
}

/** Says what could not be loaded, and why, and offers to try again. */
export const LoadFailure = ({title, error, onRetry, isPartial}: LoadFailureProps) =>
  isPartial ? (
    <View style={styles.line} aria-live="polite">
      <View style={styles.texts}>
        <CustomText style={styles.title}>{title}</CustomText>
        <CustomText style={styles.reason}>{ExceptionMessageResolver.getMessage(error)}</CustomText>
      </View>
      <Touchable style={styles.retry} onPress={onRetry}>
        <CustomText fontWeight="bold" style={styles.retryText}>
          {i18n('general.tryAgain')}
        </CustomText>
      </Touchable>
    </View>
  ) : (
    <View style={styles.face}>
      <ErrorMessage
        title={title}
        message={ExceptionMessageResolver.getMessage(error)}
        onTrayAgainPress={onRetry}
      />
    </View>
  );

/**
 * The face has a minimum height instead of a fixed one, so a long message makes it grow. In the
 * line, flexShrink on the texts makes a long reason wrap and leaves room for the retry.
 */
const styles = StyleSheet.create({
  face: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: faceWidth,
    minHeight: faceHeight,
    marginVertical: 15,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: Colors.lightDivider,
  },
  texts: {flexShrink: 1, paddingVertical: 10},
  title: {...Typography.text, color: Colors.failedTextColor},
  reason: {...Typography.caption, color: Colors.textDark2},
  retry: {minHeight: 48, justifyContent: 'center', paddingStart: 15},
  retryText: {fontSize: 12, color: CustomerColors.primary},
});
