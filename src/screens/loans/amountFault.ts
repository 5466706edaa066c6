import {i18n} from '../../i18n/i18n';

/** What to tell whoever has typed an amount that can't be paid. */
export const amountFault = (typed: string): string =>
  i18n(typed === '' ? 'loan.validation.required' : 'exceptions.invalid_amount_error');
