import {useRef} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../../components/basics/CustomText';
import {Icon} from '../../../../components/basics/Icon';
import {LabelledLine} from '../../../../components/basics/LabelledLine';
import {ListCard} from '../../../../components/lists/ListCard';
import {ReceiptShare} from '../../../../components/receipt/ReceiptShare';
import type {CustomShare} from '../../../../components/share/CustomShare';
import {i18n, textOfCode} from '../../../../i18n/i18n';
import type {BillPaymentResult} from '../../../../server/services/bills';
import {Colors} from '../../../../theme/Colors';
import {Icons} from '../../../../theme/Icons';
import {Spacing} from '../../../../theme/Spacing';
import {Typography} from '../../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../../util/amounts';
import {localizeNumbers} from '../../../../util/digits';
import {lookOfBill, nameOfBill} from '../billTypes';
import {billReceipt} from './billReceipt';

interface BillReceiptItemProps {
  bill: BillPaymentResult;
  /** When the whole list was paid. */
  batchDate: number;
  /** What the customer calls it, if it is one of their favourites. */
  favoriteTitle?: string;
  onFavoriteBill: () => void;
}

/** What has become of one bill. */
export const BillReceiptItem = ({bill, batchDate, favoriteTitle, onFavoriteBill}: BillReceiptItemProps) => {
  const share = useRef<CustomShare>(null);
  const {billId, payId, type, amount, currency, success, referenceNumber, problem} = bill;
  const {color, picture} = lookOfBill(type);
  const prefix = i18n(success ? 'billPaymentScreen.successBillPrefix' : 'billPaymentScreen.failBillPrefix');
  return (
    <>
      <ListCard
        color={color}
        actions={[
          success && {icon: Icons.share, title: i18n('share.share'), onPress: () => share.current?.show()},
          {
            icon: favoriteTitle === undefined ? Icons.unfavourite : Icons.favourite,
            color: favoriteTitle === undefined ? undefined : Colors.favourite,
            title: i18n('billPaymentScreen.favoriteBills'),
            onPress: onFavoriteBill,
          },
        ]}
      >
        <View style={styles.head}>
          <Icon
            icon={success ? Icons.success : Icons.error}
            size={20}
            color={success ? Colors.passAccept : Colors.passInvalid}
          />
          <CustomText
            fontWeight="bold"
            style={[styles.title, {color: success ? Colors.succeedTextColor : Colors.failedTextColor}]}
          >
            {prefix + (favoriteTitle ?? nameOfBill(type))}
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
        {!success && (
          <CustomText style={styles.problem}>
            {textOfCode('exceptions', problem, i18n('exceptions.general_unknown')).trim()}
          </CustomText>
        )}
      </ListCard>
      {success && <ReceiptShare ref={share} receipt={billReceipt(bill, batchDate)} />}
    </>
  );
};

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, marginBottom: Spacing.tight},
  title: {...Typography.text, flex: 1},
  picture: {width: 30, height: 30, resizeMode: 'contain'},
  problem: {...Typography.text, color: Colors.failedTextColor},
});
