import {sendChange} from '../../server/changesUnderWay';
import {requireAnswer, requireResult} from '../../server/errors';
import type {Operation} from '../../server/operation';
import {Services} from '../../server/Services';
import type {TransferReason} from '../../server/services/transferInformation';
import type {TransferPreview, TransferPreviewRequest} from '../../server/services/transferPreviews';
import type {TransferRequestData, TransferResult} from '../../server/services/transfers';
import {toCardSecrets} from '../payment/cardPayment';
import type {PaymentInfo} from '../payment/PaymentInfo';
import {PkcsUtils} from '../signing/PkcsUtils';
import {heedRefusal} from '../signing/refusals';
import {readPreview, readReasons, readResult} from './readTransfer';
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

const createTransferRequestData = ({
  paymentInfo,
  transferType,
  source,
  destination,
  destinationOwnerFullName: fullName,
  destinationOwnerFirstName: firstName,
  destinationOwnerLastName: lastName,
}: TransferRequest): TransferRequestData => {
  const {amount = '', twoPhaseReferenceCode, constraints} = paymentInfo;
  const common = {amount, payId: paymentInfo.payId || undefined, constraints};
  if (paymentInfo.paymentSource === 'CARD') {
    const {expirationDate = null, ...card} = toCardSecrets(paymentInfo);
    const fromCard = {...common, ...card, expirationDate, twoPhaseReferenceCode};
    if (transferType === 'cardToCard')
      return {...fromCard, amount: String(amount), destinationPan: destination};
    if (transferType === 'cardToDeposit') return {...fromCard, destinationDepositNumber: destination};
    return {...fromCard, destinationIbanNumber: destination};
  }
  const {sourceComment, destinationComment, reason} = paymentInfo;
  const fromDeposit = {...common, depositNumber: source, sourceComment};
  if (transferType === 'depositToDeposit')
    return {...fromDeposit, destinationDepositNumber: destination, destinationComment, reason};
  if (transferType === 'depositToCard')
    return {...fromDeposit, destinationPan: destination, destinationComment, twoPhaseReferenceCode};
  const toIban = {...fromDeposit, amount: String(amount), destinationIbanNumber: destination, reason};
  return transferType === 'depositToIbanRtgs' ? {...toIban, firstName, lastName} : {...toIban, fullName};
};

/** Asks the bank whether the transfer can be made, what it costs, and what it demands. */
const loadTransferPreview = async (request: TransferPreviewRequest): Promise<PreviewedTransfer> => {
  const previewed = requireAnswer(readPreview((await Services.getTransferPreview(request)).data));
  if (!isDepositToIbanReasonConfigEnable(request.transferType)) return previewed;
  const {data} = await Services.transferReasons(request);
  return {...previewed, reasons: requireAnswer(readReasons(data.reasons))};
};

/**
 * The result of a transfer. `date` is the time by the bank's clock, in milliseconds since 1970, because the phone's
 * clock may be wrong.
 */
export type MadeTransfer = NonNullable<ReturnType<typeof readResult>> & {date?: number};

const doTransfer = async (request: TransferRequest): Promise<MadeTransfer> => {
  // The type of the request always fits: both depend on `transferType`.
  const send = Services[`${request.transferType}Transfer`] as Operation<TransferRequestData, TransferResult>;
  const {data, headers} = await send(createTransferRequestData(request));
  return {...requireResult(readResult(data)), date: Date.parse(String(headers.date)) || undefined};
};

/**
 * The signed data and the sent data must be the same. `sendChange` also covers the signing, so that the customer can't
 * leave between the two steps and miss the outcome.
 */
const doTransferWithDigitalSignature = (request: TransferRequest): Promise<MadeTransfer> =>
  sendChange(async () => {
    const {paymentInfo, transferType} = request;
    const serviceName = TRANSFERS[transferType].signedAs;
    const digitalSignature = await PkcsUtils.doActionWithDigitalSignature({
      requestBody: {serviceName, serviceInfo: createTransferRequestData(request)},
      useDeviceCredential: true,
    });
    const constraints = {...paymentInfo.constraints, digitalSignature};
    return heedRefusal(doTransfer({...request, paymentInfo: {...paymentInfo, constraints}}));
  });

/** Previews and transfers at the bank. */
export const TransferUtils = {
  createTransferRequestData,
  loadTransferPreview,
  doTransfer,
  doTransferWithDigitalSignature,
  removeFavouriteTransfer: Services.removeFavouriteTransfer,
};
