import {changeWithResult, readByPost} from '../operation';
import {wholeAmount} from '../exactAmount';
import type {Amount, ServerDate} from '../values';

type PersonalityType = 'ACTUAL' | 'LEGAL' | 'SPECIAL';

export interface ChequeReceiver {
  personalityType: PersonalityType;
  name: string;
  /** The national code of an Iranian receiver. */
  nationalId?: string;
  /** The identification number of a foreign receiver. */
  pervasiveId?: string;
}

/** The agent who signs for a legal customer. */
export interface ChequeSigner {
  /** The agent's national code. */
  signerId: string;
}

export type DigitalChequeStatus =
  | 'ISSUED'
  | 'CASHED'
  | 'CANCELED'
  | 'RETURNED'
  | 'PART_RETURNED'
  | 'WAITING_FOR_SIGNATURE'
  | 'ISSUING_IS_WAITED'
  | 'TRANSFERING_IS_WAITED';

interface ListedChequeReceiver extends ChequeReceiver, Partial<ChequeSigner> {
  acceptanceStatus?: 'NO_ACTION' | 'REJECTED' | 'ACCEPTED' | 'IN_PROGRESS';
  lastActionDate?: ServerDate;
}

/** A cheque that the whole country knows by its 16 digits. */
export interface DigitalCheque {
  sayadId: string;
  chequeStatus?: DigitalChequeStatus;
  amount: Amount;
  currency: string;
  dueDate: ServerDate;
  /** Without "IR". */
  sourceIban?: string;
  serialNumber?: string;
  seriesNumber?: string;
  description?: string;
  reason?: string;
  reasonCode?: string;
  receivers?: ListedChequeReceiver[];
  /** What the customer may do with a cheque that is being transferred; with any other value, transfer it. */
  allowedTransferActionType?: 'NO_ACTION' | 'TRANSFER_OR_REJECT' | (string & {});
  /** What its holder may do; with any other value, nothing. */
  allowedAcceptActionType?: 'ACCEPT_OR_REJECT' | (string & {});
}

export type ChequeInquiryType = 'inquiryChequeByHolder' | 'inquiryChequeByIssuer' | 'inquiryChequeTransfer';

export const getChequeInquiry = readByPost<
  {inquiryType: ChequeInquiryType; sayadId: string},
  {data: DigitalCheque}
>(({inquiryType}) => `digitalCheque/${inquiryType}`, ['sayadId']);

/** What became of the cheque, when the bank says so. */
export interface ChequeTransferResult {
  chequeTransferResult?:
    'COMPLETED' | 'REGISTERED_AND_WAITING' | 'CONFIRMED_AND_WAITING' | 'CONFIRMED_BY_ALL' | 'CANCELED';
}

/** The bank may answer an accepted request without a body. */
const MAY_BE_EMPTY = {mayBeEmpty: true};

interface IssuedCheque {
  sayadId: string;
  amount: Amount;
  /** A Gregorian "YYYY-MM-DD". */
  dueDate: string;
  sourceIban?: string;
  receivers: ChequeReceiver[];
  description: string;
  reasonCode: string;
  serialNumber?: string;
  seriesNumber?: string;
}

export const issueChequeRequest = changeWithResult<IssuedCheque, ChequeTransferResult>(
  'digitalCheque/issueCheque',
  cheque => ({
    sayadId: cheque.sayadId,
    amount: wholeAmount(cheque.amount),
    // A date without a time is midnight UTC.
    dueDate: cheque.dueDate ? new Date(cheque.dueDate).toISOString() : undefined,
    destinationIban: cheque.sourceIban,
    receivers: cheque.receivers,
    description: cheque.description,
    reasonCode: cheque.reasonCode,
    serialNumber: cheque.serialNumber,
    seriesNumber: cheque.seriesNumber,
  }),
  MAY_BE_EMPTY,
);

interface ChequeDecision {
  accept: boolean;
  description?: string;
  acceptorAgentNationalCode?: string;
  sayadId: string;
}

export const approveOrDenyCheque = changeWithResult<ChequeDecision, ChequeTransferResult>(
  'digitalCheque/acceptOrRejectCheque',
  ['accept', 'description', 'acceptorAgentNationalCode', 'sayadId'],
  MAY_BE_EMPTY,
);

interface RejectedTransfer {
  description?: string;
  sayadId: string;
  destinationIban?: string;
  signers?: ChequeSigner[];
}

interface TransferredCheque extends RejectedTransfer {
  reasonCode: string;
  receivers: ChequeReceiver[];
}

const toSignerIds = (signers: ChequeSigner[] = []) =>
  signers.length > 0 ? signers.map(({signerId}) => signerId) : undefined;

/** Passes a cheque on to new receivers. */
export const transferChequeRequest = changeWithResult<TransferredCheque, ChequeTransferResult>(
  'digitalCheque/transferCheque',
  ({description, reasonCode, sayadId, destinationIban, receivers, signers}) => ({
    description,
    reasonCode,
    sayadId,
    destinationIban,
    receivers,
    signers: toSignerIds(signers),
  }),
  MAY_BE_EMPTY,
);

export const rejectCheque = changeWithResult<RejectedTransfer, ChequeTransferResult>(
  'digitalCheque/rejectChequeTransfer',
  ({description, sayadId, destinationIban, signers}) => ({
    description,
    sayadId,
    destinationIban,
    signers: toSignerIds(signers),
  }),
  MAY_BE_EMPTY,
);

export interface ReceiverInquiry {
  name?: string;
  inquiryResult:
    'INQUIRY_SUCCESS' | 'SYSTEM_ERROR' | 'INVALID_RECEIVER' | 'EXCEEDED_ALLOWED_NUMBER_OF_RECEIVERS';
}

export const inquiryChequeReceiverName = readByPost<
  Omit<ChequeReceiver, 'name'> & {sayadId: string},
  ReceiverInquiry
>('digitalCheque/inquiryChequeReceiversName', ['sayadId', 'nationalId', 'pervasiveId', 'personalityType']);
