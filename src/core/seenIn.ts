import {textOfCode} from '../i18n/i18n';
import type {SeenIn} from '../i18n/keys';
import {outcomeOf, type FailureTexts} from './tellOutcome';

/** Refusals after which, too, the customer has to look at what was done before. */
const DONE_BEFORE: readonly (string | undefined)[] = [
  'perhapsPaid',
  'DuplicateTransactionException',
  'Improper_transaction_state_error',
];

/**
 * `texts`, and for whatever may have been done also the list that shows it: an ACH transfer that waits for its cycle is
 * in no statement, and whoever misses it there pays twice. Not for sections that say themselves where to look.
 */
export const seenIn =
  (list: SeenIn, texts?: FailureTexts) =>
  (error: unknown): string => {
    const {key, message, isUnknown} = outcomeOf(error, texts);
    return isUnknown || DONE_BEFORE.includes(key)
      ? `${message} ${textOfCode('exceptions.seenIn', list)}`
      : message;
  };
