/*
 * Holds one number that is either typed into the field or picked from a sheet, and remembers
 * which, because the two are validated differently. What varies between pickers comes from
 * `getKind`, which is asked anew wherever it is needed. Opening the sheet starts loading the
 * customer's own rows and the contacts separately; a choice there closes the sheet and goes into
 * the state, from which `answer` is built. While mounted, the picker also redraws its rows on new
 * balances.
 */
import {Loadable} from '../../../core/Loadable';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {BalanceUtils} from '../../../domain/accounts/BalanceUtils';
import {ContactUtils} from '../../../domain/contacts/ContactUtils';
import {onOutdated} from '../../../domain/outdated';
import {BPMS} from '../../../store/constants/bpms';
import {SessionManager} from '../../../server/SessionManager';
import {OBSERVER_TOPICS, subscribe, type Subscription} from '../../../store/topics';
import {convertNumbersToEnglish} from '../../../util/digits';
import {withoutUnseen} from '../../../util/texts';
import {CustomTextInput} from '../../inputs/CustomTextInput';
import type {BpmsInputProps, BpmsInputValue} from '../../inputs/formField/contract';
import {FormField} from '../../inputs/formField/FormField';
import {ReadOnlyField} from '../../inputs/formField/ReadOnlyField';
import {isFullNumber} from '../../inputs/formField/rules';
import {showChoice} from '../showChoice';
import {isOn, type Definitions} from './definitions';
import type {ObjectKind} from './ObjectKind';
import {ObjectList} from './ObjectList';

export interface ObjectPickerProps extends BpmsInputProps {
  /**
   * Becomes the field's text through `String`, so a list with one element gives that element.
   */
  defaultValue?: string | readonly string[] | null;
  /** Which rows are offered. */
  definitionValues?: Definitions | null;
}

export interface ObjectPickerState<Row> {
  value: string;
  /** The row that the value comes from; absent when it was typed. */
  picked?: Row;
  /**
   * Absent until the customer does something; then true after typing, false after picking or
   * clearing.
   */
  isTyped?: boolean;
}

/**
 * A field for the number of something that the customer or somebody in their contact book has, typed or picked.
 * Before login there is nothing to pick.
 */
export abstract class ObjectPicker<
  Row,
  Props extends ObjectPickerProps = ObjectPickerProps,
  Answer extends BpmsInputValue = BpmsInputValue,
