import {FilterFirstReport} from '../FilterFirstReport';
import type {Report} from '../Report';
import {cardTransactions} from './cardTransactions';

interface CardTransactionsProps {
  /** Set if the report was opened from the actions of this card. */
  panFromSlider?: string;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardTransactions': CardTransactionsProps;
  }
}

/** Asks for a card and a period, and lists the card's transactions. */
export class CardTransactions extends FilterFirstReport<CardTransactionsProps> {
  protected readonly report: Report = cardTransactions;

  protected override getFirstFilter() {
    return {cardPan: this.props.panFromSlider};
  }
}
