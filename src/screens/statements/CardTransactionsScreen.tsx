import {BaseScreen} from '../../core/BaseScreen';
import {outcomeOf, tellOutcome} from '../../core/tellOutcome';
import {proofTexts} from '../../domain/accounts/cardProof';
import {i18n} from '../../i18n/i18n';
import type {CardSecrets} from '../../server/services/cards';
import {formatCardNumber, maskPan} from '../../util/cards';
import {openFilter} from './openFilter';
import {generatePDF} from './PdfUtils';
import {pagesOfCard, pagesOfDeposit} from './statementPages';
import {StatementView} from './StatementView';

/** The customer's own card. Its statement is that of its deposit. */
interface OwnCard {
  needCardInfo: false;
  pan: string;
  depositNumber: string;
  currency?: string;
}

/** A card with the secrets that the customer has typed. Keep them only in these properties. */
interface ProvenCard extends CardSecrets {
  needCardInfo: true;
  /** Known only if the card is the customer's own. */
  depositNumber?: string;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardTransactionsScreen': OwnCard | ProvenCard;
  }
}

/** The statement of a card. */
export class CardTransactionsScreen extends BaseScreen<OwnCard | ProvenCard> {
  private readonly pages = this.props.needCardInfo
    ? pagesOfCard(this.props)
    : pagesOfDeposit(this.props.depositNumber);

  override componentDidMount() {
    if (!this.props.needCardInfo) return;
    // Also show the reason in a notice: the customer may have mistyped the card's data.
    this.pages.watch(() => {
      const {failed} = this.pages.state;
      if (failed) tellOutcome(outcomeOf(failed.error, proofTexts()));
    });
  }

  override render() {
    const {pan, depositNumber} = this.props;
    const shared = {
      title: i18n('accountInfoScreen.cardTransactions'),
      pages: this.pages,
      number: formatCardNumber(pan),
      sharedNumber: maskPan(pan),
      depositNumber,
    };
    if (this.props.needCardInfo)
      return <StatementView {...shared} texts={proofTexts()} onDownloadPress={() => generatePDF({pan})} />;

    const {currency} = this.props;
    return (
      <StatementView
        {...shared}
        balance="whenKnown"
        onFilterPress={() => openFilter(this, this.pages, currency)}
        onDownloadPress={() => generatePDF({...this.pages.state.query, depositNumber, pan}, currency)}
      />
    );
  }
}
