import {createRef, type ReactNode} from 'react';
import {BaseComponent} from '../../../core/BaseComponent';
import {Loadable} from '../../../core/Loadable';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import type {BalanceEntry} from '../../../domain/accounts/balances';
import {BalanceUtils} from '../../../domain/accounts/BalanceUtils';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import {OBSERVER_TOPICS} from '../../../store/topics';
import {Icons} from '../../../theme/Icons';
import {numberOf} from '../../accounts/describeAccount';
import type {Account} from '../../accounts/SearchUtils';
import {CustomTextInput} from '../../inputs/CustomTextInput';
import type {CustomTextInputProps} from '../../inputs/textInput/props';
import {showChoice} from '../showChoice';
import type {AccountLook} from './AccountChoice';
import {AccountList} from './AccountList';

/** How cards and deposits differ where one is chosen. */
export interface AccountKind<Item extends Account, Nothing> {
  /** The title of the sheet, and the label of a field that is given none. */
  title: TextKey;
  look: AccountLook<Item>;
  field: Pick<CustomTextInputProps, 'type'>;
  /** What the parent is told when the field has been cleared. */
  nothing: Nothing;
  /** In the order in which they are offered. */
  load: () => Promise<Item[]>;
  /** Whether an empty list can be loaded again as well, not only one that failed. */
  retriesEmpty: boolean;
  takeBalances: (items: Item[], balances: readonly BalanceEntry[]) => void;
}

export interface AccountPickerProps<Choice> {
  /** Read once, when the picker is created. */
  defaultValue?: string;
  /** The number may also be typed. */
  editable?: boolean;
  required?: boolean;
  placeholder?: string;
  /** What is wrong with the choice. The parent has to remove this when another account is chosen. */
  error?: string;
  onSelectItem?: (choice: Choice) => void;
  onChangeText?: (text: string) => void;
}

interface State {
  value: string;
  fault?: string;
}

/** A field whose value is the number of one of the customer's cards or deposits. */
export abstract class AccountPicker<
  Item extends Account,
  Nothing,
  Props extends AccountPickerProps<Item | Nothing>,
> extends BaseComponent<Props, State> {
  override state: State = {value: this.props.defaultValue ?? ''};
  protected abstract readonly kind: AccountKind<Item, Nothing>;
  /** Keeps the accounts that were loaded last, even if loading them again fails: a search still finds them. */
  private readonly accounts = new Loadable<Item[]>();
  private readonly input = createRef<CustomTextInput>();
  private searchText = '';
  private isOpen = false;

  override componentDidMount() {
    this.subscribe([OBSERVER_TOPICS.BALANCE_LIST], ({data}) => {
      this.kind.takeBalances(this.given() ?? this.accounts.state.data ?? [], data);
      this.accounts.change({});
    });
  }

  override componentWillUnmount() {
    this.unsubscribe();
    this.accounts.forget();
  }

  /** Set by the form that holds the field. */
  onChange?: () => void;

  override componentDidUpdate(_: Props, {value}: State) {
    if (value !== this.state.value) this.onChange?.();
  }

  getValue = () => ({value: this.state.value});

  /** Shows what the form has found wrong, until another account is chosen. */
  setFault = (fault?: string): void => this.setState({fault});
  focus = (): void => this.input.current?.focus();

  clear = (): void => {
    this.props.onSelectItem?.(this.kind.nothing);
    this.setState({value: '', fault: undefined});
  };

  showPickerModal = (): void => {
    if (this.isOpen) return;
    this.isOpen = true;
    this.searchText = '';
    const given = this.given();
    this.accounts.change({loading: !given, error: undefined, ...(given && {data: given})});
    showChoice({
      title: i18n(this.kind.title),
      onSearch: text => {
        this.searchText = text;
      },
      innerView: sheet => (
        <AccountList
          accounts={this.accounts}
          look={this.kind.look}
          searchText={this.searchText}
          chosen={this.state.value}
          onChoose={item => this.choose(item, sheet)}
          retriesEmpty={this.kind.retriesEmpty}
          onRetry={() => this.retry(sheet)}
        />
      ),
      onShow: given ? undefined : () => void this.load(),
      onClose: () => {
        this.isOpen = false;
        this.accounts.forget();
      },
    });
  };

  override render(): ReactNode {
    const {editable = false, required, placeholder, error = this.state.fault} = this.props;
    const label = placeholder || i18n(this.kind.title);
    return (
      <CustomTextInput
        ref={this.input}
        keyboardType="number-pad"
        {...this.kind.field}
        value={this.state.value}
        placeholder={label}
        required={required}
        error={error}
        displayError={error !== undefined}
        editable={editable}
        onChangeText={this.type}
        // If the number can be typed, a press only places the cursor.
        onPress={editable ? undefined : this.showPickerModal}
        buttons={[{icon: Icons.down, onPress: this.showPickerModal, accessibilityLabel: label}]}
        clearButton={!editable}
        onClearButtonPress={this.clear}
      />
    );
  }

  /** Accounts from the parent; if there are any, none are loaded. */
  protected given(): Item[] | undefined {
    return undefined;
  }

  /** For a card number, `text` has blanks between its groups, `value` only the digits. */
  private readonly type = (text: string, value = text) => {
    this.setState({value, fault: undefined});
    this.props.onChangeText?.(value);
  };

  private async load() {
    await this.accounts.load(this.kind.load);
    const {loading, error} = this.accounts.state;
    if (!loading && !error) BalanceUtils.getDepositListLite();
  }

  /** Shows the whole list again. */
  private retry(sheet: OpenModal) {
    this.searchText = '';
    sheet.updateInnerView();
    return this.load();
  }

  private choose(item: Item, sheet: OpenModal) {
    if (sheet.isClosing()) return;
    sheet.close();
    this.setState({value: numberOf(item), fault: undefined});
    this.props.onSelectItem?.(item);
  }
}
