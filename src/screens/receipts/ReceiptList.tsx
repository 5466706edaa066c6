/*
 * Draws the list of receipts, as cards with the service, the total and the date. It keeps no state
 * of its own: the pages and the validity period are observed, and opening a receipt or the filter
 * is handed back to the owner through callbacks. Above the list stands a hint about how long
 * receipts can be had, once that number is known.
 */
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {DateAndTime} from '../../components/basics/DateAndTime';
import {Icon} from '../../components/basics/Icon';
import {LabelledLine} from '../../components/basics/LabelledLine';
import {ListCard} from '../../components/lists/ListCard';
import {ListScreen} from '../../components/lists/ListScreen';
import type {Loadable} from '../../core/Loadable';
import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import type {ReceiptSummary} from '../../server/services/receipts';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import type {ReceiptFilter} from './ReceiptFilterScreen';
import {serviceIcon} from './serviceIcon';

interface ReceiptListProps {
  pages: Pages<ReceiptSummary, ReceiptFilter>;
  /** Number of days for which the bank keeps a receipt. */
  validDays: Loadable<number>;
  /**
   * Part of renderRow's dependencies, so the owner should pass the same function at each render; a
   * new one would give the list a new row renderer every time.
   */
  onOpen: (receipt: ReceiptSummary) => void;
  onFilter: () => void;
}

export const ReceiptList = ({pages, validDays, onOpen, onFilter}: ReceiptListProps) => {
  const {data: days} = useObservable(validDays);
  // Two values set by readReceipts are caught here: an empty title is drawn as "-", and a total of
  // -1, which means that the bank sent none, leaves out the line. A total of 0 is a real sum and
  // is shown.
  const renderRow = useCallback(
    (receipt: ReceiptSummary) => (
      <ListCard onPress={() => onOpen(receipt)}>
        <View style={styles.head}>
          <Icon icon={serviceIcon(receipt.serviceId)} size={20} color={CustomerColors.primary} />
          <CustomText number fontWeight="bold" style={styles.title}>
            {receipt.serviceTitle || '-'}
          </CustomText>
        </View>
        {receipt.totalAmount >= 0 && (
          <LabelledLine label={i18n('receipt.total')}>
            {formatAmountWithCurrency(receipt.totalAmount, receipt.currency)}
          </LabelledLine>
        )}
        <DateAndTime date={receipt.operationDate} iconSize={15} />
      </ListCard>
    ),
    [onOpen],
  );
  // The hint is drawn for a number of days above zero: while the period is loading, was refused or
  // is 0, there is no header. The sentence is put together from two texts with the number between
  // them.
  return (
    <ListScreen
      pages={pages}
      renderRow={renderRow}
      emptyText={i18n('receipt.emptyReceiptListMessage')}
      emptyImage={Images.emptyLists.cardSliderEmpty}
      onFilter={onFilter}
      ListHeaderComponent={
        days ? (
          <CustomText number style={styles.hint}>
            {`${i18n('receipt.configurationِDaysReceipt.receiveReceipt')} ${days} ${i18n('receipt.configurationِDaysReceipt.daysIsPossible')}`}
          </CustomText>
        ) : undefined
      }
    />
  );
};

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, marginBottom: Spacing.tight},
  title: {...Typography.text, flexShrink: 1, color: Colors.textDark},
  hint: {
    ...Typography.row,
    marginTop: Spacing.cards,
    paddingHorizontal: Spacing.edge,
    textAlign: 'center',
    color: Colors.textDark2,
  },
});
