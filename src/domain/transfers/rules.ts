import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {deposits, ownCards} from '../accounts/CachedList';
import type {TransactionType} from '../payment/PaymentOptions';
import {TRANSFERS, type AnyTransferType, type DestinationKind, type SourceKind} from './types';

/**
 * True if the money goes to the customer's own account: the bank may demand less then. Always true from a card, where
 * the bank makes no difference.
 */
export const isToOwnTransfer = (
  source: SourceKind,
  destinationType: DestinationKind,
  destination: string,
): boolean => {
  if (source !== 'DEPOSIT') return true;
  if (destinationType === 'CARD') return ownCards.state.data.some(({pan}) => pan === destination);
  const field = destinationType === 'DEPOSIT' ? 'depositNumber' : 'ibanNumber';
  return deposits.state.data.some(deposit => deposit[field] === destination);
};

export const shouldRenderSourceComment = (type: AnyTransferType): boolean =>
  !(type in TRANSFERS) || TRANSFERS[type as keyof typeof TRANSFERS].sourceType === 'DEPOSIT';

export const shouldRenderDestinationComment = (type: AnyTransferType): boolean =>
  type === 'depositToDeposit' || type === 'depositToCard';

/** The customer chooses one of the bank's reasons. */
export const isDepositToIbanReasonConfigEnable = (type?: AnyTransferType | TransactionType): boolean => {
  if (type === 'depositToIbanAch') return Boolean(GlobalStore.get(KEYS.SHOW_ACH_REASONS));
  if (type === 'depositToIbanRtgs') return Boolean(GlobalStore.get(KEYS.SHOW_RTGS_REASONS));
  return type === 'depositToIbanPol';
};

/** The customer types a reason. */
export const isNormalTransferReasonConfigEnable = (type?: AnyTransferType | TransactionType): boolean =>
  type === 'depositToDeposit' &&
  Boolean(GlobalStore.get(KEYS.SHOW_NORMAL_TRANSFER_REASON)) &&
  GlobalStore.get(KEYS.REASON_TYPE) === 'text';

/** The bank's name for the kind of destination in a request for a one-time password. */
export const getProcessDetailByDestinationType = (destination: DestinationKind) =>
  (({CARD: 'PAN', IBAN: 'IBAN', DEPOSIT: 'DEPOSIT_NUMBER'}) as const)[destination];

/** The bank's id of a saved transfer. */
export const generateUniqueTransactionId = (
  source: string,
  destination: string,
  amount: string | number,
): string => `${source}${destination}${amount}`;
