import {acting} from '../../server/acting';
import {unansweredError, unknownError} from '../../server/errors';
import {Services} from '../../server/Services';
import type {TransferReason} from '../../server/services/transferInformation';
import type {TransferPreview, TransferPreviewRequest} from '../../server/services/transferPreviews';
import {toTransferBody, type TransferRequestData} from '../../server/services/transfers';
import type {PaymentInfo} from '../payment/PaymentInfo';
import {PkcsUtils} from '../signing/PkcsUtils';
import {readPreview, readReasons, readResult} from './answers';
import {isDepositToIbanReasonConfigEnable} from './rules';
import {TRANSFERS, type TransferType} from './types';

/** A transfer that has been previewed and confirmed. */
export interface TransferRequest {
  paymentInfo: PaymentInfo;
  transferType: TransferType;
  /** A card or deposit number. */
  source: string;
  /** A card number, a deposit number or an IBAN. */
  destination: string;
  destinationOwnerFullName?: string;
  destinationOwnerFirstName?: string;
  destinationOwnerLastName?: string;
}

/** What the bank says of a transfer before it is made. */
export type PreviewedTransfer = TransferPreview & {reasons?: readonly TransferReason[]};

const DESTINATION_FIELDS = {
  CARD: 'destinationPan',
  DEPOSIT: 'destinationDepositNumber',
  IBAN: 'destinationIbanNumber',
} as const;

const createTransferRequestData = ({
  paymentInfo,
  transferType,
  source,
  destination,
  destinationOwnerFullName: fullName,
  destinationOwnerFirstName: firstName,
  destinationOwnerLastName: lastName,
}: TransferRequest): TransferRequestData => {
  const {amount = '', twoPhaseReferenceCode, payId, constraints} = paymentInfo;
  const common = {
    amount,
    twoPhaseReferenceCode,
    payId,
    constraints,
    [DESTINATION_FIELDS[TRANSFERS[transferType].destinationType]]: destination,
  };
  if (paymentInfo.paymentSource === 'CARD') {
    const {pan, pin, cvv2, expireYear, expireMonth} = paymentInfo;
    const expirationDate = expireYear && expireMonth ? `${expireYear}${expireMonth}` : null;
    return toTransferBody(transferType, {...common, pan, pin, cvv2, expirationDate});
  }
  const {sourceComment, destinationComment, reason} = paymentInfo;
  return toTransferBody(transferType, {
    ...common,
    depositNumber: source,
    sourceComment,
    destinationComment,
    reason,
    fullName,
    firstName,
    lastName,
  });
};

/** Asks the bank whether the transfer can be made, what it costs, and what it demands. */
const loadTransferPreview = async (request: TransferPreviewRequest): Promise<PreviewedTransfer> => {
  const {data: preview} = await Services.getTransferPreview(request);
  const previewed = readPreview(preview);
  if (!previewed) throw unknownError();
  if (!isDepositToIbanReasonConfigEnable(request.transferType)) return previewed;
  const {data} = await Services.transferReasons(request);
  return {...previewed, reasons: readReasons(data.reasons)};
};

/** With the time by the bank's clock, in milliseconds since 1970: that of the phone may be wrong. */
export type MadeTransfer = NonNullable<ReturnType<typeof readResult>> & {date?: number};

const doTransfer = (request: TransferRequest): Promise<MadeTransfer> =>
  acting(async () => {
    const send = Services[`${request.transferType}Transfer`];
    const {data, headers} = await send(createTransferRequestData(request));
    const result = readResult(data);
    if (!result) throw await unansweredError(undefined);
    return {...result, date: Date.parse(String(headers.date)) || undefined};
  });

/** The customer signs the very record that is sent then. Whoever left between the two would not see how it ends. */
const doTransferWithDigitalSignature = (request: TransferRequest): Promise<MadeTransfer> =>
  acting(async () => {
    const {paymentInfo, transferType} = request;
    const serviceName = TRANSFERS[transferType].signedAs;
    const digitalSignature = await PkcsUtils.doActionWithDigitalSignature({
      requestBody: {serviceName, serviceInfo: createTransferRequestData(request)},
      useDeviceCredential: true,
    });
    const constraints = {...paymentInfo.constraints, digitalSignature};
    return doTransfer({...request, paymentInfo: {...paymentInfo, constraints}});
  });

/** Transfers at the bank: before, and when they are made. */
export const TransferUtils = {
  createTransferRequestData,
  loadTransferPreview,
  doTransfer,
  doTransferWithDigitalSignature,
  removeFavouriteTransfer: Services.removeFavouriteTransfer,
};
