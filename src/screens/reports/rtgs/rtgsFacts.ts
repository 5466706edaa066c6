import type {Receipt} from '../../../components/receipt/receipt';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {RtgsReportItem, RtgsStatus} from '../../../server/services/reportItems';
import {interbankReceipt} from '../interbankReceipt';

const GOES_WRONG: readonly RtgsStatus[] = [
  'ADAM_TAEED_SHOBE',
  'HAZF_SHODE',
  'ADAM_TAEED_SHOBE_SATNA',
  'TASFIYEH_NASHODE',
];

export const rtgsFacts = (item: RtgsReportItem): Receipt =>
  interbankReceipt(item, {
    title: i18n('transferReport.satnaTransferDetails'),
    date: item.date,
    state: textOfCode('transferReport.rtgsStatus', item.status),
    goesWell: !GOES_WRONG.includes(item.status),
    receiver: {
      label: i18n('transferReport.destinationNameFamily'),
      value: [item.firstName, item.lastName].filter(Boolean).join(' '),
    },
  });
