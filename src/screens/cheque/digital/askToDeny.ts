/*
 * Words the question that comes before a denial and leaves the asking to `askBefore`. The cheque's
 * details serve both as the question and as part of its name, while the caller's `denial` brings
 * the action and what follows it.
 */
import {askBefore, type AskedBefore} from '../../../components/overlays/askBefore';
import {i18n} from '../../../i18n/i18n';
import type {ServerAnswer, Unread} from '../../../server/ServerAnswer';
import type {ChequeTransferResult} from '../../../server/services/digitalCheques';
import {formatAmountWithCurrency} from '../../../util/amounts';
import type {NumberedCheque} from './readCheque';

type Denial = Pick<
  AskedBefore<ServerAnswer<Unread<ChequeTransferResult>>>,
  'act' | 'texts' | 'done' | 'unanswered' | 'until'
>;

/** Asks before a received cheque is denied: only whoever has issued it could give it once more. */
export const askToDeny = ({sayadId, amount, currency}: NumberedCheque, denial: Denial): void => {
  // Without an amount the second entry is falsy and `filter` drops it, so the number stands alone
  // with no empty line after it.
  const cheque = [
    `${i18n('payCheque.chequeNumber')}: ${sayadId}`,
    amount && `${i18n('payCheque.chequeAmount')}: ${formatAmountWithCurrency(amount, currency)}`,
  ]
    .filter(Boolean)
    .join('\n');
  askBefore({
    question: cheque,
    explanation: i18n('payCheque.screens.approveOrDeny.denyQuestion'),
    name: `${i18n('payCheque.screens.approveOrDeny.denyCheque')}\n${cheque}`,
    about: sayadId,
    ...denial,
  });
};
