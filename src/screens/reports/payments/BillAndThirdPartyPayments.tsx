import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import type {ReportFilter} from '../Report';
import {payments} from './payments';
import {PaymentsFilterForm} from './PaymentsFilterForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BIllAndThirdPartyPayments': undefined;
  }
}

/** Asks whose payments are wanted, and lists them. */
export class BillAndThirdPartyPayments extends BaseScreen {
  override render() {
    return <PaymentsFilterForm filterObject={{}} onPassFilterData={this.search} />;
  }

  private readonly search = (filter: ReportFilter) => {
    this.navigateTo('kolva-mobileApp.ReportDetails', {
      title: i18n(payments.title),
      passProps: {selectedReport: payments, filter},
    });
  };
}
