import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import type {LoginFlow} from '../flow/LoginFlow';
import {useObservable} from '../../../store/Observable';
import {TicketStep} from '../parts/TicketStep';
import {ActivationStep} from './ActivationStep';
import {PasswordStep} from './PasswordStep';

interface LoginFormProps {
  flow: LoginFlow;
  sheet: OpenModal;
  links?: {onSignUp: () => void; onForgottenPassword: () => void};
}

/** The step that the login has reached, in its sheet. */
export const LoginForm = ({flow, sheet, links}: LoginFormProps) => {
  const {step, busy, attempt} = useObservable(flow);
  useEffect(() => {
    if (busy) sheet.showLoading();
    else sheet.hideLoading();
  }, [busy, sheet]);
  return (
    <View style={styles.form}>
      {step === 'userPass' && <PasswordStep key={attempt} onSubmit={flow.submitPassword} links={links} />}
      {step === 'ticket' && <TicketStep onSubmit={flow.submitTicket} />}
      {step === 'activateBiometric' && <ActivationStep onSubmit={flow.submitActivation} />}
    </View>
  );
};

/** Steps are equally high, so that the sheet stands still between them. */
const styles = StyleSheet.create({form: {minHeight: 350}});
