/*
 * Draws the bar with which a statement is narrowed down. The two controls work differently: the
 * switch asks `pages` for the other kind at once, while the filter button only calls back, leaving
 * it to the caller to open a screen. The filter passed in affects nothing but the button's icon.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {SwitchButton} from '../../components/inputs/SwitchButton';
import {filterIcon} from '../../components/lists/listFilter';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Spacing} from '../../theme/Spacing';
import type {StatementFilter} from './statementFilter';
import type {StatementPages} from './statementPages';

/**
 * The order matters: the switch reports an index, and the same position here gives the value to
 * ask for. Index 1 shows the debit text and asks for `DEBIT`.
 */
const KINDS = [
  ['ALL', 'accountInfoScreen.allTransactions'],
  ['DEBIT', 'accountInfoScreen.debitTransaction'],
  ['CREDIT', 'accountInfoScreen.creditTransaction'],
] as const;

interface StatementBarProps {
  pages: StatementPages;
  /** The one in use. */
  filter: StatementFilter;
  /**
   * Called without arguments; the screen adds its own pages and currency.
   */
  onFilterPress: () => unknown;
}

/** Switches between withdrawals, deposits and both, and opens the filter. */
export const StatementBar = ({pages, filter, onFilterPress}: StatementBarProps) => (
  <View style={styles.bar}>
    <SwitchButton
      buttonTextList={KINDS.map(([, text]) => i18n(text))}
      onValueChange={index => pages.ask({filterTransactionAction: KINDS[index]?.[0]})}
      switchWidth={250}
      switchHeight={28}
    />
    <Touchable
      accessibilityLabel={i18n('accountInfoScreen.listFilter')}
      style={styles.filter}
      onPress={onFilterPress}
    >
      <Icon icon={filterIcon(filter)} size={20} color={CustomerColors.primary} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.cards,
    paddingVertical: Spacing.tight,
    borderTopWidth: 1,
    borderColor: Colors.lightDivider,
  },
  filter: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Constants.touchHeight,
    height: Constants.touchHeight,
    borderRadius: Constants.touchHeight / 2,
    backgroundColor: Colors.gray,
  },
});
