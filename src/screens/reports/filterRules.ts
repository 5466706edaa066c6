import {missingFault} from '../../components/forms/fieldFaults';
import {i18n} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {DAY, dayAt} from '../../util/dates';
import {replaceNamedPlaceholders} from '../../util/placeholders';

export const missingDay = (day?: string): string | undefined =>
  missingFault(day, 'transferReport.registerDateRequired');

/** An error if the period is longer than the bank can search at once. */
export const tooLongFault = (from?: string, to?: string): string | undefined => {
  const longest = GlobalStore.get(KEYS.REPORTS_DATE_RANGE);
  if (!from || !to || !longest || Date.parse(to) - Date.parse(from) <= longest * DAY) return undefined;
  return replaceNamedPlaceholders(i18n('exceptions.dateRangeValidation'), {DATE_RANGE: longest});
};

/** The bank expects exactly this time as the end of a day, milliseconds included. */
export const dayEnd = (day?: string): Date | undefined => dayAt(day, '23:59:59.059');

/** The end of a day for the reports that expect whole seconds. */
export const lastSecond = (day?: string): Date | undefined => dayAt(day, '23:59:59');
