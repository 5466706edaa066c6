import {StyleSheet} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import type {Receipt} from './receipt';

const COLORS: Record<Receipt['status'], string> = {
  done: Colors.succeedTextColor,
  submitted: Colors.textDark,
  repeated: Colors.failedTextColor,
  unknown: Colors.alertButtonColors.warning,
  failed: Colors.failedTextColor,
};

/** What has become of a payment, in words. */
export const Outcome = ({status, outcome}: Pick<Receipt, 'status' | 'outcome'>) =>
  outcome !== '' && (
    <CustomText role="heading" fontWeight="bold" style={[styles.outcome, {color: COLORS[status]}]}>
      {outcome}
    </CustomText>
  );

const styles = StyleSheet.create({
  outcome: {
    ...Typography.choice,
    marginTop: Spacing.cards,
    paddingHorizontal: Spacing.edge,
    textAlign: 'center',
  },
});
