/*
 * Defines the filters for the list of requests, gives them their titles and turns a chosen query
 * into the fields that the bank is asked with. One quick filter is in force at a time, beside the
 * optional search fields.
 */
import {i18n} from '../../i18n/i18n';
import type {KartablStatus} from '../../server/services/kartabl';
import type {KartablServiceName} from '../../server/services/kartablServices';
import {dayAt} from '../../util/dates';

/** What the customer searches for: days as "2026-12-23". */
export type SearchFilters = Partial<
  Record<'sourceDepositNumber' | 'fromCreationDate' | 'toCreationDate' | 'description', string>
> & {serviceName?: KartablServiceName};

/**
 * `satisfies` checks the names but keeps them literal, so QuickFilter and the title keys can be
 * built from them.
 */
const STATUSES = [
  'WAITING_OR_CREATED',
  'APPROVED',
  'SUCCESSFUL',
  'UNSUCCESSFUL',
  'CANCELLED',
  'EXPIRED',
] as const satisfies readonly KartablStatus[];

/** How far the requests have come, or those that the customer can act on. */
export const QUICK_FILTERS = ['ACTIONABLES', 'ALL', ...STATUSES] as const;
type QuickFilter = (typeof QUICK_FILTERS)[number];

export const getFilterTitle = (filter: QuickFilter): string => {
  if (filter === 'ACTIONABLES') return i18n('kartabl.actionables');
  return filter === 'ALL' ? i18n('kartabl.all') : i18n(`kartabl.status.${filter}`);
};

export interface KartablQuery extends SearchFilters {
  quick: QuickFilter;
}

/** As the bank is asked. */
export const toRequest = ({quick, serviceName, toCreationDate, ...search}: KartablQuery) => {
  // APPROVED becomes statuses ['APPROVED']; ALL and ACTIONABLES send no statuses, and only the
  // latter sets onlyActionable.
  const isStatus = quick !== 'ACTIONABLES' && quick !== 'ALL';
  // The last day is extended to its final millisecond, so that requests made during it are found
  // too.
  return {
    ...search,
    serviceNames: serviceName && [serviceName],
    toCreationDate: dayAt(toCreationDate, '23:59:59.999'),
    onlyActionable: quick === 'ACTIONABLES',
    statuses: isStatus ? [quick] : undefined,
  };
};
