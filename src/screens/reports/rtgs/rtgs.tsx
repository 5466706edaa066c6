/*
 * Describes the RTGS report: how an answer becomes an item, a filter a request and an item a row.
 * readItem comes first, and the row relies on the defaults it fills in for fields such as the
 * amount and the date. A press on the row passes the same item on to the detail screen.
 */
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {RtgsReportItem} from '../../../server/services/reportItems';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {dayAt} from '../../../util/dates';
import {
  asSent,
  code,
  currency,
  moment,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../../util/readers';
import {dayEnd} from '../filterRules';
import {logoOfBank} from '../logoOfBank';
import {findEntry} from '../offeredEntries';
import type {Report} from '../Report';
import {ReportRow} from '../ReportRow';
import {RtgsFilterForm} from './RtgsFilterForm';

/** The bank expects this object even if no bank was chosen. */
const toBank = (chosen?: string) => {
  // The entry's id goes out as the code: {id: '12', name: 'A'} becomes {name: 'A', code: '12'}. If
  // no entry is found, both values are undefined but the object is still there. Inside this
  // function, code hides the reader of the same name.
  const {name, id: code} = findEntry('rtgsBankList', chosen) ?? {};
  return {name, code};
};

/** Large transfers to other banks, the latest first. */
export const rtgs: Report<RtgsReportItem> = {
  title: 'transfer.transferTypes.RTGS',
  icon: Icons.reportRtgs,
  component: ComponentNames.rtgsReport,
  url: 'report/transfer/rtgs',
  readItem: record<RtgsReportItem>(
    {
      referenceNumber: withDefault(reference, ''),
      destinationIbanNumber: withDefault(text, ''),
      sourceIbanNumber: withDefault(text, ''),
      amount: withDefault(asSent(number), ''),
      currency,
      date: withDefault(moment, ''),
    },
    {
      status: code(),
      destinationBank: record({code: text}, {}),
      firstName: text,
      lastName: text,
      factorNumber: text,
      description: text,
    },
  ),
  referenceOf: ({referenceNumber}) => referenceNumber,
  FilterForm: RtgsFilterForm,
  // The first day decides about the whole filter: {serial: '5'} without a fromDate sends just the
  // order, since spreading undefined adds nothing. The form requires both days, so its filters
  // pass in full.
  toRequest: ({depositNumber, serial, status, bank, fromDate, toDate}) => ({
    orderDirection: 'DESC',
    ...(fromDate && {
      depositNumber,
      serial,
      status,
      fromDate: dayAt(fromDate),
      toDate: dayEnd(toDate),
      bank: toBank(bank),
    }),
  }),
  // Without a status, && stops before an icon, a colour or a text is looked up.
  renderItem: (item, list) => (
    <ReportRow
      dateLabel={i18n('transferReport.registerDate')}
      date={item.date}
      logo={logoOfBank(item.destinationBank)}
      lines={[
        [i18n('transferReport.destinationIbanNumber'), item.destinationIbanNumber],
        [i18n('transferReport.amount'), formatAmountWithCurrency(item.amount, item.currency)],
      ]}
      status={
        item.status && {
          icon: Icons.rtgsTransferStatus[item.status],
          color: Colors.rtgsTransferStatus[item.status],
          text: textOfCode('transferReport.rtgsStatus', item.status, ''),
        }
      }
      onPress={() =>
        list.navigateTo('kolva-mobileApp.RtgsReportItemDetail', {
          title: i18n('transferReport.report'),
          isModal: true,
          passProps: {item},
        })
      }
    />
  ),
};
