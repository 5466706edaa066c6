import type {Faults} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import type {StatementRequest} from '../../server/services/statements';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {plainAmount, sentAmount, separateNumberWithCommas} from '../../util/amounts';
import {toGregorianDate} from '../../util/dateFormats';
import {DAY, dayAt, endOfDay, startOfDay} from '../../util/dates';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {bankNow} from '../../server/bankClock';
import {withoutUnseen} from '../../util/texts';

/** The filter of a statement. Withdrawals and deposits are switched apart from it. */
export interface StatementFilter extends Pick<
  StatementRequest,
  'description' | 'fromAmount' | 'toAmount' | 'payId' | 'fromDate' | 'toDate' | 'order'
> {
  /** How the period was chosen. Only days that the customer has chosen have dates here. */
  dateFlag?: string;
}

export const PERIODS = {
  TODAY: 'today',
  LAST_WEEK: 'lastWeek',
  LAST_MONTH: 'lastMonth',
  CHOSEN: 'chosen',
} as const;

interface Period {
  fromDate: number;
  toDate: number;
}

const daysFrom = (date: Date, days: number): Date => {
  const other = new Date(date);
  other.setDate(other.getDate() + days);
  return other;
};

/** From this time of day so many days ago, until now. */
export const lastDays = (days: number, now = bankNow()): Period => ({
  fromDate: daysFrom(now, -days).getTime(),
  toDate: now.getTime(),
});

const wholeDays = (from: Date, to: Date): Period => ({
  fromDate: startOfDay(from).getTime(),
  toDate: endOfDay(to).getTime(),
});

/** The filter as its fields hold it. */
export type TypedFilter = Partial<
  Record<
    'order' | 'period' | 'fromDay' | 'toDay' | 'fromAmount' | 'toAmount' | 'description' | 'payId',
    string
  >
>;

/** The customer's day, as a date field holds it: given the moment itself, it would show the day at the bank. */
const dayTextOf = (moment: number | undefined): string | undefined =>
  moment === undefined ? undefined : toGregorianDate(new Date(moment), 'YYYY-MM-DD');

/** The filter as its fields show it. The date fields are filled only if the customer has chosen days. */
export const toTyped = ({dateFlag, fromDate, toDate, ...typed}: StatementFilter): TypedFilter => ({
  ...typed,
  fromAmount: typed.fromAmount && separateNumberWithCommas(typed.fromAmount),
  toAmount: typed.toAmount && separateNumberWithCommas(typed.toAmount),
  period: dateFlag,
  ...(dateFlag === PERIODS.CHOSEN && {fromDay: dayTextOf(fromDate), toDay: dayTextOf(toDate)}),
});

/** The longest period that the bank lists at once, in days; 0 if it sets no limit. */
export const longestPeriod = (): number => GlobalStore.get(KEYS.MAX_BILL_STATEMENT_PERIOD_DAYS) ?? 0;

/** Before every entry of a statement. */
const BEGINNING = new Date(1970, 0, 2);

/**
 * If only one day was chosen, the period is as long as the bank allows; without a limit it begins with the first entry,
 * or ends today.
 */
const chosenPeriod = ({fromDate, toDate}: StatementFilter, now: Date): Period => {
  const longest = longestPeriod();
  const from = fromDate ? new Date(fromDate) : undefined;
  const to = toDate ? new Date(toDate) : undefined;
  return wholeDays(
    from ?? (longest && to ? daysFrom(to, -longest) : BEGINNING),
    to ?? (longest && from ? daysFrom(from, longest) : now),
  );
};

/** The dates of a period at the time of a request. */
const presentPeriod = (filter: StatementFilter, now: Date): Period | undefined => {
  switch (filter.dateFlag) {
    case PERIODS.TODAY:
      return wholeDays(now, now);
    case PERIODS.LAST_WEEK:
      return lastDays(7, now);
    case PERIODS.LAST_MONTH:
      return lastDays(30, now);
    case PERIODS.CHOSEN:
      return chosenPeriod(filter, now);
    default:
      return undefined;
  }
};

/** Call for each request: whoever waits for money, and asks again, wants the list up to now. */
export const withPresentPeriod = <Filter extends StatementFilter>(
  filter: Filter,
  now = bankNow(),
): Filter => ({
  ...filter,
  ...presentPeriod(filter, now),
});

/** The filter that a list keeps; empty fields are undefined. */
export const toFilter = (typed: TypedFilter): StatementFilter => {
  const {order, period, fromAmount, toAmount, description, payId} = typed;
  const isChosen = period === PERIODS.CHOSEN;
  const from = isChosen ? dayAt(typed.fromDay) : undefined;
  const to = isChosen ? dayAt(typed.toDay) : undefined;
  return {
    order: order as StatementFilter['order'],
    fromAmount: sentAmount(fromAmount),
    toAmount: sentAmount(toAmount),
    description,
    payId: payId && withoutUnseen(payId),
    fromDate: from && startOfDay(from).getTime(),
    toDate: to && endOfDay(to).getTime(),
    dateFlag: isChosen && !from && !to ? undefined : period || undefined,
  };
};

/** The errors of the filter, by field. */
export const findFaults = (typed: TypedFilter): Faults<TypedFilter> => {
  const {fromAmount, toAmount} = typed;
  if (fromAmount && toAmount && Number(plainAmount(fromAmount)) > Number(plainAmount(toAmount)))
    return {toAmount: i18n('transferReport.amountRangeError')};
  const filter = toFilter(typed);
  if (filter.dateFlag !== PERIODS.CHOSEN) return {};

  const period = chosenPeriod(filter, bankNow());
  if (period.toDate < period.fromDate) return {toDay: i18n('exceptions.dateValidation')};
  const longest = longestPeriod();
  // `toDate` is the end of its day, so the difference counts one day too many.
  const days = Math.round((period.toDate - period.fromDate) / DAY) - 1;
  if (!longest || days <= longest) return {};
  return {toDay: replaceNamedPlaceholders(i18n('exceptions.dateRangeValidation'), {DATE_RANGE: longest})};
};
