import {textOfCode} from '../../i18n/i18n';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {errorRecordOf, ServiceError} from '../../server/ServiceError';
import {getSigningMessage, SigningFailure} from '../signing/SigningFailure';
import type {TransferType} from './types';

const FROM_DEPOSIT_TO_IBAN = {
  illegal_deposit_state_error: 'illegal_deposit_state_error.source',
  rtgs_policy_violated_error: 'policy_violated_error',
};

/**
 * The key of the text to show for an error key of the bank, where that key alone isn't clear. With ".source" or
 * ".destination" the text is about that account; to other keys the bank's reason is added.
 */
const MEANINGS: Partial<Record<TransferType, Readonly<Record<string, string>>>> = {
  cardToCard: {
    invalid_card_error: 'cardToCardTransfer.invalid_card_error',
    authentication_error: 'cardToCardTransfer.authentication_error',
    illegal_deposit_state_error: 'illegal_deposit_state_error.source',
  },
  cardToDeposit: {illegal_deposit_state_error: 'illegal_deposit_state_error.destination'},
  cardToIban: {illegal_deposit_state_error: 'illegal_deposit_state_error.source'},
  depositToCard: {
    illegal_deposit_state_error: 'illegal_deposit_state_error.source',
    card_pan_error: 'card_pan_error.destination',
    deposit_number_error: 'deposit_number_error.source',
    issuer_error: 'issuer_error.destination',
  },
  depositToIbanAch: FROM_DEPOSIT_TO_IBAN,
  depositToIbanRtgs: FROM_DEPOSIT_TO_IBAN,
  depositToIbanPol: FROM_DEPOSIT_TO_IBAN,
};

/**
 * The same for the preview of a transfer to a card. The card in these errors is the one that belongs to the deposit.
 */
const PREVIEW_MEANINGS: Readonly<Record<string, string>> = {
  invalid_card_status_error: 'invalid_card_of_deposit_status_error',
  deposit_number_error: 'source_deposit_number_error',
};

const SECTION = 'transfer.exceptions';

const textFor = (error: unknown, meaning: string | undefined): string => {
  const general = ExceptionMessageResolver.getMessage(error, SECTION);
  const isUnknown = error instanceof ServiceError && error.isOutcomeUnknown;
  if (meaning === undefined || isUnknown) return general;
  const {reason} = errorRecordOf(error);
  return textOfCode(SECTION, `${meaning}.${reason}`, textOfCode(SECTION, meaning, general));
};

/** Why a transfer failed, in the customer's words. */
export const getTransferMessage = (error: unknown, type: TransferType): string =>
  error instanceof SigningFailure
    ? getSigningMessage(error)
    : textFor(error, MEANINGS[type]?.[errorRecordOf(error).key]);

/** Why a transfer can't be made. */
export const getPreviewMessage = (error: unknown, type: TransferType): string =>
  textFor(error, type === 'depositToCard' ? PREVIEW_MEANINGS[errorRecordOf(error).key] : undefined);
