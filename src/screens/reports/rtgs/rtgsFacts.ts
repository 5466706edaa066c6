/*
 * Turns a transfer into a receipt by preparing the parts peculiar to RTGS and leaving the rest to
 * interbankReceipt.
 */
import type {Receipt} from '../../../components/receipt/receipt';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {RtgsReportItem, RtgsStatus} from '../../../server/services/reportItems';
import {Icons} from '../../../theme/Icons';
import {interbankReceipt} from '../interbankReceipt';

/**
 * A status that isn't listed gives undefined, so it counts neither as done nor as failed.
 */
const STATUSES: Readonly<Partial<Record<RtgsStatus, Receipt['status']>>> = {
  SABT_SHODE: 'done',
  TAEED_SHOBE_SHODE: 'done',
  TAEED_SHOBE_SATNA: 'done',
  ERSAL_SHODE: 'done',
  TASFIYEH_SHODE: 'done',
  ADAM_TAEED_SHOBE: 'failed',
  HAZF_SHODE: 'failed',
  ADAM_TAEED_SHOBE_SATNA: 'failed',
  TASFIYEH_NASHODE: 'failed',
};

/**
 * Missing names are dropped before the join, so a last name alone gets no space in front of it.
 */
export const rtgsFacts = (item: RtgsReportItem): Receipt =>
  interbankReceipt(item, {
    title: i18n('transferReport.satnaTransferDetails'),
    date: item.date,
    state: textOfCode('transferReport.rtgsStatus', item.status, ''),
    status: item.status && STATUSES[item.status],
    icon: item.status && Icons.rtgsTransferStatus[item.status],
    receiver: {
      label: i18n('transferReport.destinationNameFamily'),
      value: [item.firstName, item.lastName].filter(Boolean).join(' '),
    },
  });
