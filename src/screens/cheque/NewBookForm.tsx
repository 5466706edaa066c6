/*
 * Collects a branch, a deposit and a number of sheets, and orders a cheque book with them. The
 * sizes are offered only once a deposit is chosen, and they belong to that deposit, so picking a
 * deposit discards the chosen size. A successful order shows a message and calls onDone, whereas
 * cancelling and an unknown outcome both end in onLeave.
 */
import {useCallback} from 'react';
import {FormScreen} from '../../components/forms/FormScreen';
import {CustomBranchPicker} from '../../components/pickers/CustomBranchPicker';
import {DepositPicker} from '../../components/pickers/DepositPicker';
import {useForm} from '../../core/Form';
import {showSuccess} from '../../core/overlays/show';
import {seenIn} from '../../core/seenIn';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {Icons} from '../../theme/Icons';
import {BookSizes} from './BookSizes';
import {chequeFailure} from './chequeFailure';

interface NewBookFormProps {
  deposits: DepositItem[];
  /** Called on "cancel", and when it is unknown whether the book was ordered. */
  onLeave: () => void;
  onDone: () => void;
}

export const NewBookForm = ({deposits, onLeave, onDone}: NewBookFormProps) => {
  const missing = i18n('general.fillAllInputs');
  const form = useForm<Parameters<typeof Services.registerChequeBookRequest>[0], unknown>({
    first: {branchCode: '', depositNumber: '', sheetsCount: 0},
    // The number of sheets isn't checked here, because the form is disabled while a deposit is
    // chosen and the count is 0. With no deposit it isn't disabled for that, so a press can bring
    // up the missing fields.
    check: ({branchCode, depositNumber}) => ({
      branchCode: branchCode ? undefined : missing,
      depositNumber: depositNumber ? undefined : missing,
    }),
    submit: Services.registerChequeBookRequest,
    texts: seenIn('receipts', chequeFailure),
    done: () => {
      showSuccess(i18n('general.success'), i18n('cheque.registerNewChequeSuccess'));
      onDone();
    },
    // After an unknown outcome, leave the form: another press could order a second book.
    unanswered: onLeave,
  });
  const {depositNumber, sheetsCount} = form.state.values;
  const chooseSize = useCallback((size: number | string) => form.set('sheetsCount', size), [form]);

  return (
    <FormScreen
      subTitle={i18n('cheque.registerNewChequeBook')}
      subTitleIcon={Icons.cheque.chequeNew}
      form={form}
      // Until the bank has told which numbers of sheets this deposit may have, there is nothing to order.
      disable={depositNumber !== '' && sheetsCount === 0}
      other={{title: i18n('general.cancel'), onPress: onLeave}}
    >
      <CustomBranchPicker {...form.picker('branchCode')} id="branch" required />
      <DepositPicker
        {...form.picker('depositNumber')}
        required
        preDefiendDepositList={deposits}
        onSelectItem={deposit => {
          // The size goes back to 0 because it was chosen for the previous deposit. After 25
          // sheets for one deposit, picking another gives 0, which disables the form until a size
          // is chosen again.
          chooseSize(0);
          // A deposit without a number becomes an empty string, which hides the sizes and is
          // refused by check.
          form.set('depositNumber', deposit.depositNumber ?? '');
        }}
      />
      {depositNumber !== '' && (
        <BookSizes
          key={depositNumber}
          depositNumber={depositNumber}
          chosen={sheetsCount}
          onChoose={chooseSize}
        />
      )}
    </FormScreen>
  );
};
