import {useState} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {OperationRow} from '../../../components/basics/OperationRow';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {PaymentModal} from '../../../components/payment/PaymentModal';
import {linesAt} from '../../../components/receipt/receipt';
import {i18n} from '../../../i18n/i18n';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {EmailAndPhoneSwitch} from '../receiptContact/EmailAndPhoneSwitch';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {detailsOf} from './details';
import {payService} from './payService';
import type {PricedService} from './previewService';
import {kindTitleOf, pictureOf, type ServiceReceiptInputs} from './serviceReceipt';
import {titleOf} from './titles';

interface ConfirmServiceProps {
  service: PricedService;
  onPaid: (receipt: ServiceReceiptInputs) => void;
}

export const ConfirmService = ({service, onPaid}: ConfirmServiceProps) => {
  const {selectedPayment, confirmData, inputParameters} = service;
  const [contact, setContact] = useState<ReceiptContact>();
  const openPayment = () =>
    new PaymentModal({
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
      onDoPayment: async (payment, earlier) => {
        const paid = await payService(service, payment, contact);
        onPaid({service, earlier, ...paid});
        return paid.info ? undefined : 'paidBefore';
      },
    }).show();

  return (
    <ScreenView
      subTitle={i18n('thirdPartyPayments.confirmData')}
      subTitleAlign="center"
      hasMargin={false}
      paddingHorizontal={0}
      footerButtonsStyle="flat"
      footerButtons={[
        {text: i18n('paymentScreen.pay'), style: 'primary', leadsOn: true, onPress: openPayment},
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
      <EmailAndPhoneSwitch contact={contact} onChange={setContact} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  content: {padding: Spacing.edge},
  kind: {alignItems: 'center', gap: Spacing.cards, marginBottom: Spacing.groups},
  picture: {width: 50, height: 50, resizeMode: 'contain'},
});
