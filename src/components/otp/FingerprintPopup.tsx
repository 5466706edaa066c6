import {Component} from 'react';
import {Modal, Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {isByFace, ownerPrompt, textOfFailure} from '../../domain/biometrics/sensor';
import {i18n} from '../../i18n/i18n';
import {addBackHandler} from '../../platform/backButton';
import {BiometricFailure, biometrics} from '../../platform/biometrics';
import type {BiometricPrompt} from '../../platform/biometrics/types';
import {Directed} from '../../platform/layoutDirection/Directed';
import {Coverable} from '../../platform/reach';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';
import {ShakingText} from './ShakingText';

interface FingerprintPopupProps<Secret> {
  visible: boolean;
  /** Asks for the owner of the device, and gives what opens to them alone. */
  authenticate: (prompt: BiometricPrompt) => Promise<Secret>;
  onAuthenticateSuccess: (secret: Secret) => void;
  /** The third attempt has failed. */
  onAttemptFailure?: () => void;
  /** The customer wants to go on without it. */
  handlePopupDismissed: () => void;
  /** Of the veil around the window. */
  style?: StyleProp<ViewStyle>;
}

interface State {
  /** Why nobody was recognised, last time. */
  errorMessage?: string;
  shakes: number;
}

const FAILURES_TO_REPORT = 3;
const FAILURES_IN_A_ROUND = 5;

/** One showing: it reads the sensor from its beginning to its end. */
class FingerprintWindow<Secret> extends Component<Omit<FingerprintPopupProps<Secret>, 'visible'>, State> {
  override state: State = {shakes: 0};
  private failures = 0;
  private backButton?: {remove(): void};

  override componentDidMount() {
    this.backButton = addBackHandler(() => {
      this.props.handlePopupDismissed();
      return true;
    });
    void this.authenticate();
  }

  override componentWillUnmount() {
    this.backButton?.remove();
    this.backButton = undefined;
    biometrics.release();
  }

  override render() {
    const {handlePopupDismissed, style} = this.props;
    const {errorMessage = ownerPrompt().message, shakes} = this.state;
    const color = this.state.errorMessage === undefined ? Colors.textDark : Colors.failedTextColor;
    return (
      <Directed rtl={isRtl()} style={[styles.veil, style]}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={handlePopupDismissed}
        />
        <View style={styles.card}>
          <Touchable
            accessibilityLabel={i18n('general.close')}
            style={styles.close}
            onPress={handlePopupDismissed}
          >
            <Icon icon={Icons.close} size={20} color={Colors.textDark2} />
          </Touchable>
          <Icon icon={isByFace() ? Icons.faceID : Icons.fingerPrint} size={40} color={Colors.fingerPrint} />
          <ShakingText shakes={shakes} style={[styles.text, {color}]}>
            {errorMessage}
          </ShakingText>
        </View>
      </Directed>
    );
  }

  private async authenticate() {
    const {authenticate, onAuthenticateSuccess} = this.props;
    try {
      const secret = await authenticate({...ownerPrompt(), onFailedAttempt: this.onFailedAttempt});
      if (this.isShown) onAuthenticateSuccess(secret);
    } catch (failure) {
      if (this.isShown) this.onFailure(failure);
    }
  }

  private onFailure(error: unknown) {
    const failure =
      error instanceof BiometricFailure ? error : new BiometricFailure('FingerprintScannerUnknownError');
    const {name, type} = failure;
    // Whoever has cancelled the system's own question needn't close this window, too.
    if (name === 'UserCancel') return this.props.handlePopupDismissed();
    // A reader that gives up has already said why, attempt by attempt.
    const isTold =
      name === 'AuthenticationFailed' && type === 'Fingerprint' && this.state.errorMessage !== undefined;
    if (!isTold) this.tell(failure);
  }

  private get isShown() {
    return this.backButton !== undefined;
  }

  private readonly onFailedAttempt = (failure: BiometricFailure) => {
    this.failures++;
    this.tell(failure);
    if (this.failures === FAILURES_TO_REPORT) this.props.onAttemptFailure?.();
    else if (this.failures === FAILURES_IN_A_ROUND) this.failures = 0;
  };

  private tell(failure: BiometricFailure) {
    const errorMessage = textOfFailure(failure);
    this.setState(({shakes}) => ({errorMessage, shakes: shakes + 1}));
  }
}

/** A small window that asks for the finger (or face) of the device's owner. Whoever shows it also closes it. */
export const FingerprintPopup = <Secret,>({visible, ...props}: FingerprintPopupProps<Secret>) => (
  <Modal
    aria-label={ownerPrompt().message}
    visible={visible}
    transparent
    animationType="fade"
    statusBarTranslucent
    onRequestClose={props.handlePopupDismissed}
  >
    <Coverable covered={!visible} style={styles.fill}>
      <FingerprintWindow {...props} />
    </Coverable>
  </Modal>
);

const styles = StyleSheet.create({
  fill: {flex: 1},
  veil: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000aa'},
  card: {
    width: 300,
    minHeight: 200,
    maxWidth: '92%',
    paddingVertical: 44,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  close: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {fontSize: 15, lineHeight: 25, textAlign: 'center'},
});
