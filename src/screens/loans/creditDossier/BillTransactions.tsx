/*
 * Draws a statement as a summary above the list of its transactions, with one share sheet for all
 * rows. A row's share button stores its transaction in the state and opens the sheet, and the
 * sheet's two callbacks build a picture or a text from that state. The rows and the summary are
 * independent: the rows come from pages, the summary from the bill property.
 */
import {useCallback, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {LabelledLine} from '../../../components/basics/LabelledLine';
import {ListScreen} from '../../../components/lists/ListScreen';
import {ReceiptPicture} from '../../../components/receipt/ReceiptPicture';
import {CustomShare} from '../../../components/share/CustomShare';
import type {Pages} from '../../../core/Pages';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {CreditBillRecord, CreditTransactionRecord} from '../../../server/services/creditBills';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {formatAmountOf} from '../formatAmountOf';
import {dayOf} from '../../../util/dateFormats';
import {cycleOf} from './billTexts';
import {TransactionItem} from './TransactionItem';
import type {TransactionFilter} from './TransactionListFilter';
import {transactionReceipt, transactionText} from './transactionReceipt';

interface BillTransactionsProps {
  bill: CreditBillRecord;
  pages: Pages<CreditTransactionRecord, TransactionFilter>;
  onTotal: () => void;
  onFilter: () => void;
}

/** A new line begins between the two days, not within one. */
const keepTogether = (day: string): string => day.replaceAll(' ', '\u00A0');

/**
 * Each pair is a text key and a finished value, and the key also serves as the React key, so no
 * label may occur twice. The const assertion keeps the keys as literal types, which i18n can
 * check, instead of plain strings.
 */
const Summary = ({bill}: {bill: CreditBillRecord}) => {
  const {amount, preDebitAmount, currency, respiteDate, clearingStatus, cycleStatus} = bill;
  const lines = [
    ['creditDossier.cycleDate', cycleOf(bill).map(keepTogether).join(' ')],
    ['creditDossier.transactionAmount', formatAmountOf(amount, currency)],
    ['creditDossier.preDebitAmount', formatAmountOf(preDebitAmount, currency)],
    ['creditDossier.respiteDate', dayOf(respiteDate)],
    ['creditDossier.clearingStatus', textOfCode('creditDossier.BillClearingStatus', clearingStatus).trim()],
    ['creditDossier.cycleStatus', textOfCode('creditDossier.BillCycleStatus', cycleStatus)],
  ] as const;
  // The accessible view joins all lines into one element, so a screen reader reads the summary as
  // a whole.
  return (
    <View accessible style={styles.summary}>
      {lines.map(([label, value]) => (
        <LabelledLine key={label} label={i18n(label)}>
          {value}
        </LabelledLine>
      ))}
    </View>
  );
};

export const BillTransactions = ({bill, pages, onTotal, onFilter}: BillTransactionsProps) => {
  const share = useRef<CustomShare>(null);
  // Undefined until the first share. Until then the picture callback gives undefined and the text
  // callback an empty string.
  const [shared, setShared] = useState<CreditTransactionRecord>();
  // The empty dependency list is sound because the function uses just the ref and the state
  // setter, which React keeps the same for the life of the component. The stable function spares
  // the list from drawing its rows again when shared changes.
  const renderRow = useCallback(
    (transaction: CreditTransactionRecord) => (
      <TransactionItem
        transaction={transaction}
        onShare={() => {
          // Must be set for each share, since the one sheet serves all rows. The content callbacks
          // close over the state of their render, so they see this transaction after the render
          // that this call causes.
          setShared(transaction);
          return share.current?.show();
        }}
      />
    ),
    [],
  );
  return (
    <>
      <ListScreen
        subTitle={i18n('creditDossier.transaction')}
        topBarActionButtons={[
          {
            icon: Icons.creditDossier.calculation,
            tooltip: i18n('creditDossier.totalBill'),
            onPress: onTotal,
          },
        ]}
        onFilter={onFilter}
        pages={pages}
        renderRow={renderRow}
        emptyText={i18n('creditDossier.emptyCreditDossierBillTransactionListMessage')}
        ListHeaderComponent={<Summary bill={bill} />}
      />
      <CustomShare
        ref={share}
        imageContent={() => shared && <ReceiptPicture receipt={transactionReceipt(shared)} />}
        textContent={() => (shared ? transactionText(shared) : '')}
      />
    </>
  );
};

const styles = StyleSheet.create({
  summary: {padding: Spacing.edge, backgroundColor: Colors.white},
});
