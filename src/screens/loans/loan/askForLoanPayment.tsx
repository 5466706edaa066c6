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
import type {OpenOrder} from './openLoanPayment';

interface AmountSheetProps {
  loan: LoanRecord;
  details: LoanDetails;
  sheet: OpenModal;
  /** `isOwed` asks whether the bank still wants that much; absent if the customer has typed the amount. */
  onChosen: (order: OpenOrder, isOwed?: () => Promise<boolean>) => void;
}

/** Amounts to choose from: what is due now, and what pays off the loan. */
const suggest = ({maturedUnpaid, payAmountForFreeCreditFile}: LoanDetails) =>
  [
    {label: i18n('loan.totalPayDebt'), amount: maturedUnpaid?.totalAmount},
    {label: i18n('loan.totalPeriodDebtOnSettlement'), amount: payAmountForFreeCreditFile},
  ].filter((suggestion): suggestion is {label: string; amount: number} => suggestion.amount !== undefined);

const isStillOwed = async ({loanNumber}: LoanRecord, chosen: string, amount: number): Promise<boolean> => {
  const debts = suggest(await LoanUtils.getLoanDetails(loanNumber));
  return debts.some(debt => debt.label === chosen && debt.amount >= amount);
};

const AmountSheet = ({loan, details: first, sheet, onChosen}: AmountSheetProps) => {
  const details = useUpToDate(first, async () =>
    loan.hasDetail === false ? first : LoanUtils.getLoanDetails(loan.loanNumber),
  );
  const currency = loan.currency || details.currency || GlobalStore.get(KEYS.DEFAULT_CURRENCY) || '';
  const automaticDeposit = PermissionUtils.userHasPermissions([Permissions.PAY_LOAN])
    ? details.automaticPaymentDepositNumber
    : undefined;
  const suggestions = suggest(details);
  /** What the bank says now of the debt that the customer has chosen to pay; zero if it has been paid meanwhile. */
  const debtOf = (chosen: string): number | undefined =>
    chosen ? (suggestions.find(({label}) => label === chosen)?.amount ?? 0) : undefined;
  /** A debt is accepted even with a fraction that can't be typed in this currency. */
  const payable = ({amount, chosen}: {amount: string; chosen: string}): string | undefined => {
    const debt = debtOf(chosen);
    if (debt === undefined) return payableAmount(amount, currency);
    return debt > 0 ? debt.toString() : undefined;
  };
  const form = useForm({
    first: {amount: '', chosen: '', isAutomatic: false},
    check: typed => ({
      amount: payable(typed) ? undefined : amountFault(typed.chosen ? '' : typed.amount),
    }),
    done: ({isAutomatic, ...typed}) => {
      const amount = payable(typed) ?? '';
      const depositNumber = isAutomatic ? automaticDeposit : undefined;
      sheet.close(() =>
        onChosen(
          {destination: loan.loanNumber, amount, currency, depositNumber},
          typed.chosen ? () => isStillOwed(loan, typed.chosen, Number(amount)) : undefined,
        ),
      );
    },
    sheet,
  });
  const debt = debtOf(form.state.values.chosen);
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

/** Asks how much of the loan to pay now. */
export const askForLoanPayment = (
  loan: LoanRecord,
  details: LoanDetails,
  onChosen: AmountSheetProps['onChosen'],
): void =>
  showModal({
    title: i18n('loan.payLoan'),
    bottomSheet: true,
    innerView: sheet => <AmountSheet {...{loan, details, sheet, onChosen}} />,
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
