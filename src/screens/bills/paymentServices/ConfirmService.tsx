/*
 * Shows what a service costs and takes the payment for it. It starts from the preview it was given
 * and may fetch a newer one when the customer returns to the screen; the payment sheet is built
 * from the latest one at the time of the tap. The refs for the sheet and for a postponed renewal
 * link the return to the app, the payment and the closing of the sheet: an open sheet puts the
 * renewal off, a finished payment cancels it, and closing makes up for it.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {OperationRow} from '../../../components/basics/OperationRow';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {PaymentModal} from '../../../components/payment/PaymentModal';
import type {PaymentDraft} from '../../../components/payment/paymentDraft';
import {linesAt} from '../../../components/receipt/receipt';
import {useForm, type Draft} from '../../../core/Form';
import {useLoaded} from '../../../core/useLoaded';
import {onReturnToDecision} from '../../../domain/outdated';
import {doubtAbout} from '../../../domain/payment/doubts';
import {i18n} from '../../../i18n/i18n';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {EmailAndPhoneSwitch} from '../receiptContact/EmailAndPhoneSwitch';
import type {ReceiptChoice} from '../receiptContact/receiptContact';
import {detailsOf} from './details';
import {payService} from './payService';
import {previewService, type PricedService} from './previewService';
import {kindTitleOf, pictureOf, type ServiceReceiptInputs} from './serviceReceipt';
import {titleOf} from './titles';

interface ConfirmServiceProps {
  service: PricedService;
  draft: Draft<ReceiptChoice>;
  paymentDraft: PaymentDraft;
  /**
   * Called after a payment, and also when the service turns out to have been paid before; the
   * receipt then has no info.
   */
  onPaid: (receipt: ServiceReceiptInputs) => void;
}

export const ConfirmService = ({service: first, draft, paymentDraft, onPaid}: ConfirmServiceProps) => {
  // Taken from the first preview, so a renewal asks about the same service with the same typed
  // values, however often it runs.
  const {selectedPayment, inputParameters} = first;
  const preview = () => previewService(selectedPayment, inputParameters);
  // The given preview stands in until there is a newer one, so there is always a price to show.
  const {data: service = first, loading, error, load} = useLoaded(preview, first);
  const {confirmData} = service;
  const receipt = useForm<ReceiptChoice>({first: {}, draft});
  const {contact} = receipt.state.values;
  // Describes the payment both to the sheet and to doubtAbout, so that a doubt is looked up by the
  // same details that were paid with. It follows the current preview.
  const order = {
    processType: 'PAYMENT',
    processDetailType: 'TEXT',
    processDetailValue: confirmData.title,
    isPaymentService: true,
    paymentServiceDetail: {
      paymentServiceId: selectedPayment.id,
      inputParameters,
      paymentServiceName: titleOf(confirmData),
    },
    transactionType: 'depositThirdPartyPayment',
    constraints: confirmData.constraints,
    otpChallengeValues: confirmData.otpChallengeValues,
    amount: confirmData.amount,
    currency: confirmData.currency,
  } as const;
  // Date.now is passed uncalled, so React runs it once, at the first render, and later renders
  // keep that time.
  const [opened] = useState(Date.now);
  const sheet = useRef<PaymentModal>(undefined);
  const isOld = useRef(false);
  // The organisation may ask for more by now, and an order names no amount. But another preview would void the number that
  // the customer's device has to answer, and make a second payment of an order that may have been paid from here.
  const renew = () => {
    // Remembers that a renewal is due when the sheet is open, for onClose to catch up on.
    isOld.current = sheet.current?.isOpen() ?? false;
    // A doubt from before this screen was opened doesn't stop the renewal, a later one does:
    // opened at 1000, a doubt of 900 lets it load and one of 1500 doesn't. No doubt counts as 0.
    const mayBePaid = (doubtAbout(order)?.date ?? 0) > opened;
    if (!isOld.current && !mayBePaid) void load();
  };
  // The effect below subscribes once, yet has to reach the renew of the latest render, with its
  // current order. An effect event gives it that without subscribing again.
  const comeBack = useEffectEvent(renew);
  useEffect(() => onReturnToDecision(comeBack), []);
  const openPayment = () => {
    sheet.current = new PaymentModal({
      ...order,
      paymentDraft,
      // Works with the service of the render in which the button was pressed, so the preview that
      // is paid is the one the sheet was opened with.
      onDoPayment: async (payment, earlier) => {
        const paid = await payService(service, payment, contact);
        // Has to follow the answer: once paid, closing the sheet must not ask for another preview.
        // If payService throws, the mark stays and onClose decides.
        isOld.current = false;
        onPaid({service, earlier, ...paid});
        // Without info nothing was paid just now, and the sheet is told so.
        return paid.info ? undefined : 'paidBefore';
      },
      onClose: () => {
        // Goes through renew rather than load, so that a payment in doubt made from this sheet
        // still holds the renewal back.
        if (isOld.current) renew();
      },
    });
    sheet.current.show();
  };

  return (
    <ScreenView
      subTitle={i18n('thirdPartyPayments.confirmData')}
      subTitleAlign="center"
      hasMargin={false}
      paddingHorizontal={0}
      footerButtonsStyle="flat"
      footerButtons={[
        {
          text: i18n('paymentScreen.pay'),
          style: 'primary',
          leadsOn: true,
          // Nobody pays by an old price.
          disable: loading || error !== undefined,
          onPress: openPayment,
        },
      ]}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View accessible style={styles.kind}>
          <Image source={pictureOf(service)} style={styles.picture} />
          <CustomText fontWeight="bold" style={Typography.choice}>
            {kindTitleOf(service)}
          </CustomText>
        </View>
        {linesAt('screen', {lines: detailsOf(service)}).map(({label, value}, index) => (
          <OperationRow key={index} label={label}>
            {value ?? ''}
          </OperationRow>
        ))}
      </ScrollView>
      <Loader loading={loading} height={50} />
      {error !== undefined && <ErrorMessage error={error} onTrayAgainPress={load} />}
      <EmailAndPhoneSwitch contact={contact} onChange={chosen => receipt.set('contact', chosen)} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  content: {padding: Spacing.edge},
  kind: {alignItems: 'center', gap: Spacing.cards, marginBottom: Spacing.groups},
  picture: {width: 50, height: 50, resizeMode: 'contain'},
});
