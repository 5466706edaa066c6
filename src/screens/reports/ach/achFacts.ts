import type {Receipt} from '../../../components/receipt/receipt';
import {IbanUtils} from '../../../domain/accounts/IbanUtils';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {AchReportItem, AchState} from '../../../server/services/reportItems';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {Formats, toLocaleDate} from '../../../util/dateFormats';
import {resolveDate} from '../../../util/dates';
import {logoOfBank} from '../logoOfBank';

const GOES_WELL: readonly AchState[] = ['READY_FOR_PROCESS', 'READY_TO_TRANSFER', 'TRANSFERRED', 'SETTLED'];

/** A transfer, for the customer and for other apps. */
export const achFacts = (item: AchReportItem): Receipt => {
  const title = i18n('transferReport.achTransferDetails');
  const state = textOfCode('transferReport.achState', item.state);
  const amount = formatAmountWithCurrency(item.amount, item.currency);
  const day = toLocaleDate(resolveDate(item.issueDate), Formats.simpleDate2) || '-';
  return {
    status: GOES_WELL.includes(item.state) ? 'done' : 'failed',
    outcome: state,
    title,
    date: item.issueDate,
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
        label: i18n('transferReport.achDestinationNameFamily'),
        value: item.destinationIbanOwnerName,
        only: ['screen', 'picture'],
      },
      {label: i18n('transferReport.amount'), value: amount, only: ['text']},
      {label: i18n('transferReport.registerDate'), value: day, only: ['text']},
      {label: i18n('transferReport.transferStatus'), value: state, only: ['text']},
      {label: i18n('transferReport.referenceNumber'), value: item.referenceNumber},
      {label: i18n('transfer.payId'), value: item.factorNumber, only: ['screen', 'picture']},
      {label: i18n('transferReport.description'), value: item.description, only: ['screen']},
    ],
    textHead: [title],
  };
};
