import type {AnswerHeaders} from '../../server/ServerAnswer';
import {errorRecordOf} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import type {TicketRequestData} from '../../server/services/tickets';
import {SessionManager} from '../../server/SessionManager';
import {MOBILE_BANK_CHANNEL} from '../../store/constants/login';
import {listOf, text} from '../../util/readers';
import type {Applicant} from './steps';

/** The codes by SMS are always requested for this app, whichever channel the login is for. */
export const ticketRequest = ({ticketType: type}: Pick<Applicant, 'ticketType'>): TicketRequestData => ({
  serviceInfo: {source: {type: 'CHANNEL', value: MOBILE_BANK_CHANNEL}, type},
});

/** The terms to accept; empty if the bank has none. */
export const getAgreement = async (): Promise<string> => {
  try {
    const {data} = await Services.agreement();
    return text(data) ?? listOf(text)(data)?.join('') ?? '';
  } catch (error) {
    if (errorRecordOf(error).key === 'wiki_not_found_error') return '';
    throw error;
  }
};

/**
 * Stores the session that an answer brings. Without one the present session stays. Errors are ignored: the bank has
 * done its part already.
 */
export const takeSession = async ({'set-cookie': cookies}: AnswerHeaders): Promise<void> => {
  if (cookies?.length) await SessionManager.setAndResetSession(cookies).catch(() => undefined);
};
