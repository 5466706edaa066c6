/*
 * Describes the interbank transfers for the general report screens. ReportDetails calls toRequest
 * with the filter, reads each entry of the answer with readItem and draws it with renderItem; a
 * press on a row opens the details. No filterScreen is set, so the menu opens the list at once
 * with an empty filter.
 */
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {AchReportItem} from '../../../server/services/reportItems';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {formatAmountWithCurrency, sentAmount} from '../../../util/amounts';
import {dayAt} from '../../../util/dates';
import {
  asSent,
  code,
  currency,
  flag,
  moment,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../../util/readers';
import {dayEnd} from '../filterRules';
import type {Report} from '../Report';
import {ReportRow} from '../ReportRow';
import {AchFilterForm} from './AchFilterForm';
import {logoOfBank} from '../logoOfBank';

/** Transfers to other banks that go with the next exchange between the banks. */
export const ach: Report<AchReportItem> = {
  title: 'transfer.transferTypes.ACH',
  icon: Icons.reportAch,
  component: ComponentNames.achReport,
  url: 'report/transfer/ach',
  readItem: record<AchReportItem>(
    {
      referenceNumber: withDefault(reference, ''),
      destinationIbanNumber: withDefault(text, ''),
      sourceIbanNumber: withDefault(text, ''),
      amount: withDefault(asSent(number), ''),
      currency,
      issueDate: withDefault(moment, ''),
    },
    {
      state: code(),
      destinationBank: record({code: text}, {}),
      destinationIbanOwnerName: text,
      factorNumber: text,
      description: text,
      cancelable: flag,
      changeable: flag,
    },
  ),
  // An empty string, the default of a missing reference, counts as none: ReportDetails then gives
  // the entry no key.
  referenceOf: ({referenceNumber}) => referenceNumber,
  FilterForm: AchFilterForm,
  // Renames the form's fields to those of the bank. The country letters that the form leaves out
  // are put back here, so 24 typed digits become an IBAN of 26 characters, while an empty field
  // stays without them. The lower end of each period goes through dayAt and the upper end through
  // dayEnd; keep them in these places. The form's fromDate and toDate are sent as the issue dates.
  toRequest: filter => ({
    referenceId: filter.referenceId,
    sourceDepositNumber: filter.depositNumber,
    ibanNumber: filter.ibanNumber && `IR${filter.ibanNumber}`,
    ibanOwnerName: filter.ibanOwnerName,
    fromRegisterDate: dayAt(filter.fromRegisterDate),
    toRegisterDate: dayEnd(filter.toRegisterDate),
    fromIssueDate: dayAt(filter.fromDate),
    toIssueDate: dayEnd(filter.toDate),
    fromTransactionAmount: sentAmount(filter.fromAmount),
    toTransactionAmount: sentAmount(filter.toAmount),
    includeTransactionStatus: filter.status,
  }),
  // Without a state the row gets no status, so neither colour nor text. A state that has no
  // translation gives an empty text, and ReportRow then leaves out the status line. The list's
  // getReport goes along to the details, which call it after an attempt to cancel.
  renderItem: (item, list) => (
    <ReportRow
      dateLabel={i18n('transferReport.transferredDate')}
      date={item.issueDate}
      logo={logoOfBank(item.destinationBank)}
      lines={[
        [i18n('transferReport.destinationIbanNumber'), item.destinationIbanNumber],
        [i18n('transferReport.amount'), formatAmountWithCurrency(item.amount, item.currency)],
      ]}
      status={
        item.state && {
          icon: Icons.achTransferStatus[item.state],
          color: Colors.achTransferStatus[item.state],
          text: textOfCode('transferReport.achState', item.state, ''),
        }
      }
      onPress={() =>
        list.navigateTo('kolva-mobileApp.AchReportItemDetail', {
          title: i18n('transferReport.report'),
          isModal: true,
          passProps: {item, getReport: list.getReport},
        })
      }
    />
  ),
};
