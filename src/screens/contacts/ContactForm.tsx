/*
 * Runs the form that adds a contact or changes an existing one. The accounts are a form value like
 * the name, so adding or removing one here changes the form alone until it is submitted.
 * Submitting loads the people first, makes sure that the screen is still open, and then hands the
 * cleaned values to `ContactUtils`. The saved contact comes back through `done` to `onSaved`.
 */
import {StyleSheet, View} from 'react-native';
import {MobileNumberField} from '../../components/contacts/MobileNumberField';
import {missingFault} from '../../components/forms/fieldFaults';
import {FormScreen} from '../../components/forms/FormScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {useForm} from '../../core/Form';
import {showSuccess} from '../../core/overlays/show';
import type {ContactPerson} from '../../domain/contacts/contactBook';
import {ContactUtils} from '../../domain/contacts/ContactUtils';
import {i18n} from '../../i18n/i18n';
import {Navigation} from '../../platform/navigation';
import {beforeChange} from '../../server/changesUnderWay';
import {getCurrentScreen} from '../../store/screenInView';
import {Spacing} from '../../theme/Spacing';
import {convertNumbersToEnglish} from '../../util/digits';
import {askForBankInfo} from './AddBankInfo';
import {BankInfoList} from './BankInfoList';
import {MoreFields} from './MoreFields';

interface ContactFormProps {
  /** Absent for a new one. */
  contact?: ContactPerson;
  /** Called with the saved contact, including the id from the bank's answer. */
  onSaved: (saved: ContactPerson) => unknown;
  /**
   * Passed to the form as its `unanswered` handler.
   */
  onUnanswered?: () => unknown;
}

/** All that is kept of a contact, saved at once. */
export const ContactForm = ({contact, onSaved, onUnanswered}: ContactFormProps) => {
  const form = useForm({
    first: {
      firstName: contact?.firstName ?? '',
      lastName: contact?.lastName ?? '',
      mobileNumber: contact?.mobileNumber ?? '',
      email: contact?.email ?? '',
      infoList: contact?.infoList ?? [],
    },
    // Only a new contact must have an account; an existing one can be saved with an empty list. A
    // first name of nothing but spaces counts as missing.
    check: ({firstName, infoList}) => ({
      firstName: missingFault(firstName.trim(), 'contact.enterContactName'),
      infoList: !contact && infoList.length === 0 ? i18n('contact.enterBankingInformation') : undefined,
    }),
    submit: async typed => {
      // Noted before the wait, because another screen may be the current one once the people have
      // loaded.
      const screen = getCurrentScreen()?.currentComponentId;
      // If the screen is gone after this wait, the promise returned below never settles, so
      // neither `done` nor an error message follows on whatever screen is open by then.
      const people = await beforeChange(ContactUtils.loadPeople);
      // Until now nothing was changed, and whoever has left meanwhile doesn't want it to be.
      if (!Navigation.stack().some(({id}) => id === screen)) return new Promise<never>(() => undefined);
      // The cleaned fields follow the spread and so replace the typed ones: " Team 2 " is saved as
      // "Team 2". The mobile number and the accounts are taken as the form holds them.
      const person = {
        ...typed,
        firstName: convertNumbersToEnglish(typed.firstName).trim(),
        lastName: typed.lastName.trim(),
        email: typed.email.trim(),
      };
      // The old contact is spread first, so what the form doesn't ask for, such as the id, is
      // kept. It is also passed by itself, unchanged, as the state before the change.
      return contact
        ? ContactUtils.changeContact(contact, {...contact, ...person}, people)
        : ContactUtils.addContact(person, people);
    },
    texts: 'exceptions.doneOnce',
    unanswered: onUnanswered,
    // `onSaved` comes last, since it may leave this screen, as it does in `AddContactScreen`.
    done: saved => {
      const text = contact ? 'contact.saveChangeContactSuccess' : 'contact.registerNewContactSuccess';
      showSuccess(i18n('general.success'), i18n(text));
      onSaved(saved);
    },
  });
  // `onRemove` filters this list by object identity, so of two entries with equal content just the
  // pressed one goes.
  const {infoList} = form.state.values;
  return (
    <FormScreen leadsOn form={form}>
      <CustomTextInput {...form.field('firstName')} placeholder={i18n('contact.name')} required />
      <MoreFields>
        <CustomTextInput {...form.field('lastName')} placeholder={i18n('contact.familyName')} />
        <MobileNumberField
          {...form.field('mobileNumber')}
          maxLength={11}
          placeholder={i18n('contact.phone')}
        />
        <CustomTextInput
          {...form.field('email')}
          keyboardType="email-address"
          allowSecureCharacters
          placeholder={i18n('contact.email')}
        />
      </MoreFields>
      <View style={styles.list}>
        <BankInfoList
          infoList={infoList}
          onAdd={() =>
            askForBankInfo({
              // Reads the list when the sheet is submitted and not when it was opened, so the new
              // entry is added to the accounts of that moment: [A] becomes [A, B].
              addBankInformation: info => form.set('infoList', [...form.state.values.infoList, info]),
            })
          }
          onRemove={removed =>
            form.set(
              'infoList',
              infoList.filter(info => info !== removed),
            )
          }
        />
      </View>
    </FormScreen>
  );
};

/**
 * The button in `BankInfoList` pads itself by the same `Spacing.edge`, which cancels this margin
 * for its content; the two have to change together.
 */
const styles = StyleSheet.create({
  // Its rows reach the edges of the screen.
  list: {marginHorizontal: -Spacing.edge},
});
