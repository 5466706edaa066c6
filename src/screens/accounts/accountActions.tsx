/*
 * Builds actions for the list below an account: one copies its IBAN, the other opens a modal with
 * its numbers. Building an action has no effect yet; the work starts in onPress.
 */
import type {Account} from '../../components/accounts/SearchUtils';
import {copyNumber} from '../../components/accounts/copyNumber';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import type {AccountAction} from './ActionList';
import {ShareNumbers} from './ShareNumbers';

/**
 * The IBAN is part of the visible text, so callers such as DepositDetails add this action only
 * when there is one.
 */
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
