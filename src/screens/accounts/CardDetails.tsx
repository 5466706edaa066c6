import {createRef, type RefObject} from 'react';
import {CardInfoForm} from '../../components/accounts/CardInfoForm';
import type {CardSlider} from '../../components/accounts/CardSlider';
import {CustomConfirm} from '../../components/overlays/CustomConfirm';
import type {OpenModal} from '../../core/overlays/modalOptions';
import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import type {RevokedCard, TypedCardInfo} from '../../domain/accounts/revokeCard';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {errorRecordOf} from '../../server/ServiceError';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {formatCardNumber} from '../../util/cards';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {AccountDetails} from './AccountDetails';
import {ActionList, type AccountAction} from './ActionList';
import {CARD_PAYMENTS, CARD_STATEMENT, cardActionsFor, needsCardInfo, type CardAction} from './cardActions';
import {SecondPasswordForm, type SecondPasswordChange} from './SecondPasswordForm';

interface CardDetailsProps {
  /** A card has gone, or can't be used any more. */
  onListChange: () => unknown;
}

const revoke = (card: RevokedCard): Promise<unknown> =>
  new Promise((resolve, reject) => CardUtils.revokeCardItem(card, resolve, reject));

/** What the customer can do with the card in view. */
export class CardDetails extends AccountDetails<CardItem, CardSlider, CardDetailsProps> {
  protected readonly nicknameInfo = 'accountInfoScreen.cardNicknameInfo';
  private readonly removal = createRef<CustomConfirm>();
  private readonly revocation = createRef<CustomConfirm>();
  /** The card that the open question is about. */
  private asked = this.props.account;

  override render() {
    const {account: card} = this.props;
    return (
      <>
        <ActionList actions={cardActionsFor(card).map(action => this.actions[action](card))} />
        <CustomConfirm
          ref={this.removal}
          confirmIcon={Images.modalImages.recycleBin}
          onConfirm={this.remove}
          onCancel={() => this.removal.current?.hide()}
        />
        <CustomConfirm
          ref={this.revocation}
          confirmIcon={Images.modalImages.hotCard}
          onConfirm={this.revokeOwnCard}
          onCancel={() => this.revocation.current?.hide()}
        />
      </>
    );
  }

  protected saveNickname(card: CardItem, nickname: string) {
    return CardUtils.updateCardNickname(card, nickname);
  }

  protected showNickname(slider: CardSlider, nickname: string) {
    slider.setNicknameValueOnCard(nickname);
  }

  private readonly actions: Record<CardAction, (card: CardItem) => AccountAction> = {
    transactions: card => ({
      icon: Icons.cardAndDepositActions.transactions,
      text: i18n('accountInfoScreen.transactions'),
      onPress: () => this.showTransactions(card),
    }),
    copyIban: card => this.copyIban(CardUtils.getIbanNumber(card) ?? ''),
    nickname: card => this.rename(card),
    remove: card => ({
      icon: Icons.generalMedium.trash,
      text: i18n('accountInfoScreen.removeSelectedCard'),
      onPress: () => this.ask(this.removal, card, 'accountInfoScreen.removeCardQuestion'),
    }),
    revoke: card => ({
      icon: Icons.cardAndDepositActions.revoke,
      text: i18n('accountInfoScreen.revokeCard'),
      onPress: () =>
        CardUtils.cardItemHasCif(card)
          ? this.ask(this.revocation, card, 'accountInfoScreen.revokeCardQuestion')
          : this.askForCardInfo(card, (info, sheet) => this.revokeByCardInfo(card, info, sheet)),
    }),
    secondPassword: card => ({
      icon: Icons.cardAndDepositActions.changePassword,
      text: i18n('changeSecondPassword.title'),
      onPress: () => this.askForSecondPassword(card),
    }),
    payments: ({pan}) => ({
      icon: Icons.cardAndDepositActions.cardTransactions,
      text: i18n('transferReport.cardTransactions'),
      onPress: () =>
        this.open(CARD_PAYMENTS, {
          title: i18n('transferReport.cardTransactions'),
          passProps: {panFromSlider: pan},
        }),
    }),
    share: card => this.share(card),
  };

