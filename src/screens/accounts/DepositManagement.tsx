import {createRef} from 'react';
import {DepositSlider} from '../../components/accounts/DepositSlider';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {deposits, isKnown} from '../../domain/accounts/CachedList';
import {knownDeposits, loadDeposits} from '../../domain/accounts/loadDeposits';
import {i18n} from '../../i18n/i18n';
import {AccountManagement} from './AccountManagement';
import {DepositDetails} from './DepositDetails';

export class DepositManagement extends AccountManagement<DepositItem> {
  readonly slider = createRef<DepositSlider>();

  protected request() {
    const hadNone = isKnown(deposits.state) && deposits.state.data.length === 0;
    // The customer may have opened their first deposit since: ask the bank again instead of using the empty list.
    return hadNone ? loadDeposits({}, true) : knownDeposits();
  }

  protected known() {
    return deposits.state.data;
  }

  protected showsBalances() {
    return true;
  }

  protected failure() {
    const {data, error} = this.accounts.state;
    // Deposits that were there before are shown with the age of their balances.
    if (error === undefined || data?.length) return undefined;
    return {title: i18n('accountInfoScreen.errorDepositList'), error};
  }

  protected renderSlider(deposits: DepositItem[], key: number) {
    return (
      <DepositSlider key={key} ref={this.slider} depositList={deposits} rotatable onSnapToItem={this.view} />
    );
  }

  protected renderDetails(deposit: DepositItem) {
    return (
      <DepositDetails
        deposit={deposit}
        slider={this.slider}
        onNewList={this.props.onLoad}
        refresh={this.refresh}
      />
    );
  }
}
