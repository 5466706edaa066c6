/*
 * Shows one bought gift card with its status and code, and offers to share the code or renew it.
 * The card itself comes from the owner, while text, colour, cvv2 and expiry are loaded here by
 * card number; both are merged into the face that preview, sharing and renewal use. A code changed
 * during sharing goes up through onCodeChange and returns as a new card prop, from which the code
 * is derived again.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Loader} from '../../components/basics/Loader';
import {OperationRow} from '../../components/basics/OperationRow';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {useLoaded} from '../../core/useLoaded';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {
  GiftCardDetails,
  GiftCardToken,
  PurchasedGiftCard,
} from '../../server/services/purchasedGiftCards';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {readDetails} from './readGiftCards';
import {GiftCardPreview, type GiftCardFace} from './GiftCardPreview';
import {GiftCardShare} from './GiftCardShare';
import {formatDay, giftCardText} from './giftCardText';
import {StatusMark} from './StatusMark';
import {useCodeSharing} from './useCodeSharing';
import {usePictures} from './usePictures';

interface GiftCardDetailProps {
  card: PurchasedGiftCard;
  /**
   * The owner has to pass the changed card back as a prop, as no copy of the code is kept here.
   * Otherwise the former one stays on show.
   */
  onCodeChange: (code: GiftCardToken) => void;
  onRenew: (face: GiftCardFace) => void;
}

/**
 * A failed request or an error thrown while reading the answer rejects the promise, which is how
 * it reaches useLoaded.
 */
const loadDetails = async (pan: string): Promise<GiftCardDetails> =>
  requireAnswer(readDetails((await Services.getGiftCardDetails({pan})).data));

/**
 * Turns the card's two code fields into the shape that sharing works with, where the expiry has
 * another name. A card without a token has no code at all, even if it has an expiry date.
 */
const codeOf = ({token, tokenExpirationDate = ''}: PurchasedGiftCard): GiftCardToken | undefined =>
  token ? {token, tokenExpireDate: tokenExpirationDate} : undefined;

/** The bank may send the colour without its "#". */
const toColor = (color: string): string | undefined =>
  (/^[\da-f]{3,8}$/i.test(color) ? `#${color}` : color) || undefined;

export const GiftCardDetail = ({card, onCodeChange, onRenew}: GiftCardDetailProps) => {
  const {pan, amount, imageId, title, giftCardStatus: status, issueDate} = card;
  const {data, error, load} = useLoaded(() => loadDetails(pan));
  const {find} = usePictures();
  const code = codeOf(card);
  // The ref named share is attached to GiftCardShare below. That is mounted together with the
  // share button, once the details are there, so the button can't be pressed before it.
  const {share, isAsking, hasGoodCode, shareCard} = useCodeSharing(pan, code, onCodeChange);

  const renderContent = () => {
    // Checked before the data, so an error hides details even if some are present. Pressing the
    // button loads again.
    if (error !== undefined)
      return <ErrorMessage error={error} onTrayAgainPress={load} style={styles.wait} />;
    if (!data)
      return (
        <View style={styles.wait}>
          <Loader loading />
        </View>
      );
    // Supplies the picture, and a colour for cards whose details have none.
    const {picture, color} = find(imageId);
    // Spreading the amount first lets the fields below win; a missing amount adds nothing. An
    // empty text becomes undefined, so that the preview leaves its element out. A colour such as
    // "fff" becomes "#fff", "red" stays as it is, and an empty one gives way to the picture's
    // colour.
    const face: GiftCardFace = {
      ...amount,
      pan,
      picture,
      text: data.text || undefined,
      color: toColor(data.color) ?? color,
      cvv2: data.cvv2,
      expires: data.expireDate,
    };
    // Rows without a value are skipped when rendered. With no code, both code rows are undefined
    // and disappear.
    const rows = [
      [i18n('giftCard.givenTitle'), title],
      [i18n('giftCard.cardIssueDate'), formatDay(issueDate)],
      [i18n('giftCard.tokenNumber'), code?.token],
      [i18n('giftCard.tokenExpDate'), code && formatDay(code.tokenExpireDate)],
    ] as const;
    // Anything but ACTIVATED gets the buttons, a missing status included. The text to share is
    // passed as a function, so it is put together only when called, from the face and code of the
    // latest render.
    return (
      <>
        <ScrollView contentContainerStyle={styles.content}>
          <GiftCardPreview {...face} />
          <View style={styles.rows}>
            <OperationRow label={i18n('giftCard.cardStatus')}>
              <StatusMark
                status={status}
                color={status === 'ACTIVATED' ? Colors.succeedTextColor : Colors.failedTextColor}
                fontWeight="bold"
                style={styles.status}
              />
            </OperationRow>
            {rows.map(
              ([label, value]) =>
                value && (
                  <OperationRow key={label} label={label}>
                    {value}
                  </OperationRow>
                ),
            )}
          </View>
        </ScrollView>
        {status !== 'ACTIVATED' && (
          <View style={styles.foot}>
            <ActionButtons
              leadsOn={hasGoodCode}
              title={i18n('giftCard.shareGiftCardToken')}
              onPress={shareCard}
              other={{title: i18n('giftCard.updateTokenNumber'), onPress: () => onRenew(face)}}
            />
          </View>
        )}
        <GiftCardShare ref={share} face={face} text={() => giftCardText({...face, ...code})} />
      </>
    );
  };
  // The loader stands outside the content, so it can show whichever of the three states is
  // rendered.
  return (
    <>
      <ScreenView hasMargin={false} paddingHorizontal={0}>
        {renderContent()}
      </ScreenView>
      <ScreenLoader loading={isAsking} />
    </>
  );
};

const styles = StyleSheet.create({
  wait: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  content: {alignSelf: 'center', width: '100%', maxWidth: 460, padding: Spacing.edge},
  rows: {marginTop: Spacing.groups},
  status: {...Typography.choice, color: Colors.textDark},
  foot: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 460,
    paddingHorizontal: Spacing.edge,
    paddingBottom: Spacing.edge,
  },
});
