import {useRef} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../../components/basics/CustomText';
import {Icon} from '../../../../components/basics/Icon';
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

const Fact = ({label, value}: {label: string; value: string}) => (
  <View style={styles.fact}>
    <CustomText style={styles.label}>{label}</CustomText>
    <CustomText number fontWeight="bold" style={styles.value}>
      {value}
    </CustomText>
  </View>
);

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
        <Fact label={i18n('billPaymentScreen.billId')} value={localizeNumbers(billId)} />
        <Fact label={i18n('billPaymentScreen.payId')} value={localizeNumbers(payId)} />
        {success && referenceNumber && (
          <Fact label={i18n('billPaymentScreen.referenceNumber')} value={referenceNumber} />
        )}
        <Fact label={i18n('billPaymentScreen.amount')} value={formatAmountWithCurrency(amount, currency)} />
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
  fact: {flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.cards},
  label: {...Typography.row, color: Colors.textDark2},
  value: {...Typography.row, flexShrink: 1, color: Colors.textDark},
  problem: {...Typography.text, color: Colors.failedTextColor},
});
