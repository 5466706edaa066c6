import {ListScreen} from '../../components/lists/ListScreen';
import {filterOf} from '../../components/lists/listFilter';
import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {count, listOf} from '../../util/readers';
import type {Report, ReportFilter} from './Report';
import {requireAnswer} from '../../server/errors';

interface ReportDetailsProps {
  selectedReport: Report;
  /** The filter that the list starts with. */
  filter?: ReportFilter;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ReportDetails': ReportDetailsProps;
  }
}

/** Lists the entries of any report. */
export class ReportDetails extends BaseScreen<ReportDetailsProps> {
  private readonly pages = new Pages<object, ReportFilter>({
    query: this.props.filter ?? {},
    load: async ({offset, length, ...filter}) => {
      const {selectedReport: report} = this.props;
      const request = {...report.toRequest(filter), offset, length};
      const {data} = await Services.getTransferReport(report.url, request);
      const {detailTransactionList, listDetails = detailTransactionList, totalRecordCount} = data;
      const rows = requireAnswer(listOf(report.readItem)(listDetails));
      if (report.reversesPages) rows.reverse();
      return {rows, total: count(totalRecordCount)};
    },
    // Use the whole entry: several may share a reference number, such as a payment and its return.
    keyOf: item => (this.props.selectedReport.referenceOf(item) ? JSON.stringify(item) : undefined),
    length: 30,
  });

  /** The old entries leave at once: one that has just been cancelled must not look as if it could still be. */
  readonly getReport = () => this.pages.search();

  override render() {
    return (
      <ListScreen
        pages={this.pages}
        renderRow={this.renderItem}
        emptyText={i18n('transferReport.emptyList')}
        onFilter={this.openFilter}
      />
    );
  }

  private readonly renderItem = (item: object) => this.props.selectedReport.renderItem(item, this);

  private readonly openFilter = () => {
    const {passProps, ...filter} = filterOf(this.pages);
    return this.navigateTo('kolva-mobileApp.FilterReport', {
      ...filter,
      title: i18n('general.advanceSearch'),
      passProps: {...passProps, filterForm: this.props.selectedReport.FilterForm},
    });
  };
}
