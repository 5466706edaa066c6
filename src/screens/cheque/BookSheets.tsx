/*
 * Loads the sheets of one cheque book, with an optional filter, and keeps the book's own counters
 * in step with them. Sheets live in `pages` and the book in `book`; `SheetList` receives both.
 * Showing the screen refreshes the sheets, while a change to a sheet goes through `reload`, which
 * fetches both anew. Filtering, editing and registering happen on other screens.
 */
import {filterOf} from '../../components/lists/listFilter';
import {BaseScreen} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {ChequeBook, ChequeSheet} from '../../server/services/cheques';
import {sentAmount} from '../../util/amounts';
import type {ChequeSheetFilter} from './FilterChequeSheetsScreen';
import {loadBooks} from './loadBooks';
import {readSheets} from './readCheques';
import {SheetList} from './SheetList';

interface BookSheetsProps {
  item: ChequeBook;
  depositNumber: string;
}

/**
 * Adds this screen to the known ones, so that `navigateTo` can check its name and props.
 */
declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BookSheets': BookSheetsProps;
  }
}

/** A cheque book has at most this many sheets. */
const MOST_SHEETS = 100;

/** The sheets of a cheque book. */
export class BookSheets extends BaseScreen<BookSheetsProps> {
  /** The cheque book with its counters, which are loaded again together with the sheets. */
  private readonly book = new Loadable<ChequeBook | undefined>(this.props.item);
  private readonly pages = new Pages<ChequeSheet, ChequeSheetFilter>({
    query: {},
    // Takes out the fields whose name or form differs in the request: `status` is sent as
    // `statuses`, and the amounts pass through `sentAmount`. The rest of the filter goes along
    // unchanged.
    load: async ({fromAmount, toAmount, status, ...filter}) => {
      // The counters follow only when the list is loaded again. On a first load the book from the
      // props is recent enough to show.
      if (this.pages.state.loading === 'again') this.countAgain();
      const {item, depositNumber} = this.props;
      const {data} = await Services.getChequeBookSheets({
        ...filter,
        statuses: status,
        fromAmount: sentAmount(fromAmount),
        toAmount: sentAmount(toAmount),
        depositNumber,
        serialNumber: item.serialNumber,
      });
      // Rows that can't be read as an answer make the load fail, so that a failure doesn't look
      // like an empty book.
      const rows = requireAnswer(readSheets(data.sheetDetails));
      // The total equals the rows received, as there is no further page to ask for.
      return {rows, total: rows.length};
    },
    keyOf: ({serialNumber}) => serialNumber,
    // All sheets come in one page.
    length: this.props.item.sheetsCount ?? MOST_SHEETS,
  });

  /** A sheet may have been issued as a digital cheque meanwhile. */
  override onShow() {
    this.pages.refresh();
  }

  override render() {
    return (
      <SheetList
        serialNumber={this.props.item.serialNumber}
        depositNumber={this.props.depositNumber}
        book={this.book}
        pages={this.pages}
        onFilter={() =>
          this.navigateTo('kolva-mobileApp.FilterChequeSheetsScreen', {
            ...filterOf(this.pages),
            title: i18n('cheque.sheetsFilter'),
          })
        }
        onChanged={this.reload}
        onEdit={this.editSheet}
        onRegister={this.registerSheet}
      />
    );
  }

  /** The old sheets leave at once: one that has just been blocked must not look usable. */
  private readonly reload = () => {
    // Asked for explicitly, since `load` does so only while `loading` is 'again'.
    this.countAgain();
    this.pages.search();
  };

  private countAgain() {
    const {item, depositNumber} = this.props;
    // Not awaited: the sheets needn't wait for the counters. If the book is no longer among those
    // of the deposit, `find` gives undefined, which is why `book` allows it.
    void this.book.load(async () => {
      const books = await loadBooks(depositNumber);
      return books.find(({serialNumber}) => serialNumber === item.serialNumber);
    });
  }

  private readonly registerSheet = ({sayadId}: ChequeSheet) => {
    this.navigateTo('kolva-mobileApp.PayChequeSayadIdCheckScreen', {
      title: i18n('payCheque.screens.register.title'),
      passProps: {inquiry: 'inquiryChequeByIssuer', sayadId},
    });
  };

  /**
   * The form gets `reload` as `onChanged`, so a saved change fetches the sheets and counters anew.
   */
  private readonly editSheet = (sheet: ChequeSheet) => {
    this.navigateTo('kolva-mobileApp.RegisterChequeSheetAmount', {
      title: i18n('cheque.registeredDescription'),
      isModal: true,
      passProps: {sheet, depositNumber: this.props.depositNumber, onChanged: this.reload},
    });
  };
}
