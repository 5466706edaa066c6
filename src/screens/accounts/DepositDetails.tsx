import type {DepositSlider} from '../../components/accounts/DepositSlider';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {i18n} from '../../i18n/i18n';
import {Navigation} from '../../platform/navigation';
import {Icons} from '../../theme/Icons';
import {AccountDetails} from './AccountDetails';
import {ActionList} from './ActionList';

const STATEMENT = 'kolva-mobileApp.DepositTransactionsScreen';
const mayUse = PermissionUtils.componentCanBeDisplayed;

/** What the customer can do with the deposit in view. */
export class DepositDetails extends AccountDetails<DepositItem, DepositSlider> {
  protected readonly nicknameInfo = 'accountInfoScreen.depositNicknameInfo';

  override render() {
    const {account: deposit} = this.props;
    const {balance, balanceCurrency: currency, depositNumber, ibanNumber} = deposit;
    const statement = {
      icon: Icons.cardAndDepositActions.transactions,
      text: i18n('accountInfoScreen.transactions'),
      onPress: () =>
        this.openStatement(STATEMENT, 'accountInfoScreen.depositTransactions', {
          balance,
          currency,
          depositNumber,
        }),
    };
    return (
      <ActionList
        actions={[
          ...(mayUse('depositTransactionsButton') && Navigation.isRegistered(STATEMENT) ? [statement] : []),
          ...(ibanNumber ? [this.copyIban(ibanNumber)] : []),
          ...(mayUse('depositNickname') ? [this.rename(deposit)] : []),
          this.share(deposit),
        ]}
      />
    );
  }

  protected saveNickname(deposit: DepositItem, nickname: string) {
    return DepositUtils.updateDepositNickname(deposit, nickname);
  }

  protected showNickname(slider: DepositSlider, nickname: string) {
    slider.setNicknameValueOnDeposit(nickname);
  }
}
