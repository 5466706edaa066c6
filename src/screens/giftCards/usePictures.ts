import {useCallback} from 'react';
import {useLoaded} from '../../core/useLoaded';
import {unknownError} from '../../server/errors';
import {Services} from '../../server/Services';
import {sharedRequest} from '../../server/sharedRequest';
import type {GiftCardImage} from '../../server/services/giftCards';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import type {GiftCardLook} from './GiftCardPreview';
import {readPictures} from './readGiftCards';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    giftCardImages: GiftCardImage[];
  }
}

/** Loads all pictures at once and keeps them until the app ends. */
export const loadPictures = sharedRequest(async (): Promise<GiftCardImage[]> => {
  const pictures = readPictures((await Services.syncGiftCardImages()).data.newImageFiles) ?? [];
  if (pictures.length === 0) throw unknownError();
  GlobalStore.set({key: KEYS.GIFT_CARD_IMAGES, value: pictures});
  return pictures;
});

/** The bank's pictures, which are loaded only if they aren't in memory. */
export const usePictures = () => {
  const {data, error, load} = useLoaded(loadPictures, GlobalStore.get(KEYS.GIFT_CARD_IMAGES) ?? undefined);
  /** The picture with this id, as a "data:" address, and the colour of the text on it. */
  const find = useCallback(
    (imageId: GiftCardImage['imageId']): GiftCardLook => {
      const found = data?.find(picture => picture.imageId === imageId);
      return found ? {picture: `data:image/png;base64,${found.file}`, color: found.defaultColor} : {};
    },
    [data],
  );
  return {pictures: data, error, retry: load, find};
};
