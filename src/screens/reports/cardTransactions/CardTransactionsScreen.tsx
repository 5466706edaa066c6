import {FilterFirstReport} from '../FilterFirstReport';
import type {Report} from '../Report';
import {cardTransactions} from './cardTransactions';

interface CardTransactionsProps {
  /** The card from whose own actions it was opened. */
  panFromSlider?: string;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardTransactions': CardTransactionsProps;
  }
}

/** Asks for a card and a time, and lists what was done with the card. */
export class CardTransactions extends FilterFirstReport<CardTransactionsProps> {
  protected readonly report: Report = cardTransactions;

  protected override getFirstFilter() {
    return {cardPan: this.props.panFromSlider};
  }
}
