import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {TicketStep} from '../../../components/login/TicketStep';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {useObservable} from '../../../store/Observable';
import type {LoginFlow} from '../flow/LoginFlow';
import type {LoginPageProps} from '../page/props';
import {ActivationStep} from './ActivationStep';
import {PasswordStep} from './PasswordStep';

interface LoginFormProps {
  flow: LoginFlow;
  sheet: OpenModal;
  menus: LoginPageProps['menus'];
  links: {onSignUp: () => void; onForgottenPassword: () => void};
}

/** Shows the current step of the login in its sheet. */
export const LoginForm = ({flow, sheet, menus, links}: LoginFormProps) => {
  const {step, busy, attempt} = useObservable(flow);
  // Draws again when the menus have loaded: the same answer says whether the bank offers a sign-up.
  useObservable(menus);
  const hasSignUp = (GlobalStore.get(KEYS.SIGN_UP_AVAILABLE_CHANNELS) ?? []).length > 0;
  useEffect(() => {
    if (busy) sheet.showLoading();
    else sheet.hideLoading();
  }, [busy, sheet]);
  return (
    <View style={styles.form}>
      {step === 'userPass' && (
        <PasswordStep key={attempt} onSubmit={flow.submitPassword} links={hasSignUp ? links : undefined} />
      )}
      {step === 'ticket' && <TicketStep onSubmit={flow.submitTicket} onSessionEnd={flow.cancel} />}
      {step === 'activateBiometric' && (
        <ActivationStep wasAccepted={flow.wantsFinger} onSubmit={flow.submitActivation} />
      )}
    </View>
  );
};

/** A minimum height for every step, so that the sheet doesn't move between them. */
const styles = StyleSheet.create({form: {minHeight: 350}});
