import type {Receipt} from '../../../components/receipt/receipt';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {AchReportItem, AchState} from '../../../server/services/reportItems';
import {interbankReceipt} from '../interbankReceipt';

const GOES_WELL: readonly AchState[] = ['READY_FOR_PROCESS', 'READY_TO_TRANSFER', 'TRANSFERRED', 'SETTLED'];

export const achFacts = (item: AchReportItem): Receipt =>
  interbankReceipt(item, {
    title: i18n('transferReport.achTransferDetails'),
    date: item.issueDate,
    state: textOfCode('transferReport.achState', item.state),
    goesWell: GOES_WELL.includes(item.state),
    receiver: {
      label: i18n('transferReport.achDestinationNameFamily'),
      value: item.destinationIbanOwnerName,
    },
  });
