import {useRef, useState} from 'react';
import {OperationRow} from '../../../components/basics/OperationRow';
import {FormScreen} from '../../../components/forms/FormScreen';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {useForm} from '../../../core/Form';
import {showSuccess} from '../../../core/overlays/show';
import {useUpToDate} from '../../../core/useUpToDate';
import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {LoanDetails} from '../../../server/services/loans';
import {Icons} from '../../../theme/Icons';
import {localizeNumbers} from '../../../util/digits';

interface AutomaticDepositProps {
  loanNumber: string;
  details: LoanDetails;
}

export const AutomaticDeposit = ({loanNumber, details}: AutomaticDepositProps) => {
  const {automaticPaymentDepositNumber: held = ''} = useUpToDate(details, () =>
    LoanUtils.getLoanDetails(loanNumber),
  );
  /** What the customer has chosen and not yet confirmed; empty for none. */
  const [chosen, setChosen] = useState<string>();
  const deposit = useRef<DepositPicker>(null);
  const form = useForm({
    first: {},
    submit: async () => {
      const depositNumber = deposit.current?.getValue().value ?? '';
      await Services.changeLoanAutoPaymentDeposit({loanNumber, depositNumber: depositNumber || undefined});
    },
    texts: 'exceptions.doneOnce',
    // The same for all loans: that an earlier one should be tried again would mislead beside the success of the next.
    about: 'automatic deposit',
    done: () => {
      setChosen(undefined);
      showSuccess('', i18n('loan.setAutomaticPaymentDepositNumberSuccess'));
    },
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
      <DepositPicker
        ref={deposit}
        // It reads its value only once, but the bank may have another deposit by now.
        key={held}
        defaultValue={chosen ?? held}
        onSelectItem={({depositNumber = ''}) => setChosen(depositNumber)}
      />
    </FormScreen>
  );
};
