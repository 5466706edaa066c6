import {ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {FormButtons} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm} from '../../../core/Form';
import {showAlert, showWarning} from '../../../core/overlays/show';
import type {EarlierOtp} from '../../../domain/otp/earlierApp';
import {getOtpName} from '../../../domain/otp/names';
import {titleOf} from '../../../domain/otp/profiles';
import {i18n} from '../../../i18n/i18n';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {unlessRefused} from '../../../server/refusedProofs';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {replacePlaceholders} from '../../../util/placeholders';
import {joinTexts} from '../../../util/texts';
import {BankHeader} from '../lock/BankHeader';
import {ForgottenPassword} from '../lock/ForgottenPassword';
import {NothingTakenOver, takeOver, type Owner} from './takeOver';

const showNothingTakenOver = () =>
  showAlert({
    title: i18n('general.error'),
    message: replacePlaceholders(i18n('otp.migrationScreen.couldNotLoginActivateAgain'), getOtpName()),
    buttons: [{text: i18n('general.close'), style: 'danger'}],
  });

const tellRefused = (refused: EarlierOtp[]) => {
  const titles = joinTexts(refused.map(({otpType}) => titleOf(otpType)));
  showWarning('', replacePlaceholders(i18n('otp.migrationScreen.activateTheseAgain'), titles), {
    timeout: 10_000,
  });
};

interface MigrationFormProps {
  onDone: () => unknown;
  onForgotten: () => void;
}

/** Asks for the national code and the PIN of the earlier app, to take over its one-time passwords. */
export const MigrationForm = ({onDone, onForgotten}: MigrationFormProps) => {
  const name = getOtpName();
  const form = useForm<Owner, EarlierOtp[] | 'nothing'>({
    first: {nationalCode: '', pin: ''},
    check: ({nationalCode, pin}) => {
      if (nationalCode === '') return {nationalCode: i18n('otp.migrationScreen.enterNationalCode')};
      if (pin === '') return {pin: replacePlaceholders(i18n('otp.migrationScreen.enterPassword'), name)};
      // From now on the PIN is typed on the app's own keys, which have only digits.
      return /^[0-9]+$/.test(pin) ? {} : {pin: i18n('otp.authenticationScreen.login.invalidPassword')};
    },
    submit: async owner => {
      try {
        // Each request hides the PIN anew: tell by what was typed whether it is the same.
        return await unlessRefused({request: JSON.stringify(owner)}, () => takeOver(owner));
      } catch (error) {
        if (error instanceof NothingTakenOver) return 'nothing';
        throw error;
      }
    },
    texts: error => ExceptionMessageResolver.getMessage(error, 'otp.exceptions'),
    done: refused => {
      if (refused === 'nothing') return showNothingTakenOver();
      if (refused.length > 0) tellRefused(refused);
      return onDone();
    },
  });
  return (
    <ScreenView
      topBarVisible={false}
      backgroundImage={CustomerImages.otpHomeBackground}
      backgroundImageOpacity={1}
      backgroundColor={Colors.white}
      contentBackgroundColor={Colors.transparent}
      safeAreaTopColor={Colors.transparent}
      hasMargin={false}
      paddingHorizontal={0}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View>
          <BankHeader />
          <CustomText style={styles.text}>{i18n('otp.migrationScreen.enterYourInfo')}</CustomText>
          <CustomTextInput
            {...form.field('nationalCode')}
            icon={Icons.identity}
            placeholder={i18n('otp.migrationScreen.nationalCode')}
            keyboardType="number-pad"
            number
          />
          <CustomTextInput
            {...form.field('pin')}
            icon={Icons.lock}
            placeholder={replacePlaceholders(i18n('otp.migrationScreen.password'), name)}
            keyboardType="number-pad"
            number
            secureTextEntry
          />
          <ForgottenPassword
            color={Colors.textDark}
            linkColor={CustomerColors.primary}
            style={styles.forgotten}
            onPress={onForgotten}
          />
        </View>
        <FormButtons form={form} button={i18n('general.continue')} />
      </ScrollView>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  content: {flexGrow: 1, justifyContent: 'space-between', padding: Spacing.edge},
  text: {...Typography.text, color: Colors.textDark},
  forgotten: {marginTop: Spacing.cards},
});
