import {ScrollView, StyleSheet, View} from 'react-native';
import {carryOut} from '../../core/carryOut';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showSuccess, showWarning} from '../../core/overlays/show';
import {CustomerInformationManager} from '../../domain/notifications/CustomerInformationManager';
import {PkcsUtils} from '../../domain/signing/PkcsUtils';
import {heedRefusal} from '../../domain/signing/refusals';
import type {RequestDigitalSignatureModel} from '../../domain/signing/pushed/RequestDigitalSignatureModel';
import {i18n, textOfCode} from '../../i18n/i18n';
import {asOneChange} from '../../server/changesUnderWay';
import {Services} from '../../server/Services';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import {localizeNumbers} from '../../util/digits';
import {summarizeText} from '../../util/texts';
import {CustomText} from '../basics/CustomText';
import {OperationRow} from '../basics/OperationRow';
import {FooterView} from '../frame/screenView/FooterView';

interface ConfirmDigitalSignatureProps {
  data: RequestDigitalSignatureModel;
  modalRef: OpenModal;
}

type Answer = Parameters<typeof Services.confirmDigitalSignature>[0];

const LONGEST_NAME = 25;

const numberOf = (value: string) => Constants.LTR_CHAR + localizeNumbers(value);

/** Tells which request a notice is about: the next one may be open below it. */
const summaryOf = ({amount, destination, type}: RequestDigitalSignatureModel): string => {
  const facts = [
    Number(amount) !== 0 && formatAmountWithCurrency(amount),
    destination && (destination.name || (destination.value && numberOf(destination.value))),
  ].filter(Boolean);
  return facts.length > 0 ? facts.join('\n') : textOfCode('digitalSignatureConfirm.serviceType', type, '');
};

/** Signs the answer and sends it. A rejection has to be signed, too. */
const send = async (
  {rawData, transactionId = ''}: RequestDigitalSignatureModel,
  status: Answer['status'],
) => {
  const signature = await PkcsUtils.doActionWithDigitalSignature({rawData, useDeviceCredential: true});
  // A request for the customer before says nothing of the certificate that is here now.
  const isOwn = await CustomerInformationManager.getsOwnMessages();
  const answer = Services.confirmDigitalSignature({transactionId, signature, status});
  await (isOwn ? heedRefusal(answer, transactionId) : answer);
};

/** Asks the customer to confirm or reject an operation that the bank has sent to this phone, by a digital signature. */
export const ConfirmDigitalSignature = ({data, modalRef}: ConfirmDigitalSignatureProps) => {
  const answer = (status: Answer['status']) =>
    // From the press on the sheet stays open: closing it would not stop the signature.
    carryOut(() => asOneChange(() => send(data, status)), {
      place: modalRef,
      texts: 'digitalSignatureConfirm',
      // The bank may already have the answer: close, so that the customer can't send a different one.
      unanswered: () => modalRef.close(),
      done: () => {
        modalRef.close();
        if (status === 'REJECTED')
          showWarning(i18n('digitalSignatureConfirm.transactionCanceled'), summaryOf(data));
        else showSuccess(i18n('digitalSignatureConfirm.transactionSuccess'), summaryOf(data));
      },
    });
  return (
    <View style={styles.view}>
      <ScrollView contentContainerStyle={styles.content}>
        <CustomText style={styles.heading}>
          {i18n('digitalSignatureConfirm.confirmDigitalSignatureTitle')}
        </CustomText>
        <Operation {...data} />
        {!data.isReadable && (
          <CustomText style={styles.unreadable}>{i18n('digitalSignatureConfirm.unreadable')}</CustomText>
        )}
      </ScrollView>
      <FooterView
        footerButtonsStyle="flat"
        footerButtons={
          data.isReadable
            ? [
                {text: i18n('general.confirm'), style: 'primary', onPress: () => answer('ACCEPTED')},
                {
                  text: i18n('kartabl.actionItems.deny'),
                  style: 'secondary',
                  onPress: () => answer('REJECTED'),
                },
              ]
            : [
                {
                  text: i18n('general.close'),
                  style: 'primary',
                  leadsOn: true,
                  onPress: () => modalRef.close(),
                },
              ]
        }
      />
    </View>
  );
};

const Operation = ({
  amount,
  destination,
  source,
  type,
  date,
  additionalData,
}: RequestDigitalSignatureModel) => (
  <>
    {Number(amount) !== 0 && (
      <OperationRow label={i18n('digitalSignatureConfirm.amount')}>
        <CustomText fontWeight="bold" style={styles.amount}>
          {formatAmountWithCurrency(amount)}
        </CustomText>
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
        <View style={styles.badge}>
          <CustomText style={styles.badgeText}>
            {textOfCode('digitalSignatureConfirm.serviceType', type)}
          </CustomText>
        </View>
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

const styles = StyleSheet.create({
  view: {flex: 1},
  content: {padding: Spacing.edge},
  heading: {...Typography.title, marginBottom: 30, color: Colors.textDark},
  unreadable: {...Typography.text, marginTop: Spacing.groups, color: Colors.failedTextColor},
  amount: {...Typography.title, flexShrink: 1, color: Colors.textDark},
  badge: {
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 15,
    backgroundColor: `${Colors.succeedTextColor}33`,
  },
  badgeText: {...Typography.text, color: Colors.textDark},
});
