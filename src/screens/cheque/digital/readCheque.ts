import type {ChequeReceiver, ChequeSigner, DigitalCheque} from '../../../server/services/digitalCheques';
import type {ServerDate} from '../../../server/values';
import {asSent, code, listOf, moment, number, record, text, type Reader} from '../../../util/readers';

/** Somebody on a cheque: a receiver, or an agent of one. */
export type Person = Partial<ChequeReceiver & ChequeSigner> & {
  acceptanceStatus?: string;
  lastActionDate?: ServerDate;
};

/** As much of a cheque as is known. */
export type ShownCheque = Partial<Omit<DigitalCheque, 'receivers'>> & {receivers?: Person[]};

export type NumberedCheque = ShownCheque & {sayadId: string};

/** The number 0 means "unknown" and is left out; the text "0" is a value. */
const known =
  <Value>(read: Reader<Value>): Reader<Value> =>
  value =>
    value === 0 ? undefined : read(value);

const readPerson = record<Person>(
  {},
  {
    personalityType: code(),
    name: text,
    nationalId: text,
    pervasiveId: text,
    signerId: text,
    acceptanceStatus: text,
    lastActionDate: known(moment),
  },
);

export const readCheque = record<ShownCheque>(
  {},
  {
    sayadId: text,
    chequeStatus: code(),
    amount: asSent(number),
    currency: text,
    dueDate: known(moment),
    sourceIban: value => text(value)?.replace(/^IR/i, ''),
    serialNumber: known(text),
    seriesNumber: known(text),
    description: text,
    reason: text,
    reasonCode: text,
    receivers: listOf(readPerson),
    allowedTransferActionType: text,
    allowedAcceptActionType: text,
  },
);
