import type {Ref} from 'react';
import {CustomShare} from '../../components/share/CustomShare';
import type {GiftCardToken} from '../../server/services/purchasedGiftCards';
import {GiftCardPreview, type GiftCardFace} from './GiftCardPreview';
import {giftCardText} from './giftCardText';

interface GiftCardShareProps {
  ref: Ref<CustomShare>;
  face: GiftCardFace;
  /** Absent until the card is shared. */
  code: GiftCardToken | undefined;
}

/** Hands the card and its activation code to another app, once `show` is called. */
export const GiftCardShare = ({ref, face, code}: GiftCardShareProps) => {
  const text = () => giftCardText({...face, ...code});
  return (
    <CustomShare
      ref={ref}
      imageContent={() => <GiftCardPreview {...face} />}
      textContent={text}
      imageTextContent={text}
    />
  );
};
