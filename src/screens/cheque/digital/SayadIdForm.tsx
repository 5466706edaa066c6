import {Image, StyleSheet} from 'react-native';
import {showQrScannerModal} from '../../../components/camera/showQrScannerModal';
import {FormScreen} from '../../../components/forms/FormScreen';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm} from '../../../core/Form';
import {useInquiry} from '../../../core/useInquiry';
import {i18n} from '../../../i18n/i18n';
import type {ChequeInquiryType} from '../../../server/services/digitalCheques';
import {Icons} from '../../../theme/Icons';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import {inquireCheque, type KnownCheque} from './inquireCheque';
import {findSayadId, isSayadId} from './sayadId';

interface SayadIdFormProps {
  inquiry: ChequeInquiryType;
  /** The number that the field starts with. */
  sayadId?: string;
  /** `askAgain` looks the same cheque up once more. */
  onFound: (sayadId: string, known: KnownCheque, askAgain: () => void) => void;
}

/** Asks which cheque it is about, and the bank what it knows of it. */
export const SayadIdForm = ({inquiry, sayadId = '', onFound}: SayadIdFormProps) => {
  const {isAsking, ask} = useInquiry();
  const form = useForm({
    first: {sayadId},
    check: typed => ({
      sayadId: isSayadId(typed.sayadId) ? undefined : i18n('payCheque.validations.invalidSayadId'),
    }),
    done: typed =>
      ask(
        () => inquireCheque(inquiry, typed.sayadId),
        known => onFound(typed.sayadId, known, () => void form.send()),
        'exceptions.payCheque',
      ),
  });
  return (
    <>
      <FormScreen leadsOn form={form} button={i18n('general.continue')}>
        <CustomTextInput
          {...form.field('sayadId')}
          required
          keyboardType="number-pad"
          maxLength={16}
          placeholder={i18n('payCheque.screens.transfer.sayadId')}
          buttons={[
            {
              icon: Icons.qrCode,
              accessibilityLabel: i18n('otp.qrScannerScreen.title'),
              onPress: () => showQrScannerModal(read => form.set('sayadId', read), findSayadId),
            },
          ]}
        />
        <Image source={Images.background.sayadiCheque} resizeMode="contain" style={styles.cheque} />
      </FormScreen>
      <ScreenLoader loading={isAsking} />
    </>
  );
};

const styles = StyleSheet.create({
  cheque: {
    alignSelf: 'center',
    width: '90%',
    height: 'auto',
    aspectRatio: 720 / 330,
    marginTop: Spacing.wide,
  },
});
