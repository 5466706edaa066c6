/*
 * Shows a number, fetches one when there is none, and takes the typed answer to it. The number
 * sits in a Loadable that the caller owns, so it outlives this component. Three things lead to a
 * new number: a mount without one, an authentication error, and a press on the refresh button.
 */
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import type {FormField} from '../../core/Form';
import type {Loadable} from '../../core/Loadable';
import {i18n} from '../../i18n/i18n';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Services} from '../../server/Services';
import {OBSERVER_TOPICS, subscribe} from '../../store/topics';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Loader} from '../basics/Loader';
import {Touchable} from '../basics/Touchable';
import {CustomTextInput} from '../inputs/CustomTextInput';
import {requireAnswer} from '../../server/errors';
import {readDemands} from '../../domain/payment/demands';

interface OtpChallengeProps {
  /** The bank's number. */
  challenge: Loadable<string>;
  field: FormField;
  onError: (message: string) => void;
}

/** A number of the bank's, and what the customer's device answers to it. */
export const OtpChallenge = ({challenge, field, onError}: OtpChallengeProps) => {
  const {data: number, loading} = useObservable(challenge);
  const renew = async () => {
    // Number and answer belong together: what was typed for the old number doesn't fit the next
    // one, so both are emptied before the request.
    challenge.change({data: undefined});
    field.onChangeText('');
    await challenge.load(
      async () =>
        requireAnswer(readDemands((await Services.getOtpChallengeValues()).data)?.otpChallengeValues).first,
    );
    // A failed request is read from the state once loading has ended. The number is still empty
    // then, so the refresh button appears for another attempt.
    const {error} = challenge.state;
    if (error) onError(ExceptionMessageResolver.getMessage(error));
  };
  // An effect event sees the latest field and onError, although the effect below is set up once; a
  // plain closure would keep those of the first render.
  const renewNumber = useEffectEvent(() => void renew());
  const begin = useEffectEvent(() => {
    // No request when the number came with the preview, or when one begun before this mount is
    // still loading.
    if (!number && !loading) renewNumber();
  });
  // Runs once per mount. Repeated on each render, it would ask again by itself after a failure,
  // when there is neither a number nor a request.
  useEffect(() => {
    begin();
    // Unlike the start, an authentication error renews the number even while one is shown.
    const subscription = subscribe([OBSERVER_TOPICS.OTP_AUTHENTICATION_ERROR], () => renewNumber());
    return () => subscription.unsubscribe();
  }, []);
  return (
    <>
      <View style={styles.line}>
        <CustomText style={styles.label}>{`${i18n('paymentScreen.firstNumber')}:`}</CustomText>
        <CustomText fontWeight="bold" role="status" style={Typography.choice}>
          {number}
        </CustomText>
        <Loader loading={loading} width={40} height={20} />
        {!number && !loading && (
          <Touchable accessibilityLabel={i18n('general.tryAgain')} style={styles.refresh} onPress={renew}>
            <Icon icon={Icons.refresh} size={20} color={Colors.textDark} />
          </Touchable>
        )}
      </View>
      <CustomTextInput
        {...field}
        keyboardType="number-pad"
        secureTextEntry
        number
        maxLength={12}
        placeholder={i18n('paymentScreen.constraints.otpChallenge')}
      />
    </>
  );
};

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, minHeight: Constants.touchHeight},
  label: {...Typography.row, color: Colors.textDark2},
  refresh: {
    width: Constants.touchHeight,
    height: Constants.touchHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
