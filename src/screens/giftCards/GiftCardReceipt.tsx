/*
 * Shows a bought gift card with its activation code and lets the customer share it. The code is
 * kept as state, because it may be absent at first: `useCodeSharing` gets the setter, and a code
 * set through it appears in the facts and in the shared text alike. The main button calls
 * `shareCard`, and the loader covers the screen while `isAsking` holds. A new card additionally
 * starts under a gift box and shows a success message.
 */
import {useCallback, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {Outcome} from '../../components/receipt/Outcome';
import {ReceiptFacts} from '../../components/receipt/ReceiptFacts';
import {ReceiptFrame} from '../../components/receipt/ReceiptFrame';
import {i18n} from '../../i18n/i18n';
import type {GiftCardToken} from '../../server/services/purchasedGiftCards';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import type {BoughtGiftCard} from './buyGiftCard';
import {GiftBox} from './GiftBox';
import {GiftCardPreview} from './GiftCardPreview';
import {GiftCardShare} from './GiftCardShare';
import {formatDay} from './giftCardText';
import {useCodeSharing} from './useCodeSharing';

/**
 * `text` is left to the caller, since the wording differs between a card just bought and one
 * bought earlier.
 */
interface GiftCardReceiptProps extends BoughtGiftCard {
  /** True right after buying: the card comes out of a gift box. */
  isNew?: boolean;
  /** Makes the text that is shared with the receiver. */
  text: (code?: GiftCardToken) => string;
  onClose: () => void;
}

/** A gift card with what its receiver needs to activate it. */
export const GiftCardReceipt = ({
  face,
  code: sentCode,
  receiverMobile,
  isNew = false,
  text,
  onClose,
}: GiftCardReceiptProps) => {
  // The prop only gives the first value. A different `code` prop on a later render would not be
  // taken over, while a code set through `setCode` stays.
  const [code, setCode] = useState(sentCode);
  // `share` is the ref of the `GiftCardShare` rendered below, so that element must stay mounted
  // for sharing to work.
  const {share, isAsking, shareCard} = useCodeSharing(face.pan, code, setCode);
  // A card that isn't new starts unwrapped, so no gift box is ever rendered for it.
  const [isWrapped, setWrapped] = useState(isNew);
  // Stays the same function across renders, so a changed code or loading state doesn't give
  // `GiftBox` a new `onRest`.
  const unwrap = useCallback(() => setWrapped(false), []);
  return (
    <>
      <ReceiptFrame
        mainButton={{text: i18n('giftCard.shareGiftCardToken'), onPress: shareCard}}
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
        {isNew && <Outcome status="done" outcome={i18n('giftCard.successPurchase')} />}
        <CustomText style={styles.help}>{i18n('giftCard.activationHelpInfo')}</CustomText>
        <ReceiptFacts
          place="screen"
          receipt={{
            lines: [
              {label: i18n('giftCard.tokenNumber'), value: code?.token},
              {label: i18n('giftCard.tokenExpDate'), value: formatDay(code?.tokenExpireDate)},
              {label: i18n('giftCard.givenMobileNumber'), value: receiverMobile},
            ],
          }}
        />
      </ReceiptFrame>
      <GiftCardShare ref={share} face={face} text={() => text(code)} />
      <ScreenLoader loading={isAsking} />
    </>
  );
};

/**
 * `wrapping` lies over the whole card, and with `pointerEvents: 'none'` touches pass through it to
 * what is beneath.
 */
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
