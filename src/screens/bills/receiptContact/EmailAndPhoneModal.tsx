/*
 * Shows a bottom sheet with a form for the email and phone that receipts go to. The form starts
 * from the contact it is given and submits through saveReceiptContact; when that succeeds, the
 * sheet closes and the caller is told. A touch on the backdrop doesn't close it, so a half-typed
 * address isn't lost that way.
 */
import {MobileNumberField} from '../../../components/contacts/MobileNumberField';
import {FormSheet} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {Images} from '../../../theme/Images';
import {saveReceiptContact, type ReceiptContact} from './receiptContact';

interface ContactFormProps {
  /**
   * What the fields hold at the start; both parts may be ''.
   */
  first: ReceiptContact;
  sheet: OpenModal;
  /**
   * Called after a successful save alone, so a sheet that is closed without saving changes nothing
   * for the caller.
   */
  onSaved: (contact: ReceiptContact) => void;
}

const ContactForm = ({first, sheet, onSaved}: ContactFormProps) => {
  const form = useForm({
    first,
    submit: saveReceiptContact,
    // The error isn't looked at: whatever stops the save, the text is the same.
    texts: () => i18n('validation.server_busy_error'),
    done: contact => {
      sheet.close();
      onSaved(contact);
    },
    sheet,
  });
  return (
    <FormSheet
      leadsOn
      form={form}
      picture={Images.modalImages.sendReceipt}
      help={i18n('billPaymentScreen.contactInfoDescription')}
      button={i18n('billPaymentScreen.saveInformation')}
    >
      <CustomTextInput
        {...form.field('email')}
        placeholder={i18n('billPaymentScreen.email')}
        keyboardType="email-address"
        allowSecureCharacters
      />
      <MobileNumberField {...form.field('phone')} placeholder={i18n('billPaymentScreen.phone')} />
    </FormSheet>
  );
};

/** Asks where receipts are to go, and keeps that on the device. */
export const showEmailAndPhoneModal = (first: ReceiptContact, onSaved: ContactFormProps['onSaved']): void =>
  showModal({
    title: i18n('billPaymentScreen.contactInfo'),
    bottomSheet: true,
    closeOnBackdropClick: false,
    innerView: sheet => <ContactForm first={first} sheet={sheet} onSaved={onSaved} />,
  });
