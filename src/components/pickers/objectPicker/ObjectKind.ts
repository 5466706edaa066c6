import type {ReactElement} from 'react';
import type {ContactItem} from '../../../domain/contacts/contactBook';
import type {ContactInfoType} from '../../../server/services/contacts';
import type {TextRules} from '../../inputs/formField/rules';
import type {CustomTextInputProps} from '../../inputs/textInput/props';

/** How one kind of picker differs from another. */
export interface ObjectKind<Row> {
  /** Of the sheet, and of a field that can only be read. */
  title: string;
  /** What the field has of its own. */
  field: Pick<
    CustomTextInputProps,
    'placeholder' | 'editable' | 'keyboardType' | 'type' | 'number' | 'maxLength' | 'clearButton'
  >;
  buttonIcon: string;
  /** What the server asks of the text. */
  rules?: TextRules;
  /** The customer's own, as far as the definitions accept them. */
  loadOwn?: () => Row[] | Promise<Row[]>;
  /** They are to be those of the moment. */
  hasBalances?: boolean;
  contacts: {
    /** The definition that asks for them. */
    wantedBy: `CONTACT_${ContactInfoType}`;
    kinds: readonly ContactInfoType[];
    toRow: (contact: ContactItem) => Row;
  };
  /** As the field holds it. */
  numberOf: (row: Row) => string;
  /** As it is written where it can only be read. */
  format?: (number: string) => string;
  searched: (row: Row) => readonly (string | number | undefined)[];
  renderRow: (row: Row) => ReactElement;
  /** Gets nothing when the field has been cleared. */
  onChosen?: (row?: Row) => void;
  closeOnBackdropClick?: boolean;
}
