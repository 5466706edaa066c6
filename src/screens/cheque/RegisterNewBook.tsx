import {BaseScreen} from '../../core/BaseScreen';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {i18n} from '../../i18n/i18n';
import {NewBookForm} from './NewBookForm';

interface NewBookProps {
  /** Only deposits that cheques can be drawn on. */
  deposits: DepositItem[];
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.RegisterNewBook': NewBookProps;
  }
}

/** Orders a cheque book, to be fetched at a branch. */
export class RegisterNewBook extends BaseScreen<NewBookProps> {
  override render() {
    return (
      <NewBookForm
        deposits={this.props.deposits}
        onLeave={() => this.navigationPop()}
        onDone={() =>
          this.navigateTo('kolva-mobileApp.ChequeManagementScreen', {title: i18n('cheque.chequeManagement')})
        }
      />
    );
  }
}
