import {FormSheet} from '../../components/forms/FormScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {useForm} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {saveIban, type DepositIban, type SavedIbanInquiry} from './savedIbans';

interface TitleFormProps {
  iban: DepositIban;
  sheet: OpenModal;
  onSaved: (saved: SavedIbanInquiry[]) => void;
}

const TitleForm = ({iban: {ibanNumber, depositNumber}, sheet, onSaved}: TitleFormProps) => {
  const form = useForm({
    first: {ibanNickname: ''},
    submit: ({ibanNickname}) => saveIban({ibanNickname: ibanNickname.trim(), ibanNumber, depositNumber}),
    done: saved => {
      onSaved(saved);
      sheet.close();
    },
    sheet,
  });
  return (
    <FormSheet leadsOn form={form} buttonLabel={AccessibilityLabels.MAIN_BUTTON}>
      <CustomTextInput
        {...form.field('ibanNickname')}
        placeholder={i18n('calculateIban.title')}
        accessibilityLabel={AccessibilityLabels.IBAN_NAME}
      />
    </FormSheet>
  );
};

/** The customer saves an IBAN under a title, or under none. */
export const askForTitle = (iban: DepositIban, onSaved: TitleFormProps['onSaved']): void =>
  showModal({
    title: i18n('calculateIban.ibanNickname'),
    bottomSheet: true,
    closeOnBackdropClick: false,
    innerView: sheet => <TitleForm iban={iban} sheet={sheet} onSaved={onSaved} />,
  });
