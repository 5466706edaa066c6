import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';

interface OtpTimerProps {
  /** Absent while there is no code. */
  secondsLeft?: number;
  /** In milliseconds. */
  otpGenerationPeriod: number;
}

/** A bar that shrinks while a code runs out, and turns red near its end. */
export const OtpTimer = ({secondsLeft = 0, otpGenerationPeriod}: OtpTimerProps) => {
  const percent = (secondsLeft / (otpGenerationPeriod / 1000)) * 100;
  const backgroundColor = percent <= 20 ? Colors.failedTextColor : CustomerColors.primary;
  return (
    <View style={styles.track} aria-hidden>
      <View style={[styles.rest, {width: `${percent}%`, backgroundColor}]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 4,
    borderRadius: 4,
    overflow: 'hidden',
    alignItems: 'flex-end',
    backgroundColor: Colors.divider,
  },
  rest: {height: 4, borderRadius: 4},
});
