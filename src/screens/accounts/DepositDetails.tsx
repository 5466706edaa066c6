import type {RefObject} from 'react';
import type {DepositSlider} from '../../components/accounts/DepositSlider';
import {openDepositStatement} from '../../components/statement/openStatement';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {ComponentNames} from '../../domain/permissions/ComponentNames';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {copyIban, share} from './accountActions';
import {ActionList} from './ActionList';
import {useRenaming} from './useRenaming';

const mayUse = PermissionUtils.componentCanBeDisplayed;

interface DepositDetailsProps {
  /** The deposit in the middle of the slider. */
  deposit: DepositItem;
  slider: RefObject<DepositSlider | null>;
  /** Called with the whole list when one deposit has a new nickname. */
  onNewList: (deposits: DepositItem[]) => void;
  /** Loads the list again and stays at this deposit: call this when something on it may have changed. */
  refresh: () => unknown;
}

/** What the customer can do with the deposit in view. */
export const DepositDetails = ({deposit, slider, onNewList, refresh}: DepositDetailsProps) => {
  const rename = useRenaming<DepositItem, DepositSlider>({
    info: 'accountInfoScreen.depositNicknameInfo',
    save: DepositUtils.updateDepositNickname,
    onNewList,
    refresh,
    slider,
    show: (faces, nickname) => faces.setNicknameValueOnDeposit(nickname),
  });
  const {ibanNumber} = deposit;
  const statement = {
    icon: Icons.cardAndDepositActions.transactions,
    text: i18n('accountInfoScreen.transactions'),
    onPress: () => openDepositStatement(deposit),
  };
  return (
    <ActionList
      actions={[
        ...(mayUse(ComponentNames.depositTransactionsButton) ? [statement] : []),
        ...(ibanNumber ? [copyIban(ibanNumber)] : []),
        ...(mayUse(ComponentNames.depositNickname) ? [rename(deposit)] : []),
        share(deposit),
      ]}
    />
  );
};
