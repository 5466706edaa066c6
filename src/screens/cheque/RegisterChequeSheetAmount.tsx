import {BaseScreen} from '../../core/BaseScreen';
import type {ChequeSheet} from '../../server/services/cheques';
import {SheetAmountForm} from './SheetAmountForm';

interface SheetAmountProps {
  depositNumber: string;
  sheet: ChequeSheet;
  /** Called when the bank's record of the cheque has changed, or may have. */
  onChanged: () => unknown;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.RegisterChequeSheetAmount': SheetAmountProps;
  }
}

/** What the customer has written on a cheque, for the bank to know. */
export class RegisterChequeSheetAmount extends BaseScreen<SheetAmountProps> {
  override render() {
    return (
      <SheetAmountForm
        depositNumber={this.props.depositNumber}
        sheet={this.props.sheet}
        onChanged={this.props.onChanged}
        onDone={() => this.navigationPop()}
      />
    );
  }
}
