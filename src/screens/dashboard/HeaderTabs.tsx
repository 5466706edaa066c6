/*
 * Draws the two tabs that switch between incomes and expenses. It keeps no state: the parent
 * passes the active tab in and learns of a press through the callback, so the highlight moves only
 * once the parent has changed its value.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import type {Direction} from './monthFigures';

interface HeaderTabsProps {
  activeTab: Direction;
  /** True until there is something to show. */
  loading: boolean;
  onChange: (tab: Direction) => void;
}

/**
 * The array order is the order on the screen. `as const` keeps each `tab` a literal, so it can be
 * passed to `onChange` as a Direction and used as a unique key.
 */
const TABS = [
  {
    tab: 'income',
    title: 'dashboard.incomes',
    icon: Icons.dashboard.incoming,
    color: Colors.dashboard.incomeText,
    backgroundColor: Colors.dashboard.incomeTab,
  },
  {
    tab: 'expense',
    title: 'dashboard.expenses',
    icon: Icons.dashboard.outgoing,
    color: Colors.dashboard.expenseText,
    backgroundColor: Colors.dashboard.expenseTab,
  },
] as const;

export const HeaderTabs = ({activeTab, loading, onChange}: HeaderTabsProps) => (
  <View role="tablist" style={styles.tabs}>
    {TABS.map(({tab, title, icon, color, backgroundColor}) => {
      // The active tab is filled with its own colour and doesn't fade when touched (opacity 1
      // instead of 0.6). It can still be pressed and then reports the same tab again, so the
      // callback has to cope with that.
      const isActive = tab === activeTab;
      return (
        <Touchable
          key={tab}
          accessibilityRole="tab"
          aria-selected={isActive}
          disabled={loading}
          activeOpacity={isActive ? 1 : 0.6}
          style={[styles.tab, isActive && {backgroundColor, borderColor: backgroundColor}]}
          onPress={() => onChange(tab)}
        >
          <Icon icon={icon} size={14} color={color} />
          <CustomText fontWeight="bold" style={[styles.title, {color}]}>
            {i18n(title)}
          </CustomText>
        </Touchable>
      );
    })}
  </View>
);

/**
 * Both tabs carry a border of the same width whether active or not; only its colour changes, so
 * switching doesn't shift the layout. With `flex: 1` they share the row equally.
 */
const styles = StyleSheet.create({
  tabs: {flexDirection: 'row', gap: Spacing.cards, paddingHorizontal: Spacing.edge},
  tab: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: Spacing.tight,
    minHeight: Constants.touchHeight,
    borderWidth: 1,
    borderColor: Colors.divider,
    borderRadius: Constants.fieldRadius,
  },
  title: {...Typography.row, flexShrink: 1},
});
