/*
 * Leads a payment through its sheet: choosing a card or deposit, adding a card if need be, then
 * confirming. A payment that names its source goes straight to `CardPayment` or `DepositPayment`;
 * otherwise a press in `SourceChoice` runs `prepare`, and its answer is kept beside the source in
 * `chosen`, which opens the confirming step. Going back clears `chosen`, while the choice has
 * stayed mounted underneath and keeps its state. The draft in `payment.paymentDraft` is shared
 * with the choice and changed in place.
 */
import {useState, type RefObject} from 'react';
import {Keyboard, StyleSheet} from 'react-native';
import {useInquiry} from '../../core/useInquiry';
import type {CardItem} from '../../domain/accounts/CardItem';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import type {
  GivenSource,
  PayingCard,
  PayingDeposit,
  PaymentOptions,
} from '../../domain/payment/PaymentOptions';
import {i18n} from '../../i18n/i18n';
import {Coverable} from '../../platform/reach';
import {SessionManager} from '../../server/SessionManager';
import type {CardSlider} from '../accounts/CardSlider';
import type {DepositSlider} from '../accounts/DepositSlider';
import {ACCOUNT_TABS, type SearchUtils} from '../accounts/SearchUtils';
import {AddCard} from './AddCard';
import {CardPayment} from './CardPayment';
import {DepositPayment} from './DepositPayment';
import {keepInFront} from './paymentDraft';
import type {PaymentStepProps} from './props';
import {SheetPage} from './SheetPage';
import {SourceChoice} from './SourceChoice';

export type ChosenSource = {card: CardItem} | {deposit: DepositItem};

interface PaymentSheetProps extends Pick<PaymentStepProps, 'pay' | 'sheet' | 'warning'> {
  payment: PaymentStepProps['payment'] & GivenSource;
  /** Gives what the bank says of paying from there. */
  prepare: (source: ChosenSource) => Promise<Partial<PaymentOptions>>;
  search: SearchUtils;
  cardSlider: RefObject<CardSlider | null>;
  depositSlider: RefObject<DepositSlider | null>;
}

type Source = {card: PayingCard} | {deposit: PayingDeposit};

/**
 * A kind without a source gives undefined: `SourceChoice` is then shown, limited to that kind
 * through `only`.
 */
const givenSource = ({sourceType, source}: GivenSource): Source | undefined => {
  if (sourceType === 'CARD') return source && {card: source};
  return source && {deposit: source};
};

/** First the card or deposit that pays, unless that is settled; then what confirms the payment. */
export const PaymentSheet = ({payment, pay, prepare, sheet, warning, ...sliders}: PaymentSheetProps) => {
  const given = givenSource(payment);
  // Source and options are set together, so the confirming step never pairs one source with the
  // answer about another.
  const [chosen, setChosen] = useState<{source: Source; options?: Partial<PaymentOptions>}>();
  const [isAdding, setAdding] = useState(false);
  const [newCard, setNewCard] = useState<CardItem>();
  /** Before login there may be none to choose from. */
  const [hasCards, setHasCards] = useState(true);
  /** What is asked about a choice counts until the customer turns to something else. */
  const {isAsking, ask, forget} = useInquiry(sheet);

  const choose = (source: ChosenSource) =>
    ask(
      () => prepare(source),
      options => {
        setChosen({source, options});
        payment.onContinue?.(options);
      },
      payment.texts,
    );
  // Also ends the adding of a card. `newCard` stays, as clearing it would change the key of the
  // card list and mount it anew.
  const goBack = () => {
    Keyboard.dismiss();
    setChosen(undefined);
    setAdding(false);
  };
  // Without login, an empty card list opens the adding page by itself. It has no back button then:
  // `goBack` doesn't touch `hasCards`, so the page would stay.
  const addCard = isAdding || !hasCards;
  const isFurther = addCard || chosen !== undefined;

  const source = given ?? chosen?.source;
  // Options from `prepare` replace fields of the same name in `payment`. With a given source there
  // are none, and no way back either, as there was no choice.
  const step = {
    payment: {...payment, ...chosen?.options},
    pay,
    sheet,
    warning,
    onBack: given ? undefined : goBack,
  };
  return (
    <>
      {!given && (
        // It keeps its place while the customer is a step further.
        <Coverable covered={isFurther} style={isFurther && styles.away}>
          <SourceChoice
            {...sliders}
            sheet={sheet}
            amount={payment.amount}
            currency={payment.currency}
            subject={payment.subject}
            only={payment.sourceType}
            onAddCard={() => {
              // An answer still on its way would otherwise set `chosen` and open the confirming
              // step together with the adding page.
              forget();
              setAdding(true);
            }}
            onTurn={forget}
            paymentDraft={payment.paymentDraft}
            newCard={newCard}
            onCardsLoaded={cards => setHasCards(cards.length > 0 || SessionManager.isLogin())}
            isWorking={isAsking}
            onCard={card => choose({card})}
            onDeposit={deposit => choose({deposit})}
          />
        </Coverable>
      )}
      {addCard && (
        <SheetPage
          modalRef={sheet}
          title={i18n('paymentScreen.addCard')}
          onBack={hasCards ? goBack : undefined}
        >
          <AddCard
            sheet={sheet}
            onSaveNewCard={card => {
              // The number must be in the draft before the new key mounts the card list again:
              // `opensAt` looks for it there.
              keepInFront(payment.paymentDraft, ACCOUNT_TABS.CARDS, card.pan);
              setNewCard(card);
              setHasCards(true);
              goBack();
            }}
          />
        </SheetPage>
      )}
      {source && 'card' in source && <CardPayment {...step} card={source.card} />}
      {source && 'deposit' in source && <DepositPayment {...step} deposit={source.deposit} />}
    </>
  );
};

const styles = StyleSheet.create({away: {display: 'none'}});
