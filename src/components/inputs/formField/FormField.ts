import {Component} from 'react';
import {i18n} from '../../../i18n/i18n';
import {BPMS} from '../../../store/constants/bpms';
import type {BpmsInput, BpmsInputValue, FieldErrorCode} from './contract';
import {findLengthError, matchesPattern, type TextRules} from './rules';

/** What every field of a form has in common: its error. */
export abstract class FormField<Answer extends BpmsInputValue<unknown>, Props = object, State = object>
  extends Component<Props, State>
  implements BpmsInput<Answer>
{
  private hasError = false;
  private errorCode: FieldErrorCode | '' = '';

  abstract getValue(): Answer;

  getType = (): ReturnType<BpmsInput['getType']> => 'input';

  setError = (hasError: boolean, code: FieldErrorCode | '' = ''): void => {
    if (hasError === this.hasError && code === this.errorCode) return;
    this.hasError = hasError;
    this.errorCode = code;
    this.forceUpdate();
  };

  getError = (): boolean => this.hasError;
  getErrorMessage = (): FieldErrorCode | '' => this.errorCode;

  /** The text as the answer: empty, with the error shown, when it isn't what the server asks for. */
  protected toAnswer(text: string, rules: TextRules): string {
    const code =
      findLengthError(text, rules) ?? (matchesPattern(text, rules) ? undefined : 'validationPattern');
    if (code) this.setError(true, code);
    else if (this.errorCode !== BPMS.REQUIRED) this.setError(false);
    return code ? '' : text;
  }

  /** For the text field that the field is drawn with. */
  protected get errorProps(): {displayError: boolean; error?: string} {
    const error = this.hasError && this.errorCode ? i18n(`bpms.exceptions.${this.errorCode}`) : undefined;
    return {displayError: error !== undefined, error};
  }
}
