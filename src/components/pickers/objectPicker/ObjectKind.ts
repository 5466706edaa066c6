import type {ReactElement} from 'react';
import type {ContactItem} from '../../../domain/contacts/contactBook';
import type {ContactInfoType} from '../../../server/services/contacts';
import type {TextRules} from '../../inputs/formField/rules';
import type {CustomTextInputProps} from '../../inputs/textInput/props';

/** How one kind of picker differs from another. */
export interface ObjectKind<Row> {
  /** The title of the sheet and of a read-only field. */
  title: string;
  /** The props of the text field that differ between the kinds. */
  field: Pick<
    CustomTextInputProps,
    | 'placeholder'
    | 'editable'
    | 'keyboardType'
    | 'type'
    | 'number'
    | 'maxLength'
    | 'isComplete'
    | 'clearButton'
  >;
  buttonIcon: string;
  /** The server's rules for a typed text. */
  rules?: TextRules;
  /** Writes a typed number as a picked one would be; undefined if it isn't complete. */
  asPicked?: (typed: string) => string | undefined;
  /** Loads those of the customer's own rows that the field's `definitionValues` accept. */
  loadOwn?: () => Row[] | Promise<Row[]>;
  /** The rows show balances, which are refreshed after loading. */
  hasBalances?: boolean;
  contacts: {
    /** The name in `definitionValues` that asks for these contacts. */
    wantedBy: `CONTACT_${ContactInfoType}`;
    kinds: readonly ContactInfoType[];
    toRow: (contact: ContactItem) => Row;
  };
  /** The number as the field holds it. */
  numberOf: (row: Row) => string;
  /** How a read-only field writes the number. */
  format?: (number: string) => string;
  searched: (row: Row) => readonly (string | number | undefined)[];
  renderRow: (row: Row) => ReactElement;
  /** Called without a row when the field was cleared. */
  onChosen?: (row?: Row) => void;
  closeOnBackdropClick?: boolean;
}
