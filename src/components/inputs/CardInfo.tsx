/*
 * Shows the second password of a card and, if the settings ask for them, its CVV2 and expiry date.
 * The values live in the form that the caller passes in; what is kept here concerns just the SMS
 * with a one-time password. A press on the SMS offer runs sendOtp, whose progress goes to the
 * password field as loading and isSmsSent, and whose outcome appears in the notification at the
 * bottom.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {carryOut} from '../../core/carryOut';
import type {Form} from '../../core/Form';
import type {CardProof} from '../../domain/accounts/cardProof';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {SecondPasswordRequest} from '../../server/services/tickets';
import {Notification} from '../overlays/Notification';
import {CardExpiry} from './CardExpiry';
import {CardSecondPasswordInput} from './CardSecondPasswordInput';
import {CustomTextInput} from './CustomTextInput';

/** The inherited fields say what the second password pays for. */
export interface CardInfoProps extends SecondPasswordRequest {
  /** The form whose values these fields are. */
  form: Pick<Form<CardProof>, 'field' | 'focus'>;
  /**
   * If left out, undefined is passed on and the default of CardSecondPasswordInput applies, which
   * is true.
   */
  showQuillo?: boolean;
  onlyStaticPin?: boolean;
}

/** Asks, in a form, for what proves that a card is the customer's. */
export const CardInfo = ({form, showQuillo, onlyStaticPin, ...payment}: CardInfoProps) => {
  const [isAskingForSms, setAskingForSms] = useState(false);
  // Nothing sets this back while the component is mounted. After one success the hint keeps saying
  // that the newest SMS counts, even if a later request fails.
  const [isSmsSent, setSmsSent] = useState(false);
  const notice = useRef<Notification>(null);

  const sendOtp = () => {
    const {pan, amount, processType, processDetailType, processDetailValue} = payment;
    const {isPaymentService, paymentServiceDetail} = payment;
    const process = {
      processType,
      processDetailType,
      processDetailValue,
      isPaymentService,
      paymentServiceDetail,
    };
    // The amount and the details of the payment go along because the code is good for that payment
    // alone.
    return carryOut(() => Services.requestOtp({pan, amount, ...process}), {
      place: {
        // While this is true, a loader replaces the SMS button, so a second request can't be
        // started by pressing again.
        showLoading: () => setAskingForSms(true),
        hideLoading: () => setAskingForSms(false),
        tell: ({message}) => notice.current?.show('error', message),
      },
      texts: 'paymentScreen.exceptions',
      done: () => {
        setSmsSent(true);
        notice.current?.show('success', i18n('paymentScreen.secondPasswordOtpSent'));
      },
    });
  };

  // The setter is taken out of the field's props because two sources write the password: typing
  // through onPinChange, and the generator through onOtpUpdate. Both end in the same form value.
  const {onChangeText: changePin, ...pin} = form.field('pin');
  return (
    <View style={styles.block}>
      <CardSecondPasswordInput
        {...pin}
        pan={payment.pan}
        showQuillo={showQuillo}
        onlyStaticPin={onlyStaticPin}
        amount={payment.amount}
        loading={isAskingForSms}
        isSmsSent={isSmsSent}
        onPinChange={changePin}
        onOtpUpdate={changePin}
        onSendOtpPress={sendOtp}
      />
      {CardUtils.cvv2AndExpDateIsEnable() && (
        <>
          <CustomTextInput
            {...form.field('cvv2')}
            // Nobody sees what they would add to. One that is too short costs nothing, a wrong one may cost the card.
            isComplete
            keyboardType="number-pad"
            secureTextEntry
            number
            maxLength={4}
            placeholder={i18n('paymentScreen.cvv2')}
          />
          <CardExpiry form={form} />
        </>
      )}
      <Notification ref={notice} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: {width: '100%'},
});
