import type {Faults} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import type {StatementRequest} from '../../server/services/statements';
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
  /** How the period was chosen. Only chosen days have dates here: "today" is another day tomorrow. */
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

/** The chosen days. If only one is given, the period is as long as the bank allows; without a limit it stays open. */
const chosenPeriod = (
  {fromDay, toDay}: Pick<TypedFilter, 'fromDay' | 'toDay'>,
  longest?: number,
): Partial<Period> => {
  const from = dayAt(fromDay);
  const to = dayAt(toDay);
  if (longest && from && !to) return wholeDays(from, daysFrom(from, longest));
  if (longest && to && !from) return wholeDays(daysFrom(to, -longest), to);
  return {fromDate: from && startOfDay(from).getTime(), toDate: to && endOfDay(to).getTime()};
};

/** Before every entry of a statement. */
const BEGINNING = new Date(1970, 0, 2).getTime();

/** The present dates of a period that moves on with the time. */
const presentPeriod = (
  {dateFlag, fromDate = BEGINNING, toDate}: StatementFilter,
  now: Date,
): Period | undefined => {
  switch (dateFlag) {
    case PERIODS.TODAY:
      return wholeDays(now, now);
    case PERIODS.LAST_WEEK:
      return lastDays(7, now);
    case PERIODS.LAST_MONTH:
      return lastDays(30, now);
    case PERIODS.CHOSEN:
      return {fromDate, toDate: toDate ?? endOfDay(now).getTime()};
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

/** The errors of the filter, by field. */
export const findFaults = (typed: TypedFilter, longest?: number): Faults<TypedFilter> => {
  const {fromAmount, toAmount, fromDay, toDay} = typed;
  if (fromAmount && toAmount && Number(plainAmount(fromAmount)) > Number(plainAmount(toAmount)))
    return {toAmount: i18n('transferReport.amountRangeError')};
  if (typed.period !== PERIODS.CHOSEN || !(fromDay || toDay)) return {};

  const period = presentPeriod({dateFlag: PERIODS.CHOSEN, ...chosenPeriod(typed, longest)}, bankNow());
  if (!period || period.toDate < period.fromDate) return {toDay: i18n('exceptions.dateValidation')};
  // `toDate` is the end of its day, so the difference counts one day too many.
  const days = Math.round((period.toDate - period.fromDate) / DAY) - 1;
  if (!longest || days <= longest) return {};
  return {toDay: replaceNamedPlaceholders(i18n('exceptions.dateRangeValidation'), {DATE_RANGE: longest})};
};

/** The filter that a list keeps; empty fields are undefined. */
export const toFilter = (typed: TypedFilter, longest?: number): StatementFilter => {
  const {order, fromAmount, toAmount, description, payId} = typed;
  const isChosen = typed.period === PERIODS.CHOSEN;
  const {fromDate, toDate}: Partial<Period> = isChosen ? chosenPeriod(typed, longest) : {};
  return {
    order: order as StatementFilter['order'],
    fromAmount: sentAmount(fromAmount),
    toAmount: sentAmount(toAmount),
    description,
    payId: payId && withoutUnseen(payId),
    fromDate,
    toDate,
    dateFlag: isChosen && !fromDate && !toDate ? undefined : typed.period || undefined,
  };
};
