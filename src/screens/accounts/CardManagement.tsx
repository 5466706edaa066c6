import {createRef} from 'react';
import {CardSlider} from '../../components/CardSlider';
import {getCachedCards, loadCards} from '../../domain/accounts/allCards';
import type {BalanceEntry} from '../../domain/accounts/balances';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {i18n} from '../../i18n/i18n';
import {AccountManagement} from './AccountManagement';
import {CardDetails} from './CardDetails';

/** The customer's cards, those of others that they have saved among them. */
export class CardManagement extends AccountManagement<CardItem> {
  readonly slider = createRef<CardSlider>();

  protected async request() {
    BalanceUtils.getDepositListLite();
    return (await loadCards()).data;
  }

  protected takeBalances(cards: CardItem[], balances: readonly BalanceEntry[]) {
    CardUtils.updateCardListWithNewBalanceList(cards, balances);
  }

  protected failure() {
    const {userCardsError, favoriteCardsError} = getCachedCards().error;
    const error = this.accounts.error ?? userCardsError ?? favoriteCardsError;
    return error === undefined ? undefined : {title: i18n('accountInfoScreen.errorCardList'), error};
  }

  protected renderSlider(cards: CardItem[], key: number) {
    return (
      <CardSlider key={key} ref={this.slider} cardSliderItems={cards} rotatable onSnapToItem={this.view} />
    );
  }

  protected renderDetails(card: CardItem) {
    return (
      <CardDetails
        account={card}
        slider={this.slider}
        onNewList={this.props.onLoad}
        onListChange={this.reload}
      />
    );
  }
}
