/*
 * Lets the customer pick the card or deposit that pays for a transfer. The choice lives in the
 * state and goes down to the tab switch and the source step; changes come back through choose,
 * which merges them into the state and, unless they were merely shown, into the draft handed over
 * in the props. Frame, step and search reach the same sliders through refs. A successful transfer
 * leads on to the receipt.
 */
import {createRef} from 'react';
import {AccountsFrame} from '../../../components/accounts/AccountsFrame';
import {AccountsSwitch} from '../../../components/accounts/AccountsSwitch';
import type {CardSlider} from '../../../components/accounts/CardSlider';
import type {DepositSlider} from '../../../components/accounts/DepositSlider';
import {
  ACCOUNT_TABS,
  SearchUtils,
  type Account,
  type SearchPlaces,
} from '../../../components/accounts/SearchUtils';
import {SearchableScreen} from '../../../components/frame/SearchableScreen';
import type {TopBarAction} from '../../../components/frame/screenView/TopBar';
import {AddCardModal} from '../../../components/payment/AddCardModal';
import {getAllowableSources} from '../../../domain/transfers/rails';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import type {SourceKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
import type {SourceChoice, SourceStepInputs} from '../steps';
import {SourceStep} from './SourceStep';

/**
 * Merges with the Screens interface of the store, so that the type checker ties this screen's name
 * to the properties it takes.
 */
declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferSourceScreen': SourceStepInputs;
  }
}

/**
 * Translates a kind into its tab; the switch in render translates back by testing for the cards
 * tab, so another kind would need a change in both places.
 */
const PAGES = {CARD: ACCOUNT_TABS.CARDS, DEPOSIT: ACCOUNT_TABS.DEPOSITS} as const;

/** The usual choice: a card pays to cards, a deposit to all other accounts. */
const firstKind = (kinds: readonly SourceKind[], {destinationType}: SourceStepInputs) =>
  destinationType !== 'CARD' && kinds.includes('DEPOSIT') ? 'DEPOSIT' : kinds[0];

interface State {
  choice: SourceChoice;
  /** The number of a card that the customer has just added, to pay with it. */
  newCard?: string;
}

/** The last step of a transfer before it is confirmed: the source. */
export class TransferSourceScreen extends SearchableScreen<SourceStepInputs, State, Account> {
  /**
   * The initialisers run from top to bottom: state reads kinds and draft, and search reads state
   * and places, so this order must stay.
   */
  private readonly kinds = getAllowableSources(this.props.destinationType, this.props.amount);
  private readonly draft = this.props.drafts.source;
  /**
   * A drafted kind counts only while it is still allowed. With a draft of DEPOSIT and CARD as the
   * sole kind, find gives undefined and firstKind gives CARD.
   */
  override state: State = {
    choice: {
      ...this.draft.typed,
      kind: this.kinds.find(kind => kind === this.draft.typed?.kind) ?? firstKind(this.kinds, this.props),
    },
  };
  private readonly cards = createRef<CardSlider>();
  private readonly deposits = createRef<DepositSlider>();
  /**
   * Functions, not values: the refs are still empty when this object is built, and are read when a
   * caller needs them.
   */
  private readonly places: SearchPlaces = {
    container: () => this.frame.current,
    cardSlider: () => this.cards.current,
    depositSlider: () => this.deposits.current,
  };
  private readonly search = new SearchUtils(PAGES[this.state.choice.kind ?? 'CARD'], this.places);

  override render() {
    const {choice, newCard} = this.state;
    return (
      <AccountsFrame
        frame={this.frame}
        search={this.search}
        places={this.places}
        title={i18n('transfer.transferSourceScreenTitle')}
        centerView={
          this.kinds.length > 1 && (
            <AccountsSwitch
              activeTab={PAGES[choice.kind ?? 'CARD']}
              onChange={tab => this.turnTo(tab === ACCOUNT_TABS.CARDS ? 'CARD' : 'DEPOSIT')}
            />
          )
        }
        actions={this.actions()}
      >
        <SourceStep
          // Start again with a newly added card: the list and the choice change.
          key={newCard}
          inputs={this.props}
          kinds={this.kinds}
          choice={choice}
          onChoose={this.choose}
          search={this.search}
          cards={this.cards}
          deposits={this.deposits}
          onTransferred={this.showReceipt}
        />
      </AccountsFrame>
    );
  }

  private actions(): TopBarAction[] {
    const add = {
      icon: Icons.generalMedium.plus,
      tooltip: i18n('general.add'),
      // The card enters the choice first, so that the step mounted afresh under the new key finds
      // it in front.
      onPress: () =>
        AddCardModal.show(({pan}) => {
          this.choose({card: pan});
          this.setState({newCard: pan});
        }),
    };
    return this.state.choice.kind === 'CARD' ? [this.searchAction, add] : [this.searchAction];
  }

  /**
   * The explicit undefined overwrites the old rail when the change is spread; without the key it
   * would stay. The numbers of card and deposit are kept for turning back.
   */
  private turnTo(kind: SourceKind) {
    // Whoever turns to another kind begins with the default way.
    this.choose({kind, rail: undefined});
    this.search.prepare(PAGES[kind]);
  }

  /**
   * A change that is only shown stays out of the draft, so a default doesn't later pass for the
   * customer's own decision.
   */
  private readonly choose = (changed: SourceChoice, isOnlyShown = false) => {
    const {kind} = this.state.choice;
    this.setState(({choice}) => ({choice: {...choice, ...changed}}));
    // Whoever turns to another card or deposit has chosen its kind, too.
    const isTurned = changed.card !== undefined || changed.deposit !== undefined;
    // With CARD in view, {card: '12'} stores both the kind and the number, while {rail} stores the
    // rail alone. The change is spread last, so a kind of its own wins.
    if (!isOnlyShown) this.draft.typed = {...this.draft.typed, ...(isTurned && {kind}), ...changed};
  };

  private readonly showReceipt = (receiptInfo: TransferReceiptInfo) => {
    const {favouriteTransfers, isOwn} = this.props;
    this.navigateTo('kolva-mobileApp.TransferReceiptScreen', {
      title: i18n('transfer.title'),
      isModal: true,
      isLastScreen: true,
      passProps: {receiptInfo, favouriteTransfers, isOwn},
    });
  };
}
