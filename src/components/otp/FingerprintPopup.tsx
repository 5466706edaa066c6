import {Component} from 'react';
import {Modal, Pressable, StatusBar, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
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
  /** Asks the system to recognise the phone's owner. Resolves with what only the owner may read. */
  authenticate: (prompt: BiometricPrompt) => Promise<Secret>;
  onAuthenticateSuccess: (secret: Secret) => void;
  /** Called after the third failed attempt. */
  onAttemptFailure?: () => void;
  /** Called when the customer closes the window: hide it. */
  handlePopupDismissed: () => void;
  /** Style of the dimmed area around the window. */
  style?: StyleProp<ViewStyle>;
}

interface State {
  /** Why the last attempt failed. */
  errorMessage?: string;
  shakes: number;
}

const FAILURES_TO_REPORT = 3;
const FAILURES_IN_A_ROUND = 5;

/** Starts to read the sensor when it is drawn, and stops when it is removed. */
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
    // The customer has cancelled the system's own window: close this one, too.
    if (name === 'UserCancel') return this.props.handlePopupDismissed();
    // A fingerprint reader reports each failed attempt. When it gives up, the message is already shown.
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

/**
 * A small window that asks for the finger (or face) of the phone's owner. It doesn't close itself: change `visible`.
 */
export const FingerprintPopup = <Secret,>({visible, ...props}: FingerprintPopupProps<Secret>) => (
  <Modal
    aria-label={ownerPrompt().message}
    visible={visible}
    transparent
    animationType="fade"
    statusBarTranslucent
    onRequestClose={props.handlePopupDismissed}
  >
    {visible && <StatusBar barStyle="light-content" animated />}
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
