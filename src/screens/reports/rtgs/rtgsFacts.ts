import type {Receipt} from '../../../components/receipt/receipt';
import {IbanUtils} from '../../../domain/accounts/IbanUtils';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {RtgsReportItem, RtgsStatus} from '../../../server/services/reportItems';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {Formats, toLocaleDate} from '../../../util/dateFormats';
import {resolveDate} from '../../../util/dates';
import {logoOfBank} from '../logoOfBank';

const GOES_WRONG: readonly RtgsStatus[] = [
  'ADAM_TAEED_SHOBE',
  'HAZF_SHODE',
  'ADAM_TAEED_SHOBE_SATNA',
  'TASFIYEH_NASHODE',
];

/** A transfer, for the customer and for other apps. */
export const rtgsFacts = (item: RtgsReportItem): Receipt => {
  const title = i18n('transferReport.satnaTransferDetails');
  const status = textOfCode('transferReport.rtgsStatus', item.status);
  const amount = formatAmountWithCurrency(item.amount, item.currency);
  return {
    status: GOES_WRONG.includes(item.status) ? 'failed' : 'done',
    outcome: status,
    title,
    date: item.date,
    amount,
    lines: [
      {
        label: i18n('transferReport.destinationIbanNumber'),
        value: item.destinationIbanNumber,
        logo: logoOfBank(item.destinationBank),
      },
      {
        label: i18n('transferReport.sourceIbanNumber'),
        value: item.sourceIbanNumber,
        logo: IbanUtils.getBaseInfo(item.sourceIbanNumber)?.logo,
      },
      {
        label: i18n('transferReport.destinationNameFamily'),
        value: [item.firstName, item.lastName].filter(Boolean).join(' '),
        only: ['screen', 'picture'],
      },
      {label: i18n('transferReport.amount'), value: amount, only: ['text']},
      {
        label: i18n('transferReport.registerDate'),
        value: toLocaleDate(resolveDate(item.date), Formats.simpleDate2) || '-',
        only: ['text'],
      },
      {label: i18n('transferReport.transferStatus'), value: status, only: ['text']},
      {label: i18n('transferReport.referenceNumber'), value: item.referenceNumber},
      {label: i18n('transfer.payId'), value: item.factorNumber, only: ['screen', 'picture']},
      {label: i18n('transferReport.description'), value: item.description, only: ['screen']},
    ],
    textHead: [title],
  };
};
