import type {ReactNode, RefObject} from 'react';
import {CardInfoForm} from '../../components/accounts/CardInfoForm';
import type {CardSlider} from '../../components/accounts/CardSlider';
import {askBefore, Question} from '../../components/overlays/askBefore';
import {asStatement} from '../../components/statement/openStatement';
import {carryOut} from '../../core/carryOut';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal, showSuccess} from '../../core/overlays/show';
import {seenIn} from '../../core/seenIn';
import type {CardItem} from '../../domain/accounts/CardItem';
import {proofTexts} from '../../domain/accounts/cardProof';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {blockCard, type TypedCardInfo} from '../../domain/accounts/blockCard';
import {i18n} from '../../i18n/i18n';
import {getCurrentScreen} from '../../store/screenInView';
import type {Screens} from '../../store/screens';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {formatCardNumber, joinExpiry} from '../../util/cards';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {copyIban, share} from './accountActions';
import {ActionList, type AccountAction} from './ActionList';
import {CARD_PAYMENTS, cardActionsFor, needsCardInfo, type CardAction} from './cardActions';
import {SecondPasswordForm} from './SecondPasswordForm';
import {useRenaming} from './useRenaming';

interface CardDetailsProps {
  /** The card in the middle of the slider. */
  card: CardItem;
  slider: RefObject<CardSlider | null>;
  /** Called with the whole list when one card has a new nickname. */
  onNewList: (cards: CardItem[]) => void;
  /** Loads the list again and starts at its first card: call this when a card was removed. */
  reload: () => unknown;
  /** Loads the list again and stays at this card: call this when something on it may have changed. */
  refresh: () => unknown;
}

interface CardInfoRequest {
  title: string;
  /** What the customer answers with the card's details. */
  question?: ReactNode;
  onConfirm: (info: TypedCardInfo, sheet: OpenModal) => unknown;
}

const askForCardInfo = (card: CardItem, {title, question, onConfirm}: CardInfoRequest): void =>
  showModal({
    bottomSheet: true,
    title,
    innerView: sheet => (
      <CardInfoForm card={card} sheet={sheet} onConfirm={info => onConfirm(info, sheet)}>
        {question}
      </CardInfoForm>
    ),
  });

const openStatement = (
  title: 'accountInfoScreen.cardTransactions' | 'accountInfoScreen.lastTentTransactions',
  passProps: Screens['kolva-mobileApp.CardTransactionsScreen'],
) =>
  getCurrentScreen()?.navigateTo('kolva-mobileApp.CardTransactionsScreen', {
    ...asStatement(title),
    passProps,
  });

const showTransactions = (card: CardItem): void => {
  const {depositNumber, pan, balanceCurrency: currency} = card;
  if (depositNumber && !needsCardInfo(card)) {
    const passProps = {currency, depositNumber, pan, needCardInfo: false} as const;
    openStatement('accountInfoScreen.cardTransactions', passProps);
    return;
  }
  askForCardInfo(card, {
    title: i18n('accountInfoScreen.cardInfo'),
    onConfirm: ({pin, cvv2, expireYear, expireMonth}, sheet) => {
      const expirationDate = joinExpiry(expireYear, expireMonth);
      const passProps = {depositNumber, pan, pin, cvv2, expirationDate, needCardInfo: true} as const;
      sheet.close(() => openStatement('accountInfoScreen.lastTentTransactions', passProps));
    },
  });
};

const tellRevoked = ({pan}: CardItem): void => {
  const values = {cardNumber: Constants.LTR_CHAR + formatCardNumber(pan)};
  showSuccess('', replaceNamedPlaceholders(i18n('accountInfoScreen.revokeCardSuccess'), values));
};