> extends FormField<Answer, Props, ObjectPickerState<Row>> {
  override state: ObjectPickerState<Row> = {value: String(this.props.defaultValue ?? '')};
  private readonly own = new Loadable<Row[]>();
  private readonly contacts = new Loadable<Row[]>();
  private balances?: Subscription;
  private stopWatching?: () => void;
  /**
   * Not part of the state: typing in the sheet needs no redraw of the field, and the list gets the
   * text when the sheet draws its inner view.
   */
  private searchText = '';
  private isOpen = false;

  protected abstract getKind(): ObjectKind<Row>;

  override componentDidMount() {
    // The empty change alters nothing in the loaded rows; it only makes the list draw them again
    // with the new balances.
    this.balances = subscribe([OBSERVER_TOPICS.BALANCE_LIST], () => this.own.change({}));
    // A closed picker can ignore this, since the next opening loads anyway.
    this.stopWatching = onOutdated(() => this.isOpen && this.load());
  }

  override componentWillUnmount() {
    this.balances?.unsubscribe();
    this.stopWatching?.();
    this.own.forget();
    this.contacts.forget();
  }

  override render() {
    const {title, field, buttonIcon, rules = {}, format = String} = this.getKind();
    const {type, defaultValue, required} = this.props;
    if (type === BPMS.CONSTANT)
      return <ReadOnlyField label={title} value={format(String(defaultValue ?? ''))} />;
    // `inputProps` comes last, so what it contains overrides the props above it.
    return (
      <CustomTextInput
        {...field}
        value={this.state.value}
        isComplete={field.isComplete || isFullNumber(this.state.value, rules)}
        required={required}
        onChangeText={this.type}
        onPress={field.editable === false ? this.open : undefined}
        onClearButtonPress={this.clear}
        buttons={[{icon: buttonIcon, onPress: this.open, accessibilityLabel: title}]}
        {...this.inputProps}
      />
    );
  }

  /** The rules for the length apply only to a typed number, not to a picked one. */
  protected get answer(): BpmsInputValue {
    const {id, required} = this.props;
    const {rules = {}, asPicked} = this.getKind();
    const {value, picked} = this.state;
    const {validationPattern} = rules;
    const typed = withoutUnseen(convertNumbersToEnglish(value));
    // A number counts as whole if `asPicked` can complete it or if it was picked from a row. A
    // whole number is checked against the pattern alone; anything else has to meet all the rules.
    const whole = asPicked?.(typed) ?? (picked && typed);
    const answer = whole ? this.toAnswer(whole, {validationPattern}) : this.toAnswer(typed, rules);
    return {id, value: answer, required};
  }

  /** For a card number, `typed` has blanks between its groups, `text` only the digits. */
  private readonly type = (typed: string, text = typed) => {
    // A picked number may be longer than the rules allow: the customer can still shorten it.
    if (this.mayStand(text, this.state.value, this.getKind().rules ?? {}))
      this.setState({value: text, picked: undefined, isTyped: true});
  };

  private readonly clear = () => {
    this.getKind().onChosen?.();
    this.setState({value: '', picked: undefined, isTyped: false});
    this.setError(false);
  };

  private readonly open = () => {
    // A second press while the sheet is open must not put another one on top.
    if (this.isOpen) return;
    this.isOpen = true;
    this.searchText = '';
    const {title, closeOnBackdropClick = false} = this.getKind();
    this.load();
    showChoice({
      title,
      closeOnBackdropClick,
      onSearch: text => {
        this.searchText = text;
      },
      // The kind and the search text are read at each drawing, so the list follows the current
      // props and search.
      innerView: sheet => (
        <ObjectList
          kind={this.getKind()}
          own={this.own}
          contacts={this.contacts}
          searchText={this.searchText}
          onChoose={row => this.choose(row, sheet)}
          onRetryOwn={this.loadOwn}
          onRetryContacts={this.loadContacts}
        />
      ),
      onClose: () => {
        this.isOpen = false;
      },
    });
  };

  /**
   * Neither is awaited, so a slow or failed part doesn't hold up the other.
   */
  private load() {
    void this.loadOwn();
    void this.loadContacts();
  }

  /**
   * Without a login or a loader nothing is requested, and the list has no section for these rows.
   * The async wrapper lets `loadOwn` return its rows directly or as a promise, and turns a thrown
   * error into a rejection.
   */
  private readonly loadOwn = async () => {
    const {loadOwn, hasBalances} = this.getKind();
    if (!loadOwn || !SessionManager.isLogin()) return;
    await this.own.load(async () => await loadOwn());
    if (hasBalances && !this.own.state.error) BalanceUtils.getDepositListLite();
  };

  /**
   * Requires both a login and the matching entry in `definitionValues`. The rows follow the order
   * of `kinds`, and a kind without a group adds none.
   */
  private readonly loadContacts = async () => {
    const {wantedBy, kinds, toRow} = this.getKind().contacts;
    if (!SessionManager.isLogin() || !isOn(this.props.definitionValues?.[wantedBy])) return;
    await this.contacts.load(async () => {
      const groups = await ContactUtils.getContactList();
      return kinds.flatMap(kind => groups[kind] ?? []).map(toRow);
    });
  };

  private choose(row: Row, sheet: OpenModal) {
    // A second press while the sheet is closing would otherwise choose again.
    if (sheet.isClosing()) return;
    const {numberOf, onChosen} = this.getKind();
    sheet.close();
    // Runs before the state changes, so a handler that reads the state still finds the previous
    // value.
    onChosen?.(row);
    this.setState({value: numberOf(row), picked: row, isTyped: false});
    this.setError(false);
  }
}
