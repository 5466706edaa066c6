/*
 * Shows a heading and a button for each order, with at most one chosen. The component keeps no
 * choice itself: value comes from the caller, and a press reports the next value through onChange.
 */
import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {SuggestButton} from '../inputs/SuggestButton';

/**
 * The buttons appear in the order of these entries, each with the value to report, the key of its
 * text and its icon.
 */
const ORDERS = [
  ['DESC', 'accountInfoScreen.filterDescending', Icons.descending],
  ['ASC', 'accountInfoScreen.filterAscending', Icons.ascending],
] as const;

interface SortOrderProps {
  /** "DESC", "ASC", or empty for the bank's own. */
  value: string;
  /**
   * Gets an empty string when the chosen order is pressed again: with "ASC" in use, ascending
   * gives "" and descending gives "DESC".
   */
  onChange: (order: string) => void;
}

/** Which end of a list comes first. */
export const SortOrder = ({value, onChange}: SortOrderProps) => (
  <>
    <CustomText role="heading" fontWeight="bold" style={styles.heading}>
      {i18n('accountInfoScreen.filterSorting')}
    </CustomText>
    <View style={styles.choices}>
      {ORDERS.map(([order, text, icon]) => (
        <SuggestButton
          key={order}
          icon={icon}
          text={i18n(text)}
          isChosen={order === value}
          onPress={() => onChange(order === value ? '' : order)}
        />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  heading: {...Typography.text, marginTop: Spacing.cards},
  choices: {flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.cards},
});
