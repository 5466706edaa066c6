import {Component, startTransition, type RefCallback} from 'react';
import {i18n} from '../../../i18n/i18n';
import {BPMS} from '../../../store/constants/bpms';
import type {BpmsInput, BpmsInputValue, FieldErrorCode} from './contract';
import {findLengthError, matchesPattern, type TextRules} from './rules';

interface Focusable {
  focus(): void;
}

/** What every field of a form has in common: its error, and the way to it. */
export abstract class FormField<Answer extends BpmsInputValue<unknown>, Props = object, State = object>
  extends Component<Props, State>
  implements BpmsInput<Answer>
{
  private hasError = false;
  private errorCode: FieldErrorCode | '' = '';
  private fault?: string;

  private input: Focusable | null = null;

  /** Set by the form that holds the field: its value may have changed. */
  onChange?: () => void;

  override componentDidUpdate(_: Props, before: State) {
    if (before !== this.state) this.onChange?.();
  }

  abstract getValue(): Answer;

  focus = (): void => this.input?.focus();

  getType = (): ReturnType<BpmsInput['getType']> => 'input';

  /** What the form finds wrong with the value, in its own words, until there is another one. */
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
    // Many fields may be wrong at once: drawing that holds up no finger.
    startTransition(() => this.forceUpdate());
  };

  getError = (): boolean => this.hasError;
  getErrorMessage = (): FieldErrorCode | '' => this.errorCode;

  /** Tells what is wrong with a text while it is typed, and whether it may stand: one too long may only get shorter. */
  protected mayStand(text: string, before: string, rules: TextRules): boolean {
    const error = findLengthError(text, rules);
    this.setError(error !== undefined, error);
    return error !== BPMS.MAX_LENGTH || text.length < before.length;
  }

  /** The text as the answer: empty, with the error shown, when it isn't what the server asks for. */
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

  /** For the text field that the field is drawn with. */
  protected get inputProps(): {displayError: boolean; error?: string; ref: RefCallback<Focusable>} {
    const code = this.hasError && this.errorCode;
    const error = this.fault ?? (code ? i18n(`bpms.exceptions.${code}`) : undefined);
    return {displayError: error !== undefined, error, ref: this.keepInput};
  }
}
