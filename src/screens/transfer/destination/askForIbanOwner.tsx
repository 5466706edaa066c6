/*
 * Opens a bottom sheet with a field each for the first and the last name, and hands the trimmed
 * names to onDone. Both are required: a name of nothing but spaces is trimmed to '' and then
 * treated like a missing one. Opening the sheet returns nothing to wait for, so the caller's work
 * continues in onDone, which runs only when the form is sent with both names.
 */
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {missingFault} from '../../../components/forms/fieldFaults';
import {FormSheet} from '../../../components/forms/FormScreen';
import {useForm, type Draft} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import type {OwnerNames} from '../steps';

interface IbanInfoModalProps {
  sheet: OpenModal;
  draft: Draft<OwnerNames>;
  onDone: (owner: OwnerNames) => unknown;
}

/**
 * Applies to each field, not to both together: with the space that useChoice puts between them, a
 * full name can reach 20 + 1 + 20 = 41 characters.
 */
const LONGEST_NAME = 20;

const IbanInfoModal = ({sheet, draft, onDone}: IbanInfoModalProps) => {
  const form = useForm({
    first: {firstName: '', lastName: ''},
    check: ({firstName, lastName}) => ({
      firstName: missingFault(firstName.trim()),
      lastName: missingFault(lastName.trim()),
    }),
    done: ({firstName, lastName}) => {
      // The sheet closes first, because onDone goes on to the next step of the transfer.
      sheet.close();
      onDone({firstName: firstName.trim(), lastName: lastName.trim()});
    },
    sheet,
    draft,
  });
  return (
    <FormSheet leadsOn form={form} help={i18n('transfer.fillIbanFullName')}>
      <CustomTextInput
        {...form.field('firstName')}
        required
        maxLength={LONGEST_NAME}
        placeholder={i18n('transfer.ibanFirstName')}
      />
      <CustomTextInput
        {...form.field('lastName')}
        required
        maxLength={LONGEST_NAME}
        placeholder={i18n('transfer.ibanLastName')}
      />
    </FormSheet>
  );
};

/** Asks the customer for the owner's name, because the bank doesn't know it. */
export const askForIbanOwner = ({draft, onDone}: Omit<IbanInfoModalProps, 'sheet'>): void =>
  showModal({
    bottomSheet: true,
    title: i18n('transfer.ibanFullName'),
    comesBack: true,
    innerView: sheet => <IbanInfoModal sheet={sheet} draft={draft} onDone={onDone} />,
  });
