import {createRef} from 'react';
import {CardSlider} from '../../components/accounts/CardSlider';
import {getCachedCards, loadCards, missingCardsError} from '../../domain/accounts/allCards';
import type {CardItem} from '../../domain/accounts/CardItem';
import {deposits} from '../../domain/accounts/CachedList';
import {knownDeposits} from '../../domain/accounts/loadDeposits';
import {i18n} from '../../i18n/i18n';
import {OBSERVER_TOPICS} from '../../store/topics';
import {AccountManagement} from './AccountManagement';
import {CardDetails} from './CardDetails';
import {missingDepositsError} from './cardsAndDeposits';

/** The customer's cards, those of others that they have saved among them. */
export class CardManagement extends AccountManagement<CardItem> {
  readonly slider = createRef<CardSlider>();

  override componentDidMount() {
    this.subscribe([OBSERVER_TOPICS.USER_DEPOSIT_ITEMS], () => this.forceUpdate());
    super.componentDidMount();
  }

  protected async request(showPart: (part: CardItem[]) => void) {
    // Cards take their balances from the deposits: load those again if that failed before.
    const missingDeposits = deposits.state.error && knownDeposits().catch(() => undefined);
    const [{data}] = await Promise.all([loadCards('all', false, showPart), missingDeposits]);
    return data;
  }

  protected known() {
    return getCachedCards().data;
  }

  protected showsBalances(cards: CardItem[]) {
    return cards.some(({balanceCurrency}) => balanceCurrency);
  }

  protected failure() {
    const error = this.accounts.state.error ?? missingCardsError();
    const cards = this.accounts.state.data ?? [];
    if (error) {
      const title = cards.length > 0 ? 'accountInfoScreen.errorSomeCards' : 'accountInfoScreen.errorCardList';
      return {title: i18n(title), error};
    }
    const depositError = missingDepositsError(cards);
    return depositError
      ? {title: i18n('accountInfoScreen.errorDepositList'), error: depositError}
      : undefined;
  }

  protected renderSlider(cards: CardItem[], key: number) {
    return (
      <CardSlider key={key} ref={this.slider} cardSliderItems={cards} rotatable onSnapToItem={this.view} />
    );
  }

  protected renderDetails(card: CardItem) {
    return (
      <CardDetails
        card={card}
        slider={this.slider}
        onNewList={this.props.onLoad}
        reload={this.reload}
        refresh={this.refresh}
      />
    );
  }
}
