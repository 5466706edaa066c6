import type {ComponentType, ReactElement} from 'react';
import type {FilterProps} from '../../components/lists/listFilter';
import type {BaseScreen} from '../../core/BaseScreen';
import type {ComponentName} from '../../domain/permissions/ComponentNames';
import type {TextKey} from '../../i18n/keys';
import type {TransferReports} from '../../server/services/reports';
import type {Reader} from '../../util/readers';

type FilterField =
  | 'referenceId'
  | 'serial'
  | 'depositNumber'
  | 'cardPan'
  | 'paymentType'
  | 'opponentCardPan'
  | 'institution'
  | 'paymentId'
  | 'status'
  | 'bank'
  | 'ibanNumber'
  | 'ibanOwnerName'
  | 'fromAmount'
  | 'toAmount'
  | 'fromDate'
  | 'toDate'
  | 'fromRegisterDate'
  | 'toRegisterDate';

/** As the fields hold it: a bank and an institution by their ids, days as "2026-12-23", amounts as they were typed. */
export type ReportFilter = Partial<Record<FilterField, string>>;

/** The screens that come before the list of a report that is too long without a filter. */
type FilterFirstScreen =
  `kolva-mobileApp.${'BIllAndThirdPartyPayments' | 'CardTransactions' | 'PaymentByInstitutionId'}`;

/** What a row can do with the list that it stands in. */
interface ReportList extends Pick<BaseScreen, 'navigateTo'> {
  /** Loads it anew. */
  getReport: () => unknown;
}

/** One of the reports: where the bank has it, and how it is read, narrowed down and drawn. */
export interface Report<Item extends object = object> {
  title: TextKey;
  icon: string;
  /** Whoever may not use it doesn't see the report. */
  component: ComponentName;
  url: keyof TransferReports;
  readItem: Reader<Item>;
  /** The number that the bank has given the entry, if any. */
  referenceOf(item: Item): string | undefined;
  FilterForm: ComponentType<FilterProps<ReportFilter>>;
  /** Where the customer says first what they look for. */
  filterScreen?: FilterFirstScreen;
  /** The bank begins each page with its oldest entry. */
  reversesPages?: true;
  toRequest(filter: ReportFilter): object;
  renderItem(item: Item, list: ReportList): ReactElement;
}
