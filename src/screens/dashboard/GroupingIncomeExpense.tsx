/*
 * Holds the chosen month and tab for one deposit and loads that month's figures into a Loadable
 * kept for the life of the component. A change of deposit or month clears the old figures and asks
 * again, and so does a notice that data is outdated, though without clearing first. Both
 * directions arrive together, so switching tabs only picks another part of the loaded data.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Loadable} from '../../core/Loadable';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {onOutdated} from '../../domain/outdated';
import {bankNow} from '../../server/bankClock';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {FlowView} from './FlowView';
import {HeaderTabs} from './HeaderTabs';
import {loadMonthFigures, type Direction, type MonthFigures} from './monthFigures';
import {MonthPicker} from './MonthPicker';
import {isSameMonth, monthOf, type Month} from './months';
import {GroupSkeleton} from './Skeleton';

interface GroupingIncomeExpenseProps {
  /** Until it is known, there is nothing to ask the bank for. */
  selectedDeposit?: DepositItem;
}

/** What came in and what went out in a month, sorted into the bank's groups. */
export const GroupingIncomeExpense = ({selectedDeposit}: GroupingIncomeExpenseProps) => {
  // Fixed at mounting, so the range of months doesn't move while the panel is open, even past
  // midnight at the end of a month.
  const [currentMonth] = useState(() => monthOf(bankNow()));
  const [selectedMonth, selectMonth] = useState(currentMonth);
  const [sectionView, showTab] = useState<Direction>('income');
  const [figures] = useState(() => new Loadable<MonthFigures>());
  const {data, error} = useObservable(figures);
  const depositNumber = selectedDeposit?.depositNumber;

  // Also serves as the retry action of the error message. Without a deposit number it does
  // nothing.
  const load = () => {
    if (depositNumber) void figures.load(() => loadMonthFigures(depositNumber, selectedMonth));
  };
  useEffect(() => {
    load();
    // Runs before the load for the next deposit or month. Without the reset, the old figures would
    // stand under the newly selected month until the answer came.
    return () => {
      figures.forget();
      figures.change({data: undefined, error: undefined, loading: false});
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the rest is the same in each drawing
  }, [figures, depositNumber, selectedMonth]);
  // Sees the deposit and month of the latest drawing, so the subscription below can be made once
  // and still reload the right figures.
  const askAgain = useEffectEvent(load);
  useEffect(() => onOutdated(askAgain), []);

  const onMonthChange = (month: Month) => {
    // Ignores a press while the first answer is pending; after an error another month may be
    // chosen. Pressing the selected month again keeps the current tab.
    if ((!data && !error) || isSameMonth(month, selectedMonth)) return;
    selectMonth(month);
    showTab('income');
  };
  return (
    <View style={styles.panel}>
      <MonthPicker currentMonth={currentMonth} selectedMonth={selectedMonth} onMonthChange={onMonthChange} />
      <HeaderTabs activeTab={sectionView} loading={!data} onChange={showTab} />
      <View style={styles.content}>
        {error !== undefined && (
          <ErrorMessage error={error} texts="dashboard.exceptions" onTrayAgainPress={load} />
        )}
        {data && selectedDeposit ? (
          <FlowView direction={sectionView} flow={data[sectionView]} currency={selectedDeposit.currency} />
        ) : (
          error === undefined && <GroupSkeleton />
        )}
      </View>
    </View>
  );
};

/**
 * The minimum height keeps the panel from collapsing when only a short error message is shown.
 */
const styles = StyleSheet.create({
  panel: {
    gap: Spacing.tight,
    marginHorizontal: Spacing.edge,
    paddingVertical: Spacing.cards,
    borderRadius: Constants.fieldRadius,
    backgroundColor: Colors.white,
  },
  content: {minHeight: 290, justifyContent: 'center'},
});
