/*
 * Asks for a nickname of at most 20 characters in a form sheet and hands the trimmed result to
 * onConfirm. Saving it and closing the sheet are left to the caller.
 */
import {FormSheet} from '../../components/forms/FormScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {useForm} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';

interface NicknameFormProps {
  nickname?: string;
  /** Explains what the nickname is for. */
  info: string;
  /** An empty nickname removes the old one. */
  onConfirm: (nickname: string) => unknown;
}

export const NicknameForm = ({nickname = '', info, onConfirm}: NicknameFormProps) => {
  // Trimming turns "  Rent " into "Rent", and a nickname of spaces alone into an empty one.
  const form = useForm({first: {nickname}, done: typed => onConfirm(typed.nickname.trim())});
  // Empties only the field: the old nickname stays until the form is confirmed.
  const erase = () => form.set('nickname', '');
  return (
    <FormSheet
      leadsOn
      form={form}
      help={info}
      other={{title: i18n('general.erase'), iconSource: Icons.cleaner, onPress: erase}}
    >
      <CustomTextInput
        {...form.field('nickname')}
        placeholder={i18n('accountInfoScreen.nickname')}
        maxLength={20}
      />
    </FormSheet>
  );
};
