import {useCallback, useRef, useState} from 'react';
import {FormScreen} from '../../components/forms/FormScreen';
import {CustomBranchPicker} from '../../components/pickers/CustomBranchPicker';
import {DepositPicker} from '../../components/pickers/DepositPicker';
import {useForm} from '../../core/Form';
import {showSuccess} from '../../core/overlays/show';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {Icons} from '../../theme/Icons';
import {BookSizes} from './BookSizes';

interface NewBookFormProps {
  deposits: DepositItem[];
  onCancel: () => void;
  onDone: () => void;
}

export const NewBookForm = ({deposits, onCancel, onDone}: NewBookFormProps) => {
  const branch = useRef<CustomBranchPicker>(null);
  const [depositNumber, setDepositNumber] = useState<string>();
  const form = useForm({
    first: {sheetsCount: 0},
    check: ({sheetsCount}) => ({
      sheetsCount:
        depositNumber && sheetsCount && branch.current?.getValue().branchCode
          ? undefined
          : i18n('general.fillAllInputs'),
    }),
    submit: ({sheetsCount}) =>
      Services.registerChequeBookRequest({
        depositNumber: depositNumber ?? '',
        sheetsCount,
        branchCode: branch.current?.getValue().branchCode ?? '',
      }),
    texts: 'exceptions.login',
    done: () => {
      showSuccess(i18n('general.success'), i18n('cheque.registerNewChequeSuccess'));
      onDone();
    },
  });
  const chooseSize = useCallback((size: number) => form.set('sheetsCount', size), [form]);

  return (
    <FormScreen
      subTitle={i18n('cheque.registerNewChequeBook')}
      subTitleIcon={Icons.cheque.chequeNew}
      form={form}
      other={{title: i18n('general.cancel'), onPress: onCancel}}
    >
      <CustomBranchPicker ref={branch} id="branch" required />
      <DepositPicker
        required
        preDefiendDepositList={deposits}
        onSelectItem={deposit => {
          chooseSize(0);
          setDepositNumber(deposit.depositNumber);
        }}
      />
      {depositNumber && (
        <BookSizes
          key={depositNumber}
          depositNumber={depositNumber}
          chosen={form.state.values.sheetsCount}
          onChoose={chooseSize}
        />
      )}
    </FormScreen>
  );
};
