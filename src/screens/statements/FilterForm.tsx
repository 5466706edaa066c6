/*
 * Draws the form in which a statement is filtered and turns what is typed into a
 * `StatementFilter`. The filter in use passes through `toTyped` into the fields; on a search
 * `toFilter` converts them back for `onPassFilterData`, with `findFaults` as the check. The
 * suggested periods and the two day fields share the `period` value and must be kept in step:
 * choosing one kind replaces the other.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {FilterDay, FilterFormScreen, useFilter} from '../../components/forms/FilterFormScreen';
import {SortOrder} from '../../components/forms/SortOrder';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {SuggestButton} from '../../components/inputs/SuggestButton';
import type {FilterProps} from '../../components/lists/listFilter';
import {i18n} from '../../i18n/i18n';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {Currencies} from '../../util/Currencies';
import {localizeNumbers} from '../../util/digits';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {findFaults, longestPeriod, PERIODS, toFilter, toTyped, type StatementFilter} from './statementFilter';

/**
 * The periods count back from the moment of the request, not from the start of a calendar week or
 * month: `LAST_WEEK` covers 7 days and `LAST_MONTH` 30.
 */
const SUGGESTED_PERIODS = [
  [PERIODS.TODAY, 'accountInfoScreen.filterToday'],
  [PERIODS.LAST_WEEK, 'accountInfoScreen.filterThisWeek'],
  [PERIODS.LAST_MONTH, 'accountInfoScreen.filterThisMonth'],
] as const;

const LONGEST_AMOUNT = 19;

const Heading = ({children}: {children: string}) => (
  <CustomText role="heading" fontWeight="bold" style={styles.heading}>
    {children}
  </CustomText>
);

/** Whoever chooses only the first day would miss what lies behind that period. */
const oneDayHelp = (): string | undefined => {
  // With a limit of 30, choosing only 1 March as the first day gives a period up to 31 March,
  // hence the hint. Without a limit, 0, an open end reaches to the present day and no hint is
  // needed.
  const longest = longestPeriod();
  return longest > 0
    ? replaceNamedPlaceholders(i18n('accountInfoScreen.filterOneDay'), {DATE_RANGE: localizeNumbers(longest)})
    : undefined;
};

export interface StatementCurrency {
  /** Currency of the statement. */
  currency?: string;
}

export const FilterForm = ({
  filterObject,
  currency = '',
  onPassFilterData,
}: FilterProps<StatementFilter> & StatementCurrency) => {
  // The names are the keys of `TypedFilter`; a new field has to be added there, here and in
  // `toFilter`, or its value won't reach the request.
  const filter = useFilter({
    names: ['order', 'period', 'fromDay', 'toDay', 'fromAmount', 'toAmount', 'description', 'payId'],
    inUse: toTyped(filterObject),
    check: findFaults,
    onSearch: typed => onPassFilterData(toFilter(typed)),
  });
  const {order, period} = filter.form.state.values;
  // Pressing the chosen period again sets it to an empty text, which `toFilter` turns into no
  // period at all.
  const choosePeriod = (chosen: string) => {
    // Days picked earlier would otherwise still be displayed, although `toFilter` ignores them for
    // a suggested period.
    filter.clear(['fromDay', 'toDay']);
    filter.form.set('period', chosen === period ? '' : chosen);
  };
  // Picking a day has to set `CHOSEN`, because `toFilter` reads the days only under that period.
  const dayField = {filter, onChosen: () => filter.form.set('period', PERIODS.CHOSEN)};
  // Shared by both amount fields, so that they accept the same input. A currency without an entry
  // in `Currencies` gets no decimals.
  const amountField = {
    type: 'amount',
    keyboardType: 'numeric',
    maxLength: LONGEST_AMOUNT,
    fractionDigit: Currencies[currency] ?? 0,
    backgroundStyles: styles.share,
  } as const;
  return (
    <FilterFormScreen filter={filter} help={oneDayHelp()}>
      <SortOrder value={order} onChange={chosen => filter.form.set('order', chosen)} />
      <Heading>{i18n('accountInfoScreen.filterDate')}</Heading>
      <View style={styles.choices}>
        {SUGGESTED_PERIODS.map(([value, text]) => (
          <SuggestButton
            key={value}
            text={i18n(text)}
            isChosen={period === value}
            onPress={() => choosePeriod(value)}
          />
        ))}
      </View>
      <FilterDay {...dayField} name="fromDay" label={i18n('bpms.fromCalendar')} isFirst />
      <FilterDay {...dayField} name="toDay" label={i18n('bpms.toCalendar')} />
      <Heading>{i18n('accountInfoScreen.filterOthers')}</Heading>
      <View style={styles.amounts}>
        <CustomTextInput
          {...filter.text('fromAmount')}
          {...amountField}
          placeholder={i18n('accountInfoScreen.filterFromAmount')}
        />
        <CustomTextInput
          {...filter.text('toAmount')}
          {...amountField}
          placeholder={i18n('accountInfoScreen.filterToAmount')}
        />
      </View>
      <CustomTextInput
        {...filter.text('description')}
        placeholder={i18n('accountInfoScreen.filterDescription')}
      />
      <CustomTextInput
        {...filter.text('payId')}
        number
        placeholder={i18n('accountInfoScreen.filterReferenceNumber')}
      />
    </FilterFormScreen>
  );
};

const styles = StyleSheet.create({
  heading: {...Typography.text, marginTop: Spacing.groups},
  choices: {flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.cards},
  amounts: {flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.cards},
  share: {flex: 1},
});
