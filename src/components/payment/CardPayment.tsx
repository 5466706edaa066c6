/*
 * Shows the page on which a customer pays from a chosen card. The payment decides which fields
 * appear: a ticket for some transfers, the card's proof, and a pay ID where the payment has a
 * status for it. usePaymentForm holds the answers, checks them with the rules given here, and
 * turns them into a payment through toCardPayment; the page's button sends the form.
 */
import {StyleSheet, View} from 'react-native';
import {findProofFault, proofTexts, toSentProof} from '../../domain/accounts/cardProof';
import {firstCardAnswers, toCardPayment} from '../../domain/payment/cardPayment';
import type {PayingCard} from '../../domain/payment/PaymentOptions';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {formatCardNumber} from '../../util/cards';
import {bankOf, groundOf} from '../accounts/slider/cards/CardFront';
import {CardInfo} from '../inputs/CardInfo';
import {ModernFirstPasswordInput} from '../inputs/ModernFirstPasswordInput';
import {getMainButtonTitle} from './getMainButtonTitle';
import {PayIdInput} from './PayIdInput';
import type {PaymentStepProps} from './props';
import {SheetPage} from './SheetPage';
import {usePaymentForm} from './usePaymentForm';

/** Proves that the card is the customer's, and pays from it. */
export const CardPayment = ({card, ...step}: PaymentStepProps & {card: PayingCard}) => {
  const {payment, sheet, warning, onBack} = step;
  const {isTransfer, amount, currency, payIdStatus, constraints, showSourceInfoHeader = true} = payment;
  // Both are needed: a transfer without the constraint asks for no ticket, and neither does a
  // purchase that has it.
  const asksForTicket = isTransfer && constraints?.includes('ticket');

  const form = usePaymentForm(step, {
    first: firstCardAnswers(card),
    // Takes ticket and payId out, so that findProofFault gets just the rest. The pay ID field
    // appears for any payIdStatus, but only 'REQUIRED' makes an empty one a fault.
    check: ({ticket, payId, ...proof}) => ({
      ticket: asksForTicket && !ticket ? i18n('paymentScreen.validations.ticketRequired') : undefined,
      ...findProofFault(proof),
      payId:
        payIdStatus === 'REQUIRED' && !payId ? i18n('paymentScreen.validations.payIdRequired') : undefined,
    }),
    toPayment: answers => toCardPayment(card, answers, payment),
    refusals: {
      authentication_error: {text: proofTexts() && 'exceptions.cardProof.authentication_error'},
    },
  });
  // One empty value in the proof to be sent keeps the button disabled. A proof without any fields
  // counts as complete, since every is true for an empty list.
  const isComplete = Object.values(toSentProof(form.state.values)).every(Boolean);

  return (
    <SheetPage
      modalRef={sheet}
      title={showSourceInfoHeader ? Constants.LTR_CHAR + formatCardNumber(card.pan) : undefined}
      subtitle={bankOf(card).title}
      color={Colors.white}
      headerBackgroundColor={groundOf(card)}
      onBack={onBack}
      subject={payment.subject}
      warning={warning}
      button={{
        // It is agreed that this button names no fee; that of a deposit does.
        title: getMainButtonTitle({isTransfer, amount, currency}),
        disable: !isComplete,
        onPress: form.send,
      }}
    >
      {asksForTicket && (
        <View style={styles.ticket}>
          <ModernFirstPasswordInput type="ticket" {...form.field('ticket')} />
        </View>
      )}
      <CardInfo {...payment} form={form} pan={card.pan} />
      {payIdStatus && <PayIdInput {...form.field('payId')} />}
    </SheetPage>
  );
};

/** The help below it is about the next field. */
const styles = StyleSheet.create({ticket: {marginBottom: Spacing.groups}});
