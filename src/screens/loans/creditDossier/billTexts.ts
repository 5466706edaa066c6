import {i18n} from '../../../i18n/i18n';
import type {CreditBillRecord} from '../../../server/services/creditBills';
import {dayOf} from '../../../util/dateFormats';
import {replaceNamedPlaceholders} from '../../../util/placeholders';

/** The first and the last day of the cycle, as texts. */
export const cycleOf = ({startCycleDate, endCycleDate}: CreditBillRecord): [from: string, to: string] => [
  replaceNamedPlaceholders(i18n('creditDossier.fromDate'), {fromDate: dayOf(startCycleDate)}),
  replaceNamedPlaceholders(i18n('creditDossier.toDate'), {toDate: dayOf(endCycleDate)}),
];
