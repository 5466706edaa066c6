/*
 * Three wheels edit one day, kept in state as year, month and wanted day. The wheels speak in
 * positions counted from 0, so days and months are shifted by one and years by the first year
 * offered. A change of month or year can shorten the list of days, and the day shown is then the
 * wanted one cut to that length. Nothing reaches the parent until the choice is confirmed.
 */
import {useCallback, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import type {CalendarType} from '../../../store/GlobalStore';
import {Spacing} from '../../../theme/Spacing';
import {getMonthLength, type CalendarDay} from '../../../util/calendar';
import {ActionButtons} from '../../basics/ActionButtons';
import {Wheel} from './Wheel';

interface DateWheelsProps {
  calendar: CalendarType;
  months: readonly string[];
  /** Without a gap. */
  years: readonly number[];
  /**
   * Read only at the first render. Its year has to be among `years`: with years from 2025 on, 2024
   * would give the position -1.
   */
  start: CalendarDay;
  onConfirm: (day: CalendarDay) => void;
  onCancel: () => void;
}

const DAYS = Array.from({length: 31}, (_, index) => String(index + 1));

/** Chooses a day by its three parts. */
export const DateWheels = ({calendar, months, years, start, onConfirm, onCancel}: DateWheelsProps) => {
  const [{year, month, day: wanted}, setChosen] = useState(start);
  // With 31 January chosen, turning to February 2025 gives a length of 28 and shows the 28th;
  // turning on to March shows the 31st again.
  const monthLength = getMonthLength(calendar, year, month);
  // Keep the wanted day in the state: when the month wheel passes a short month, the 31st isn't lost.
  const day = Math.min(wanted, monthLength);
  const [firstYear = year] = years;

  // These callbacks keep their identity between renders, so the memoized rows of a wheel aren't
  // all drawn again at each step. Updating from `last` keeps the other two parts current without
  // listing them as dependencies.
  const chooseDay = useCallback((place: number) => setChosen(last => ({...last, day: place + 1})), []);
  const chooseMonth = useCallback((place: number) => setChosen(last => ({...last, month: place + 1})), []);
  // Relies on years without a gap: from 2025 on, position 3 is 2028.
  const chooseYear = useCallback(
    (place: number) => setChosen(last => ({...last, year: firstYear + place})),
    [firstYear],
  );

  return (
    <>
      <View style={styles.wheels}>
        <Wheel
          label={i18n('general.days')}
          rows={DAYS.slice(0, monthLength)}
          chosen={day - 1}
          onChoose={chooseDay}
        />
        <Wheel label={i18n('general.month')} rows={months} chosen={month - 1} onChoose={chooseMonth} />
        <Wheel
          label={i18n('general.year')}
          rows={years.map(String)}
          chosen={year - firstYear}
          onChoose={chooseYear}
        />
      </View>
      <ActionButtons
        leadsOn
        onPress={() => onConfirm({year, month, day})}
        other={{title: i18n('general.cancel'), onPress: onCancel}}
      />
    </>
  );
};

const styles = StyleSheet.create({
  wheels: {flexDirection: 'row', gap: Spacing.tight},
});
