/*
 * Draws the facts of one loan as groups of rows: its dates, its sums, then counts and other
 * details. The details come in with the screen and pass through `useUpToDate`; the rows, the
 * currency and the pages of instalments are all derived from its result. A button in the footer
 * opens the instalments, if there are any.
 */
import {useMemo} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {OperationRow} from '../../../components/basics/OperationRow';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {useUpToDate} from '../../../core/useUpToDate';
import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import type {LoanDetails, LoanRecord} from '../../../server/services/loans';
import type {ServerDate} from '../../../server/values';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {dayOf} from '../../../util/dateFormats';
import {localizeNumbers} from '../../../util/digits';
import {formatAmountOf} from '../formatAmountOf';
import {instalmentPages, showInstalments} from './instalments';

type Fact = readonly [label: TextKey, value: string];

const day = (date?: ServerDate): string => dayOf(date, 'YYYY/MM/DD');

/** Any part of the details may be missing. */
const describe = (details: LoanDetails): Fact[][] => {
  // Without a currency the bare number is written, or a dash if the amount is missing too.
  const amount = (value?: number) => formatAmountOf(value, details.currency);
  // `??` keeps a count of 0 and writes a dash only for a missing one. The two numbers at the end
  // of the list use `||` instead, so that an empty text becomes a dash as well.
  const count = (value?: number) => localizeNumbers(value ?? '-');
  // The paid penalty is the one row that disappears if the bank doesn't send it; the others keep
  // their place without a value.
  const {paid, unpaid, maturedUnpaid, totalPaidPenaltyAmount} = details;
  return [
    [
      ['loan.totalPaidAmount', amount(paid?.totalAmount)],
      ['loan.totalExpiredUnPaidAmount', amount(maturedUnpaid?.totalAmount)],
      ['loan.totalUnPaidAmount', amount(unpaid?.totalAmount)],
    ],
    [
      ['loan.totalPaidCount', count(paid?.count)],
      ['loan.totalExpiredUnPaidCount', count(maturedUnpaid?.count)],
      ['loan.totalUnPaidCount', count(unpaid?.count)],
      ['loan.discountAmount', amount(details.discount)],
      ['loan.payAmountForFreeCreditFile', amount(details.payAmountForFreeCreditFile)],
      ['loan.penaltyAmount', amount(details.penalty)],
      ...(totalPaidPenaltyAmount === undefined
        ? []
        : [['loan.totalPaidPenaltyAmount', amount(totalPaidPenaltyAmount)] as const]),
      ['loan.CBLoanNumber', localizeNumbers(details.CBLoanNumber || '-')],
      ['loan.automaticPaymentDepositNumber', localizeNumbers(details.automaticPaymentDepositNumber || '-')],
    ],
  ];
};

interface LoanFactsProps {
  /**
   * Three fields are enough, so a caller that lacks the full record can show a loan too.
   */
  loan: Pick<LoanRecord, 'loanNumber' | 'beginDate' | 'endDate'>;
  /** Includes the first page of the instalments. */
  details: LoanDetails;
}

export const LoanFacts = ({loan, details: first}: LoanFactsProps) => {
  // Everything below must read `details` and not `first`, or sums and instalments could stem from
  // different answers.
  const details = useUpToDate(first, () => LoanUtils.getLoanDetails(loan.loanNumber));
  // The details bring the first page of the instalments, so new details need new pages; the old
  // ones would begin with an outdated page. As long as neither the number nor the details change,
  // renders share the same pages.
  const instalments = useMemo(() => instalmentPages(loan.loanNumber, details), [loan.loanNumber, details]);
  // Kept in a variable because the rows find their icon by identity: `facts === dates` holds for
  // this very array only, not for an equal copy.
  const dates: Fact[] = [
    ['loan.beginDate', day(loan.beginDate)],
    ['loan.endDate', day(loan.endDate)],
  ];
  // The dates are the group at index 0 and have no line above them; each later group starts with a
  // divider. For index 0 the style is `false`, which React Native ignores.
  return (
    <ScreenView
      subTitle={`${i18n('loan.loan')} ${localizeNumbers(loan.loanNumber)}`}
      subTitleIcon={Icons.homeButtons.loan}
      hasMargin={false}
      paddingHorizontal={0}
      footerButtonsStyle="flat"
      footerButtons={
        details.rows.length > 0
          ? [
              {
                text: i18n('loan.showInstalments'),
                icon: Icons.upSmall,
                style: 'primary',
                leadsOn: true,
                // Takes the currency from the same details as the pages, so the amounts in the
                // list match those on this screen.
                onPress: () => showInstalments(instalments, details.currency),
              },
            ]
          : undefined
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        {[dates, ...describe(details)].map((facts, index) => (
          <View key={index} style={index > 0 && styles.group}>
            {facts.map(([label, value]) => (
              <OperationRow key={label} icon={facts === dates ? Icons.date : undefined} label={i18n(label)}>
                {value}
              </OperationRow>
            ))}
          </View>
        ))}
      </ScrollView>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  content: {padding: Spacing.edge},
  group: {paddingTop: Spacing.groups, borderTopWidth: 1, borderTopColor: Colors.lightDivider},
});
