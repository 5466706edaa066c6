import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Touchable} from '../../../components/basics/Touchable';
import {FormSheet} from '../../../components/forms/FormScreen';
import {AmountField} from '../../../components/inputs/AmountField';
import {OnOffSwitch} from '../../../components/inputs/OnOffSwitch';
import {useForm} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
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
  onChosen: (order: OpenOrder) => void;
}

/** Amounts to choose from: what is due now, and what pays off the loan. */
const suggest = ({maturedUnpaid, payAmountForFreeCreditFile}: LoanDetails) =>
  [
    {label: i18n('loan.totalPayDebt'), amount: maturedUnpaid?.totalAmount},
    {label: i18n('loan.totalPeriodDebtOnSettlement'), amount: payAmountForFreeCreditFile},
  ].filter((suggestion): suggestion is {label: string; amount: number} => suggestion.amount !== undefined);

const AmountSheet = ({loan, details, sheet, onChosen}: AmountSheetProps) => {
  const currency = loan.currency || details.currency || GlobalStore.get(KEYS.DEFAULT_CURRENCY) || '';
  const automaticDeposit = PermissionUtils.userHasPermissions([Permissions.PAY_LOAN])
    ? details.automaticPaymentDepositNumber
    : undefined;
  const suggestions = suggest(details);
  /** The suggested amounts are accepted even with a fraction that can't be typed in this currency. */
  const payable = (typed: string): string | undefined =>
    payableAmount(typed, currency) ??
    suggestions
      .find(({amount}) => amount > 0 && separateNumberWithCommas(amount) === typed)
      ?.amount.toString();
  const form = useForm({
    first: {amount: '', isAutomatic: false},
    check: ({amount}) => ({
      amount: payable(amount) ? undefined : amountFault(amount),
    }),
    done: ({amount, isAutomatic}) =>
      sheet.close(() =>
        onChosen({
          destination: loan.loanNumber,
          amount: payable(amount) ?? '',
          currency,
          depositNumber: isAutomatic ? automaticDeposit : undefined,
        }),
      ),
    sheet,
  });
  return (
    <FormSheet
      form={form}
      help={`${i18n('loan.loanNumber')}: ${loan.loanNumber}`}
      button={i18n('general.continue')}
    >
      <AmountField
        {...form.field('amount')}
        currency={currency}
        placeholder={i18n('general.amount')}
        required
      />
      {suggestions.map(({label, amount}) => (
        <Touchable
          key={label}
          style={styles.suggestion}
          disabled={amount <= 0}
          onPress={() => form.set('amount', separateNumberWithCommas(amount))}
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
