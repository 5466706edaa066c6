import {readReasons} from '../../../domain/transfers/readTransfer';
import {requireAnswer, unknownError} from '../../../server/errors';
import {errorRecordOf} from '../../../server/ServiceError';
import {Services} from '../../../server/Services';
import type {ChequeInquiryType} from '../../../server/services/digitalCheques';
import {readCheque, type ShownCheque} from './readCheque';

/** What a cheque is for, in the words of the banks. */
export interface ChequeReason {
  code: string;
  description: string;
}

/** Of several reasons with the same code, the last one counts. */
export const describeReason = (reasons: readonly ChequeReason[], wanted?: string): string | undefined =>
  reasons.findLast(({code}) => code === wanted)?.description;

export interface KnownCheque {
  reasons: ChequeReason[];
  /** Absent when the customer has yet to issue the cheque. */
  cheque?: ShownCheque;
}

/** Errors that say nothing about the cheque itself. */
const TROUBLES = new Set(['noConnection', 'general_unknown', 'session_expire_error']);

const isTrouble = (error: unknown): boolean => TROUBLES.has(errorRecordOf(error).key);

const loadReasons = async (): Promise<ChequeReason[]> => {
  const {data} = await Services.transferReasons({transferType: 'depositToIbanAch'}).catch(
    (error: unknown) => {
      throw isTrouble(error) ? error : unknownError();
    },
  );
  const reasons = (readReasons(data.reasons) ?? []).flatMap(({code, description}) =>
    code ? [{code: String(code), description}] : [],
  );
  if (reasons.length === 0) throw unknownError();
  return reasons;
};

/** Looks a cheque up by its 16 digits. */
export const inquireCheque = async (
  inquiryType: ChequeInquiryType,
  sayadId: string,
): Promise<KnownCheque> => {
  const reasons = await loadReasons();
  try {
    const {data} = await Services.getChequeInquiry({inquiryType, sayadId});
    const cheque = requireAnswer(readCheque(data.data));
    const reason = cheque.reason || describeReason(reasons, cheque.reasonCode);
    return {reasons, cheque: {...cheque, sayadId, reason}};
  } catch (error) {
    if (inquiryType === 'inquiryChequeByIssuer' && !isTrouble(error)) return {reasons};
    throw error;
  }
};
