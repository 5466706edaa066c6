/*
 * Draws the receipt's own facts as the header of a list and its payees as cards below. Two kinds
 * of sharing exist side by side: a card shares the operation with that one payee's part, while the
 * button in the top bar shares the operation alone. Both go through toReceipt, so screen and
 * shared receipt are built from the same lines. The number of loaded rows decides the rest:
 * whether the top button appears, whether a heading is drawn, and how a card's shared receipt is
 * worded.
 */
import {useCallback, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {colouredTop} from '../../components/frame/screenView/colouredTop';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {ListCard} from '../../components/lists/ListCard';
import {PageList} from '../../components/lists/PageList';
import {linesAt} from '../../components/receipt/receipt';
import {FactList, ReceiptFacts} from '../../components/receipt/ReceiptFacts';
import {ReceiptShare} from '../../components/receipt/ReceiptShare';
import type {CustomShare} from '../../components/share/CustomShare';
import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import type {ReceiptDestination, ReceiptSummary} from '../../server/services/receipts';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {destinationLines, toReceipt} from './receiptFacts';
import {isTransfer} from './serviceIcon';

/**
 * A state that isn't listed here, such as IN_PROGRESS or one the bank adds later, gets the colour
 * for operations under way.
 */
const STATUS_COLORS: Readonly<Record<string, string>> = {
  SUCCESSFUL: Colors.kartabl.status.SUCCESSFUL,
  FAILED: Colors.kartabl.status.UNSUCCESSFUL,
};

interface DestinationCardProps {
  receipt: ReceiptSummary;
  to: ReceiptDestination;
  isOnlyOne: boolean;
}

/** One payee of the operation, and what has become of their part. */
const DestinationCard = ({receipt, to, isOnlyOne}: DestinationCardProps) => {
  // The card holds its own share sheet, so its button can't open that of another payee. The sheet
  // gets the whole operation with this payee, while the card itself shows just the payee's lines.
  const share = useRef<CustomShare>(null);
  return (
    <>
      <ListCard
        color={STATUS_COLORS[to.operationStatus] ?? Colors.kartabl.status.IN_PROGRESS}
        actions={[{icon: Icons.share, title: i18n('share.share'), onPress: () => share.current?.show()}]}
      >
        <FactList lines={linesAt('screen', {lines: destinationLines(receipt, to)})} />
      </ListCard>
      <ReceiptShare ref={share} receipt={toReceipt(receipt, to, isOnlyOne)} />
    </>
  );
};

interface ReceiptDetailsProps {
  receipt: ReceiptSummary;
  title?: string;
  pages: Pages<ReceiptDestination>;
  /** Without this permission only a part of the receipt is shown, and it can't be shared. */
  mayReadDestinations: boolean;
}

export const ReceiptDetails = ({receipt, title, pages, mayReadDestinations}: ReceiptDetailsProps) => {
  const {rows, loading, failed} = useObservable(pages);
  const share = useRef<CustomShare>(null);
  // Also true while there are no rows yet. When a second payee is loaded it turns false, which
  // gives renderRow a new identity, and the first card's receipt then drops the total and the
  // outcome.
  const isOnlyOne = rows.length <= 1;
  const renderRow = useCallback(
    (to: ReceiptDestination) => <DestinationCard {...{receipt, to, isOnlyOne}} />,
    [receipt, isOnlyOne],
  );
  // Built without a payee, so its status is 'submitted' and its outcome is empty.
  const whole = toReceipt(receipt);
  // Only a receipt without payees is shared as a whole: otherwise each payee's card has its own button.
  const isAlone = mayReadDestinations && rows.length === 0 && !loading && !failed;
  // The heading above the payees is drawn here, for transfers with at least one row.
  // destinationLines doesn't set one; toReceipt adds it for the shared receipt.
  return (
    <ScreenView
      title={title}
      hasMargin={false}
      paddingHorizontal={0}
      {...colouredTop(CustomerColors.primary)}
      contentBackgroundColor={Colors.grayBackGround}
      topBarActionButtons={
        isAlone
          ? [{icon: Icons.share, tooltip: i18n('share.share'), onPress: () => share.current?.show()}]
          : undefined
      }
    >
      <PageList
        pages={pages}
        renderRow={renderRow}
        emptyText=""
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.source}>
            <ReceiptFacts receipt={whole} place="screen" />
            {rows.length > 0 && isTransfer(receipt.serviceId) && (
              <CustomText role="heading" fontWeight="bold" style={styles.heading}>
                {i18n('receipt.destination')}
              </CustomText>
            )}
          </View>
        }
      />
      <ReceiptShare ref={share} receipt={whole} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  source: {backgroundColor: Colors.white},
  heading: {...Typography.choice, paddingHorizontal: Spacing.edge, paddingBottom: Spacing.cards},
  list: {paddingBottom: Spacing.cards},
});
