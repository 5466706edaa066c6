/*
 * Draws the sheet of one saved transfer, in which only the amount can be edited. Sending the form
 * brings the amount into its payable form, asks for a preview of the transfer and, with the
 * answer, opens the payment. When the transfer has been made, the sheet closes and the receipt
 * goes to the caller. An inquiry belongs to one amount and is dropped when that changes. Removing
 * the saved transfer is left to the caller, who is merely told of the press.
 */
import {useEffect, useState} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {Badge} from '../../../components/basics/Badge';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {AmountField} from '../../../components/inputs/AmountField';
import {useForm} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {useInquiry} from '../../../core/useInquiry';
import {getPreviewMessage} from '../../../domain/transfers/failures';
import type {FavouriteTransferItem} from '../../../domain/transfers/favourites';
import {ownerOf} from '../../../domain/transfers/payTransfer';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {alignText} from '../../../platform/textAlignment';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {hasLargeText} from '../../../theme/forText';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {separateNumberWithCommas} from '../../../util/amounts';
import {payableAmount} from '../../../util/payableAmount';
import {formatCardNumber} from '../../../util/cards';
import {summarizeText} from '../../../util/texts';
import {logoOf} from '../logoOf';
import {openTransferPayment} from '../openTransferPayment';

/**
 * Longer than on the card in the list, since the name has a line to itself here.
 */
const LONGEST_NAME = 40;

/**
 * Shows one end of the transfer, its source or its destination. Only card numbers are formatted;
 * deposit numbers and IBANs appear as they are stored. If there is no logo for the number, the
 * rest of the line is drawn without it.
 */
const End = ({label, number, kind}: {label: string; number: string; kind: DestinationKind}) => {
  const logo = logoOf(number, kind);
  return (
    <View style={styles.line}>
      <CustomText style={styles.label}>{label}</CustomText>
      <View style={styles.end}>
        <CustomText number fontWeight="bold" style={styles.number}>
          {kind === 'CARD' ? formatCardNumber(number) : number}
        </CustomText>
        {logo !== undefined && <Image source={logo} style={styles.logo} />}
      </View>
    </View>
  );
};

interface DetailsModalProps {
  favourite: FavouriteTransferItem;
  sheet: OpenModal;
  /**
   * Called when the sheet has already been told to close.
   */
  onTransferred: (receipt: TransferReceiptInfo) => void;
  onRemovePress: () => void;
}

/** A saved transfer. The customer can change its amount and repeat it. */
export const DetailsModal = ({favourite, sheet, onTransferred, onRemovePress}: DetailsModalProps) => {
  const {source, sourceType, destination, destinationType, destinationName, transferType, currency} =
    favourite;
  const {isAsking, ask, forget} = useInquiry(sheet);
  // Made once and never replaced, so that each payment opened from this sheet gets the same draft
  // object, also after a second preview.
  const [paymentDraft] = useState({});
  // The pattern removes a fraction only if it consists of zeros up to the end: "5000.00" becomes
  // "5000" before the commas are added, while "12.50" is left as it is.
  const form = useForm({
    // The bank may send "5000.00" in a currency without fractions.
    first: {amount: separateNumberWithCommas(String(favourite.amount).replace(/\.0+$/, ''))},
    check: ({amount}) => ({
      amount: payableAmount(amount, currency) ? undefined : i18n('transfer.validation.enterAmount'),
    }),
    done: typed => {
      // The check has already refused an amount that isn't payable, so the empty string only
      // satisfies the type.
      const amount = payableAmount(typed.amount, currency) ?? '';
      // The same object goes to the preview and to the payment, so the customer pays exactly what
      // was previewed.
      const transfer = {transferType, source, destination, amount, currency};
      return ask(
        () => TransferUtils.loadTransferPreview(transfer),
        preview =>
          openTransferPayment(transfer, preview, ownerOf(preview, destinationName), {
            paymentDraft,
            // The sheet closes before the caller gets the receipt, so that whatever the caller
            // shows next doesn't compete with it.
            onTransferred: receipt => {
              sheet.close();
              onTransferred(receipt);
            },
          }),
        error => getPreviewMessage(error, transferType),
      );
    },
    sheet,
  });
  // A preview is that of its amount: another one needs another preview. The same amount doesn't, though the field may
  // tidy up how it is written when it loses the cursor.
  const amountToPay = payableAmount(form.state.values.amount, currency);
  // The effect does nothing but return forget as its cleanup. React therefore calls it when the
  // payable amount changes and when the sheet goes away, but not when the sheet first appears. If
  // the customer edits the amount after asking for a preview, the answer for the old amount is no
  // longer wanted.
  useEffect(() => forget, [forget, amountToPay]);
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
      <AmountField {...form.field('amount')} currency={currency} />
      <End label={textOfCode('paymentSource', sourceType)} number={source} kind={sourceType} />
      <End
        label={textOfCode('paymentDestination', destinationType)}
        number={destination}
        kind={destinationType}
      />
      <CustomText fontWeight="bold" style={[styles.name, {textAlign: alignText('end')}]}>
        {summarizeText(destinationName, LONGEST_NAME)}
      </CustomText>
      <View style={styles.line}>
        <CustomText style={styles.label}>{i18n('transfer.transferType')}</CustomText>
        <Badge
          color={CustomerColors.primary}
          text={i18n(`transfer.transferTypes.${transferType}`)}
          lines={2}
        />
        <Touchable
          accessibilityLabel={i18n('transfer.removeFavouriteTransfer')}
          hitSlop={10}
          onPress={onRemovePress}
        >
          <Icon icon={Icons.generalMedium.trash} size={22} color={Colors.textDark2} />
        </Touchable>
      </View>
      <ActionButtons leadsOn title={i18n('transfer.title')} isWorking={isAsking} onPress={form.send} />
    </ScrollView>
  );
};

/**
 * With large text, lines may wrap instead of squeezing their parts. The automatic start margin
 * pushes the number and its logo to the far end of the line, also after wrapping, and the maximum
 * width keeps a long number inside the sheet.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: hasLargeText ? 'wrap' : 'nowrap',
    alignItems: 'center',
    columnGap: Spacing.cards,
    marginTop: Spacing.edge,
  },
  end: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    maxWidth: '100%',
    marginStart: 'auto',
  },
  label: {...Typography.row, flexGrow: 1, color: Colors.textDark2},
  /** Lets an IBAN in large text break into two lines. */
  number: {...Typography.row, flexShrink: 1, minWidth: 0},
  logo: {width: 20, height: 20, resizeMode: 'contain'},
  /** Below the number, not below its logo. */
  name: {...Typography.row, marginEnd: 30, color: Colors.textDark},
});
