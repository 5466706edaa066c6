import {toCardExpiry} from '../../domain/accounts/cardExpiry';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import type {GiftCardToken} from '../../server/services/purchasedGiftCards';
import type {ServerDate} from '../../server/values';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {isRtl} from '../../store/screenInView';
import {Constants} from '../../theme/Constants';
import {formatCardNumber} from '../../util/cards';
import {dayOf, Formats, toLocaleDate} from '../../util/dateFormats';
import {resolveDay} from '../../util/dates';
import {localizeNumbers} from '../../util/digits';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {joinTexts} from '../../util/texts';

export const formatDay = (date: ServerDate | undefined): string =>
  toLocaleDate(resolveDay(date), Formats.simpleDate2);

/** The card's last day and, in brackets, what whoever pays with it types as its expiry. */
export const formatExpiry = (expires: ServerDate | undefined): string => {
  const {year, month} = toCardExpiry(expires);
  if (!year || !month) return '';
  const typed = joinTexts([
    `${i18n('paymentScreen.month')} ${month}`,
    `${i18n('paymentScreen.year')} ${year}`,
  ]);
  return `${dayOf(expires)} (${typed})`;
};

interface SharedGiftCard extends Partial<GiftCardToken> {
  /** Default: the customer. */
  issuerName?: string;
  text?: string;
  pan?: string;
  cvv2?: string;
  expires?: ServerDate;
}

/** What whoever gets the card has to know: from whom it is, its numbers, and how to activate it. */
export const giftCardText = (card: SharedGiftCard): string => {
  const {issuerName = GlobalStore.get(KEYS.LOGIN_PARAMS)?.fullName, pan, cvv2} = card;
  const link = GlobalStore.get(KEYS.GIFT_CARD_ACTIVATION_LINK);
  const fact = (label: TextKey, value = '') => value && `${i18n(label)}: ${localizeNumbers(value)}`;
  const lines = [
    issuerName &&
      replaceNamedPlaceholders(i18n('giftCard.purchasedGiftCardShareMassageIssuerName'), {
        ISSUER_NAME: issuerName,
      }),
    card.text && localizeNumbers(card.text),
    fact('giftCard.panNumber', pan && Constants.LTR_CHAR + formatCardNumber(pan)),
    // Without this mark, a line that begins with Latin letters would run from left to right.
    cvv2 && (isRtl() ? Constants.RTL_CHAR : '') + fact('paymentScreen.cvv2', cvv2),
    fact('giftCard.expireDate', formatExpiry(card.expires)),
    fact('giftCard.tokenNumber', card.token),
    fact('giftCard.tokenExpDate', formatDay(card.tokenExpireDate)),
  ];
  const activation = link && [
    // The link keeps its digits: in another script it would lead elsewhere.
    `${i18n('giftCard.purchasedGiftCardShareMassageLinkLabel')}: ${link}\n`,
    i18n('giftCard.purchasedGiftCardShareMassageInfo'),
  ];
  return [...lines.filter(Boolean), ...(activation || [])].join('\n');
};
