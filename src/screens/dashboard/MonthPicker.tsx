/*
 * Draws a horizontal strip of months from which one is selected, and scrolls to it once its
 * position is known. The selection belongs to the parent: a press only reports the month, and the
 * highlight follows when the new value comes back.
 */
import {useRef} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Touchable} from '../../components/basics/Touchable';
import {Directed} from '../../platform/layoutDirection/Directed';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {isSameMonth, lastTwelveMonths, nameOfMonth, type Month} from './months';

interface MonthPickerProps {
  currentMonth: Month;
  selectedMonth: Month;
  onMonthChange: (month: Month) => void;
}

/** How much of the earlier months stays visible, so that the customer notices them. */
const PEEK = 90;

/** The last twelve months, this one at the end. */
export const MonthPicker = ({currentMonth, selectedMonth, onMonthChange}: MonthPickerProps) => {
  // Needed to scroll by hand, since the place of the selected month is known only after layout.
  const list = useRef<ScrollView>(null);
  // The strip itself is fixed to left-to-right, so for right-to-left languages the list is
  // reversed further down to make the months read in that direction.
  const months = lastTwelveMonths(currentMonth);
  return (
    // The months are laid out from left to right in every language; their content follows the language again.
    <Directed rtl={false}>
      <ScrollView
        ref={list}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.months}
      >
        {(isRtl() ? months.reverse() : months).map(month => {
          // Besides the look and the checked state, this decides which month gets a layout
          // handler. A selected month at x = 400 scrolls the strip to 310, leaving 90 visible
          // before it; one at x = 16 would give -74 and is held at 0.
          const isSelected = isSameMonth(month, selectedMonth);
          return (
            <Touchable
              key={month.month}
              accessibilityRole="radio"
              aria-checked={isSelected}
              style={[styles.month, isSelected && styles.selected]}
              onPress={() => onMonthChange(month)}
              onLayout={
                isSelected
                  ? ({nativeEvent: {layout}}) =>
                      list.current?.scrollTo({x: Math.max(0, layout.x - PEEK), animated: false})
                  : undefined
              }
            >
              <Directed rtl={isRtl()}>
                <CustomText number style={styles.name}>
                  {nameOfMonth(month)} <CustomText style={styles.year}>{month.year}</CustomText>
                </CustomText>
              </Directed>
            </Touchable>
          );
        })}
      </ScrollView>
    </Directed>
  );
};

/**
 * Unselected months have a transparent border of the same width, so selecting one doesn't move its
 * neighbours. The radius of half the minimum height gives rounded ends.
 */
const styles = StyleSheet.create({
  months: {gap: Spacing.tight, paddingHorizontal: Spacing.edge},
  month: {
    minHeight: Constants.touchHeight,
    justifyContent: 'center',
    paddingHorizontal: Spacing.cards,
    borderWidth: 1,
    borderColor: Colors.transparent,
    borderRadius: Constants.touchHeight / 2,
  },
  selected: {borderColor: Colors.dashboard.darkText},
  name: {...Typography.text, color: Colors.dashboard.darkText},
  year: {...Typography.caption, color: Colors.dashboard.lightGray},
});
