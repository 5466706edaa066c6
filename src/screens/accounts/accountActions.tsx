import type {Account} from '../../components/accounts/SearchUtils';
import {copyNumber} from '../../components/accounts/copyNumber';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {getCurrentScreen} from '../../store/screenInView';
import type {MenuScreenId} from '../../store/screens';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import type {AccountAction} from './ActionList';
import {ShareNumbers} from './ShareNumbers';

export const openStatement = (screenId: MenuScreenId, title: TextKey, passProps: object): void => {
  const backgroundColor = CustomerColors.depositAndCardsBackgroundColor;
  getCurrentScreen()?.navigateToMenuScreen(screenId, {
    title: i18n(title),
    isModal: true,
    statusBar: {style: 'light', backgroundColor},
    passProps,
  });
};

export const copyIban = (iban: string): AccountAction => ({
  icon: Icons.cardAndDepositActions.iban,
  text: `${i18n('accountInfoScreen.copyIbanNumber')}: ${iban}`,
  onPress: () => copyNumber(iban, 'iban'),
});

export const share = (account: Account): AccountAction => ({
  icon: Icons.generalMedium.share,
  text: i18n('share.share'),
  onPress: () =>
    showModal({
      title: i18n('share.share'),
      innerViewPadding: 0,
      innerView: () => <ShareNumbers account={account} />,
    }),
});
