/*
 * Holds the state behind the list of receipts and connects it with the filter and the detail
 * screen. Pages asks for rows by offset and by the filter's fields, and the load function turns
 * these strings into what the service expects. The filter screen is opened with what filterOf
 * takes from the same pages. A tapped receipt is passed on whole as a prop, so the detail screen
 * needs to fetch just the payees.
 */
import {filterOf} from '../../components/lists/listFilter';
import {BaseScreen} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {Pages} from '../../core/Pages';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {ReceiptSummary} from '../../server/services/receipts';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {CustomerColors} from '../../theme/CustomerColors';
import {dayAt} from '../../util/dates';
import {replacePlaceholders} from '../../util/placeholders';
import {withoutUnseen} from '../../util/texts';
import type {ReceiptFilter} from './ReceiptFilterScreen';
import {readReceipts} from './readReceipts';
import {ReceiptList} from './ReceiptList';
import {flag, number} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ReceiptListScreen': undefined;
  }
}

const loadValidDays = async (): Promise<number> =>
  requireAnswer(number((await Services.getReceiptConfiguration()).data.receiptValidityPeriodInDays));

/** Lists the receipts that the bank keeps of the customer's operations. */
export class ReceiptListScreen extends BaseScreen {
  private readonly pages = new Pages<ReceiptSummary, ReceiptFilter>({
    query: {},
    // The filter holds strings, so a serviceId of "1006" becomes the list [1006], and an empty one
    // asks for no particular service. The last day is taken at 23:59:59, so that operations later
    // on that day are still found.
    load: async ({offset, serviceId, referenceNumber, fromDate, toDate}) => {
      const {data} = await Services.getReceiptList({
        offset,
        serviceIds: serviceId ? [Number(serviceId)] : undefined,
        referenceNumber: referenceNumber && withoutUnseen(referenceNumber),
        fromOperationDate: dayAt(fromDate),
        toOperationDate: dayAt(toDate, '23:59:59'),
      });
      return {rows: requireAnswer(readReceipts(data.receiptDetails)), hasMore: flag(data.hasMoreItem)};
    },
    // The id and the date together tell receipts apart, as they also do for the bank. Without an
    // id there is no key, since the date alone could be shared by several receipts.
    keyOf: ({receiptId, operationDate}) => receiptId && `${receiptId} ${operationDate}`,
    length: GlobalStore.get(KEYS.LENGTH_SERVICE_LIST) ?? undefined,
  });
  private readonly validDays = new Loadable<number>();

  /** Loads again what was refused because the session had ended. */
  override onShow() {
    const mayRead = PermissionUtils.userHasPermissions([Permissions.GET_RECEIPT_CONFIGURATION]);
    // Compares with undefined, so that a period of 0 days counts as loaded and isn't asked for
    // again.
    if (mayRead && this.validDays.state.data === undefined) void this.validDays.load(loadValidDays);
  }

  override render() {
    return (
      <ReceiptList
        pages={this.pages}
        validDays={this.validDays}
        onOpen={this.open}
        onFilter={() =>
          this.navigateTo('kolva-mobileApp.FilterScreen', {
            ...filterOf(this.pages),
            title: i18n('general.advanceSearch'),
          })
        }
      />
    );
  }

  /**
   * An arrow function in a field keeps its this and its identity, so ReceiptList can hand it to a
   * memoized row renderer.
   */
  private readonly open = (detail: ReceiptSummary) => {
    this.navigateTo('kolva-mobileApp.DetailScreen', {
      title: replacePlaceholders(i18n('receipt.receipt'), detail.serviceTitle),
      isModal: true,
      statusBar: {style: 'light', backgroundColor: CustomerColors.primary},
      passProps: {detail},
    });
  };
}
