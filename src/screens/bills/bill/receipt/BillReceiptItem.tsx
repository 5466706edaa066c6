/*
 * Draws the card of one bill on a receipt: what became of it, its numbers and amount, and buttons
 * for sharing and for favourites. `outcomeOf` turns the bank's answer into an icon, colours and
 * words, which the card then lays out. Sharing goes through a ref to a `ReceiptShare` that is
 * mounted beside the card for a paid bill only. The component keeps no state of its own: the
 * parent holds the favourites and passes in the title and the handler.
 */
import {useRef} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../../components/basics/CustomText';
import {Icon} from '../../../../components/basics/Icon';
import {LabelledLine} from '../../../../components/basics/LabelledLine';
import {ListCard} from '../../../../components/lists/ListCard';
import {ReceiptShare} from '../../../../components/receipt/ReceiptShare';
import type {CustomShare} from '../../../../components/share/CustomShare';
import {i18n, textOfCode} from '../../../../i18n/i18n';
import type {SeenIn} from '../../../../i18n/keys';
import type {BillPaymentResult} from '../../../../server/services/bills';
import {Colors} from '../../../../theme/Colors';
import {Icons} from '../../../../theme/Icons';
import {Spacing} from '../../../../theme/Spacing';
import {Typography} from '../../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../../util/amounts';
import {localizeNumbers} from '../../../../util/digits';
import {lookOfBill, nameOfBill} from '../billTypes';
import {paidBeforeText} from '../../paidBeforeText';
import {billReceipt} from './billReceipt';
import {isPaidBefore} from './paidBills';

interface BillReceiptItemProps {
  bill: BillPaymentResult;
  /** When the whole list was paid. */
  batchDate: number;
  /** The list that tells whether it was paid, if the bank hasn't said so. */
  seenIn: SeenIn;
  /** See `PaidBills`. */
  earlier?: SeenIn;
  /** What the customer calls it, if it is one of their favourites. */
  favoriteTitle?: string;
  /**
   * Serves for adding and for removing: the parent knows whether the bill is a favourite and
   * chooses.
   */
  onFavoriteBill: () => void;
}

interface Outcome {
  icon: string;
  iconColor: string;
  /** Of the words. */
  color: string;
  /**
   * Joined to the name with nothing between, so a space has to come from the text itself.
   */
  prefix: string;
  /** Why it isn't paid, or not known to be. */
  reason?: string;
}

/**
 * Sorts a bill into one of four outcomes, and the order of the tests matters. For example,
 * `success: false` with the problem `insufficient_funds` passes the first three tests and ends as
 * a failure with its reason.
 */
const outcomeOf = ({bill, seenIn, earlier}: BillReceiptItemProps): Outcome => {
  const {success, problem} = bill;
  // Compared with undefined, because silence isn't a refusal: a bill the bank said nothing about
  // would otherwise be shown as failed. The reason sends the customer to the list where they can
  // see what happened.
  if (success === undefined)
    return {
      icon: Icons.warning,
      iconColor: Colors.alertButtonColors.warning,
      color: Colors.textDark,
      prefix: '',
      reason: `${i18n('exceptions.outcomeUnknown')} ${i18n(`exceptions.seenIn.${seenIn}`)}`,
    };
  if (success)
    return {
      icon: Icons.success,
      iconColor: Colors.passAccept,
      color: Colors.succeedTextColor,
      prefix: i18n('billPaymentScreen.successBillPrefix'),
    };
  // Has to come before the failure below, since such a bill has `success: false` as well. It gets
  // the icon of a success, but no prefix, because this payment isn't the one that paid it.
  if (isPaidBefore(bill))
    return {
      icon: Icons.success,
      iconColor: Colors.passAccept,
      color: Colors.textDark,
      prefix: '',
      reason: paidBeforeText(earlier),
    };
  // A problem without a text of its own gets the general message.
  return {
    icon: Icons.error,
    iconColor: Colors.passInvalid,
    color: Colors.failedTextColor,
    prefix: i18n('billPaymentScreen.failBillPrefix'),
    reason: textOfCode('exceptions', problem, i18n('exceptions.general_unknown')).trim(),
  };
};

/** What has become of one bill. */
export const BillReceiptItem = (props: BillReceiptItemProps) => {
  const {bill, batchDate, favoriteTitle, onFavoriteBill} = props;
  // Stays null unless the bill was paid, as the share is mounted only then.
  const share = useRef<CustomShare>(null);
  // An answer may lack the pay id; the dash keeps its line from being empty.
  const {billId, payId = '-', type, amount, currency, success, referenceNumber} = bill;
  const {color: kindColor, picture} = lookOfBill(type);
  const {icon, iconColor, color, prefix, reason} = outcomeOf(props);
  // The share button and `ReceiptShare` depend on the same success, so the button has something to
  // open. `favoriteTitle` is compared with undefined because a favourite's title may be blank:
  // with "" the card still offers removal, while the heading falls back on the name of the bill's
  // kind.
  return (
    <>
      <ListCard
        color={kindColor}
        actions={[
          success === true && {
            icon: Icons.share,
            title: i18n('share.share'),
            onPress: () => share.current?.show(),
          },
          {
            icon: favoriteTitle === undefined ? Icons.unfavourite : Icons.favourite,
            color: favoriteTitle === undefined ? undefined : Colors.favourite,
            title: i18n(
              favoriteTitle === undefined
                ? 'bill.favorites.addToFavorites'
                : 'bill.favorites.removeFromFavorites',
            ),
            onPress: onFavoriteBill,
          },
        ]}
      >
        <View style={styles.head}>
          <Icon icon={icon} size={20} color={iconColor} />
          <CustomText fontWeight="bold" style={[styles.title, {color}]}>
            {prefix + (favoriteTitle?.trim() || nameOfBill(type))}
          </CustomText>
          {picture !== undefined && <Image source={picture} style={styles.picture} />}
        </View>
        <LabelledLine label={i18n('billPaymentScreen.billId')}>{localizeNumbers(billId)}</LabelledLine>
        <LabelledLine label={i18n('billPaymentScreen.payId')}>{localizeNumbers(payId)}</LabelledLine>
        {success && referenceNumber && (
          <LabelledLine label={i18n('billPaymentScreen.referenceNumber')}>{referenceNumber}</LabelledLine>
        )}
        <LabelledLine label={i18n('billPaymentScreen.amount')}>
          {formatAmountWithCurrency(amount, currency)}
        </LabelledLine>
        {reason !== undefined && <CustomText style={[styles.reason, {color}]}>{reason}</CustomText>}
      </ListCard>
      {success && <ReceiptShare ref={share} receipt={billReceipt(bill, batchDate)} />}
    </>
  );
};

/**
 * The title takes the free width of the head, which pushes the picture to the far end.
 */
const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, marginBottom: Spacing.tight},
  title: {...Typography.text, flex: 1},
  picture: {width: 30, height: 30, resizeMode: 'contain'},
  reason: Typography.text,
});
