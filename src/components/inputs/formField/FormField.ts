import {Component, startTransition, type RefCallback} from 'react';
import {i18n} from '../../../i18n/i18n';
import {BPMS} from '../../../store/constants/bpms';
import type {BpmsInput, BpmsInputValue, FieldErrorCode} from './contract';
import {findLengthError, matchesPattern, type TextRules} from './rules';

interface Focusable {
  focus(): void;
}

/** The base of the fields in the forms of the bank's processes: the error and the focus. */
export abstract class FormField<Answer extends BpmsInputValue<unknown>, Props = object, State = object>
  extends Component<Props, State>
  implements BpmsInput<Answer>
{
  private hasError = false;
  private errorCode: FieldErrorCode | '' = '';
  private fault?: string;

  private input: Focusable | null = null;

  /** Set by the form that contains the field. Called when the value may have changed. */
  onChange?: () => void;

  override componentDidUpdate(_: Props, before: State) {
    if (before !== this.state) this.onChange?.();
  }

  abstract getValue(): Answer;

  focus = (): void => {
    this.input?.focus();
    // Its error shows at once, before those of the other fields.
    this.forceUpdate();
  };

  getType = (): ReturnType<BpmsInput['getType']> => 'input';

  /** Shows an error text of the form until the value changes. */
  setFault = (fault?: string): void => {
    if (fault === this.fault) return;
    this.fault = fault;
    this.forceUpdate();
  };

  setError = (hasError: boolean, code: FieldErrorCode | '' = ''): void => {
    this.setFault(undefined);
    if (hasError === this.hasError && code === this.errorCode) return;
    this.hasError = hasError;
    this.errorCode = code;
    // Many fields may change at once: a transition keeps the app reacting to touches.
    startTransition(() => this.forceUpdate());
  };

  getError(): boolean {
    return this.hasError;
  }
  getErrorMessage = (): FieldErrorCode | '' => this.errorCode;

  /**
   * Call during typing: shows an error in the length, and returns whether the field may take the text. A text that is
   * too long is only accepted if it gets shorter.
   */
  protected mayStand(text: string, before: string, rules: TextRules): boolean {
    const error = findLengthError(text, rules);
    this.setError(error !== undefined, error);
    return error !== BPMS.MAX_LENGTH || text.length < before.length;
  }

  /** Returns the text to send. If it breaks a rule of the server, shows the error and returns an empty text. */
  protected toAnswer(text: string, rules: TextRules): string {
    const code =
      findLengthError(text, rules) ?? (matchesPattern(text, rules) ? undefined : 'validationPattern');
    if (code) this.setError(true, code);
    else if (this.errorCode !== BPMS.REQUIRED) this.setError(false);
    return code ? '' : text;
  }

  private readonly keepInput = (input: Focusable | null): void => {
    this.input = input;
  };

  /** The props of the text field inside. */
  protected get inputProps(): {displayError: boolean; error?: string; ref: RefCallback<Focusable>} {
    const code = this.hasError && this.errorCode;
    const error = this.fault ?? (code ? i18n(`bpms.exceptions.${code}`) : undefined);
    return {displayError: error !== undefined, error, ref: this.keepInput};
  }
}
