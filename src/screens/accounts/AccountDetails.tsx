import type {RefObject} from 'react';
import type {Account} from '../../components/accounts/SearchUtils';
import {BaseComponent} from '../../core/BaseComponent';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {clipboard} from '../../platform/clipboard';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {getCurrentScreen} from '../../store/screenInView';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import type {AccountAction} from './ActionList';
import {NicknameForm} from './NicknameForm';
import {ShareNumbers} from './ShareNumbers';
import type {MenuScreenId, NavigateOptions} from '../../store/screens';

interface NamingSlider {
  setNicknameLoading(loading: boolean): void;
}

interface AccountDetailsProps<Item, Slider> {
  /** The one in view. */
  account: Item;
  slider: RefObject<Slider | null>;
  /** Gets the whole list when one of it has a new name. */
  onNewList: (items: Item[]) => void;
}

/** What cards and deposits have in common of what can be done with them. */
export abstract class AccountDetails<
  Item extends Account,
  Slider extends NamingSlider,
  Props = object,
> extends BaseComponent<Props & AccountDetailsProps<Item, Slider>, {renaming: boolean}> {
  override state = {renaming: false};

  protected abstract readonly nicknameInfo: TextKey;
  protected abstract saveNickname(account: Item, nickname: string): Promise<Item[]>;
  protected abstract showNickname(slider: Slider, nickname: string): void;

  protected readonly openStatement = (screenId: MenuScreenId, title: TextKey, passProps: object): void => {
    const backgroundColor = CustomerColors.depositAndCardsBackgroundColor;
    const options = {
      title: i18n(title),
      isModal: true,
      statusBar: {style: 'light', backgroundColor},
    } as const;
    this.open(screenId, {...options, passProps});
  };

  protected readonly open = (screenId: MenuScreenId, options: NavigateOptions): void =>
    void getCurrentScreen()?.navigateToMenuScreen(screenId, options);

  protected copyIban(iban: string): AccountAction {
    return {
      icon: Icons.cardAndDepositActions.iban,
      text: `${i18n('accountInfoScreen.copyIbanNumber')}: ${iban}`,
      onPress: async () => {
        try {
          await clipboard.write(iban);
          const values = {NUMBER_TYPE: i18n('transfer.iban')};
          this.showSuccess('', replaceNamedPlaceholders(i18n('general.dataCopied'), values));
        } catch {
          this.showError('', i18n('exceptions.general_error'));
        }
      },
    };
  }

  protected rename(account: Item): AccountAction {
    return {
      icon: Icons.cardAndDepositActions.nickname,
      text: i18n('accountInfoScreen.nickname'),
      // The slider shows one new name at a time.
      disabled: this.state.renaming,
      onPress: () =>
        this.showModal({
          bottomSheet: true,
          title: i18n('accountInfoScreen.nickname'),
          innerView: sheet => (
            <NicknameForm
              nickname={account.nickname}
              info={i18n(this.nicknameInfo)}
              onConfirm={nickname => {
                sheet.close();
                void this.setNickname(account, nickname);
              }}
            />
          ),
        }),
    };
  }

  protected share(account: Item): AccountAction {
    return {
      icon: Icons.generalMedium.share,
      text: i18n('share.share'),
      onPress: () =>
        this.showModal({
          title: i18n('share.share'),
          innerViewPadding: 0,
          innerView: () => (
            <ShareNumbers
              account={account}
              onFailure={() => this.showError('', i18n('exceptions.general_error'))}
            />
          ),
        }),
    };
  }

  protected readonly tellFailure = (error: unknown): void =>
    this.showError(i18n('general.error'), ExceptionMessageResolver.getMessage(error));

  private async setNickname(account: Item, nickname: string): Promise<void> {
    if (this.state.renaming) return;
    const slider = this.props.slider.current;
    this.setState({renaming: true});
    slider?.setNicknameLoading(true);
    try {
      const items = await this.saveNickname(account, nickname);
      account.nickname = nickname;
      slider?.setNicknameLoading(false);
      if (slider) this.showNickname(slider, nickname);
      this.props.onNewList(items);
    } catch (error) {
      slider?.setNicknameLoading(false);
      this.tellFailure(error);
    }
    this.setState({renaming: false});
  }
}
