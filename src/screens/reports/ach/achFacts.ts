/*
 * Adds to the common interbank receipt what is particular to these transfers: the title, the issue
 * date, the state and the name of the receiver.
 */
import type {Receipt} from '../../../components/receipt/receipt';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {AchReportItem, AchState} from '../../../server/services/reportItems';
import {Icons} from '../../../theme/Icons';
import {interbankReceipt} from '../interbankReceipt';

/**
 * Partial, so a state may be absent here: its receipt then has no status, neither done nor failed.
 * READY_TO_TRANSFER already counts as done.
 */
const STATUSES: Readonly<Partial<Record<AchState, Receipt['status']>>> = {
  READY_FOR_PROCESS: 'done',
  READY_TO_TRANSFER: 'done',
  TRANSFERRED: 'done',
  SETTLED: 'done',
  SUSPENDED: 'failed',
  CANCELED: 'failed',
  PROCESS_FAIL: 'failed',
  NOT_SETTLED: 'failed',
  REJECTED: 'failed',
};

export const achFacts = (item: AchReportItem): Receipt =>
  interbankReceipt(item, {
    title: i18n('transferReport.achTransferDetails'),
    date: item.issueDate,
    state: textOfCode('transferReport.achState', item.state, ''),
    status: item.state && STATUSES[item.state],
    icon: item.state && Icons.achTransferStatus[item.state],
    receiver: {
      label: i18n('transferReport.achDestinationNameFamily'),
      value: item.destinationIbanOwnerName,
    },
  });
