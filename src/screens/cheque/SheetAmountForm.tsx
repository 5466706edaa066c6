/*
 * Records at the bank what is written on one cheque, or deletes that record. One form serves both:
 * filled fields are registered and three empty fields lead to removal, so check and submit have to
 * agree on what counts as empty. Success shows the text that submit returned, reports the change
 * and leaves; a failure also reports a change, since the bank's record may differ by then, but
 * doesn't call onDone.
 */
import {FormScreen} from '../../components/forms/FormScreen';
import {AmountField} from '../../components/inputs/AmountField';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {CustomDatePicker} from '../../components/pickers/CustomDatePicker';
import {useForm} from '../../core/Form';
import {showSuccess} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {ChequeSheet} from '../../server/services/cheques';
import {DATE_PICKER} from '../../store/constants/inputs';
import {GlobalStore} from '../../store/GlobalStore';
import {Icons} from '../../theme/Icons';
import {separateNumberWithCommas} from '../../util/amounts';
import {payableAmount} from '../../util/payableAmount';
import {sheetFailure} from './chequeFailure';

interface SheetAmountFormProps {
  depositNumber: string;
  sheet: ChequeSheet;
  onChanged: () => unknown;
  onDone: () => void;
}

export const SheetAmountForm = ({depositNumber, sheet, onChanged, onDone}: SheetAmountFormProps) => {
  const {serialNumber: sheetSerialNumber, currency, registeredCheckDate} = sheet;
  // A missing, zero or negative amount starts as an empty field, and a missing description as
  // empty text.
  const form = useForm({
    first: {
      amount: sheet.amount && sheet.amount > 0 ? separateNumberWithCommas(sheet.amount) : '',
      date: '',
      description: sheet.description ?? '',
    },
    // Fill in all fields or none. With none, the bank deletes what it has stored about the cheque.
    check: ({amount, date, description}) => {
      // This has to come before the tests of the single fields, which would refuse an empty form
      // and so make removal impossible. An amount alone isn't enough: with 5000 and nothing else,
      // date and description are both marked.
      if (!amount && !date && !description) return {};
      const missing = i18n('cheque.registerNewChequeBook');
      return {
        amount: payableAmount(amount, currency) ? undefined : missing,
        date: date ? undefined : missing,
        description: description ? undefined : missing,
      };
    },
    submit: async ({amount: typed, date: issueDate, description}) => {
      // Converted by the same function as in check, so a filled form that passed has an amount
      // here. No amount then means that all three fields are empty, and the record is removed.
      const amount = payableAmount(typed, currency);
      if (!amount) {
        await Services.removeChequeAmount({depositNumber, sheetSerialNumber});
        return i18n('cheque.removeChequeSuccess');
      }
      // Awaited, so that a refusal by the bank rejects submit and the text of success below isn't
      // returned.
      await Services.registerChequeAmount({
        depositNumber,
        sheetSerialNumber,
        amount,
        issueDate,
        description,
      });
      return i18n('cheque.registerChequeSuccess');
    },
    texts: sheetFailure,
    name: `${i18n('cheque.registeredDescription')}: ${i18n('cheque.editRegisteredDescription')}`,
    // The caller hears of the change before onDone, which in RegisterChequeSheetAmount pops the
    // screen.
    done: message => {
      showSuccess(i18n('general.success'), message);
      onChanged();
      onDone();
    },
    failed: onChanged,
  });
  return (
    <FormScreen
      subTitle={i18n('cheque.registerNewChequeBook')}
      subTitleIcon={Icons.cheque.chequeNew}
      form={form}
      help={sheet.amount || sheet.description ? i18n('cheque.registerChequeInfo') : undefined}
      other={{
        title: i18n('accountInfoScreen.filterModalResetForm'),
        iconSource: Icons.cleaner,
        // All three are named, as check refuses a form that is only partly empty.
        onPress: () => form.clear(['amount', 'date', 'description']),
      }}
    >
      <AmountField
        {...form.field('amount')}
        currency={currency}
        placeholder={i18n('cheque.amount')}
        required
      />
      <CustomDatePicker
        {...form.picker('date')}
        value={registeredCheckDate === undefined ? undefined : String(registeredCheckDate)}
        fromYear={GlobalStore.get(DATE_PICKER.FROM_YEAR)}
        yearsCount={GlobalStore.get(DATE_PICKER.YEARS_COUNT)}
        placeholder={i18n('cheque.issueDate')}
        required
      />
      <CustomTextInput
        {...form.field('description')}
        placeholder={i18n('general.note')}
        required
        multiline
        maxLength={150}
      />
    </FormScreen>
  );
};
