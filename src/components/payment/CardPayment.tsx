import {useRef} from 'react';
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
import {Notification} from '../overlays/Notification';
import {getMainButtonTitle} from './getMainButtonTitle';
import {PayIdInput} from './PayIdInput';
import type {PaymentStepProps} from './props';
import {SheetPage} from './SheetPage';

/** Proves that the card is the customer's, and pays from it. */
export const CardPayment = ({card, payment, sheet, onBack}: PaymentStepProps & {card: PayingCard}) => {
  const {isTransfer, amount, currency, payIdStatus, constraints, showSourceInfoHeader = true} = payment;
  const cardInfo = useRef<CardInfo>(null);
  const notice = useRef<Notification>(null);
  const asksForTicket = isTransfer && constraints?.includes('ticket');
  const asksForPrinted = CardUtils.cvv2AndExpDateIsEnable();

  const form = useForm({
    first: firstCardAnswers(card),
    check: ({ticket, payId}) => {
      const info = cardInfo.current?.read();
      return {
        ticket: asksForTicket && !ticket ? i18n('paymentScreen.validations.ticketRequired') : undefined,
        pin: info && 'fault' in info ? info.fault : undefined,
        payId:
          payIdStatus === 'REQUIRED' && !payId ? i18n('paymentScreen.validations.payIdRequired') : undefined,
      };
    },
    submit: answers => payment.onDoPayment(toCardPayment(card, answers, payment)),
    texts: payment.texts,
    sheet,
  });
  const {pin, cvv2, expireMonth, expireYear} = form.state.values;
  const isComplete = pin && (!asksForPrinted || (cvv2 && expireMonth && expireYear));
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
      <CardInfo
        {...payment}
        ref={cardInfo}
        pan={card.pan}
        {...{pin, cvv2, expireMonth, expireYear}}
        onPinChange={text => form.set('pin', text)}
        onOtpUpdate={text => form.set('pin', text)}
        onCvv2Change={text => form.set('cvv2', text)}
        onExpireMonthChange={text => form.set('expireMonth', text)}
        onExpireYearChange={text => form.set('expireYear', text)}
        onSendOtpSuccess={message => notice.current?.show('success', message)}
        onSendOtpFailure={message => notice.current?.show('error', message)}
      />
      {payIdStatus && <PayIdInput {...form.field('payId')} />}
      <Notification ref={notice} />
    </SheetPage>
  );
};
