/*
 * Shows a date field whose sheet has wheels for day, month and year, in the Jalali or the
 * Gregorian calendar. The state holds the choice twice: as a `Date`, from which `getValue` makes
 * the Gregorian value, and as the text that the field shows. Both are set together, at the start
 * by `getStart`, later by `choose` and `clear`. The owner is told only that a date was confirmed,
 * and then reads it with `getValue`.
 */
import {showModal} from '../../core/overlays/show';
import {i18n, textsOf} from '../../i18n/i18n';
import {BPMS} from '../../store/constants/bpms';
import type {CalendarType} from '../../store/GlobalStore';
import {Icons} from '../../theme/Icons';
import {dayIn, isJalali, noonOf, type CalendarDay} from '../../util/calendar';
import {toGregorianDate} from '../../util/dateFormats';
import {resolveBankDay} from '../../util/dates';
import {ChoiceField} from '../inputs/formField/ChoiceField';
import type {BpmsInputProps, BpmsInputValue} from '../inputs/formField/contract';
import {FormField} from '../inputs/formField/FormField';
import {ReadOnlyField} from '../inputs/formField/ReadOnlyField';
import {DateWheels} from './datePicker/DateWheels';
import {listYears, type OfferedYears} from './datePicker/years';

interface CustomDatePickerProps extends BpmsInputProps, OfferedYears {
  /** Default: the customer's calendar. */
  calendarType?: CalendarType;
  /** The date that the field starts with, as `getValue` gives it. */
  value?: string | readonly string[] | null;
  /** What a field that can only be read shows in place of its date. */
  defaultValue?: string;
  /** Where the wheels of an empty field start; today when absent. */
  currentDate?: Date | number;
  placeholder?: string;
  /** Called when a date was confirmed; read it with `getValue`. */
  onChangeText?: () => void;
}

interface State {
  chosen?: Date;
  /** The chosen date as the field shows it. */
  text: string;
}

/**
 * `chosen` is named although it is undefined: `setState` merges, so without the key `clear` would
 * empty the text and keep the old date.
 */
const EMPTY: State = {chosen: undefined, text: ''};

/** Chooses a date in the customer's calendar. Its value is Gregorian, such as "2024-03-05". */
export class CustomDatePicker extends FormField<BpmsInputValue, CustomDatePickerProps, State> {
  /**
   * The order of these three fields matters: `months` needs `calendar`, and `getStart` needs both
   * to write the first text.
   */
  private readonly calendar = this.props.calendarType ?? (isJalali() ? 'jalali' : 'gregorian');
  private readonly months = Object.values(textsOf(`calendarMonths.${this.calendar}`));
  override state = this.getStart();

  /**
   * Gregorian whatever calendar the field shows; an empty text when no date is chosen.
   */
  getValue = (): BpmsInputValue => {
    const {id, required} = this.props;
    const {chosen} = this.state;
    return {id, value: chosen ? toGregorianDate(chosen, 'YYYY-MM-DD') : '', required};
  };

  /**
   * Doesn't call `onChangeText`: that is kept for a confirmed date.
   */
  clear = (): void => this.setState(EMPTY);

  /**
   * `inputProps` comes last in the field, so what it holds wins over the props before it.
   */
  override render() {
    const {type, required, defaultValue, placeholder = i18n('bpms.calendar')} = this.props;
    const {text} = this.state;
    if (type === BPMS.CONSTANT) return <ReadOnlyField label={placeholder} value={defaultValue || text} />;
    return (
      <ChoiceField
        title={placeholder}
        value={text}
        required={required}
        icon={Icons.bpms.calendar}
        onOpen={this.open}
        onClear={this.clear}
        {...this.inputProps}
      />
    );
  }

  private getStart(): State {
    const chosen = resolveBankDay(this.props.value);
    // A value that gives no valid date leaves the field empty instead of failing.
    if (Number.isNaN(chosen.getTime())) return EMPTY;
    const day = dayIn(this.calendar, chosen);
    return {chosen, text: this.write(day, String(day.day).padStart(2, '0'))};
  }

  /**
   * Months count from 1 and the list from 0: month 3 takes `months[2]`. The year is written in the
   * calendar of the field.
   */
  private write({year, month}: CalendarDay, day: string): string {
    return `${day}/${this.months[month - 1]}/${year}`;
  }

  /**
   * The wheels start at the chosen date, else at `currentDate`, else at today. The promise ends
   * when the sheet calls `onClose`, also after a cancel.
   */
  private readonly open = () => {
    const {currentDate = new Date(), placeholder: title = i18n('bpms.calendar')} = this.props;
    const start = dayIn(this.calendar, this.state.chosen ?? new Date(currentDate));
    const years = listYears(this.calendar, this.props, start.year);
    return new Promise<void>(onClose =>
      showModal({
        title,
        bottomSheet: true,
        closeOnBackdropClick: false,
        draggable: false,
        useScrollView: false,
        innerView: sheet => (
          <DateWheels
            calendar={this.calendar}
            months={this.months}
            years={years}
            start={start}
            onCancel={() => sheet.close()}
            onConfirm={day => {
              // A second press while the sheet is closing would choose and report once more.
              if (sheet.isClosing()) return;
              sheet.close();
              this.choose(day);
            }}
          />
        ),
        onClose,
      }),
    );
  };

  /**
   * `onChangeText` waits until the state is set, because the owner reads the date with `getValue`:
   * called earlier, it could still find the one before.
   */
  private choose(day: CalendarDay): void {
    this.setError(false);
    this.setState({chosen: noonOf(this.calendar, day), text: this.write(day, String(day.day))}, () =>
      this.props.onChangeText?.(),
    );
  }
}
