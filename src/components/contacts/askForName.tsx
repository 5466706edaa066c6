/*
 * Opens a sheet with a single field and saves an account as a new contact under the typed name.
 * askForName opens the sheet and passes it to NameForm, which leaves the checking, sending and
 * finishing to useForm. When the contact is saved, the sheet closes first, then the caller is told
 * and the success message appears.
 */
import {StyleSheet} from 'react-native';
import {useForm, type Draft} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal, showSuccess} from '../../core/overlays/show';
import {ContactUtils} from '../../domain/contacts/ContactUtils';
import {i18n} from '../../i18n/i18n';
import type {ContactInfoType} from '../../server/services/contacts';
import {Images} from '../../theme/Images';
import {Typography} from '../../theme/Typography';
import {fixPersianString} from '../../util/texts';
import {CustomText} from '../basics/CustomText';
import {missingFault} from '../forms/fieldFaults';
import {FormSheet} from '../forms/FormScreen';
import {CustomTextInput} from '../inputs/CustomTextInput';

export interface FoundAccount {
  number: string;
  kind: ContactInfoType;
  owner?: string;
}

/**
 * Trims a second time because removing a comma can leave a blank at the end: "Ali ," becomes "Ali
 * " and then "Ali". A missing name gives an empty string.
 */
const clean = (name = ''): string => fixPersianString(name.trim()).replaceAll(',', '').trim();

interface NameFormProps {
  account: FoundAccount;
  sheet: OpenModal;
  draft: Draft<{name: string}>;
  /** Checks again whether a contact has the account. */
  reload: () => unknown;
  onSaved: () => void;
}

const NameForm = ({account: {number, kind, owner = ''}, sheet, draft, reload, onSaved}: NameFormProps) => {
  const form = useForm({
    first: {name: clean(owner)},
    // Checks the name in the form in which submit sends it, so blanks or commas alone count as
    // missing.
    check: ({name}) => ({name: missingFault(clean(name), 'general.fillAllInputs')}),
    // The cleaned name goes to the contact, while the account's title keeps the owner's name as it
    // was given, or is empty if the owner is unknown.
    submit: ({name}) =>
      ContactUtils.addContact({
        firstName: clean(name),
        infoList: [{title: owner, value: number, contactInfoType: kind}],
      }),
    texts: 'exceptions.doneOnce',
    reload,
    done: () => {
      sheet.close();
      onSaved();
      showSuccess(i18n('general.success'), i18n('contact.registerNewContactSuccess'));
    },
    sheet,
    draft,
  });
  return (
    <FormSheet
      leadsOn
      form={form}
      picture={Images.modalImages.addToContacts}
      button={i18n('general.save')}
      other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}
    >
      <CustomText style={styles.help}>{i18n('transfer.contactTitleDescription')}</CustomText>
      <CustomTextInput
        {...form.field('name')}
        placeholder={i18n('transfer.contactTitle')}
        maxLength={30}
        required
      />
    </FormSheet>
  );
};

/** Asks for the name of a new contact, and saves the account under it. */
export const askForName = (props: Omit<NameFormProps, 'sheet' | 'draft'>): void => {
  // Made once for each call and outside innerView, so the form gets the same draft whenever the
  // content of the sheet is rendered again.
  const draft = {};
  showModal({
    title: i18n('transfer.addToContacts'),
    bottomSheet: true,
    comesBack: true,
    innerView: sheet => <NameForm {...props} sheet={sheet} draft={draft} />,
  });
};

const styles = StyleSheet.create({
  help: {...Typography.text, textAlign: 'center'},
});
