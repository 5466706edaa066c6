import {useCallback, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Outcome} from '../../components/receipt/Outcome';
import {ReceiptFacts} from '../../components/receipt/ReceiptFacts';
import {ReceiptFrame} from '../../components/receipt/ReceiptFrame';
import type {CustomShare} from '../../components/share/CustomShare';
import {i18n} from '../../i18n/i18n';
import type {IssuedGiftCard} from '../../server/services/giftCards';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import type {GiftCardOrder} from './buyGiftCard';
import {GiftBox} from './GiftBox';
import {GiftCardPreview, type GiftCardFace} from './GiftCardPreview';
import {GiftCardShare} from './GiftCardShare';
import {formatDay} from './giftCardText';

interface GiftCardReceiptProps {
  issued: IssuedGiftCard;
  order: GiftCardOrder;
  onClose: () => void;
}

/** The card comes out of a gift box; then it is sent to whom it is for. */
export const GiftCardReceipt = ({issued, order, onClose}: GiftCardReceiptProps) => {
  const share = useRef<CustomShare>(null);
  const [isWrapped, setWrapped] = useState(true);
  const unwrap = useCallback(() => setWrapped(false), []);
  const {pan, cvv2, cardExpirationDate: expires, token, tokenExpirationDate: tokenExpireDate} = issued;
  const {design, amount, currency, receiverMobile} = order;
  const {picture, text, color} = design;
  const face: GiftCardFace = {picture, text, color, amount, currency, pan, cvv2, expires};
  return (
    <>
      <ReceiptFrame
        mainButton={{text: i18n('giftCard.shareGiftCardToken'), onPress: () => share.current?.show()}}
        onClose={onClose}
      >
        <View style={styles.card}>
          <GiftCardPreview {...face}>
            {isWrapped && (
              <View style={styles.wrapping}>
                <GiftBox onRest={unwrap} />
              </View>
            )}
          </GiftCardPreview>
        </View>
        <Outcome status="done" outcome={i18n('giftCard.successPurchase')} />
        <CustomText style={styles.help}>{i18n('giftCard.activationHelpInfo')}</CustomText>
        <ReceiptFacts
          place="screen"
          receipt={{
            lines: [
              {label: i18n('giftCard.tokenNumber'), value: token},
              {label: i18n('giftCard.tokenExpDate'), value: formatDay(tokenExpireDate)},
              {label: i18n('giftCard.givenMobileNumber'), value: receiverMobile},
            ],
          }}
        />
      </ReceiptFrame>
      <GiftCardShare ref={share} face={face} code={{token, tokenExpireDate}} />
    </>
  );
};

const styles = StyleSheet.create({
  card: {alignSelf: 'center', width: '100%', maxWidth: 460, paddingHorizontal: Spacing.edge},
  wrapping: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: Colors.transparentBoldWhite,
  },
  help: {...Typography.text, padding: Spacing.edge, textAlign: 'center', color: Colors.textDark},
});