/** What the customer can do with the card in view. */
export const CardDetails = ({card, slider, onNewList, reload, refresh}: CardDetailsProps) => {
  const rename = useRenaming<CardItem, CardSlider>({
    info: 'accountInfoScreen.cardNicknameInfo',
    save: CardUtils.updateCardNickname,
    onNewList,
    refresh,
    slider,
    show: (faces, nickname) => faces.setNicknameValueOnCard(nickname),
  });

  const number = `${i18n('accountInfoScreen.panNumber')}: ${Constants.LTR_CHAR}${formatCardNumber(card.pan)}`;

  const askToRemove = () =>
    askBefore({
      picture: Images.modalImages.recycleBin,
      question: number,
      explanation: i18n('accountInfoScreen.removeCardQuestion'),
      // Doesn't wait for the bank: the card is hidden on this device until the bank has removed it.
      act: () => Promise.resolve(CardUtils.removeCardItem(card.id, card.pan)),
      unanswered: 'asksAgain',
      done: () =>
        slider.current?.fadeOutSelectedCard(
          () => CardUtils.removeItemFromUserSavedListCard(card.pan, reload),
          card,
        ),
    });

  const revoke = async (cardInfo?: TypedCardInfo) => {
    await blockCard({cardItem: card, cardInfo});
    tellRevoked(card);
  };

  const revokeQuestion = {
    question: number,
    explanation: `${i18n('accountInfoScreen.revokeCardQuestion')}\n${i18n('accountInfoScreen.revokeCardIsFinal')}`,
  };

  const askToRevoke = () =>
    askBefore({
      picture: Images.modalImages.hotCard,
      ...revokeQuestion,
      name: i18n('accountInfoScreen.revokeCard'),
      act: () => revoke(),
      texts: seenIn('cards'),
      reload: refresh,
      unanswered: 'asksAgain',
    });

  const revokeByCardInfo = (info: TypedCardInfo, sheet: OpenModal) =>
    carryOut(() => revoke(info), {
      place: sheet,
      name: i18n('accountInfoScreen.revokeCard'),
      texts: proofTexts(),
      reload: refresh,
      done: () => sheet.close(),
      failed: ({key}) => {
        // Keep the sheet open when the input is invalid, so that the customer can correct it.
        if (key !== 'validation_error') sheet.close();
      },
    });

  const actions: Record<CardAction, () => AccountAction> = {
    transactions: () => ({
      icon: Icons.cardAndDepositActions.transactions,
      text: i18n('accountInfoScreen.transactions'),
      onPress: () => showTransactions(card),
    }),
    copyIban: () => copyIban(CardUtils.getIbanNumber(card) ?? ''),
    nickname: () => rename(card),
    remove: () => ({
      icon: Icons.generalMedium.trash,
      text: i18n('accountInfoScreen.removeSelectedCard'),
      onPress: askToRemove,
    }),
    revoke: () => ({
      icon: Icons.cardAndDepositActions.revoke,
      text: i18n('accountInfoScreen.revokeCard'),
      onPress: () =>
        CardUtils.cardItemHasCif(card)
          ? askToRevoke()
          : askForCardInfo(card, {
              title: i18n('accountInfoScreen.revokeCard'),
              question: <Question {...revokeQuestion} />,
              onConfirm: revokeByCardInfo,
            }),
    }),
    secondPassword: () => ({
      icon: Icons.cardAndDepositActions.changePassword,
      text: i18n('changeSecondPassword.title'),
      onPress: () =>
        showModal({
          bottomSheet: true,
          title: i18n('changeSecondPassword.title'),
          innerView: sheet => <SecondPasswordForm card={card} sheet={sheet} />,
        }),
    }),
    payments: () => ({
      icon: Icons.cardAndDepositActions.cardTransactions,
      text: i18n('transferReport.cardTransactions'),
      onPress: () =>
        getCurrentScreen()?.navigateTo(CARD_PAYMENTS, {
          title: i18n('transferReport.cardTransactions'),
          passProps: {panFromSlider: card.pan},
        }),
    }),
    share: () => share(card),
  };

  return <ActionList actions={cardActionsFor(card).map(action => actions[action]())} />;
};
