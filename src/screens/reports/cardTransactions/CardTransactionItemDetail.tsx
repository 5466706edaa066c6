/*
 * Turns the transaction that the list passed in into a receipt and leaves the drawing and sharing
 * to ReportItemView; it passes no footer buttons, so there is nothing to cancel here.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import type {CardTransactionItem} from '../../../server/services/reportItems';
import {ReportItemView} from '../ReportItemView';
import {cardTransactionFacts} from './cardTransactionFacts';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardTransactionItemDetail': {item: CardTransactionItem};
  }
}

/** One transaction of a card. */
export class CardTransactionItemDetail extends BaseScreen<{item: CardTransactionItem}> {
  override render() {
    return <ReportItemView item={cardTransactionFacts(this.props.item)} />;
  }
}
