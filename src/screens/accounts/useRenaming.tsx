/*
 * Provides a function that makes the rename action for an account. Pressing the action opens
 * NicknameForm in a sheet; confirming closes the sheet and starts the save, during which the
 * slider shows loading. Success updates the account, the slider and the caller's list.
 */
import {useState, type RefObject} from 'react';
import {numberOf} from '../../components/accounts/describeAccount';
import type {Account} from '../../components/accounts/SearchUtils';
import {carryOut} from '../../core/carryOut';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {Icons} from '../../theme/Icons';
import type {AccountAction} from './ActionList';
import {NicknameForm} from './NicknameForm';

interface Renaming<Item, Slider> {
  /** Text that explains what a nickname is for. */
  info: TextKey;
  /** Saves the nickname and returns the whole list. */
  save: (account: Item, nickname: string) => Promise<Item[]>;
  /**
   * Gets the list that save returned, after the account and the slider have the new nickname.
   */
  onNewList: (items: Item[]) => void;
  /** Called when it is unknown whether the nickname was saved. */
  refresh: () => unknown;
  /**
   * May be empty: the nickname is then saved without anything shown on a slider.
   */
  slider: RefObject<Slider | null>;
  show: (slider: Slider, nickname: string) => void;
}

/** The action that changes an account's nickname. It is disabled while one is being saved. */
export const useRenaming = <
  Item extends Account,
  Slider extends {setNicknameLoading(loading: boolean): void},
>({
  info,
  save,
  onNewList,
  refresh,
  slider,
  show,
}: Renaming<Item, Slider>) => {
  const [isRenaming, setRenaming] = useState(false);

  const rename = (account: Item, nickname: string) => {
    // Held for the whole save, so that loading ends on the same slider on which it began, even if
    // the ref changes meanwhile.
    const faces = slider.current;
    const wait = (isWaiting: boolean) => {
      setRenaming(isWaiting);
      faces?.setNicknameLoading(isWaiting);
    };
    return carryOut(() => save(account, nickname), {
      place: {showLoading: () => wait(true), hideLoading: () => wait(false)},
      about: `nickname ${numberOf(account)}`,
      // Writes into the account object itself, so the form starts with the new nickname when
      // opened again for that object. This happens only after success; a failed save leaves the
      // old one.
      done: items => {
        account.nickname = nickname;
        if (faces) show(faces, nickname);
        onNewList(items);
      },
      texts: 'exceptions.doneOnce',
      unanswered: refresh,
    });
  };

  return (account: Item): AccountAction => ({
    icon: Icons.cardAndDepositActions.nickname,
    text: i18n('accountInfoScreen.nickname'),
    disabled: isRenaming,
    onPress: () =>
      showModal({
        bottomSheet: true,
        title: i18n('accountInfoScreen.nickname'),
        innerView: sheet => (
          <NicknameForm
            nickname={account.nickname}
            info={i18n(info)}
            onConfirm={nickname => {
              // Closed before the save starts, so the progress on the slider isn't behind the
              // sheet.
              sheet.close();
              void rename(account, nickname);
            }}
          />
        ),
      }),
  });
};
