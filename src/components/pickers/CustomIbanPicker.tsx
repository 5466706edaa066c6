/*
 * Asks for an IBAN, typed or taken from the contacts, and shows whose it is under a number typed
 * in full. The state holds the number without its leading IR, which is cut from the default and
 * from contacts on the way in and put back for the owner lookup and for the answer. The parent
 * class runs the field and the sheet by the description that getKind returns.
 */
import {StyleSheet} from 'react-native';
import {i18n} from '../../i18n/i18n';
import type {ContactInfoType} from '../../server/services/contacts';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {summarizeText} from '../../util/texts';
import {useOwner} from '../accounts/useOwner';
import {CustomText} from '../basics/CustomText';
import {Loader} from '../basics/Loader';
import type {BpmsInputValue} from '../inputs/formField/contract';
import type {ObjectKind} from './objectPicker/ObjectKind';
import {ObjectPicker, type ObjectPickerProps, type ObjectPickerState} from './objectPicker/ObjectPicker';
import {ObjectRow} from './objectPicker/ObjectRow';

interface ContactIban {
  ibanNumber: string;
  contactType: ContactInfoType;
  isContact: true;
}

interface CustomIbanPickerProps extends ObjectPickerProps {
  editable?: boolean;
}

interface IbanAnswer extends BpmsInputValue {
  /** Absent when the number was typed. */
  ibanObject?: ContactIban;
}

/** Without the country code, which the field leaves out. */
const LENGTH = 24;

/**
 * Cuts the letters only at the start and in either case: 'ir0612' becomes '0612', and a text
 * without them stays as it is.
 */
const withoutCountry = (iban: string): string => iban.replace(/^IR/i, '');

/** Whose IBAN was typed. */
const OwnerLine = ({iban}: {iban?: string}) => {
  const {data, loading, error} = useOwner('IBAN', iban);
  if (loading) return <Loader loading height={22} />;
  if (error)
    return <CustomText style={[styles.owner, styles.failed]}>{i18n('general.inquiryError')}</CustomText>;
  // The bank's name steps in only when fullName is null or undefined. An empty fullName is kept,
  // and then no line is drawn.
  const name = data?.fullName ?? data?.bankName;
  return name ? <CustomText style={styles.owner}>{summarizeText(name, 30)}</CustomText> : null;
};

/** An IBAN, as a form of the server asks for it. */
export class CustomIbanPicker extends ObjectPicker<ContactIban, CustomIbanPickerProps, IbanAnswer> {
  /**
   * A missing default becomes an empty text, and a number is turned into text before the prefix is
   * cut.
   */
  override state: ObjectPickerState<ContactIban> = {
    value: withoutCountry(String(this.props.defaultValue ?? '')),
  };

  getValue = (): IbanAnswer => {
    const {value, ...answer} = this.answer;
    // An empty value stays empty instead of turning into a lone 'IR'; 24 typed digits become 26
    // characters.
    return {...answer, value: value && `IR${value}`, ibanObject: this.state.picked};
  };

  override render() {
    // The lookup needs both a typed number and its full length: with 23 characters the line gets
    // undefined, with 24 it gets the number with IR in front.
    const {value, isTyped} = this.state;
    return (
      <>
        {super.render()}
        <OwnerLine iban={isTyped && value.length === LENGTH ? `IR${value}` : undefined} />
      </>
    );
  }

  /** Whether the number is complete counts only once the customer confirms: nobody types 24 digits at once. */
  protected override mayStand(text: string, before: string): boolean {
    return super.mayStand(text, before, {});
  }

  protected getKind(): ObjectKind<ContactIban> {
    const {title = i18n('bpms.iban')} = this.props;
    return {
      title,
      field: {
        placeholder: title,
        editable: this.props.editable,
        type: 'iban',
        keyboardType: 'number-pad',
        maxLength: LENGTH,
      },
      rules: {minLength: LENGTH},
      buttonIcon: Icons.iBan,
      contacts: {
        wantedBy: 'CONTACT_IBAN',
        kinds: ['IBAN'],
        toRow: ({value, type}) => ({ibanNumber: value, contactType: type, isContact: true}),
      },
      // The row keeps the contact's number as it came, for display and search. Only the number
      // handed to the parent loses its IR, so that it fits the 24 characters of the field.
      numberOf: ({ibanNumber}) => withoutCountry(ibanNumber),
      searched: ({ibanNumber}) => [ibanNumber],
      renderRow: ({ibanNumber}) => (
        <ObjectRow icon={Icons.iBan} iconColor={Colors.textDark2} number={ibanNumber} />
      ),
      closeOnBackdropClick: true,
    };
  }
}

const styles = StyleSheet.create({
  owner: {...Typography.row, color: Colors.textDark},
  failed: {color: Colors.failedTextColor},
});
