/*
 * Shows a transfer in full from the item passed to the screen: rtgsFacts turns it into a receipt,
 * which ReportItemView draws.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import type {RtgsReportItem} from '../../../server/services/reportItems';
import {ReportItemView} from '../ReportItemView';
import {rtgsFacts} from './rtgsFacts';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.RtgsReportItemDetail': {item: RtgsReportItem};
  }
}

/** One large transfer to another bank. */
export class RtgsItemDetail extends BaseScreen<{item: RtgsReportItem}> {
  override render() {
    return <ReportItemView item={rtgsFacts(this.props.item)} />;
  }
}
