import {ScrollView, StyleSheet, View} from 'react-native';
import {BaseComponent} from '../../core/BaseComponent';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {pressOnce} from '../../core/pressOnce';
import {PkcsUtils} from '../../domain/signing/PkcsUtils';
import type {RequestDigitalSignatureModel} from '../../domain/signing/pushed/RequestDigitalSignatureModel';
import {getSigningMessage, SigningFailure} from '../../domain/signing/SigningFailure';
import {i18n, textOfCode} from '../../i18n/i18n';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Services} from '../../server/Services';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import {localizeNumbers} from '../../util/digits';
import {summarizeText} from '../../util/texts';
import {CustomText} from '../basics/CustomText';
import {FooterView} from '../frame/screenView/FooterView';
import {OperationRow} from './OperationRow';

interface ConfirmDigitalSignatureProps {
  data: RequestDigitalSignatureModel;
  modalRef: OpenModal;
}

type Answer = Parameters<typeof Services.confirmDigitalSignature>[0];

const LONGEST_NAME = 25;

const messageOf = (error: unknown): string =>
  error instanceof SigningFailure ? getSigningMessage(error) : ExceptionMessageResolver.getMessage(error);

/** An operation that the bank has pushed to this phone: the customer's signature confirms or rejects it. */
export class ConfirmDigitalSignature extends BaseComponent<ConfirmDigitalSignatureProps> {
  override render() {
    return (
      <View style={styles.view}>
        <ScrollView contentContainerStyle={styles.content}>
          <CustomText style={styles.heading}>
            {i18n('digitalSignatureConfirm.confirmDigitalSignatureTitle')}
          </CustomText>
          {this.renderOperation()}
        </ScrollView>
        <FooterView
          footerButtonsStyle="flat"
          footerButtons={[
            {text: i18n('general.confirm'), style: 'primary', onPress: () => this.answer('ACCEPTED')},
            {text: i18n('general.cancel'), style: 'secondary', onPress: () => this.answer('REJECTED')},
          ]}
        />
      </View>
    );
  }

  private renderOperation() {
    const {amount, destination, source, type, date, additionalData} = this.props.data;
    const numberOf = (value: string) => Constants.LTR_CHAR + localizeNumbers(value);
    return (
      <>
        {Number(amount) !== 0 && (
          <OperationRow label={i18n('digitalSignatureConfirm.amount')}>
            <CustomText style={styles.amount}>{formatAmountWithCurrency(amount)}</CustomText>
          </OperationRow>
        )}
        {destination?.value && (
          <OperationRow label={i18n('digitalSignatureConfirm.destination')}>
            {numberOf(destination.value)}
          </OperationRow>
        )}
        {destination?.name && (
          <OperationRow label={i18n('digitalSignatureConfirm.destinationOwner')}>
            {summarizeText(destination.name, LONGEST_NAME)}
          </OperationRow>
        )}
        {source?.value && (
          <OperationRow label={i18n('digitalSignatureConfirm.source')}>{numberOf(source.value)}</OperationRow>
        )}
        {type && (
          <OperationRow label={i18n('digitalSignatureConfirm.operationType')}>
            <CustomText style={styles.badge}>
              {textOfCode('digitalSignatureConfirm.serviceType', type)}
            </CustomText>
          </OperationRow>
        )}
        {date && <OperationRow label={i18n('digitalSignatureConfirm.date')}>{date}</OperationRow>}
        {additionalData.map(({key, value}, index) => (
          <OperationRow key={index} label={key}>
            {value}
          </OperationRow>
        ))}
      </>
    );
  }

  /** A rejection is signed like a confirmation. */
  private readonly answer = pressOnce(async (status: Answer['status']) => {
    const {data, modalRef} = this.props;
    const {rawData, transactionId = ''} = data;
    modalRef.showLoading();
    try {
      const signature = await PkcsUtils.doActionWithDigitalSignature({rawData, useDeviceCredential: true});
      await Services.confirmDigitalSignature({transactionId, signature, status});
    } catch (error) {
      modalRef.hideLoading();
      this.showError(messageOf(error));
      return;
    }
    modalRef.close();
    if (status === 'REJECTED') this.showWarning(i18n('digitalSignatureConfirm.transactionCanceled'));
    else this.showSuccess(i18n('digitalSignatureConfirm.transactionSuccess'));
  });
}

const styles = StyleSheet.create({
  view: {flex: 1},
  content: {paddingHorizontal: 20, paddingVertical: 15},
  heading: {...Typography.title, marginBottom: 30, color: Colors.textDark},
  amount: {...Typography.title, flexShrink: 1, color: Colors.textDark},
  badge: {
    ...Typography.text,
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 15,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.succeedTextColor,
  },
});
