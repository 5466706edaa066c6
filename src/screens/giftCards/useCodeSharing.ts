import {useRef, useState} from 'react';
import type {CustomShare} from '../../components/share/CustomShare';
import {carryOut} from '../../core/carryOut';
import type {ActionPlace} from '../../core/tellOutcome';
import {i18n} from '../../i18n/i18n';
import {bankNow} from '../../server/bankClock';
import {requireResult} from '../../server/errors';
import {Services} from '../../server/Services';
import type {GiftCardToken} from '../../server/services/purchasedGiftCards';
import {hasEnded} from '../../util/dates';
import {readToken} from './readGiftCards';

const renewCode = async (pan: string): Promise<GiftCardToken> =>
  requireResult(readToken((await Services.regenerateGiftCardToken({pan})).data));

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
  const [isAsking, setAsking] = useState(false);
  const [place] = useState<ActionPlace>(() => ({
    showLoading: () => setAsking(true),
    hideLoading: () => setAsking(false),
    setUnread: setAsking,
  }));
  const shareCard = () =>
    isGood(code)
      ? share.current?.show()
      : carryOut(() => renewCode(pan), {
          place,
          name: i18n('giftCard.updateTokenNumber'),
          about: pan,
          texts: 'exceptions.activationCode',
          done: renewed => {
            onCodeChange(renewed);
            return share.current?.show();
          },
        });
  return {share, isAsking, hasGoodCode: isGood(code), shareCard};
};
