/*
 * Shows the pages of loans and puts an inquiry for the loan's details between a press on a row and
 * what follows it. `withDetails` wraps a callback so that it runs with the loan and the fetched
 * details; meanwhile `isAsking` shows the loader over the screen. Paying goes on to the amount
 * sheet, while details and automatic deposit go to the callbacks of the parent.
 */
import {useCallback} from 'react';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {ListScreen} from '../../../components/lists/ListScreen';
import type {Pages} from '../../../core/Pages';
import {useInquiry} from '../../../core/useInquiry';
import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {i18n} from '../../../i18n/i18n';
import type {LoanDetails, LoanRecord} from '../../../server/services/loans';
import {Icons} from '../../../theme/Icons';
import {LoanItem} from './LoanItem';
import type {LoanFilter} from './LoanListFilter';
import type {LoanReceiptInfo} from './loanPayment';
import {askForLoanPayment} from './askForLoanPayment';

interface LoanListProps {
  pages: Pages<LoanRecord, LoanFilter>;
  onPayOther: () => void;
  onFilter: () => void;
  onDetails: (loan: LoanRecord, details: LoanDetails) => void;
  onSetAutomaticDeposit: (loan: LoanRecord, details: LoanDetails) => void;
  onPaid: (receipt: LoanReceiptInfo) => void;
}

export const LoanList = ({pages, onPayOther, onFilter, ...actions}: LoanListProps) => {
  const {isAsking, ask} = useInquiry();

  // Takes the next step and returns a press handler for a row. `goOn` is passed as the success
  // callback of `ask`, so it gets details fetched at this press, not values kept from an earlier
  // one.
  const withDetails = (goOn: (loan: LoanRecord, details: LoanDetails) => void) => (loan: LoanRecord) =>
    ask(
      () => LoanUtils.getLoanDetails(loan.loanNumber),
      details => goOn(loan, details),
    );
  const {onDetails, onSetAutomaticDeposit, onPaid} = actions;
  // Hands the list's `refresh` along as `onClose`, so that the rows can be loaded again after the
  // payment sheet.
  const pay = (loan: LoanRecord, details: LoanDetails) =>
    askForLoanPayment(loan, details, {onPaid, onClose: pages.refresh});
  // The empty dependency list keeps one function for the life of the component, so a change of
  // `isAsking` doesn't give the list a new row renderer.
  const renderRow = useCallback(
    (loan: LoanRecord) => (
      <LoanItem
        loan={loan}
        // Of some loans the bank has no details, only what is to be paid.
        onPay={loan.hasDetail === false ? () => pay(loan, {rows: []}) : withDetails(pay)}
        onSetAutomaticDeposit={withDetails(onSetAutomaticDeposit)}
        onDetails={withDetails(onDetails)}
      />
    ),
    // The captured functions may be old ones: they do the same as the new ones.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [],
  );
  return (
    <>
      <ListScreen
        subTitle={i18n('loan.loanList')}
        subTitleIcon={Icons.homeButtons.loan}
        topBarActionButtons={[
          {icon: Icons.loanPay, tooltip: i18n('loan.payLoanScreen'), onPress: onPayOther},
        ]}
        onFilter={onFilter}
        pages={pages}
        renderRow={renderRow}
        emptyText={i18n('loan.emptyLoanMessage')}
      />
      <ScreenLoader loading={isAsking} />
    </>
  );
};
