import {createRef} from 'react';
import {snapTo} from '../../components/accounts/AccountRow';
import {AccountsFrame} from '../../components/accounts/AccountsFrame';
import {AccountsSwitch} from '../../components/accounts/AccountsSwitch';
import {
  ACCOUNT_TABS,
  SearchUtils,
  type Account,
  type AccountTab,
  type SearchPlaces,
} from '../../components/accounts/SearchUtils';
import {CustomTab} from '../../components/frame/CustomTab';
import {SearchableScreen} from '../../components/frame/SearchableScreen';
import type {TopBarAction} from '../../components/frame/screenView/TopBar';
import {ActionListModal} from '../../components/overlays/ActionListModal';
import {AddCardModal} from '../../components/payment/AddCardModal';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import type {CardItem} from '../../domain/accounts/CardItem';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {i18n} from '../../i18n/i18n';
import {SessionManager} from '../../server/SessionManager';
import {Icons} from '../../theme/Icons';
import {CardManagement} from './CardManagement';
import {DepositManagement} from './DepositManagement';

interface Props {
  renderCardManagement?: boolean;
  renderDepositManagement?: boolean;
  /** The tab to start on. */
  activeTab?: AccountTab;
}

interface State {
  tab: AccountTab;
  /** How many accounts each tab has, once they are loaded. */
  counts: Partial<Record<AccountTab, number>>;
}

const SORT_SCREEN = 'kolva-mobileApp.SortDepositOrCards';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.AccountInfoScreen': Props;
  }
}

/** The customer's money: their cards and their deposits, or one of the two. */
export class AccountInfoScreen extends SearchableScreen<Props, State, Account> {
  override state: State = {tab: this.props.activeTab ?? ACCOUNT_TABS.CARDS, counts: {}};
  private readonly pages = createRef<CustomTab>();
  private readonly cards = createRef<CardManagement>();
  private readonly deposits = createRef<DepositManagement>();
  private readonly cardActions = createRef<ActionListModal>();
  private readonly places: SearchPlaces = {
    container: () => this.frame.current,
    cardSlider: () => this.cards.current?.slider.current,
    depositSlider: () => this.deposits.current?.slider.current,
  };
  private readonly search = new SearchUtils(this.state.tab, this.places);

  /** Both pages show balances: load them once here. */
  override componentDidMount() {
    BalanceUtils.getDepositListLite();
  }

  override onShow() {
    this.cards.current?.refreshAfterFailure();
    this.deposits.current?.refreshAfterFailure();
  }

  override render() {
    const {renderCardManagement: hasCards, renderDepositManagement: hasDeposits} = this.props;
    const hasBoth = hasCards && hasDeposits;
    return (
      <AccountsFrame
        frame={this.frame}
        search={this.search}
        places={this.places}
        title={i18n(hasCards ? 'accountInfoScreen.cards' : 'accountInfoScreen.deposits')}
        centerView={hasBoth && <AccountsSwitch activeTab={this.state.tab} onChange={this.turnTo} />}
        actions={this.actions()}
      >
        {hasBoth ? (
          <CustomTab ref={this.pages} showHeader={false} activeTab={this.state.tab}>
            {this.renderCards()}
            {this.renderDeposits()}
          </CustomTab>
        ) : hasCards ? (
          this.renderCards()
        ) : (
          this.renderDeposits()
        )}
        <ActionListModal ref={this.cardActions} />
      </AccountsFrame>
    );
  }

  private actions(): TopBarAction[] {
    const add = {icon: Icons.generalMedium.plus, tooltip: i18n('general.add'), onPress: this.addCard};
    const more = {
      icon: Icons.generalMedium.moreVertical,
      tooltip: i18n('general.more'),
      onPress: this.showCardActions,
    };
    const sort = {
      icon: Icons.generalMedium.sort,
      tooltip: i18n('general.sort'),
      // Always shown, and only disabled while there is nothing to sort, so that the buttons don't move.
      disabled: !this.isSortable(),
      onPress: this.openSort,
    };
    if (this.state.tab === ACCOUNT_TABS.DEPOSITS) return [this.searchAction, sort];
    return [this.searchAction, SessionManager.isLogin() ? more : add];
  }

  private isSortable(): boolean {
    const {tab, counts} = this.state;
    return (counts[tab] ?? 0) > 1;
  }

  private readonly showCardActions = () => {
    const {plus, sort} = Icons.generalMedium;
    this.cardActions.current?.setActionList([
      {icon: plus, text: i18n('accountInfoScreen.addCard'), onPress: this.addCard},
      {
        icon: sort,
        text: i18n('accountInfoScreen.sortCards'),
        disabled: !this.isSortable(),
        onPress: this.openSort,
      },
    ]);
    this.cardActions.current?.show();
  };

  private readonly addCard = () => AddCardModal.show(card => void this.showNewCard(card));

  private async showNewCard(card: CardItem) {
    await this.cards.current?.reload();
    // Wait until the slider has drawn the new card, then move to it.
    this.forceUpdate(() => snapTo(this.cards.current?.slider.current, card));
  }

  private readonly takeCards = (cards: CardItem[]) => {
    this.search.onCardListLoad(cards);
    this.count(ACCOUNT_TABS.CARDS, cards);
  };

  private readonly takeDeposits = (deposits: DepositItem[]) => {
    this.search.onDepositListLoad(deposits);
    this.count(ACCOUNT_TABS.DEPOSITS, deposits);
  };

  private count(tab: AccountTab, {length}: readonly Account[]) {
    this.setState(({counts}) => ({counts: {...counts, [tab]: length}}));
  }

  private readonly renderCards = () => <CardManagement ref={this.cards} onLoad={this.takeCards} />;

  private readonly renderDeposits = () => (
    <DepositManagement ref={this.deposits} onLoad={this.takeDeposits} />
  );

  private readonly openSort = () => {
    const isCards = this.state.tab === ACCOUNT_TABS.CARDS;
    const management = isCards ? this.cards.current : this.deposits.current;
    const data = management?.slider.current?.getSliderData();
    if (!management || !data) return;
    this.navigateTo(SORT_SCREEN, {
      title: i18n(isCards ? 'accountInfoScreen.sortCards' : 'accountInfoScreen.sortDeposits'),
      isModal: true,
      passProps: {data, activeTab: this.state.tab, onSubmit: management.reload},
    });
  };

  private readonly turnTo = (tab: AccountTab) => {
    this.setState({tab});
    this.search.prepare(tab);
    this.pages.current?.goToPage(tab);
  };
}
