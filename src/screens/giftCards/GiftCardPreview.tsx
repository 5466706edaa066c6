import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {i18n} from '../../i18n/i18n';
import type {Amount, ServerDate} from '../../server/values';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import {formatCardNumber} from '../../util/cards';
import {localizeNumbers} from '../../util/digits';
import {formatExpiry} from './giftCardText';

export interface GiftCardLook {
  /** The address of its picture. */
  picture?: string;
  text?: string;
  /** The colour of everything that is written on the card. */
  color?: string;
}

/** A card that was issued. */
export interface GiftCardFace extends GiftCardLook {
  amount?: Amount;
  currency?: string;
  pan: string;
  cvv2?: string;
  expires: ServerDate;
}

/** With this size, the longest text fits on the narrowest phone, between the text button and the colours. */
const TINY = {fontSize: 11, lineHeight: 17};

/** Long texts get smaller letters so that they fit on the card. */
const typeOf = ({length}: string) => {
  if (length > 150) return TINY;
  if (length > 100) return Typography.row;
  return length > 50 ? Typography.choice : Typography.title;
};

interface GiftCardPreviewProps extends Partial<GiftCardFace> {
  /** Lies over the card. */
  children?: ReactNode;
}

/** A gift card as its receiver will see it. */
export const GiftCardPreview = ({
  picture,
  text,
  color,
  amount,
  currency,
  pan,
  cvv2,
  expires,
  children,
}: GiftCardPreviewProps) => {
  const ink = {color: color || Colors.textDark};
  const expiry = formatExpiry(expires);
  return (
    // Without a picture, the chosen colour may be unreadable on white: use another background.
    <View style={[styles.card, !picture && (color ? styles.withoutPicture : styles.empty)]}>
      {picture !== undefined && (
        <Image source={{uri: picture}} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.middle}>
        {text !== undefined && (
          <CustomText
            number
            fontWeight="bold"
            maxFontSizeMultiplier={1.2}
            style={[typeOf(text), styles.text, ink]}
          >
            {text}
          </CustomText>
        )}
        {Boolean(amount) && (
          <CustomText number fontWeight="bold" maxFontSizeMultiplier={1.2} style={[styles.amount, ink]}>
            {formatAmountWithCurrency(amount, currency)}
          </CustomText>
        )}
      </View>
      {pan !== undefined && (
        <View style={styles.foot}>
          <CustomText number fontWeight="bold" maxFontSizeMultiplier={1.1} style={[styles.pan, ink]}>
            {Constants.LTR_CHAR + formatCardNumber(pan)}
          </CustomText>
          <View style={styles.ends}>
            <CustomText maxFontSizeMultiplier={1.1} style={[styles.end, ink]}>
              {cvv2 && `${i18n('paymentScreen.cvv2')}: ${localizeNumbers(cvv2)}`}
            </CustomText>
            <CustomText number maxFontSizeMultiplier={1.1} style={[styles.end, ink]}>
              {expiry && `${i18n('paymentScreen.expireDate')}: ${expiry}`}
            </CustomText>
          </View>
        </View>
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    aspectRatio: Constants.sliderItemWidth / Constants.sliderItemHeightLarge,
    overflow: 'hidden',
    borderRadius: Constants.fieldRadius,
  },
  empty: {borderWidth: 1, borderColor: Colors.divider},
  withoutPicture: {backgroundColor: Colors.darkGray},
  middle: {flex: 1, justifyContent: 'center', paddingHorizontal: Spacing.edge},
  text: {textAlign: 'center'},
  amount: {...Typography.choice, textAlign: 'center'},
  foot: {paddingHorizontal: Spacing.edge, paddingBottom: Spacing.cards},
  pan: {...Typography.title, textAlign: 'center'},
  ends: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacing.cards,
  },
  end: Typography.caption,
});
