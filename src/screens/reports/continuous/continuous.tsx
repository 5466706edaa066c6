/*
 * Describes the standing order report for the common report screen: how an item is read, how the
 * filter becomes a request and how a row looks. ContinuousFilterForm produces the filter that
 * toRequest translates into the bank's names. Each row has an action that opens ContinuousDetail
 * with the serial of its order.
 */
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {ContinuousTransferItem} from '../../../server/services/reportItems';
import {Colors} from '../../../theme/Colors';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Icons} from '../../../theme/Icons';
import {sentAmount} from '../../../util/amounts';
import {dayAndTimeOf} from '../../../util/dateFormats';
import {code, moment, number, record, text, withDefault} from '../../../util/readers';
import type {Report} from '../Report';
import {ReportRow} from '../ReportRow';
import {ContinuousFilterForm} from './ContinuousFilterForm';

/**
 * Shared by the three dates of an order, so a missing one becomes an empty string and dayAndTimeOf
 * is never given undefined.
 */
const date = withDefault(moment, '');

/** The customer's standing orders. */
export const continuous: Report<ContinuousTransferItem> = {
  title: 'transfer.transferTypes.continuous',
  icon: Icons.reportContinuous,
  component: ComponentNames.continuousReport,
  url: 'report/transfer/continuous/transferList',
  readItem: record<ContinuousTransferItem>(
    {
      sourceDepositNumber: withDefault(text, ''),
      registerDate: date,
      startDate: date,
      endDate: date,
    },
    {serial: text, status: code(), transactionCount: number},
  ),
  // serial is read as an optional field, so an order may have no reference.
  referenceOf: ({serial}) => serial,
  FilterForm: ContinuousFilterForm,
  // The filter has one depositNumber for all reports. Here it means the deposit that pays, while
  // continuousDestination.tsx sends it as the deposit that receives.
  toRequest: filter => ({
    serial: filter.serial,
    sourceDepositNumber: filter.depositNumber,
    status: filter.status,
    startDate: filter.fromDate,
    endDate: filter.toDate,
    minAmount: sentAmount(filter.fromAmount),
    maxAmount: sentAmount(filter.toAmount),
  }),
  // The action is disabled for a transactionCount of 0 or a missing serial. With a count of 3, or
  // with no count at all, a serial is enough to enable it, because only an exact 0 is taken as not
  // yet executed.
  renderItem: ({serial, ...item}, list) => (
    <ReportRow
      dateLabel={i18n('transferReport.registerDate')}
      date={item.registerDate}
      logo={CustomerImages.textLessLogo}
      lines={[
        [i18n('transferReport.sourceDepositNumber'), item.sourceDepositNumber],
        [i18n('transferReport.referenceNumber'), serial],
        [i18n('transferReport.startDate'), dayAndTimeOf(item.startDate)],
        [i18n('transferReport.endDate'), dayAndTimeOf(item.endDate)],
      ]}
      status={
        item.status && {
          icon: Icons.continuousTransferStatus[item.status],
          color: Colors.continuousTransferStatus[item.status],
          text: textOfCode('transferReport.continuousStatusList', item.status, ''),
        }
      }
      actions={[
        {
          icon: Icons.date,
          title: i18n('transferReport.continuousTransferDetails'),
          // Before the first execution there are no details.
          disabled: item.transactionCount === 0 || !serial,
          // The serial is tested again because disabled doesn't narrow its type, and
          // ContinuousDetail needs a string.
          onPress: () =>
            serial &&
            list.navigateTo('kolva-mobileApp.ContinuousDetail', {
              title: i18n('transferReport.continuousDetails'),
              passProps: {serial},
            }),
        },
      ]}
    />
  ),
};
