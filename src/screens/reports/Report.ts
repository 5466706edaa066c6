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

/** What a row can do with its list. */
interface ReportList extends Pick<BaseScreen, 'navigateTo'> {
  /** Loads the list again. */
  getReport: () => unknown;
}

/** Describes one of the reports: its address at the bank, and how it is read, filtered and drawn. */
export interface Report<Item extends object = object> {
  title: TextKey;
  icon: string;
  /** Customers without permission for this component don't see the report. */
  component: ComponentName;
  url: keyof TransferReports;
  readItem: Reader<Item>;
  /** The number that the bank has given the entry, if any. */
  referenceOf(item: Item): string | undefined;
  FilterForm: ComponentType<FilterProps<ReportFilter>>;
  /** Opened first if the report needs a filter before it can be listed. */
  filterScreen?: FilterFirstScreen;
  /** Set if the bank sorts each page from old to new. */
  reversesPages?: true;
  toRequest(filter: ReportFilter): object;
  renderItem(item: Item, list: ReportList): ReactElement;
}
