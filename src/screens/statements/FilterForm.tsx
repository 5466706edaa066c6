import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {FormScreen} from '../../components/forms/FormScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {CustomDatePicker} from '../../components/pickers/CustomDatePicker';
import {useForm} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {DATE_PICKER} from '../../store/constants/inputs';
import {GlobalStore} from '../../store/GlobalStore';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {Currencies} from '../../util/Currencies';
import {
  findFaults,
  PERIODS,
  toFilter,
  toTyped,
  type StatementFilter,
  type TypedFilter,
} from './statementFilter';
import {SuggestButton} from './SuggestButton';

const ORDERS = [
  ['DESC', 'accountInfoScreen.filterDescending', Icons.descending],
  ['ASC', 'accountInfoScreen.filterAscending', Icons.ascending],
] as const;

const SUGGESTED_PERIODS = [
  [PERIODS.TODAY, 'accountInfoScreen.filterToday'],
  [PERIODS.LAST_WEEK, 'accountInfoScreen.filterThisWeek'],
  [PERIODS.LAST_MONTH, 'accountInfoScreen.filterThisMonth'],
] as const;

const LONGEST_AMOUNT = 19;

const dayOf = (date?: number): string | undefined => (date === undefined ? undefined : String(date));

const monthAgo = (): Date => {
  const date = new Date();
  date.setMonth(date.getMonth() - 1);
  return date;
};

const Heading = ({children}: {children: string}) => (
  <CustomText role="heading" fontWeight="bold" style={styles.heading}>
    {children}
  </CustomText>
);

interface FilterFormProps {
  /** The one in use. */
  filter: StatementFilter;
  currency: string;
  onSearch: (filter: StatementFilter) => void;
}

export const FilterForm = ({filter, currency, onSearch}: FilterFormProps) => {
  const from = useRef<CustomDatePicker>(null);
  const to = useRef<CustomDatePicker>(null);
  /** The customer can empty a date field without a word of it: its day is read when it is needed. */
  const withDays = (typed: TypedFilter): TypedFilter => ({
    ...typed,
    fromDay: from.current?.getValue().value ?? '',
    toDay: to.current?.getValue().value ?? '',
  });
  const clearDays = () => [from, to].forEach(({current}) => current?.clear());
  const longest = GlobalStore.get(KEYS.MAX_BILL_STATEMENT_PERIOD_DAYS) ?? undefined;
  const form = useForm({
    first: toTyped(filter),
    check: typed => findFaults(withDays(typed), longest),
    done: typed => onSearch(toFilter(withDays(typed), longest)),
  });
  const {order, period} = form.state.values;
  const choosePeriod = (chosen: TypedFilter['period']) => {
    form.set('period', chosen === period ? PERIODS.NONE : chosen);
    clearDays();
  };
  const reset = () => {
    form.change({values: toTyped({}), faults: {}});
    clearDays();
  };
  const chosen = filter.dateFlag === PERIODS.CHOSEN ? filter : {};
  const dateField = {
    fromYear: GlobalStore.get(DATE_PICKER.FROM_YEAR),
    yearsCount: GlobalStore.get(DATE_PICKER.YEARS_COUNT),
    onChangeText: () => form.set('period', PERIODS.CHOSEN),
  };
  const amountField = {
    type: 'amount',
    keyboardType: 'numeric',
    maxLength: LONGEST_AMOUNT,
    fractionDigit: Currencies[currency] ?? 0,
    backgroundStyles: styles.share,
  } as const;
  return (
    <FormScreen
      form={form}
      button={i18n('general.search')}
      other={{title: i18n('accountInfoScreen.filterModalResetForm'), onPress: reset}}
    >
      <Heading>{i18n('accountInfoScreen.filterSorting')}</Heading>
      <View style={styles.choices}>
        {ORDERS.map(([value, text, icon]) => (
          <SuggestButton
            key={value}
            icon={icon}
            text={i18n(text)}
            isChosen={order === value}
            onPress={() => form.set('order', order === value ? '' : value)}
          />
        ))}
      </View>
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
      <CustomDatePicker
        {...dateField}
        ref={from}
        value={dayOf(chosen.fromDate)}
        currentDate={monthAgo()}
        placeholder={i18n('bpms.fromCalendar')}
      />
      <CustomDatePicker
        {...dateField}
        ref={to}
        value={dayOf(chosen.toDate)}
        placeholder={i18n('bpms.toCalendar')}
      />
      <Heading>{i18n('accountInfoScreen.filterOthers')}</Heading>
      <View style={styles.amounts}>
        <CustomTextInput
          {...form.field('fromAmount')}
          {...amountField}
          placeholder={i18n('accountInfoScreen.filterFromAmount')}
        />
        <CustomTextInput
          {...form.field('toAmount')}
          {...amountField}
          placeholder={i18n('accountInfoScreen.filterToAmount')}
        />
      </View>
      <CustomTextInput
        {...form.field('description')}
        placeholder={i18n('accountInfoScreen.filterDescription')}
      />
      <CustomTextInput
        {...form.field('payId')}
        number
        placeholder={i18n('accountInfoScreen.filterReferenceNumber')}
      />
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  heading: {...Typography.text, marginTop: Spacing.cards},
  choices: {flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.cards},
  amounts: {flexDirection: 'row', gap: Spacing.cards},
  share: {flex: 1},
});
