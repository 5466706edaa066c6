import {Animated, StyleSheet} from 'react-native';
import {Icon} from '../../../components/basics/Icon';
import {useShake} from '../../../components/otp/useShake';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';

const OFFSETS = [0, 5, -7, 8, -8, 7, -5, 7, -8, 2, 0];

interface CircleInputProps {
  /** Says what is typed, for screen readers. */
  label: string;
  /** Number of digits to type. */
  maxLen: number;
  /** Number of digits typed so far. */
  length: number;
  /** The dots shake each time this grows. */
  shakes: number;
}

/** Dots in place of the digits that are typed. */
export const CircleInput = ({label, maxLen, length, shakes}: CircleInputProps) => {
  const shaking = useShake(shakes, OFFSETS);
  return (
    <Animated.View
      accessible
      role="meter"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={maxLen}
      aria-valuenow={length}
      style={[styles.row, shaking]}
    >
      {Array.from({length: maxLen}, (_, index) => (
        <Icon
          key={index}
          icon={index < length ? Icons.ellipse : Icons.circle}
          size={18}
          color={Colors.white}
        />
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', gap: Spacing.edge, paddingVertical: Spacing.cards},
});
