import {useRef} from 'react';
import {OperationRow} from '../../../components/basics/OperationRow';
import {FormScreen} from '../../../components/forms/FormScreen';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {useForm} from '../../../core/Form';
import {showSuccess} from '../../../core/overlays/show';
import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {Icons} from '../../../theme/Icons';
import {localizeNumbers} from '../../../util/digits';

interface AutomaticDepositProps {
  loanNumber: string;
  /** Empty when there is none. */
  current?: string;
}

export const AutomaticDeposit = ({loanNumber, current = ''}: AutomaticDepositProps) => {
  const deposit = useRef<DepositPicker>(null);
  const form = useForm({
    first: {},
    submit: async () => {
      const depositNumber = deposit.current?.getValue().value ?? '';
      await Services.changeLoanAutoPaymentDeposit({loanNumber, depositNumber: depositNumber || undefined});
      LoanUtils.changeAutomaticDeposit(loanNumber, depositNumber);
    },
    texts: 'exceptions.doneOnce',
    // The same for all loans: that an earlier one should be tried again would mislead beside the success of the next.
    about: 'automatic deposit',
    done: () => showSuccess('', i18n('loan.setAutomaticPaymentDepositNumberSuccess')),
    // The outcome may be unknown: remove the cached loan, so that it is loaded again.
    failed: () => LoanUtils.removeLoanObject(loanNumber),
  });
  return (
    <FormScreen
      form={form}
      help={i18n('loan.autoPayScreenMessage')}
      other={{
        title: i18n('general.erase'),
        iconSource: Icons.cleaner,
        onPress: () => deposit.current?.clear(),
      }}
    >
      <OperationRow label={i18n('loan.loanNumber')}>{localizeNumbers(loanNumber)}</OperationRow>
      <DepositPicker ref={deposit} defaultValue={current} />
    </FormScreen>
  );
};
