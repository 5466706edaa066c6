/*
 * Takes the amount, the receiver's mobile number and a title for an already designed gift card,
 * then has the card paid for. The form's values are checked against the bank's limits and the
 * number rules, and its `done` opens a payment sheet. The sheet hands its payment to `buyGiftCard`
 * together with the order, and the card that comes back goes to `onBought`. When the outcome stays
 * unknown, the sheet is closed and `onUnheard` takes over. The design is fixed here: it is only
 * shown in the preview and passed along in the order.
 */
import type {AskContacts} from '../../components/contacts/contactsFor';
import {MobileNumberField} from '../../components/contacts/MobileNumberField';
import {FormScreen} from '../../components/forms/FormScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {PaymentModal} from '../../components/payment/PaymentModal';
import type {PaymentDraft} from '../../components/payment/paymentDraft';
import {AmountPicker} from '../../components/pickers/AmountPicker';
import {useForm, type Draft} from '../../core/Form';
import {permittedSource} from '../../domain/payment/permittedSource';
import {Permissions} from '../../domain/permissions/Permissions';
import {i18n} from '../../i18n/i18n';
import type {GiftCardConfig} from '../../server/services/giftCards';
import type {Amount} from '../../server/values';
import {
  buyGiftCard,
  findAmountFault,
  toChargeAmount,
  type BoughtGiftCard,
  type GiftCardOrder,
} from './buyGiftCard';
import type {GiftCardDesign} from './GiftCardDesigner';
import {GiftCardPreview} from './GiftCardPreview';
import {findNumberFault} from './receiverNumber';

/**
 * The form's raw values: `amount` is a number when it comes from the config, but may also be text
 * as the customer typed it, separators included.
 */
export interface GiftCardDetails {
  amount: Amount;
  receiverMobile: string;
  title: string;
}

export interface GiftCardPurchaseProps {
  config: GiftCardConfig;
  design: GiftCardDesign;
  draft: Draft<GiftCardDetails>;
  paymentDraft: PaymentDraft;
  onContacts: AskContacts;
  onBought: (card: BoughtGiftCard) => void;
  /** Called when it is unknown whether the card was issued. */
  onUnheard: () => void;
}

/** For how much and for whom the card is, and paying for it. */
export const GiftCardPurchase = ({
  config,
  design,
  draft,
  paymentDraft,
  onContacts,
  onBought,
  onUnheard,
}: GiftCardPurchaseProps) => {
  const {maxChargeAmount} = config;
  // If the bank names no amounts and none may be typed, only the highest is left.
  const mayBeLess =
    config.allowChargeLessThanMaxChargeAmount &&
    (config.allowChargeWithArbitraryAmount || config.allowedChargeAmounts.length > 0);
  // The whole purchase runs in the currency of the maximum, from the preview to the payment.
  const {currency} = maxChargeAmount;
  const form = useForm<GiftCardDetails>({
    first: {amount: mayBeLess ? '' : maxChargeAmount.amount, receiverMobile: '', title: ''},
    // `undefined` stands for "no fault" in both fields. The title isn't checked, so it may stay
    // empty.
    check: ({amount, receiverMobile}) => ({
      amount: findAmountFault(amount, config),
      receiverMobile: findNumberFault(receiverMobile),
    }),
    // The arrow function is needed: `openPayment` is a `const` further down, and naming it
    // directly here would throw because it isn't initialised yet.
    done: () => openPayment(),
    draft,
  });
  const {values} = form.state;
  // Worked out again on each render, so that preview, order and payment sheet agree. Typed
  // '0,500,000' becomes '500000', while the number 2000000 stays as it is.
  const amount = toChargeAmount(values.amount, currency);
  // `amount` has to follow the spread, as it replaces the raw text in `values` with the amount to
  // charge.
  const order: GiftCardOrder = {...values, amount, design, currency};

  const openPayment = () => {
    const sheet = new PaymentModal({
      ...permittedSource(Permissions.ISSUE_GIFT_CARD_BY_CARD, Permissions.ISSUE_GIFT_CARD_BY_DEPOSIT),
      transactionType: undefined,
      processType: 'PAYMENT',
      mobileNumber: order.receiverMobile,
      amount,
      currency,
      seenIn: 'giftCards',
      paymentDraft,
      // `onBought` runs only after `buyGiftCard` has succeeded. If that fails, the rejection goes
      // back to the sheet through the returned promise.
      onDoPayment: async payment => onBought(await buyGiftCard(order, payment)),
      // The bank would treat another press on "pay" as a second order.
      onUnheard: () => {
        sheet.hide();
        onUnheard();
      },
    });
    sheet.show();
  };
  return (
    <FormScreen leadsOn form={form} button={i18n('giftCard.confirm')}>
      <GiftCardPreview {...design} amount={amount} currency={currency} />
      <AmountPicker
        {...form.marks('amount')}
        firstAmount={values.amount}
        amountList={config}
        maxChargeAmount={maxChargeAmount}
        allowChargeLessThanMaxChargeAmount={mayBeLess}
        allowCustomAmount={config.allowChargeWithArbitraryAmount}
        onSelectAmount={chosen => form.set('amount', chosen)}
      />
      <MobileNumberField
        {...form.field('receiverMobile')}
        required
        maxLength={11}
        placeholder={i18n('giftCard.givenMobileNumber')}
        onContacts={onContacts}
      />
      <CustomTextInput {...form.field('title')} placeholder={i18n('giftCard.givenTitle')} />
    </FormScreen>
  );
};
