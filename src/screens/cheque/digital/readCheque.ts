import type {ChequeReceiver, ChequeSigner, DigitalCheque} from '../../../server/services/digitalCheques';
import type {ServerDate} from '../../../server/values';
import {asSent, code, listOf, record, text} from '../../../util/readers';

/** Somebody on a cheque: a receiver, or an agent of one. */
export type Person = Partial<ChequeReceiver & ChequeSigner> & {
  acceptanceStatus?: string;
  lastActionDate?: ServerDate;
};

/** As much of a cheque as is known. */
export type ShownCheque = Partial<Omit<DigitalCheque, 'receivers'>> & {receivers?: Person[]};

const readPerson = record<Person>(
  {},
  {
    personalityType: code(),
    name: text,
    nationalId: text,
    pervasiveId: text,
    signerId: text,
    acceptanceStatus: text,
    lastActionDate: asSent(text),
  },
);

export const readCheque = record<ShownCheque>(
  {},
  {
    sayadId: text,
    chequeStatus: code(),
    amount: asSent(text),
    currency: text,
    dueDate: asSent(text),
    sourceIban: text,
    serialNumber: text,
    seriesNumber: text,
    description: text,
    reason: text,
    reasonCode: text,
    receivers: listOf(readPerson),
    allowedTransferActionType: text,
    allowedAcceptActionType: text,
  },
);
