/*
 * Shows one loan as a card: its number, type and status, two amounts, the count of payments, the
 * begin and end dates, and the buttons that fit it. What can be pressed depends on two things
 * together: what the loan record says (`payable`, `hasDetail`) and what the permissions allow. The
 * component keeps no state and asks no server; a press hands the whole loan record to a callback
 * from the parent, which does the work. `Sum` and `Day` draw the repeated rows, and all parts
 * share the styles at the end.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {ListCard} from '../../../components/lists/ListCard';
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {Permissions} from '../../../domain/permissions/Permissions';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {LoanRecord} from '../../../server/services/loans';
import type {ServerDate} from '../../../server/values';
import {Colors} from '../../../theme/Colors';
import {forText} from '../../../theme/forText';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountOf} from '../formatAmountOf';
import {dayOf, Formats} from '../../../util/dateFormats';

/**
 * The results are `unknown` because they are ignored here: a callback may be asynchronous, and the
 * card neither waits for it nor handles its failure.
 */
interface LoanActions {
  onPay: (loan: LoanRecord) => unknown;
  onSetAutomaticDeposit: (loan: LoanRecord) => unknown;
  onDetails: (loan: LoanRecord) => unknown;
}

/**
 * Both functions are taken off `PermissionUtils` and called on their own, so they have to work
 * without `this`.
 */
const {componentCanBeDisplayed, userHasPermissions} = PermissionUtils;

/**
 * Either permission is enough, hence two calls joined by `||`. As a function it asks during
 * rendering, not once when the module loads, so a later render sees permissions that have changed
 * since.
 */
const mayPay = (): boolean =>
  userHasPermissions([Permissions.PAY_LOAN]) || userHasPermissions([Permissions.EPAYMENT_PAY_LOAN_BY_CARD]);

/**
 * The small square in `color` tells the amounts apart. `value` must come ready for display, with
 * its currency, as nothing is formatted here.
 */
const Sum = ({color, label, value}: {color: string; label: string; value: string}) => (
  <View style={styles.row}>
    <View style={[styles.legend, {backgroundColor: color}]} />
    <CustomText style={styles.label}>{`${label}:`}</CustomText>
    <CustomText number fontWeight="bold" style={styles.value}>
      {value}
    </CustomText>
  </View>
);

/**
 * The bank may leave a date out, so `date` is optional and goes to `dayOf` as it is; the label and
 * icon are drawn in either case.
 */
const Day = ({label, date}: {label: string; date?: ServerDate}) => (
  <View style={styles.day}>
    <Icon icon={Icons.date} size={15} color={Colors.textDark2} />
    <View style={styles.dayTexts}>
      <CustomText style={styles.caption}>{label}</CustomText>
      <CustomText number style={styles.value}>
        {dayOf(date, Formats.simpleDate)}
      </CustomText>
    </View>
  </View>
);

/** One of the customer's loans, with its actions. */
export const LoanItem = ({loan, ...actions}: LoanActions & {loan: LoanRecord}) => {
  // A missing `payable` counts as false and hides both payment buttons. `hasDetail` gets no
  // default, because undefined has a meaning of its own below.
  const {loanNumber, type, status, currency, payable = false, hasDetail} = loan;
  const maySeeDetails = componentCanBeDisplayed(ComponentNames.loanDetailsButton);
  // With permission for details, `hasDetail` true gives a card that can be pressed and a details
  // button, undefined gives the press alone, and false gives neither. An action that doesn't apply
  // leaves a falsy entry in the array. The unpaid amount loses its sign, so a `reminder` of -500
  // is shown as 500, while `&&` passes a missing one on as undefined instead of turning it into
  // NaN.
  return (
    <ListCard
      // A bank may not say whether it has details: then a press asks for them.
      onPress={maySeeDetails && hasDetail !== false ? () => actions.onDetails(loan) : undefined}
      actions={[
        payable &&
          mayPay() && {icon: Icons.wallet, title: i18n('loan.pay'), onPress: () => actions.onPay(loan)},
        payable &&
          componentCanBeDisplayed(ComponentNames.loanListItemAutoPaymentButton) && {
            icon: Icons.setting,
            title: i18n('loan.setting'),
            onPress: () => actions.onSetAutomaticDeposit(loan),
          },
        hasDetail === true &&
          maySeeDetails && {
            icon: Icons.more,
            title: i18n('loan.detail'),
            onPress: () => actions.onDetails(loan),
          },
      ]}
    >
      <View style={styles.head}>
        <Icon icon={Icons.homeButtons.loan} size={25} color={Colors.bpms.loanIcon} />
        <View style={styles.dayTexts}>
          <CustomText number fontWeight="bold" style={styles.value}>
            {`${i18n('loan.loanNumber')}: ${loanNumber}`}
          </CustomText>
          <CustomText style={styles.caption}>
            {`${textOfCode('loan.loanType', type)} - ${textOfCode('loan.loanStatus', status)}`}
          </CustomText>
        </View>
      </View>
      <Sum
        color={Colors.loan.paidAmount}
        label={i18n('loan.loanAmount')}
        value={formatAmountOf(loan.amount, currency)}
      />
      <Sum
        color={Colors.loan.unpaidAmount}
        label={i18n('loan.unPaidAmount')}
        value={formatAmountOf(loan.reminder && Math.abs(loan.reminder), currency)}
      />
      <CustomText
        number
        style={styles.count}
      >{`${i18n('loan.payCount')}: ${loan.payCount ?? '-'}`}</CustomText>
      <View style={styles.days}>
        <Day label={i18n('loan.beginDate')} date={loan.beginDate} />
        <Day label={i18n('loan.endDate')} date={loan.endDate} />
      </View>
    </ListCard>
  );
};

/**
 * The components above may use this constant although it is declared after them, since they read
 * it when they render. `dayTexts` serves both the head and `Day`: its `flexShrink` lets long text
 * wrap beside the icon.
 */
const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, marginBottom: Spacing.cards},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.tight},
  legend: {width: 8, height: 8},
  label: {...Typography.row, color: Colors.textDark2},
  value: {...Typography.row, flexShrink: 1, color: Colors.textDark},
  caption: {...Typography.caption, color: Colors.textDark2},
  count: {
    ...Typography.row,
    marginVertical: Spacing.tight,
    paddingTop: Spacing.tight,
    borderTopWidth: 1,
    borderTopColor: Colors.lightDivider,
    color: Colors.textDark2,
  },
  days: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: Spacing.cards},
  day: {flex: 1, flexDirection: 'row', minWidth: forText(100), alignItems: 'center', gap: Spacing.tight},
  dayTexts: {flexShrink: 1},
});
