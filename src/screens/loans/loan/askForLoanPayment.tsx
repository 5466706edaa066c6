/*
 * Asks in a bottom sheet how much of a loan to pay, then starts the payment. The form keeps either
 * a typed amount or the label of a suggested debt, and `payable` turns whichever it is into the
 * amount of the order. `submit` builds the order and, for the automatic deposit, its preview;
 * `done` opens the payment on top while this sheet stays. For a suggested debt the bank can be
 * asked again through `isOwed` whether it is still due.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Touchable} from '../../../components/basics/Touchable';
import {FormSheet} from '../../../components/forms/FormScreen';
import {AmountField} from '../../../components/inputs/AmountField';
import {OnOffSwitch} from '../../../components/inputs/OnOffSwitch';
import {useForm} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {useUpToDate} from '../../../core/useUpToDate';
import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {Permissions} from '../../../domain/permissions/Permissions';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {i18n} from '../../../i18n/i18n';
import type {LoanDetails, LoanRecord} from '../../../server/services/loans';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {forText} from '../../../theme/forText';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency, separateNumberWithCommas} from '../../../util/amounts';
import {payableAmount} from '../../../util/payableAmount';
import {amountFault} from '../amountFault';
import {previewLoanPayment} from './loanPayment';
import {openLoanPayment, type LoanOpener} from './openLoanPayment';

/**
 * `details` is what was known when the sheet opened; the component itself works with a copy that
 * can be brought up to date.
 */
interface AmountSheetProps {
  loan: LoanRecord;
  details: LoanDetails;
  sheet: OpenModal;
  opener: Pick<LoanOpener, 'onPaid' | 'onClose'>;
}

/** Amounts to choose from: what is due now, and what pays off the loan. */
const suggest = ({maturedUnpaid, payAmountForFreeCreditFile}: LoanDetails) =>
  [
    {label: i18n('loan.totalPayDebt'), amount: maturedUnpaid?.totalAmount},
    {label: i18n('loan.totalPeriodDebtOnSettlement'), amount: payAmountForFreeCreditFile},
  ].filter((suggestion): suggestion is {label: string; amount: number} => suggestion.amount !== undefined);

/**
 * Fetches the details anew and looks for the same label, so the labels act as keys and must differ
 * from each other. With 500 to be paid, a debt that is now 700 gives true, while 300 gives false,
 * and so does a debt that is no longer listed.
 */
const isStillOwed = async ({loanNumber}: LoanRecord, chosen: string, amount: number): Promise<boolean> => {
  const debts = suggest(await LoanUtils.getLoanDetails(loanNumber));
  return debts.some(debt => debt.label === chosen && debt.amount >= amount);
};

