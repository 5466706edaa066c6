import {FormScreen} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import {showChequePage} from './ChequePage';
import {Decision} from './Decision';
import {SayadIdView} from './SayadIdView';

interface DecisionFormProps {
  sayadId: string;
  onDone: () => void;
}

export const DecisionForm = ({sayadId, onDone}: DecisionFormProps) => {
  const form = useForm({
    first: {description: ''},
    done: ({description}) =>
      showChequePage(i18n('payCheque.mainMenuItems.approveOrDeny.title'), sheet => (
        <Decision
          {...{sayadId, description, sheet, onDone}}
          onUnheard={onDone}
          cheque={{sayadId, allowedAcceptActionType: 'ACCEPT_OR_REJECT'}}
        />
      )),
  });
  return (
    <FormScreen leadsOn form={form} button={i18n('payCheque.screens.transfer.continue')}>
      <SayadIdView sayadId={sayadId} />
      <CustomTextInput
        {...form.field('description')}
        number
        placeholder={i18n('payCheque.screens.approveOrDeny.description')}
      />
    </FormScreen>
  );
};
