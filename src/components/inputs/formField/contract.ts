import type {BPMS} from '../../../store/constants/bpms';

/** Why a field can't be sent. Each has its text under "bpms.exceptions". */
export type FieldErrorCode =
  | (typeof BPMS)['REQUIRED' | 'MIN_LENGTH' | 'MAX_LENGTH' | 'VALIDATION_PATTERN']
  | 'minRowCount'
  | 'maxRowCount'
  | 'openRow';

/** What a form gives each of its fields. The form is the server's: the names are those of its parameters. */
export interface BpmsInputProps {
  id?: string;
  required?: boolean;
  /** Tells it from others of its kind, such as where money comes from and where it goes. */
  title?: string;
  /** "CONSTANT" can only be read. */
  type?: string;
  /** These fields hold their own value and error: pass `form.picker(name)`, not `form.field(name)`. */
  displayError?: never;
}

/** The answer of a field. */
export interface BpmsInputValue<Value = string> {
  id?: string;
  /** Empty when nothing was entered or chosen. */
  value: Value;
  required?: boolean;
  /** What the customer sees of a chosen option. */
  titleValue?: string;
  isSecure?: boolean;
}

/** A field of a form that the server has defined, as the form sees it. */
export interface BpmsInput<Answer extends BpmsInputValue<unknown> = BpmsInputValue<unknown>> {
  /** Tests the value too: one that fails is answered as empty, and the field then has an error. */
  getValue(): Answer;
  getType(): 'input' | 'file' | 'table';
  setError(hasError: boolean, code?: FieldErrorCode): void;
  getError(): boolean;
  getErrorMessage(): FieldErrorCode | '';
  /** Brings the customer to it. */
  focus(): void;
  /** Set by the form that contains the field. Called when the value may have changed. */
  onChange?: () => void;
}
