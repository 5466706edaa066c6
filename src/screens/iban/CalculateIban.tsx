import {BaseScreen} from '../../core/BaseScreen';
import {IbanCalculator} from './IbanCalculator';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CalculateIban': undefined;
  }
}

/** Tells the IBAN of a deposit, before login too. */
export class CalculateIban extends BaseScreen {
  override render() {
    return <IbanCalculator />;
  }
}
