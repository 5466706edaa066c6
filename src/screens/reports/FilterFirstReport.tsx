import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {Report, ReportFilter} from './Report';

/** Comes before the list of a report that would be too long without a filter. */
export abstract class FilterFirstReport<Props = object> extends BaseScreen<Props> {
  protected abstract readonly report: Report;

  /** What the filter begins with. */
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
