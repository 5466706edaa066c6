import {type ReactElement} from 'react';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {Pages, type Page, type PageRequest} from '../../../core/Pages';
import {ChoiceField} from '../../inputs/formField/ChoiceField';
import type {BpmsInputValue} from '../../inputs/formField/contract';
import {FormField} from '../../inputs/formField/FormField';
import {ReadOnlyField} from '../../inputs/formField/ReadOnlyField';
import {toSearchText} from '../../../util/texts';
import {showChoice} from '../showChoice';
import {PagedList} from './PagedList';

export interface PickerRequest extends PageRequest {
  /** In Persian letters and ASCII digits, whatever the keyboard typed. Absent when every row is wanted. */
  searchValue?: string;
}

/** How one kind of picker differs from another. */
export interface PickerKind<Row> {
  /** The title of the field and of its sheet. */
  title?: string;
  required?: boolean;
  /** The field can only be read, and shows this text. */
  readOnlyText?: string | null;
  buttonIcon?: string;
  nameOf: (row: Row) => string;
  /** Tells rows apart; undefined for a row that the bank gave no id. */
  keyOf: (row: Row) => string | undefined;
  renderRow: (row: Row) => ReactElement;
  asCards?: boolean;
  withSearch?: boolean;
  /** In milliseconds after the last key. */
  searchDelay?: number;
  /** Shown before the first page has come. */
  firstRows?: readonly Row[];
  onChosen?: (row: Row) => void;
  /** Whether the customer can clear the field. */
  canClear?: boolean;
  /** What the form that holds the field finds wrong with it. */
  error?: string;
}

interface State<Row> {
  chosen?: Row;
}

/** A field whose value is chosen from rows that the bank sends page by page. */
export abstract class PagedPicker<Row, Answer extends BpmsInputValue<unknown>, Props> extends FormField<
  Answer,
  Props,
  State<Row>
> {
  override state: State<Row> = {};
  /** Set from opening the sheet until a row is chosen. */
  private sheet?: OpenModal;
  /** Set while the sheet is open. */
  private pages?: Pages<Row, {searchValue?: string}>;

  protected abstract getKind(): PickerKind<Row>;
  protected abstract load(request: PickerRequest): Promise<Page<Row>>;

  override componentWillUnmount() {
    this.pages?.forget();
  }

  clear = (): void => this.setState({chosen: undefined});

  hideLoading = (): void => this.pages?.change({loading: undefined});

  override render() {
    const {title, required, readOnlyText, buttonIcon, nameOf, error, canClear} = this.getKind();
    if (readOnlyText !== undefined) return <ReadOnlyField label={title} value={readOnlyText} />;
    const {chosen} = this.state;
    return (
      <ChoiceField
        title={title}
        value={chosen === undefined ? '' : nameOf(chosen)}
        required={required}
        icon={buttonIcon}
        onOpen={this.open}
        onClear={canClear ? this.clear : undefined}
        {...this.inputProps}
        {...(error && {error, displayError: true})}
      />
    );
  }

  private readonly open = () => {
    if (this.pages) return;
    const {title, withSearch = true, firstRows, keyOf} = this.getKind();
    const pages = new Pages<Row, {searchValue?: string}>({
      query: {},
      load: request => this.load(request),
      keyOf,
      firstRows,
      firstLength: 10,
      length: 50,
    });
    this.pages = pages;
    showChoice({
      title,
      onSearch: withSearch ? this.search : undefined,
      innerView: sheet => {
        this.sheet = sheet;
        return this.renderList(pages);
      },
      onShow: () => void pages.show(),
      onClose: () => {
        pages.forget();
        this.pages = undefined;
      },
    });
  };

  private readonly search = (typed: string) => {
    const text = toSearchText(typed).trim();
    // A single character finds too much: don't search for it, only cancel a search that is still loading.
    if (text.length === 1) this.pages?.takeBack();
    else this.pages?.ask({searchValue: text || undefined}, this.getKind().searchDelay);
  };

  private renderList(pages: Pages<Row, {searchValue?: string}>) {
    const {renderRow, asCards} = this.getKind();
    return <PagedList pages={pages} renderRow={renderRow} onRowPress={this.choose} asCards={asCards} />;
  }

  private readonly choose = (row: Row) => {
    if (!this.sheet) return;
    this.sheet.close();
    this.sheet = undefined;
    this.getKind().onChosen?.(row);
    this.setState({chosen: row});
    this.setError(false);
  };
}
