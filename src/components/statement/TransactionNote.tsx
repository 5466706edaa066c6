import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {useForm} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal, showSuccess} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {StatementEntry} from '../../server/services/statements';
import {Icons} from '../../theme/Icons';
import {FormSheet} from '../forms/FormScreen';
import {CustomTextInput} from '../inputs/CustomTextInput';

const LONGEST = 150;

interface NoteOptions {
  entry: StatementEntry;
  depositNumber: string;
  /** The unsaved text from the last time. */
  draft?: string;
  /** Gets the text when the sheet closes. */
  onLeave: (text: string) => void;
  /** Gets the entry with its new note. */
  onChange: (entry: StatementEntry) => void;
  /** Called when it is unknown whether the note was saved. */
  refresh?: () => unknown;
}

const TransactionNote = ({
  entry,
  depositNumber,
  draft,
  onLeave,
  onChange,
  refresh,
  sheet,
}: NoteOptions & {sheet: OpenModal}) => {
  const form = useForm({
    first: {note: draft ?? entry.note ?? ''},
    submit: async typed => {
      const note = typed.note.trim();
      await Services.setTransactionNote({depositNumber, id: entry.id, note});
      return note;
    },
    texts: 'exceptions.doneOnce',
    name: i18n('general.note'),
    done: note => {
      onChange({...entry, note});
      sheet.close();
      showSuccess(i18n('general.success'), i18n('accountInfoScreen.noteSubmitSuccess'));
    },
    failed: ({isUnknown}) => isUnknown && refresh?.(),
    sheet,
  });
  useEffect(() => () => onLeave(form.state.values.note), [form, onLeave]);
  return (
    <FormSheet
      leadsOn
      form={form}
      other={{
        title: i18n('general.remove'),
        iconSource: Icons.cleaner,
        onPress: () => form.set('note', ''),
      }}
    >
      <CustomTextInput
        {...form.field('note')}
        customLabel={i18n('general.note')}
        displayLabel={false}
        multiline
        maxLength={LONGEST}
        inputStyles={styles.field}
      />
    </FormSheet>
  );
};

/** Asks for a note on one entry of a statement. The bank stores it. */
export const askForNote = (options: NoteOptions): void =>
  showModal({
    bottomSheet: true,
    title: i18n('accountInfoScreen.transactionNote'),
    innerView: sheet => <TransactionNote {...options} sheet={sheet} />,
  });

const styles = StyleSheet.create({field: {height: 150, textAlignVertical: 'top'}});
