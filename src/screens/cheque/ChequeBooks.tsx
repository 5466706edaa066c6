/*
 * Loads the cheque books of one deposit, sorts them by issue date and opens the sheets of the one
 * pressed. `BookList` draws the rows from `pages`, which is refreshed whenever the screen is
 * shown.
 */
import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import type {ChequeBook} from '../../server/services/cheques';
import {resolveDate} from '../../util/dates';
import {BookList} from './BookList';
import {loadBooks} from './loadBooks';

interface ChequeBooksProps {
  depositNumber: string;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChequeBooks': ChequeBooksProps;
  }
}

/** A book without a known date comes last. */
const timeOf = ({issueDate}: ChequeBook): number => resolveDate(issueDate).getTime() || 0;

/** The cheque books of a deposit, the newest first. */
export class ChequeBooks extends BaseScreen<ChequeBooksProps> {
  private readonly pages = new Pages<ChequeBook>({
    query: {},
    load: async () => {
      const books = await loadBooks(this.props.depositNumber);
      // Times 5, 0 (unknown) and 9 are sorted to 0, 5, 9 and reversed to 9, 5, 0. Books with the
      // same time swap places: the one that came later in the answer is listed first.
      const rows = books.sort((one, other) => timeOf(one) - timeOf(other)).reverse();
      return {rows, total: rows.length};
    },
    // Serial numbers tell the rows apart, so they must be unique within a deposit.
    keyOf: ({serialNumber}) => serialNumber,
  });

  /** A sheet may have been blocked meanwhile. */
  override onShow() {
    this.pages.refresh();
  }

  override render() {
    return <BookList depositNumber={this.props.depositNumber} pages={this.pages} onOpen={this.openBook} />;
  }

  private readonly openBook = (item: ChequeBook) => {
    this.navigateTo('kolva-mobileApp.BookSheets', {
      title: i18n('cheque.chequeSheetsManagement'),
      passProps: {item, depositNumber: this.props.depositNumber},
    });
  };
}
