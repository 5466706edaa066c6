/*
 * Asks for a customer's reports through one generic function and reads the lists of banks and
 * institutions. The path given to `getTransferReport` selects the answer's type from
 * `TransferReports`, so a new report needs an entry there before its path compiles. The filter is
 * typed as a plain object and sent as it is, so the compiler doesn't check its fields against the
 * path.
 */
import {readByPost, type Operation} from '../operation';
import type {
  AchReportItem,
  CardTransactionItem,
  ContinuousDestinationItem,
  ContinuousExecutionItem,
  ContinuousTransferItem,
  InstitutionPaymentItem,
  PaymentReportItem,
  RtgsReportItem,
} from './reportItems';
import type {BankEntry} from './transferredCheques';

interface ReportPage<Item> {
  listDetails: Item[];
  totalRecordCount: number;
  /**
   * Declared without a value so that code holding the answer of any report may read both list
   * fields and use the one that is set.
   */
  detailTransactionList?: undefined;
}

/** The reports by their paths, and what each one answers. */
export interface TransferReports {
  'card/detailTransactionList': {
    detailTransactionList: CardTransactionItem[];
    /**
     * Optional for this report alone, so code that pages through any report must cope without a
     * total.
     */
    totalRecordCount?: number;
    listDetails?: undefined;
  };
  'report/transfer/card/payments': ReportPage<PaymentReportItem>;
  'report/transfer/ach': ReportPage<AchReportItem>;
  'report/transfer/rtgs': ReportPage<RtgsReportItem>;
  'report/transfer/continuous/transferList': ReportPage<ContinuousTransferItem>;
  'report/transfer/continuous/transferDetails': ReportPage<ContinuousExecutionItem>;
  'report/transfer/continuous/destinationTransferList': ReportPage<ContinuousDestinationItem>;
  'report/transfer/institution/statement': ReportPage<InstitutionPaymentItem>;
}

/** Each report has a filter of its own. */
export const getTransferReport = <Path extends keyof TransferReports>(
  path: Path,
  filter: object,
): ReturnType<Operation<object, TransferReports[Path]>> =>
  readByPost<object, TransferReports[Path]>(path, body => body)(filter);

/** The banks of the RTGS report. */
export const getRtgsBankList = readByPost<void, {bankDetails: BankEntry[]}>(
  'report/transfer/rtgs/bankList',
  () => ({
    length: 10_000,
  }),
);

/** An organisation that is paid by its id. */
export interface Institution {
  id: number | string;
  title: string;
}

/**
 * Takes no filter and asks for at most 1000 institutions in one request.
 */
export const getInstitutionsList = readByPost<void, {institutions: Institution[]}>(
  'report/transfer/institution/list',
  () => ({length: 1000}),
);
