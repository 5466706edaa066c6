import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {Services} from '../../server/Services';
import type {ReceiptDestination, ReceiptSummary} from '../../server/services/receipts';
import {ReceiptDetails} from './ReceiptDetails';

interface DetailScreenProps {
  detail: ReceiptSummary;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.DetailScreen': DetailScreenProps;
  }
}

/** One receipt, with all whom the operation concerned. */
export class DetailScreen extends BaseScreen<DetailScreenProps> {
  private readonly pages = new Pages<ReceiptDestination & {place: number}>({
    query: {},
    load: async ({offset}) => {
      if (!PermissionUtils.userHasPermissions([Permissions.GET_RECEIPT_DETAILS])) return {rows: [], total: 0};
      const {receiptId, operationDate} = this.props.detail;
      const {data} = await Services.getReceiptDetail({receiptId, operationDate, offset});
      const found = data.receiptDestinationDetails ?? [];
      // Somebody may have been paid twice.
      return {rows: found.map((to, index) => ({...to, place: offset + index})), hasMore: data.hasMoreItem};
    },
    keyOf: ({place}) => place,
  });

  override render() {
    return <ReceiptDetails receipt={this.props.detail} title={this.props.title} pages={this.pages} />;
  }
}
