/*
 * Shows the executions of one standing order as a list that can be narrowed by status and serial.
 * The screen is opened with a serial; its Pages object requests the rows, readExecutions turns the
 * raw answer into items, and ListScreen draws them with renderExecution. The filter button opens a
 * form that is given the filter of that same Pages object, so a search there decides what load is
 * asked for here.
 */
import {filterOf} from '../../../components/lists/listFilter';
import {ListScreen} from '../../../components/lists/ListScreen';
import {BaseScreen} from '../../../core/BaseScreen';
import {Pages} from '../../../core/Pages';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {ContinuousExecutionItem} from '../../../server/services/reportItems';
import {Colors} from '../../../theme/Colors';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Icons} from '../../../theme/Icons';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {dayAndTimeOf} from '../../../util/dateFormats';
import {asSent, code, listOf, moment, number, record, text, withDefault} from '../../../util/readers';
import {ReportRow} from '../ReportRow';
import type {ExecutionFilter} from './ContinuousTransferDetailsFilterForm';

/**
 * The report in continuous.tsx opens the screen under this name with passProps {serial}, so a
 * change of name or props has to be made there too.
 */
declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ContinuousDetail': {serial: string};
  }
}

const anyText = withDefault(text, '');
const amount = withDefault(asSent(number), '');

/**
 * Fields in the first table have a default, so an item can be drawn even if the bank leaves one
 * out. Those in the second may be undefined, and renderExecution has to allow for that.
 */
const readExecutions = listOf(
  record<ContinuousExecutionItem>(
    {
      sourceDepositNumber: anyText,
      destinationDepositNumber: anyText,
      transactionDate: withDefault(moment, ''),
      requestedAmount: amount,
      transferredAmount: amount,
      currency: anyText,
      transactionCount: anyText,
    },
    {status: code(), transferredDate: moment, documentNumber: text, payId: text},
  ),
);

/**
 * transferredDate is optional, so it is tested before dayAndTimeOf gets it. Without a status no
 * badge is passed, since item.status picks its icon, colour and text.
 */
const renderExecution = (item: ContinuousExecutionItem) => (
  <ReportRow
    dateLabel={i18n('transferReport.transactionDate')}
    date={item.transactionDate}
    logo={CustomerImages.textLessLogo}
    lines={[
      [i18n('transferReport.sourceDepositNumber'), item.sourceDepositNumber],
      [i18n('transferReport.destinationDepositNumber'), item.destinationDepositNumber],
      [
        i18n('transferReport.transferredDate'),
        item.transferredDate === undefined ? undefined : dayAndTimeOf(item.transferredDate),
      ],
      [i18n('transferReport.docNumber'), item.documentNumber],
      [i18n('transferReport.requestedAmount'), formatAmountWithCurrency(item.requestedAmount, item.currency)],
      [
        i18n('transferReport.transferredAmount'),
        formatAmountWithCurrency(item.transferredAmount, item.currency),
      ],
      [i18n('transferReport.referenceNumber'), String(item.transactionCount)],
      [i18n('transferReport.payId'), item.payId],
    ]}
    status={
      item.status && {
        icon: Icons.continuousTransferStatus[item.status],
        color: Colors.continuousTransferStatus[item.status],
        text: textOfCode('transferReport.status', item.status, ''),
      }
    }
  />
);

/** Lists the executions of a standing order. */
export class ContinuousDetail extends BaseScreen<{serial: string}> {
  private readonly pages = new Pages<ContinuousExecutionItem, ExecutionFilter>({
    query: {},
    // The default applies only while the query has no serial. Opened with '12' and an empty query,
    // the screen asks for '12'; after a search for '15' it asks for '15'.
    load: async ({length, serial = this.props.serial, status}) => {
      const url = 'report/transfer/continuous/transferDetails';
      const {data} = await Services.getTransferReport(url, {length, serial, status});
      // hasMore is fixed at false, so the one request, with a length of 1000, is the only page.
      return {rows: requireAnswer(readExecutions(data.listDetails)), hasMore: false};
    },
    length: 1000,
  });

  override render() {
    return (
      <ListScreen
        pages={this.pages}
        renderRow={renderExecution}
        emptyText={i18n('transferReport.emptyList')}
        onFilter={() =>
          this.navigateTo('kolva-mobileApp.ContinuousTransferDetailsFilterForm', {
            ...filterOf(this.pages),
            title: i18n('general.advanceSearch'),
          })
        }
      />
    );
  }
}