const AmountSheet = ({loan, details: first, sheet, opener}: AmountSheetProps) => {
  // A loan without details keeps the ones it came with, so the bank isn't asked for something it
  // doesn't have.
  const details = useUpToDate(first, async () =>
    loan.hasDetail === false ? first : LoanUtils.getLoanDetails(loan.loanNumber),
  );
  // The operator `||` also skips an empty string, so a blank currency in the loan falls through to
  // the details and then to the default.
  const currency = loan.currency || details.currency || GlobalStore.get(KEYS.DEFAULT_CURRENCY) || '';
  // Without this permission the number stays undefined, which hides the switch and keeps the
  // deposit out of the order.
  const automaticDeposit = PermissionUtils.userHasPermissions([Permissions.PAY_LOAN])
    ? details.automaticPaymentDepositNumber
    : undefined;
  const suggestions = suggest(details);
  /** What the bank says now of the debt that the customer has chosen to pay; zero if it has been paid meanwhile. */
  const debtOf = (chosen: string): number | undefined =>
    chosen ? (suggestions.find(({label}) => label === chosen)?.amount ?? 0) : undefined;
  /** A debt is accepted even with a fraction that can't be typed in this currency. */
  const payable = ({amount, chosen}: {amount: string; chosen: string}): string | undefined => {
    // Undefined means that nothing was chosen and the typed amount counts. Zero means that the
    // chosen debt is gone, and it must not fall back to the typed amount. A debt of 1250.75
    // becomes '1250.75'.
    const debt = debtOf(chosen);
    if (debt === undefined) return payableAmount(amount, currency);
    return debt > 0 ? debt.toString() : undefined;
  };
  // Lives as long as this sheet, so opening the payment again after a correction passes the same
  // draft object.
  const [paymentDraft] = useState({});
  const form = useForm({
    first: {amount: '', chosen: '', isAutomatic: false},
    // `payable` is used for the check and for the order, so what passes here is what gets sent.
    // For a chosen debt that can't be paid, the fault is worked out as for an empty field.
    check: typed => ({
      amount: payable(typed) ? undefined : amountFault(typed.chosen ? '' : typed.amount),
    }),
    // Gets the preview here if the deposit is already known.
    submit: async ({isAutomatic, ...typed}) => {
      const depositNumber = isAutomatic ? automaticDeposit : undefined;
      const order = {destination: loan.loanNumber, amount: payable(typed) ?? '', currency, depositNumber};
      const preview = depositNumber === undefined ? {} : await previewLoanPayment(order, depositNumber);
      // The label goes along so that `done` works with what was submitted, even if the form has
      // changed during the wait for the preview.
      return {order, preview, chosen: typed.chosen};
    },
    texts: 'loan.exceptions',
    done: ({order, preview, chosen}) => {
      // The customer may have dismissed the sheet while the preview was on its way; the payment
      // must not open then.
      if (sheet.isClosing()) return;
      const isOwed = async () => {
        const isStill = await isStillOwed(loan, chosen, Number(order.amount));
        // What was chosen here is no longer on offer.
        if (!isStill) sheet.close();
        return isStill;
      };
      openLoanPayment(
        order,
        {
          ...opener,
          paymentDraft,
          // The question stays below, for whoever comes back to correct the amount.
          onPaid: receipt => {
            // This sheet goes first, because the callback leads on to the receipt screen.
            sheet.close();
            opener.onPaid(receipt);
          },
          onUnheard: () => sheet.close(),
          isOwed: chosen ? isOwed : undefined,
        },
        preview,
      );
    },
    sheet,
  });
  const debt = debtOf(form.state.values.chosen);
  // Setting one value clears the other: typing '500' empties `chosen`, and choosing a debt empties
  // `amount`. The field then shows the debt from the current details, so it follows an update.
  const take = (amount: string, chosen: string) => {
    form.set('amount', amount);
    form.set('chosen', chosen);
  };
  return (
    <FormSheet
      leadsOn
      form={form}
      help={`${i18n('loan.loanNumber')}: ${loan.loanNumber}`}
      button={i18n('general.continue')}
    >
      <AmountField
        {...form.field('amount')}
        value={debt === undefined ? form.state.values.amount : debt > 0 ? separateNumberWithCommas(debt) : ''}
        onChangeText={text => take(text, '')}
        // Whoever types after all means another amount.
        isComplete={debt !== undefined}
        currency={currency}
        placeholder={i18n('general.amount')}
        required
      />
      {suggestions.map(({label, amount}) => (
        <Touchable
          key={label}
          style={styles.suggestion}
          disabled={amount <= 0}
          onPress={() => take('', label)}
        >
          <CustomText style={styles.label}>{label}</CustomText>
          <CustomText number fontWeight="bold" style={[styles.amount, amount <= 0 && styles.nothing]}>
            {formatAmountWithCurrency(amount, currency)}
          </CustomText>
        </Touchable>
      ))}
      {automaticDeposit && (
        <View style={styles.suggestion}>
          <CustomText style={styles.label}>{i18n('loan.payWithAutoDeposit')}</CustomText>
          <OnOffSwitch
            value={form.state.values.isAutomatic}
            onValueChange={isOn => form.set('isAutomatic', isOn)}
            accessibilityLabel={i18n('loan.payWithAutoDeposit')}
          />
        </View>
      )}
    </FormSheet>
  );
};

/** Asks how much of the loan to pay now, and pays it. */
export const askForLoanPayment = (
  loan: LoanRecord,
  details: LoanDetails,
  opener: AmountSheetProps['opener'],
): void =>
  showModal({
    title: i18n('loan.payLoan'),
    bottomSheet: true,
    // The sheet's own handle goes into the component, which needs it to close the sheet and to see
    // whether it is closing.
    innerView: sheet => <AmountSheet {...{loan, details, sheet, opener}} />,
  });

const styles = StyleSheet.create({
  suggestion: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: Spacing.cards,
    minHeight: 44,
  },
  label: {...Typography.row, flex: 1, minWidth: forText(80), color: Colors.textDark2},
  amount: {...Typography.row, marginStart: 'auto', color: CustomerColors.primary},
  nothing: {color: Colors.textDark},
});
