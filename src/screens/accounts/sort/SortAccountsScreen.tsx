import {describeAccount, numberOf} from '../../../components/accounts/describeAccount';
import type {Account, AccountTab} from '../../../components/accounts/SearchUtils';
import {isRtl} from '../../../store/screenInView';
import {isKept, keep} from './accountOrder';
import {SortScreen} from './SortScreen';

interface Props {
  /** The slider's `getSliderData()`. In right-to-left languages its first account stands last. */
  data: readonly Account[];
  activeTab: AccountTab;
  /** Called when a new order was saved. */
  onSubmit: () => unknown;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.SortDepositOrCards': Props;
  }
}

/** The customer's cards or deposits, which stand in that order everywhere. */
export class SortAccountsScreen extends SortScreen<Account, Props> {
  protected readonly items = isRtl() ? [...this.props.data].reverse() : this.props.data;

  protected readonly keyOf = numberOf;
  protected readonly describe = describeAccount;

  protected isKept(accounts: readonly Account[]) {
    return isKept(this.props.activeTab, accounts);
  }

  protected keep(accounts: readonly Account[]) {
    keep(this.props.activeTab, accounts);
    this.props.onSubmit();
  }
}
