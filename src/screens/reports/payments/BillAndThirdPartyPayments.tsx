import type {Report} from '../Report';
import {FilterFirstReport} from '../FilterFirstReport';
import {payments} from './payments';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BIllAndThirdPartyPayments': undefined;
  }
}

/** Asks for a card or a deposit, and lists what was paid with it. */
export class BillAndThirdPartyPayments extends FilterFirstReport {
  protected readonly report: Report = payments;
}
