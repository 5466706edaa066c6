import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {Report, ReportFilter} from './Report';

/** Base of the screens that ask for a filter before a report is listed, because the whole list would be too long. */
export abstract class FilterFirstReport<Props = object> extends BaseScreen<Props> {
  protected abstract readonly report: Report;

  /** The values that the filter's fields start with. */
  protected getFirstFilter(): ReportFilter {
    return {};
  }

  override render() {
    const {FilterForm} = this.report;
    return <FilterForm filterObject={this.getFirstFilter()} onPassFilterData={this.search} />;
  }

  private readonly search = (filter: ReportFilter) => {
    this.navigateTo('kolva-mobileApp.ReportDetails', {
      title: i18n(this.report.title),
      passProps: {selectedReport: this.report, filter},
    });
  };
}
