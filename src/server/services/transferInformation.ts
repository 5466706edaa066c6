import type {TRANSFER} from '../../store/constants/transfer';
import {readByGet, readByPost, type Operation} from '../operation';
import type {Amount} from '../values';
import type {TransferType} from './transferPreviews';

/** Why money is transferred: one of the bank's reasons, or what the customer typed. */
export interface TransferReason {
  code?: string;
  description: string;
}

interface TransferReasons {
  reasons: TransferReason[];
}

const achReasons = readByGet<void, TransferReasons>('transfers/depositToIban/ach/reasons');
const rtgsReasons = readByGet<void, TransferReasons>('transfers/depositToIban/rtgs/reasons');

/** Instant transfers have the reasons of ACH transfers. */
export const transferReasons: Operation<{transferType?: TransferType}, TransferReasons> = ({transferType}) =>
  transferType === 'depositToIbanAch' || transferType === 'depositToIbanPol' ? achReasons() : rtgsReasons();

export type TransferServiceName =
  (typeof TRANSFER.INFOS_SERVICE_NAME)[keyof typeof TRANSFER.INFOS_SERVICE_NAME];

/** Whether a transfer costs a commission. */
export const commissionResult = readByGet<{serviceName: TransferServiceName}, {result: boolean}>(
  'transfers/commissionResult',
  ['serviceName'],
);

interface TransferLimits {
  maxDailyAmount?: Amount;
  maxMonthlyAmount?: Amount;
  maxTransferAmount?: Amount;
}

/** The limits of one kind of transfer. */
export interface TransferInformation {
  currency?: string;
  minTransferAmount?: Amount;
  /** The least amount for which the customer must sign. */
  minSignatureAmount?: Amount;
  toOwn?: TransferLimits;
  toOther?: TransferLimits;
}

export const transferInformation = readByPost<
  {serviceNames: TransferServiceName[]},
  Partial<Record<TransferServiceName, TransferInformation>>
>('transfers/information', ['serviceNames']);
