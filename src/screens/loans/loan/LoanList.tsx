import {useCallback, useState} from 'react';
import {StyleSheet} from 'react-native';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {filterAction} from '../../../components/lists/listFilter';
import {PageList} from '../../../components/lists/PageList';
import type {Pages} from '../../../core/Pages';
import {useInquiry} from '../../../core/useInquiry';
import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {i18n} from '../../../i18n/i18n';
import type {LoanDetails, LoanRecord} from '../../../server/services/loans';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {LoanItem} from './LoanItem';
import type {LoanFilter} from './LoanListFilter';
import {LoanPayment, type OpenOrder} from './LoanPayment';
import type {LoanReceiptInfo} from './loanPayment';
import {askForAmount} from './payLoanSheet';

interface LoanListProps {
  pages: Pages<LoanRecord, LoanFilter>;
  onPayOther: () => void;
  onFilter: () => void;
  onDetails: (loan: LoanRecord, details: LoanDetails) => void;
  onSetAutomaticDeposit: (loan: LoanRecord, details: LoanDetails) => void;
  onPaid: (receipt: LoanReceiptInfo) => void;
}

export const LoanList = ({pages, onPayOther, onFilter, ...actions}: LoanListProps) => {
  const {query} = useObservable(pages);
  const [order, setOrder] = useState<OpenOrder>();
  const [isPreviewing, setPreviewing] = useState(false);
  const {isAsking, ask} = useInquiry();

  const withDetails = (goOn: (loan: LoanRecord, details: LoanDetails) => void) => (loan: LoanRecord) =>
    ask(
      () => LoanUtils.getLoanDetails(loan.loanNumber),
      details => goOn(loan, details),
    );
  const {onDetails, onSetAutomaticDeposit, onPaid} = actions;
  const renderRow = useCallback(
    (loan: LoanRecord) => (
      <LoanItem
        loan={loan}
        onPay={withDetails((chosen, details) => askForAmount(chosen, details, setOrder))}
        onSetAutomaticDeposit={withDetails(onSetAutomaticDeposit)}
        onDetails={withDetails(onDetails)}
      />
    ),
    // What the rows call does the same in each drawing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [],
  );
  return (
    <>
      <ScreenView
        subTitle={i18n('loan.loanList')}
        subTitleIcon={Icons.homeButtons.loan}
        hasMargin={false}
        paddingHorizontal={0}
        contentBackgroundColor={Colors.grayBackGround}
        topBarActionButtons={[
          {icon: Icons.loanPay, tooltip: i18n('loan.payLoanScreen'), onPress: onPayOther},
          filterAction(query, onFilter),
        ]}
      >
        <PageList
          pages={pages}
          renderRow={renderRow}
          emptyText={i18n('loan.emptyLoanMessage')}
          contentContainerStyle={styles.list}
        />
      </ScreenView>
      <ScreenLoader loading={isAsking || isPreviewing} />
      <LoanPayment order={order} onAsking={setPreviewing} onPaid={onPaid} />
    </>
  );
};

const styles = StyleSheet.create({list: {paddingBottom: Spacing.cards}});
