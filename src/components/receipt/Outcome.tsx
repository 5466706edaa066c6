/*
 * Shows the outcome text of a receipt as a heading, with an optional icon, both in the colour of
 * its status. An empty outcome draws nothing, not even the icon.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import type {Receipt} from './receipt';

/**
 * The Record type demands a colour for each status, so a status added to Receipt doesn't compile
 * until it has one here.
 */
const COLORS: Record<Receipt['status'], string> = {
  done: Colors.succeedTextColor,
  submitted: Colors.textDark,
  repeated: Colors.textDark,
  unknown: Colors.alertButtonColors.warning,
  failed: Colors.failedTextColor,
};

/** The result of a payment in words. */
export const Outcome = ({status, outcome, icon}: Pick<Receipt, 'status' | 'outcome' | 'icon'>) =>
  outcome !== '' && (
    <View style={styles.line}>
      {icon !== undefined && <Icon icon={icon} size={25} color={COLORS[status]} />}
      <CustomText role="heading" fontWeight="bold" style={[styles.outcome, {color: COLORS[status]}]}>
        {outcome}
      </CustomText>
    </View>
  );

/**
 * The text can shrink, so a long outcome wraps beside the icon instead of pushing it out.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.tight,
    marginTop: Spacing.cards,
    paddingHorizontal: Spacing.edge,
  },
  outcome: {...Typography.choice, flexShrink: 1, textAlign: 'center'},
});
