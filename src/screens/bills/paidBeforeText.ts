import {i18n} from '../../i18n/i18n';
import type {SeenIn} from '../../i18n/keys';

/**
 * For what the bank refuses because it was paid before: by somebody, or by an attempt of this customer whose outcome is
 * unknown. `earlier` is the list that shows that attempt.
 */
export const paidBeforeText = (earlier?: SeenIn): string =>
  earlier === undefined
    ? i18n('thirdPartyPayments.billAlreadyPaid')
    : `${i18n('thirdPartyPayments.paidByLastAttempt')} ${i18n(`exceptions.seenIn.${earlier}`)}`;
