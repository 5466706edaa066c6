import {FilterFirstReport} from '../FilterFirstReport';
import type {Report} from '../Report';
import {institutionPayments} from './institutionPayments';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PaymentByInstitutionId': undefined;
  }
}

/** Asks for an institution, and lists the payments to it. */
export class PaymentByInstitutionId extends FilterFirstReport {
  protected readonly report: Report = institutionPayments;
}
