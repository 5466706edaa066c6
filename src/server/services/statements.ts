import type {CalendarType} from '../../store/GlobalStore';
import {change, readByPost} from '../operation';
import type {Amount, ServerDate} from '../values';

/** One line of a statement. */
export interface StatementEntry {
  id: number | string;
  date: ServerDate;
  /** Below zero when money left the account. */
  amount?: Amount;
  /** The whole statement's currency counts where this is missing. */
  currency?: string;
  /** The short title. */
  transactionDescription?: string;
  description: string;
  payId?: string;
  /** The customer's own. */
  note?: string;
}

export interface Statement {
  billStatements?: StatementEntry[];
  currency: string;
  hasMoreItem: boolean;
}

/** Which lines of a deposit's statement are wanted. */
export interface StatementRequest {
  depositNumber?: string;
  offset?: number;
  length?: number;
  filterTransactionAction?: 'ALL' | 'DEBIT' | 'CREDIT';
  /** A period has both ends: one alone isn't sent. */
  fromDate?: number;
  toDate?: number;
  fromAmount?: string;
  toAmount?: string;
  description?: string;
  order?: 'ASC' | 'DESC' | '';
  payId?: string;
}

export interface StatementPdfRequest extends StatementRequest {
  pan?: string;
  calendar?: CalendarType;
  /** The currency's name in the customer's language. */
  currency?: string;
}

const toSummaryBody = (request: StatementRequest) => {
  const {depositNumber, filterTransactionAction: action, fromDate, toDate, order} = request;
  return {
    depositNumber,
    action: action && action !== 'ALL' ? action : undefined,
    ...(fromDate && toDate && {fromDate, toDate}),
    order: order || undefined,
  };
};

const toBody = (request: StatementRequest, defaultLength: number) => ({
  ...toSummaryBody(request),
  length: request.length || defaultLength,
  offset: request.offset,
  fromAmount: request.fromAmount || undefined,
  toAmount: request.toAmount || undefined,
  description: request.description || undefined,
  payId: request.payId || undefined,
});

export const getTransactionsList = readByPost<StatementRequest, Statement>('deposit/transactions', request =>
  toBody(request, 20),
);

export interface StatementSummary {
  depositStatements?: {totalCreditAmount: number; totalDebitAmount: number}[];
}

export const getTransactionsSummaryList = readByPost<StatementRequest, StatementSummary>(
  'deposit/transactions/summary',
  toSummaryBody,
);

/** How each of these files begins: "%PDF". */
const PDF_IN_BASE64 = 'JVBER';

/** The file as Base64 text. */
export const generateTransactionsPDF = readByPost<StatementPdfRequest, string>(
  'deposit/transactions/pdf',
  request => ({
    // Two texts under "messages" name this number: a longer statement isn't complete in the document.
    ...toBody(request, 100),
    pan: request.pan || undefined,
    calendar: request.calendar || undefined,
    currency: request.currency || undefined,
  }),
  {asksForText: true, isAnswer: data => typeof data === 'string' && data.startsWith(PDF_IN_BASE64)},
);

export const setTransactionNote = change<{depositNumber: string; id: StatementEntry['id']; note: string}>(
  'deposit/transactions/note',
  ['depositNumber', 'id', 'note'],
);
