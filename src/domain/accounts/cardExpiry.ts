import configuration from 'build/configuration';
import type {ServerDate} from '../../server/values';
import {toGregorianDate, toJalaliDate} from '../../util/dateFormats';
import {resolveBankDay} from '../../util/dates';
import {localizeNumbers} from '../../util/digits';

/** Two digits each, as they are printed on a card; requests carry them like this. */
export interface CardExpiry {
  year: string;
  month: string;
}

/** The calendar in which expiry dates are printed on cards. It doesn't depend on the customer's settings. */
const printedCalendar = (): string => {
  const {DEFAULT_CALENDAR, CARD_EXPIRY_CALENDAR = DEFAULT_CALENDAR}: Record<string, string> = configuration;
  return CARD_EXPIRY_CALENDAR ?? '';
};

const isPrintedInJalali = (): boolean => printedCalendar().toLowerCase() === 'jalali';

/** Year and month are empty if the date is missing. */
export const toCardExpiry = (value: ServerDate | null | undefined): CardExpiry => {
  const date = resolveBankDay(value);
  const format = isPrintedInJalali() ? toJalaliDate : toGregorianDate;
  return {year: format(date, 'YY'), month: format(date, 'MM')};
};

/** As it is printed on the card and typed into forms, such as "05/12" for the twelfth month of 1405. */
export const writeExpiry = (year?: string, month?: string): string =>
  year && month ? localizeNumbers(`${year}/${month}`) : '';
