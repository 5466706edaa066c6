import type {Report} from '../Report';
import {FilterFirstReport} from '../FilterFirstReport';
import {payments} from './payments';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BIllAndThirdPartyPayments': undefined;
  }
}

/** Asks whose payments are wanted, and lists them. */
export class BillAndThirdPartyPayments extends FilterFirstReport {
  protected readonly report: Report = payments;
}
