import type {Ref} from 'react';
import {CustomShare} from '../../components/share/CustomShare';
import {GiftCardPreview, type GiftCardFace} from './GiftCardPreview';

interface GiftCardShareProps {
  ref: Ref<CustomShare>;
  face: GiftCardFace;
  text: () => string;
}

/** Hands the card to another app, as a picture with the text or as the text alone, once `show` is called. */
export const GiftCardShare = ({ref, face, text}: GiftCardShareProps) => (
  <CustomShare
    ref={ref}
    imageContent={() => <GiftCardPreview {...face} />}
    textContent={text}
    imageTextContent={text}
  />
);