  private ask(question: RefObject<CustomConfirm | null>, card: CardItem, text: TextKey): void {
    this.asked = card;
    const number = `${i18n('accountInfoScreen.panNumber')}: ${Constants.LTR_CHAR}${formatCardNumber(card.pan)}`;
    question.current?.setConfirmDescription([number, i18n(text)]);
    question.current?.show();
  }

  private askForCardInfo(
    card: CardItem,
    onConfirm: (info: TypedCardInfo, sheet: OpenModal) => unknown,
  ): void {
    this.showModal({
      bottomSheet: true,
      title: i18n('accountInfoScreen.cardInfo'),
      innerViewPadding: 0,
      innerView: sheet => (
        <CardInfoForm
          pan={card.pan}
          onConfirm={info => onConfirm(info, sheet)}
          onCancel={() => sheet.close()}
        />
      ),
    });
  }

  private askForSecondPassword({pan}: CardItem): void {
    this.showModal({
      bottomSheet: true,
      title: i18n('changeSecondPassword.title'),
      innerViewPadding: 0,
      innerView: sheet => (
        <SecondPasswordForm
          pan={pan}
          onConfirm={change => this.changeSecondPassword(change, sheet)}
          onCancel={() => sheet.close()}
        />
      ),
    });
  }

  private showTransactions(card: CardItem): void {
    const {depositNumber, pan, cif, balance, balanceCurrency: currency} = card;
    if (!needsCardInfo(card)) {
      const passProps = {balance, currency, depositNumber, pan, cif, needCardInfo: false};
      this.openStatement(CARD_STATEMENT, 'accountInfoScreen.cardTransactions', passProps);
      return;
    }
    this.askForCardInfo(card, ({pin, cvv2, expireYear, expireMonth}, sheet) => {
      const expirationDate = expireYear && expireMonth ? `${expireYear}${expireMonth}` : undefined;
      const passProps = {depositNumber, pan, pin, cvv2, expirationDate, needCardInfo: true};
      sheet.close(() =>
        this.openStatement(CARD_STATEMENT, 'accountInfoScreen.lastTentTransactions', passProps),
      );
    });
  }

  /** The bank is told, and nobody waits for it: until it knows, the card stays hidden on this device. */
  private readonly remove = async (): Promise<void> => {
    const {asked: card} = this;
    const {slider, onListChange} = this.props;
    this.removal.current?.hide();
    CardUtils.removeCardItem(card.id, card.pan);
    await new Promise<void>(resolve => slider.current?.fadeOutSelectedCard(resolve, card));
    CardUtils.removeItemFromUserSavedListCard(card.pan, onListChange);
  };

  private readonly revokeOwnCard = async (): Promise<void> => {
    const {asked: card} = this;
    const question = this.revocation.current;
    question?.showLoading();
    try {
      await revoke({cardItem: card});
      question?.hide();
      this.tellRevoked(card);
    } catch (error) {
      question?.hideLoading();
      this.tellFailure(error);
    }
  };

  private async revokeByCardInfo(card: CardItem, cardInfo: TypedCardInfo, sheet: OpenModal): Promise<void> {
    sheet.showLoading();
    try {
      await revoke({cardItem: card, cardInfo});
      sheet.close();
      this.tellRevoked(card);
    } catch (error) {
      sheet.hideLoading();
      // What was typed can be corrected.
      if (errorRecordOf(error).key !== 'validation_error') sheet.close();
      this.tellFailure(error);
    }
  }

  private async changeSecondPassword(change: SecondPasswordChange, sheet: OpenModal): Promise<void> {
    sheet.showLoading();
    try {
      await new Promise<void>((resolve, reject) =>
        CardUtils.changeCardSecondPassword(change, resolve, reject),
      );
      sheet.close();
      this.showSuccess('', i18n('changeSecondPassword.changeSecondPasswordSuccess'));
    } catch (error) {
      sheet.hideLoading();
      const isWrong = errorRecordOf(error).key === 'invalid_credential_error';
      if (isWrong) this.showError(i18n('general.error'), i18n('exceptions.login.invalid_old_password_error'));
      else this.tellFailure(error);
    }
  }

  private tellRevoked({pan}: CardItem): void {
    const values = {cardNumber: Constants.LTR_CHAR + formatCardNumber(pan)};
    this.showSuccess('', replaceNamedPlaceholders(i18n('accountInfoScreen.revokeCardSuccess'), values));
    this.props.onListChange();
  }
}
