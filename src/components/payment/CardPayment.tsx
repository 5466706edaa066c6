import {findProofFault, toSentProof} from '../../domain/accounts/cardProof';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {firstCardAnswers, toCardPayment} from '../../domain/payment/cardPayment';
import type {PayingCard} from '../../domain/payment/PaymentOptions';
import {useForm} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {formatCardNumber} from '../../util/cards';
import {CardInfo} from '../inputs/CardInfo';
import {ModernFirstPasswordInput} from '../inputs/ModernFirstPasswordInput';
import {getMainButtonTitle} from './getMainButtonTitle';
import {PayIdInput} from './PayIdInput';
import type {PaymentStepProps} from './props';
import {SheetPage} from './SheetPage';

/** Proves that the card is the customer's, and pays from it. */
export const CardPayment = ({card, payment, sheet, onBack}: PaymentStepProps & {card: PayingCard}) => {
  const {isTransfer, amount, currency, payIdStatus, constraints, showSourceInfoHeader = true} = payment;
  const asksForTicket = isTransfer && constraints?.includes('ticket');

  const form = useForm({
    first: firstCardAnswers(card),
    check: ({ticket, payId, ...proof}) => ({
      ticket: asksForTicket && !ticket ? i18n('paymentScreen.validations.ticketRequired') : undefined,
      ...findProofFault(proof),
      payId:
        payIdStatus === 'REQUIRED' && !payId ? i18n('paymentScreen.validations.payIdRequired') : undefined,
    }),
    submit: answers => payment.onDoPayment(toCardPayment(card, answers, payment)),
    texts: payment.texts,
    sheet,
  });
  const isComplete = Object.values(toSentProof(form.state.values)).every(Boolean);
  const bank = CardUtils.getBaseInfo(card.pan);

  return (
    <SheetPage
      modalRef={sheet}
      title={showSourceInfoHeader ? Constants.LTR_CHAR + formatCardNumber(card.pan) : undefined}
      subtitle={bank?.title}
      color={Colors.white}
      headerBackgroundColor={bank?.color}
      onBack={onBack}
      button={{
        title: getMainButtonTitle({isTransfer, amount, currency}),
        disable: !isComplete,
        onPress: form.send,
      }}
    >
      {asksForTicket && <ModernFirstPasswordInput type="ticket" {...form.field('ticket')} />}
      <CardInfo {...payment} form={form} pan={card.pan} />
      {payIdStatus && <PayIdInput {...form.field('payId')} />}
    </SheetPage>
  );
};
