import {readReasons} from '../../../domain/transfers/readTransfer';
import {requireAnswer, unknownError} from '../../../server/errors';
import {errorRecordOf, ServiceError} from '../../../server/ServiceError';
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

/** No answer has come, or only that of a gateway which hasn't reached the bank. */
const UNANSWERED = new Set([undefined, 502, 503, 504]);

/** Whether the bank hasn't looked for the cheque at all. */
const isUnheard = (error: unknown): boolean =>
  !(error instanceof ServiceError) ||
  UNANSWERED.has(error.response.status) ||
  errorRecordOf(error).key === 'session_expire_error';

const loadReasons = async (): Promise<ChequeReason[]> => {
  const {data} = await Services.transferReasons({transferType: 'depositToIbanAch'}).catch(
    (error: unknown) => {
      throw isUnheard(error) ? error : unknownError();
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
    // Banks give many reasons for not knowing a cheque, also a general one. They refuse to issue the same one twice.
    if (inquiryType === 'inquiryChequeByIssuer' && !isUnheard(error)) return {reasons};
    throw error;
  }
};
