import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Colors} from '../../theme/Colors';
import {hasLargeText} from '../../theme/forText';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {ErrorMessage} from '../basics/ErrorMessage';
import {Loader} from '../basics/Loader';
import {TryAgainButton} from '../basics/TryAgainButton';
import {faceHeight, faceWidth} from './slider/SliderStyles';

export interface Failure {
  title: string;
  error: unknown;
}

interface LoadFailureProps extends Failure {
  /** Absent while it is being loaded again. */
  error: unknown;
  onRetry: () => unknown;
  /** The rest was loaded: shows only a line above it. */
  isPartial?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says what could not be loaded, and why, and offers to try again. */
export const LoadFailure = ({title, error, onRetry, isPartial, style}: LoadFailureProps) =>
  isPartial ? (
    <View style={[styles.line, style]} aria-live="polite">
      <View style={styles.texts}>
        <CustomText maxFontSizeMultiplier={1.3} style={styles.title}>
          {title}
        </CustomText>
        {error !== undefined && (
          <CustomText maxFontSizeMultiplier={1.3} style={styles.reason}>
            {ExceptionMessageResolver.getMessage(error)}
          </CustomText>
        )}
      </View>
      {error === undefined ? <Loader loading width={40} height={40} /> : <TryAgainButton onPress={onRetry} />}
    </View>
  ) : (
    <View style={[styles.face, style]}>
      <ErrorMessage title={title} error={error} onTrayAgainPress={onRetry} />
    </View>
  );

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
  // Only as high as its text, to leave room for the accounts that were loaded.
  line: {
    flexDirection: hasLargeText ? 'column' : 'row',
    alignItems: hasLargeText ? 'stretch' : 'center',
    justifyContent: 'space-between',
    gap: hasLargeText ? Spacing.tight : Spacing.cards,
    paddingHorizontal: Spacing.edge,
    paddingVertical: Spacing.cards,
    borderBottomWidth: 1,
    borderColor: Colors.lightDivider,
  },
  texts: hasLargeText ? {} : {flex: 1},
  title: {...Typography.text, color: Colors.failedTextColor},
  reason: {...Typography.caption, color: Colors.textDark2},
});
