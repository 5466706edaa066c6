import {readReasons} from '../../../domain/transfers/readTransfer';
import {textOfCode} from '../../../i18n/i18n';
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

/** The statuses of a gateway that hasn't reached the bank. */
const NOT_REACHED = new Set([502, 503, 504]);

/** Whether the bank hasn't looked for the cheque at all. If it names a reason, it has, whatever the status is. */
const isUnheard = (error: unknown): boolean => {
  if (!(error instanceof ServiceError) || errorRecordOf(error).key === 'session_expire_error') return true;
  const {status} = error.response;
  return status === undefined || (error.isUnanswered && NOT_REACHED.has(status));
};

/**
 * Whether the bank has named a reason that is about the cheque: then the customer has yet to issue it. Any other error
 * tells only that the inquiry has failed, or that the cheque exists.
 */
const isAboutCheque = (key: string): boolean =>
  key !== 'duplicate_entity_error' &&
  (/cheque|sayad|^entity_not_found_error$/.test(key) || textOfCode('exceptions.payCheque', key, '') !== '');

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
    if (inquiryType === 'inquiryChequeByIssuer' && isAboutCheque(errorRecordOf(error).key)) return {reasons};
    throw error;
  }
};
