import {useForm} from '../../core/Form';
import type {PayingDeposit} from '../../domain/payment/PaymentOptions';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {CustomText} from '../basics/CustomText';
import {getMainButtonTitle} from './getMainButtonTitle';
import {PayIdInput} from './PayIdInput';
import type {PaymentStepProps} from './props';
import {SheetPage} from './SheetPage';

/** Proves that the customer may draw on the deposit, and pays from it. */
export const DepositPayment = ({
  deposit: {depositNumber},
  payment,
  sheet,
  onBack,
}: PaymentStepProps & {deposit: PayingDeposit}) => {
  const {amount, twoPhaseReferenceCode, payIdStatus, showSourceInfoHeader = true} = payment;
  const form = useForm({
    first: {payId: ''},
    check: ({payId}) =>
      payIdStatus === 'REQUIRED' && !payId ? {payId: i18n('paymentScreen.validations.payIdRequired')} : {},
    submit: ({payId}) =>
      payment.onDoPayment({paymentSource: 'DEPOSIT', depositNumber, amount, twoPhaseReferenceCode, payId}),
    texts: payment.texts,
    sheet,
  });
  return (
    <SheetPage
      modalRef={sheet}
      title={showSourceInfoHeader ? depositNumber : undefined}
      color={Colors.white}
      headerBackgroundColor={CustomerColors.primary}
      onBack={onBack}
      button={{title: getMainButtonTitle(payment), onPress: form.send}}
    >
      <CustomText fontWeight="bold">{`${i18n('paymentScreen.withdrawFromDeposit')} ${depositNumber}`}</CustomText>
      {payIdStatus && <PayIdInput {...form.field('payId')} />}
    </SheetPage>
  );
};
