import {ACCOUNTS_STATUSBAR_CONFIGS} from '../../core/navigation/statusBar';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {getCurrentScreen} from '../../store/screenInView';

/** The navigation options of every statement. */
export const asStatement = (title: TextKey) =>
  ({
    title: i18n(title),
    isModal: true,
    statusBar: ACCOUNTS_STATUSBAR_CONFIGS,
  }) as const;

export const openDepositStatement = ({depositNumber, balanceCurrency: currency}: DepositItem) =>
  getCurrentScreen()?.navigateTo('kolva-mobileApp.DepositTransactionsScreen', {
    ...asStatement('accountInfoScreen.depositTransactions'),
    passProps: {depositNumber, currency},
  });
