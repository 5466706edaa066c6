import {i18n} from '../../../i18n/i18n';
import type {CreditBillRecord} from '../../../server/services/creditBills';
import type {ServerDate} from '../../../server/values';
import {DateUtils} from '../../../util/DateUtils';
import {replaceNamedPlaceholders} from '../../../util/placeholders';

export const dayOf = (date: ServerDate | undefined): string =>
  DateUtils.toLocaleDate(DateUtils.resolveDate(date), DateUtils.Formats.simpleDate2) || '-';

/** From the first to the last day of the cycle. */
export const cycleOf = ({startCycleDate, endCycleDate}: CreditBillRecord): string =>
  [
    replaceNamedPlaceholders(i18n('creditDossier.fromDate'), {fromDate: dayOf(startCycleDate)}),
    replaceNamedPlaceholders(i18n('creditDossier.toDate'), {toDate: dayOf(endCycleDate)}),
  ].join(' ');
