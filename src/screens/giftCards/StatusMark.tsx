import {StyleSheet, View, type StyleProp, type TextStyle} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {textOfCode} from '../../i18n/i18n';
import type {GiftCardStatus} from '../../server/services/purchasedGiftCards';
import {Spacing} from '../../theme/Spacing';

interface StatusMarkProps {
  status?: GiftCardStatus;
  /** The colour of the dot. Some of these colours are too light for text. */
  color: string;
  fontWeight?: 'bold';
  style: StyleProp<TextStyle>;
}

/** Whether a gift card has been activated. */
export const StatusMark = ({status, color, ...text}: StatusMarkProps) => (
  <View style={styles.mark}>
    <View style={[styles.dot, {backgroundColor: color}]} />
    <CustomText {...text}>{textOfCode('giftCard.purchasedCardStatus', status)}</CustomText>
  </View>
);

const styles = StyleSheet.create({
  mark: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  dot: {width: 10, height: 10, borderRadius: 5},
});
