import {useImperativeHandle, useRef, useState, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {takesCodes} from '../../domain/otp/cardCodes';
import {isInternalOtpEnabled} from '../../domain/otp/settings';
import {i18n} from '../../i18n/i18n';
import type {SecondPasswordRequest} from '../../server/services/tickets';
import {OTP} from '../../store/constants/login';
import {Icons} from '../../theme/Icons';
import {replacePlaceholders} from '../../util/placeholders';
import {Hint} from '../basics/Hint';
import {Loader} from '../basics/Loader';
import {OtpSmsInput} from './OtpSmsInput';
import {CodeSources} from '../otp/CodeSources';
import {LinkButton} from '../basics/LinkButton';
import type {CustomTextInputProps} from './textInput/props';

interface CardSecondPasswordInputProps extends Pick<
  CustomTextInputProps,
  'error' | 'displayError' | 'isTried'
> {
  ref?: Ref<Pick<OtpSmsInput, 'focus'>>;
  value?: string;
  onPinChange?: (pin: string) => void;
  /** The card whose password it is. */
  pan?: string;
  /** Allows a password that is sent by SMS. */
  showQuillo?: boolean;
  /** Allows only the permanent password, not one made for this payment. */
  onlyStaticPin?: boolean;
  /** A code by SMS is good for a payment of this amount alone. */
  amount?: SecondPasswordRequest['amount'];
  /** The SMS is being requested. */
  loading?: boolean;
  isSmsSent?: boolean;
  onSendOtpPress?: () => unknown;
  /** Gets each code that the generator on this device makes. */
  onOtpUpdate?: (code: string) => void;
}

interface SmsOfferProps {
  help: string;
  loading: boolean;
  onPress: () => unknown;
}

const SmsOffer = ({help, loading, onPress}: SmsOfferProps) => {
  const title = i18n('paymentScreen.getOtpBySms');
  return (
    <View>
      <Hint>{replacePlaceholders(help, title)}</Hint>
      {loading ? (
        <View style={styles.loader}>
          <Loader loading width={60} height={44} />
        </View>
      ) : (
        <LinkButton icon={Icons.mobile} title={title} onPress={onPress} />
      )}
    </View>
  );
};

/** Where the code comes from. `acceptsCodes` is undefined if nobody knows whether this app's generator can make it. */
const sourceOf = (pan: string, acceptsCodes: boolean | undefined): string => {
  if (acceptsCodes) return i18n('paymentScreen.otpHelp');
  if (acceptsCodes === undefined) return i18n('paymentScreen.otpHelpIfOn');
  return i18n(CardUtils.isLocalCard(pan) ? 'paymentScreen.smsHelp' : 'paymentScreen.otherBankHelp');
};

/** The second password of a card. One made for this payment comes by SMS, or from the generator on this device. */
export const CardSecondPasswordInput = ({
  ref,
  value,
  onPinChange,
  pan = '',
  showQuillo = true,
  onlyStaticPin = false,
  amount,
  loading = false,
  isSmsSent = false,
  onSendOtpPress,
  onOtpUpdate,
  ...marks
}: CardSecondPasswordInputProps) => {
  const field = useRef<OtpSmsInput>(null);
  const [mayAskForSms] = useState(() => PermissionUtils.userHasPermissions([Permissions.REQUEST_OTP]));
  useImperativeHandle(ref, () => ({focus: () => field.current?.focus()}), []);
  /** Undefined if nobody knows. A wrong code costs an attempt, and a few of them the card. */
  const acceptsCodes = takesCodes(pan);
  const help = [
    isSmsSent ? i18n('paymentScreen.newestSmsCounts') : sourceOf(pan, acceptsCodes),
    ...(amount ? [i18n('paymentScreen.codeIsForOnePayment')] : []),
  ];
  const askForSms = () => {
    field.current?.expectSms();
    return onSendOtpPress?.();
  };
  return (
    <View style={styles.block}>
      {!onlyStaticPin && (
        <CodeSources
          otpType={OTP.TYPES.CARD_SECOND_PASSWORD}
          hasGenerator={acceptsCodes !== false && isInternalOtpEnabled()}
          alwaysSms={acceptsCodes === undefined}
          value={value ?? ''}
          onCode={code => onOtpUpdate?.(code)}
          texts={{
            getCode: i18n('paymentScreen.getOtp'),
            autoUpdate: i18n('paymentScreen.pinAutoUpdateHint'),
            notActive: i18n('paymentScreen.otpIsNotActive'),
          }}
          sms={
            mayAskForSms &&
            showQuillo && <SmsOffer help={help.join(' ')} loading={loading} onPress={askForSms} />
          }
        />
      )}
      <OtpSmsInput
        {...marks}
        ref={field}
        value={value}
        onChangeText={onPinChange}
        placeholder={i18n(onlyStaticPin ? 'paymentScreen.staticPin' : 'paymentScreen.pin')}
        maxLength={12}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: {width: '100%'},
  loader: {alignItems: 'center'},
});
