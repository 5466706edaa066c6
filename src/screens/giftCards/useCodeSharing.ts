import {useRef} from 'react';
import type {CustomShare} from '../../components/share/CustomShare';
import {useInquiry} from '../../core/useInquiry';
import {bankNow} from '../../server/bankClock';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {GiftCardToken} from '../../server/services/purchasedGiftCards';
import {hasEnded} from '../../util/dates';
import {readToken} from './readGiftCards';

const renewCode = async (pan: string): Promise<GiftCardToken> =>
  requireAnswer(readToken((await Services.regenerateGiftCardToken({pan})).data));

/** A code without an expiry date counts as valid. */
const isGood = (code: GiftCardToken | undefined): boolean =>
  code !== undefined && !hasEnded(code.tokenExpireDate, bankNow());

/**
 * Shares a gift card. If its code has expired, the bank first issues a new one: the receiver needs it to activate the
 * card.
 */
export const useCodeSharing = (
  pan: string,
  code: GiftCardToken | undefined,
  onCodeChange: (code: GiftCardToken) => void,
) => {
  /** Pass this as `ref` to `GiftCardShare`. */
  const share = useRef<CustomShare>(null);
  const {isAsking, ask} = useInquiry();
  const shareCard = () =>
    isGood(code)
      ? share.current?.show()
      : ask(
          () => renewCode(pan),
          renewed => {
            onCodeChange(renewed);
            return share.current?.show();
          },
          'exceptions.activationCode',
        );
  return {share, isAsking, shareCard};
};
