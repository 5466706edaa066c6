/*
 * Renders one bought gift card as a row of the list, with its picture as a faint background
 * beneath title, amount, card number, receiver and issue date. The status decides two things: the
 * colour, which the frame and the status mark share, and whether there is an action to open the
 * details. The row keeps no state and reports a press with the whole card.
 */
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {ListCard} from '../../components/lists/ListCard';
import {i18n} from '../../i18n/i18n';
import type {PurchasedGiftCard} from '../../server/services/purchasedGiftCards';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import {formatCardNumber} from '../../util/cards';
import {formatDay} from './giftCardText';
import {StatusMark} from './StatusMark';

/**
 * Statuses that aren't listed get the failure colour, so a new status with another meaning needs
 * an entry here.
 */
const STATUS_COLORS: Readonly<Record<string, string>> = {
  ACTIVATED: Colors.succeedTextColor,
  ACTIVATION_IN_PROGRESS: Colors.alertButtonColors.warning,
};

/**
 * Shows an icon with its text, or nothing at all for an empty one, so that no icon stands alone.
 */
const Fact = ({icon, children}: {icon: string; children: string}) =>
  children !== '' && (
    <View style={styles.fact}>
      <Icon icon={icon} size={15} color={Colors.textDark2} />
      <CustomText number style={styles.text}>
        {children}
      </CustomText>
    </View>
  );

interface GiftCardItemProps {
  card: PurchasedGiftCard;
  /**
   * Missing while the picture isn't known; the row is complete without it.
   */
  picture?: string;
  onOpen: (card: PurchasedGiftCard) => void;
}

/**
 * A gift card that the customer has bought. Once it is activated, only its receiver can use it: it has no details to
 * open.
 */
export const GiftCardItem = ({card, picture, onOpen}: GiftCardItemProps) => {
  const {giftCardStatus: status, title, amount, pan, receiverMobile, issueDate} = card;
  // A missing status finds no entry and falls back like an unknown one.
  const color = STATUS_COLORS[status ?? ''] ?? Colors.failedTextColor;
  // For an activated card the action is false instead of an object. The picture is the first child
  // because later siblings are drawn over it, and it fills the card without taking space in the
  // layout.
  return (
    <ListCard
      color={color}
      actions={[
        status !== 'ACTIVATED' && {
          icon: Icons.more,
          title: i18n('giftCard.giftCardDetails'),
          onPress: () => onOpen(card),
        },
      ]}
    >
      {picture !== undefined && (
        <Image source={{uri: picture}} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.picture]} />
      )}
      {Boolean(title) && (
        <CustomText number fontWeight="bold" style={styles.title}>
          {title}
        </CustomText>
      )}
      <CustomText number fontWeight="bold" style={styles.title}>
        {formatAmountWithCurrency(amount?.amount, amount?.currency)}
      </CustomText>
      <CustomText number fontWeight="bold" style={styles.text}>
        {Constants.LTR_CHAR + formatCardNumber(pan)}
      </CustomText>
      <View style={styles.facts}>
        <Fact icon={Icons.mobile}>{receiverMobile}</Fact>
        <Fact icon={Icons.date}>{formatDay(issueDate)}</Fact>
      </View>
      <StatusMark status={status} color={color} style={styles.text} />
    </ListCard>
  );
};

/**
 * The picture is mostly transparent so that the dark text over it stays readable.
 */
const styles = StyleSheet.create({
  picture: {opacity: 0.2},
  title: {...Typography.text, color: Colors.textDark},
  text: {...Typography.row, flexShrink: 1, color: Colors.textDark},
  facts: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: Spacing.cards},
  fact: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
});
