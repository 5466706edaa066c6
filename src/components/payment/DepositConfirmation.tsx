/*
 * Draws the last step of paying from a deposit and gathers what has to be typed there. The demands
 * are worked out from the payment on each render and go to the form's first values, its check, the
 * payment built from the answers, and the inputs. The button of the page sends the form, which
 * checks the answers and turns them into a payment with the functions given here.
 */
import {StyleSheet, View} from 'react-native';
import {demandsOf} from '../../domain/payment/demands';
import {
  findMissingDepositAnswers,
  firstDepositAnswers,
  isReasonTyped,
  toDepositPayment,
} from '../../domain/payment/depositPayment';
import {getTicketRequestData} from '../../domain/payment/ticketRequest';
import {i18n} from '../../i18n/i18n';
import type {TransferReason} from '../../server/services/transferInformation';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {CustomTextInput} from '../inputs/CustomTextInput';
import {ConstraintsInput} from './ConstraintsInput';
import {getMainButtonTitle} from './getMainButtonTitle';
import {PayIdInput} from './PayIdInput';
import type {PaymentStepProps} from './props';
import {SheetPage} from './SheetPage';
import {usePaymentForm} from './usePaymentForm';

interface DepositConfirmationProps extends PaymentStepProps {
  depositNumber: string;
  /**
   * Set when a reason was picked from the bank's list in the step before; undefined where there
   * was no such list.
   */
  chosenReason?: TransferReason;
}

/** Says what would be done where the customer has nothing to type. */
const Confirm = ({depositNumber}: {depositNumber: string}) => (
  <View style={styles.confirm}>
    <CustomText fontWeight="bold" style={Typography.choice}>
      {i18n('paymentScreen.withdrawFromDeposit')}
    </CustomText>
    <CustomText fontWeight="bold" style={Typography.choice}>
      {depositNumber}
    </CustomText>
  </View>
);

/** Proves that the customer may draw on the deposit, and pays from it. */
export const DepositConfirmation = ({depositNumber, chosenReason, ...step}: DepositConfirmationProps) => {
  const {payment, sheet, warning, onBack} = step;
  // The deposit's number is the title of the page unless the payment turns that off with false;
  // leaving it undefined keeps the title.
  const {payIdStatus, showSourceComment, showDestinationComment, showSourceInfoHeader = true} = payment;
  const demands = demandsOf(payment.constraints, payment.toOwnTransfer);
  const form = usePaymentForm(step, {
    first: firstDepositAnswers(demands),
    // Has to work from the same demands as the inputs below: an answer found missing without an
    // input for it could never be typed, and the form could not be sent.
    check: answers => findMissingDepositAnswers(demands, answers, payment),
    // A chosen reason goes around the form, since it was picked before this step; a typed one
    // arrives among the answers.
    toPayment: answers => toDepositPayment(depositNumber, {demands, chosenReason}, answers, payment),
  });
  // One demand, such as a ticket, is enough to replace the plain confirmation by inputs; so is a
  // pay ID status or either comment.
  const hasNothingToType =
    demands.length === 0 && !payIdStatus && !showSourceComment && !showDestinationComment;
  // A failure to fetch a number for the challenge is told with isUnknown false: asking for a
  // number pays nothing, so it raises no doubt about the payment.
  return (
    <SheetPage
      modalRef={sheet}
      title={showSourceInfoHeader ? depositNumber : undefined}
      color={Colors.white}
      headerBackgroundColor={CustomerColors.primary}
      onBack={onBack}
      subject={payment.subject}
      warning={warning}
      button={{title: getMainButtonTitle(payment), onPress: form.send}}
    >
      {hasNothingToType && <Confirm depositNumber={depositNumber} />}
      <ConstraintsInput
        demands={demands}
        field={form.field}
        otpOption={form.state.values.otpOption}
        onOtpOptionChange={option => form.set('otpOption', option)}
        otpChallengeValues={payment.otpChallengeValues}
        ticketRequestData={getTicketRequestData(depositNumber, payment)}
        onError={message => sheet.tell({message, isUnknown: false})}
      />
      {isReasonTyped(payment) && (
        <CustomTextInput
          {...form.field('reason')}
          required
          maxLength={30}
          placeholder={i18n('transfer.reason')}
        />
      )}
      {payIdStatus && <PayIdInput {...form.field('payId')} />}
      {showSourceComment && (
        <CustomTextInput {...form.field('sourceComment')} placeholder={i18n('paymentScreen.sourceComment')} />
      )}
      {showDestinationComment && (
        <CustomTextInput
          {...form.field('destinationComment')}
          placeholder={i18n('paymentScreen.destinationComment')}
        />
      )}
    </SheetPage>
  );
};

/**
 * Wraps, so that a long deposit number can move to the next line.
 */
const styles = StyleSheet.create({
  confirm: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacing.tight},
});
