/*
 * Draws the front of a bank card from its record and puts the same content into one sentence. The
 * number leads to the bank through `bankOf`, which supplies the title, the logos and the colour.
 * `CardFront` lays the text lines over the bank's look and leaves the name line, the copy button
 * and the hint to its caller, so that a fixed card and one that turns can share it.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, View, type ImageRequireSource} from 'react-native';
import {BanksInfo} from '../../../../domain/accounts/BanksInfo';
import type {BankOfCard} from '../../../../domain/accounts/bankOfNumber';
import {writeExpiry} from '../../../../domain/accounts/cardExpiry';
import type {CardItem} from '../../../../domain/accounts/CardItem';
import {CardUtils} from '../../../../domain/accounts/CardUtils';
import {i18n, textOfCode} from '../../../../i18n/i18n';
import {isRtl} from '../../../../store/screenInView';
import {Colors} from '../../../../theme/Colors';
import {Constants} from '../../../../theme/Constants';
import {CustomerColors} from '../../../../theme/CustomerColors';
import {formatAmountWithCurrency, getCurrencyName, separateNumberWithCommas} from '../../../../util/amounts';
import {formatCardNumber} from '../../../../util/cards';
import {isSmallScreen} from '../../../../util/ResponsiveUtils';
import {Badge} from '../../../basics/Badge';
import {CustomText} from '../../../basics/CustomText';
import {partOfText} from '../FaceBox';
import {joinNames} from '../NicknameLine';
import {faceWidth} from '../SliderStyles';

/**
 * Shared by the card items, so that a plain card and a turning one have the same corners.
 */
export const CARD_RADIUS = 20;

/** If the number is too short to tell the bank, returns the look of an unknown bank. */
export const bankOf = ({pan}: Pick<CardItem, 'pan'>): BankOfCard =>
  CardUtils.getBaseInfo(pan) ?? BanksInfo.getInfo('DEFAULT');

/**
 * What white text about the card stands on: its bank's colour. Banks that the app knows only by their code have none, and
 * the one for unknown banks is too light.
 */
export const groundOf = (card: Pick<CardItem, 'pan'>): string => {
  const {title, color} = bankOf(card);
  return (title && color) || CustomerColors.primary;
};

/** What stands on the front, in one sentence. */
export const textOfCard = (card: CardItem): string => {
  const {pan, balance, balanceCurrency, type, expireYear, expireMonth} = card;
  // Parts that are empty or false are filtered out, so no stray comma is left. A balance needs its
  // currency, and an expiry needs both year and month, just as on the drawn face.
  return [
    bankOf(card).title,
    joinNames(card),
    formatCardNumber(pan),
    Boolean(balance && balanceCurrency) && formatAmountWithCurrency(balance, balanceCurrency),
    textOfCode('cardType', type, ''),
    Boolean(expireYear && expireMonth) &&
      `${i18n('accountInfoScreen.expireDate')}: ${writeExpiry(expireYear, expireMonth)}`,
  ]
    .filter(Boolean)
    .join(', ');
};

interface CardFrontProps {
  cardItem: CardItem;
  watermark?: ImageRequireSource;
  /**
   * Either fixed text or a `NicknameLine` that its owner can change through a ref.
   */
  nameLine: ReactNode;
  copyButton?: ReactNode;
  /**
   * When it is absent its box still grows and keeps the badge and the expiry date at the end of
   * the row.
   */
  hint?: ReactNode;
}

/**
 * `Boolean` turns a 0 or an empty string into false, which draws nothing. Left bare inside a
 * `View`, a 0 would make React Native throw, since text must stand in a text element.
 */
const Balance = ({cardItem: {balance, balanceCurrency}}: Pick<CardFrontProps, 'cardItem'>) =>
  Boolean(balance && balanceCurrency) && (
    <View {...partOfText} style={styles.balance}>
      <CustomText resizable={false} fontWeight="bold" style={styles.amount}>
        {Constants.LTR_CHAR + separateNumberWithCommas(balance)}
      </CustomText>
      <CustomText resizable={false} style={styles.currency}>
        {getCurrencyName(balanceCurrency)}
      </CustomText>
    </View>
  );

/**
 * Label and date are separate texts so that only the date is bold. With the year or the month
 * missing, neither is drawn.
 */
const Expiry = ({cardItem: {expireYear, expireMonth}}: Pick<CardFrontProps, 'cardItem'>) =>
  Boolean(expireYear && expireMonth) && (
    <View style={styles.expiry}>
      <CustomText resizable={false} style={styles.expiryText}>
        {`${i18n('accountInfoScreen.expireDate')}: `}
      </CustomText>
      <CustomText resizable={false} fontWeight="bold" style={styles.expiryText}>
        {writeExpiry(expireYear, expireMonth)}
      </CustomText>
    </View>
  );

