/*
 * Asks for the mobile number of a card's receiver and has a new code generated for that card and
 * number. The number is checked first, then sent with the card number, and the answer is joined
 * with the number into one RenewedCode for the caller. If the outcome stays unknown, onUnheard is
 * called instead of onRenewed.
 */
import type {AskContacts} from '../../components/contacts/contactsFor';
import {MobileNumberField} from '../../components/contacts/MobileNumberField';
import {FormScreen} from '../../components/forms/FormScreen';
import {useForm} from '../../core/Form';
import {showSuccess} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {requireResult} from '../../server/errors';
import {Services} from '../../server/Services';
import type {GiftCardToken} from '../../server/services/purchasedGiftCards';
import {readToken} from './readGiftCards';
import {GiftCardPreview, type GiftCardFace} from './GiftCardPreview';
import {findNumberFault} from './receiverNumber';

/** A card's new code, with its receiver if that is another one now. */
export interface RenewedCode extends GiftCardToken {
  /**
   * Left out when only the code changed: CardDetailScreen then keeps the number that the card
   * already has.
   */
  receiverMobile?: string;
}

interface CodeRenewalProps {
  face: GiftCardFace;
  onContacts: AskContacts;
  onRenewed: (code: RenewedCode) => void;
  /** Called when it is unknown whether the code was replaced. */
  onUnheard: () => void;
}

export const CodeRenewal = ({face, onContacts, onRenewed, onUnheard}: CodeRenewalProps) => {
  const form = useForm<{mobileNumber: string}, RenewedCode>({
    first: {mobileNumber: ''},
    check: ({mobileNumber}) => ({mobileNumber: findNumberFault(mobileNumber)}),
    submit: async ({mobileNumber}) => {
      const {data} = await Services.generateNewToken({pan: face.pan, mobileNumber});
      // The number is added from what was entered, so that the owner of the card can update code
      // and receiver in one step. Without it the card would go on showing its former receiver.
      return {...requireResult(readToken(data)), receiverMobile: mobileNumber};
    },
    about: face.pan,
    texts: 'exceptions.activationCode',
    // Gets what submit returned, so the code handed on already includes the receiver.
    done: code => {
      showSuccess('', i18n('giftCard.UpdateInfoSuccess'));
      onRenewed(code);
    },
    unanswered: onUnheard,
  });
  return (
    <FormScreen form={form} button={i18n('giftCard.confirm')}>
      <GiftCardPreview {...face} />
      <MobileNumberField
        {...form.field('mobileNumber')}
        required
        maxLength={11}
        placeholder={i18n('giftCard.givenMobileNumber')}
        onContacts={onContacts}
      />
    </FormScreen>
  );
};
