/*
 * Shows a receipt chosen from the list and pages through its payees. The summary comes in as a
 * prop; the payees are fetched from the offset that Pages passes in. ReceiptDetails gets the
 * permission beside the pages, because an empty list alone doesn't tell whether there are no
 * payees or they may not be read.
 */
import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {Services} from '../../server/Services';
import type {ReceiptDestination, ReceiptSummary} from '../../server/services/receipts';
import {readDestinations} from './readReceipts';
import {ReceiptDetails} from './ReceiptDetails';
import {flag} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

interface ReceiptDetailProps {
  detail: ReceiptSummary;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.DetailScreen': ReceiptDetailProps;
  }
}

/** One receipt, with all payees of the operation. */
export class ReceiptDetailScreen extends BaseScreen<ReceiptDetailProps> {
  private readonly mayReadDestinations = PermissionUtils.userHasPermissions([
    Permissions.GET_RECEIPT_DETAILS,
  ]);
  private readonly pages = new Pages<ReceiptDestination>({
    query: {},
    load: async ({offset}) => {
      // Without the permission or an id no request is made, and an empty page with total 0 stands
      // for the payees. The operation's date goes along with the id, as the bank finds the receipt
      // by both.
      const {receiptId, operationDate} = this.props.detail;
      if (!this.mayReadDestinations || receiptId === undefined) return {rows: [], total: 0};
      const {data} = await Services.getReceiptDetail({receiptId, operationDate, offset});
      const rows = requireAnswer(readDestinations(data.receiptDestinationDetails));
      return {rows, hasMore: flag(data.hasMoreItem)};
    },
  });

  override render() {
    const {pages, mayReadDestinations} = this;
    const {detail, title} = this.props;
    return <ReceiptDetails receipt={detail} {...{title, pages, mayReadDestinations}} />;
  }
}