/** The bank's colour in a corner, its emblem and its name. */
const BankLook = ({cardItem, watermark}: Pick<CardFrontProps, 'cardItem' | 'watermark'>) => {
  const {logoWithText, color} = bankOf(cardItem);
  // The two added hex digits are the opacity: '#11D132' becomes '#11D13210', and 10 in hex is 16
  // of 255, about 6%. This needs a colour written with six digits. A bank without a colour gets no
  // glow.
  const glow = color && {backgroundColor: `${color}10`};
  // The logos have the bank's name in a right-to-left script, so they stand on the right in every language.
  const [nameEdge, glowEdge] = isRtl() ? [styles.atStart, styles.glowEnd] : [styles.atEnd, styles.glowStart];
  // Later children lie on top: the glow, then the watermark, then the logo. The glow is two
  // circles with one centre, the first enlarged, so the middle looks stronger than the rim. The
  // whole layer lets touches through.
  return (
    <View style={styles.still}>
      {glow && <View style={[styles.glow, glow, glowEdge, styles.wide]} />}
      {glow && <View style={[styles.glow, glow, glowEdge]} />}
      {watermark && <Image source={watermark} style={styles.watermark} resizeMode="contain" />}
      {logoWithText && <Image source={logoWithText} style={[styles.logo, nameEdge]} resizeMode="contain" />}
    </View>
  );
};

/**
 * The text wrappers take no touches, so a press on them reaches the face below, while the copy
 * button can still be pressed. The lines hang from the bottom edge: without a balance, the name
 * and the number move down and leave no gap.
 */
export const CardFront = ({cardItem, watermark, nameLine, copyButton, hint}: CardFrontProps) => {
  // The badge is drawn only if the type is a key of `Colors.cardType`, because its colour is
  // looked up there.
  const {pan, type} = cardItem;
  return (
    <>
      <BankLook cardItem={cardItem} watermark={watermark} />
      <View style={styles.lines}>
        <View {...partOfText} style={styles.quiet}>
          {nameLine}
        </View>
        <View style={styles.number}>
          <View {...partOfText} style={styles.quiet}>
            <CustomText resizable={false} fontWeight="bold" style={styles.pan}>
              {Constants.LTR_CHAR + formatCardNumber(pan)}
            </CustomText>
          </View>
          {copyButton}
        </View>
        <Balance cardItem={cardItem} />
        <View {...partOfText} style={styles.bottom}>
          <View style={styles.hint}>{hint}</View>
          {type && type in Colors.cardType && (
            <Badge text={textOfCode('cardType', type)} color={Colors.cardType[type]} fontSize={11} />
          )}
          <Expiry cardItem={cardItem} />
        </View>
      </View>
    </>
  );
};

const small = isSmallScreen();
/**
 * Also sets the size of the number: with a face 267 wide and a margin of 15, 205 is left after
 * both margins and 32 more, and a twelfth of it, rounded down, is 17. The upper limit is 20, or 16
 * on a small screen.
 */
const MARGIN = small ? 12 : 15;
/** The sixteen digits and the copy button fit beside each other on a narrow phone too. */
const PAN_SIZE = Math.min(small ? 16 : 20, Math.floor((faceWidth - 2 * MARGIN - 32) / 12));

/**
 * The circle's diameter. On a face 300 wide it is 102, moved 51 above the top and 25.5 past the
 * side, so only a part of it lies in the corner.
 */
const GLOW = faceWidth * 0.34;

const styles = StyleSheet.create({
  still: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  quiet: {pointerEvents: 'none'},
  watermark: {
    position: 'absolute',
    bottom: -20,
    end: -20,
    width: faceWidth * 0.4,
    height: 150,
    opacity: 0.06,
  },
  logo: {width: 100, height: 45, marginTop: 10, marginHorizontal: MARGIN},
  atStart: {alignSelf: 'flex-start'},
  atEnd: {alignSelf: 'flex-end'},
  glow: {position: 'absolute', top: -GLOW / 2, width: GLOW, height: GLOW, borderRadius: GLOW},
  wide: {transform: [{scale: 1.55}]},
  glowStart: {start: -GLOW / 4},
  glowEnd: {end: -GLOW / 4},
  lines: {position: 'absolute', start: MARGIN, end: MARGIN, bottom: MARGIN, pointerEvents: 'box-none'},
  number: {flexDirection: 'row', alignItems: 'center', height: 32, pointerEvents: 'box-none'},
  pan: {fontSize: PAN_SIZE, color: Colors.textDark},
  balance: {flexDirection: 'row', alignItems: 'baseline', gap: 5, pointerEvents: 'none'},
  amount: {fontSize: 16, lineHeight: 24, color: '#11D132'},
  currency: {fontSize: 11, color: '#11D132'},
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 24,
    marginTop: 4,
    pointerEvents: 'none',
  },
  hint: {flexGrow: 1},
  expiry: {flexDirection: 'row', alignItems: 'center'},
  expiryText: {fontSize: 11, color: Colors.textDark2},
});
