import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {deposits, ownCards} from '../accounts/CachedList';
import type {TransactionType} from '../payment/PaymentOptions';
import {TRANSFERS, type AnyTransferType, type DestinationKind, type SourceKind} from './types';

/**
 * Whether the money stays with the customer: then the bank may demand less. From a card it demands nothing more for
 * others.
 */
export const isToOwnTransfer = (
  source: SourceKind,
  destinationType: DestinationKind,
  destination: string,
): boolean => {
  if (source !== 'DEPOSIT') return true;
  if (destinationType === 'CARD') return ownCards.state.data.some(({pan, cif}) => cif && pan === destination);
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

/** How a destination is called where a one-time password is asked for it. */
export const getProcessDetailByDestinationType = (destination: DestinationKind) =>
  (({CARD: 'PAN', IBAN: 'IBAN', DEPOSIT: 'DEPOSIT_NUMBER'}) as const)[destination];

/** Under which the bank knows a transfer that is repeated. */
export const generateUniqueTransactionId = (
  source: string,
  destination: string,
  amount: string | number,
): string => `${source}${destination}${amount}`;
