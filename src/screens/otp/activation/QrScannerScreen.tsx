/*
 * Shows the camera, turns the first QR code it reports into activation content, and goes on by
 * what that content holds. Scanner guards against repeated reports and shows the notices about
 * faulty codes, while QrScannerScreen decides the next screen. A Scanner that has read a good code
 * stays answered for good, so scanning again depends on the screen mounting a new one through its
 * key.
 */
import {useRef} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {CameraAccess} from '../../../components/camera/CameraAccess';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {showError, showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {CodeCamera, useCameraPermission} from '../../../platform/codeCamera';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Images} from '../../../theme/Images';
import {Typography} from '../../../theme/Typography';
import {openVerification} from './openVerification';
import {readQrContent, type AnyQrContent} from './qrContent';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpQrScannerScreen': undefined;
  }
}

const showHelp = () =>
  showModal({
    title: i18n('general.help'),
    innerView: () => <CustomText style={styles.help}>{i18n('otp.mainScreen.help.item1')}</CustomText>,
  });

interface ScannerProps {
  onRead: (content: AnyQrContent) => void;
  onBack: () => void;
}

const Scanner = ({onRead, onBack}: ScannerProps) => {
  const permission = useCameraPermission();
  /** The camera reports the same code again and again: only the first report counts. */
  const isAnswered = useRef(false);

  // The flag is set before the code is parsed, so reports that follow at once are dropped.
  // readQrContent gives an object for a good code and a string for a faulty one: 'unreadable'
  // leads to scannerError, another string to scannerFormatError. After a fault the flag is cleared
  // only when the notice hides, or the same code in view would raise notice after notice.
  const read = ({data}: {data: string}) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    const content = readQrContent(data);
    if (typeof content === 'object') return onRead(content);
    const text = content === 'unreadable' ? 'scannerError' : 'scannerFormatError';
    showError(i18n('general.error'), i18n(`otp.qrScannerScreen.${text}`), {
      onHide: () => {
        isAnswered.current = false;
      },
    });
  };

  return (
    <ScreenView
      hasMargin={false}
      paddingHorizontal={0}
      topBarActionButtons={[{icon: Icons.info, tooltip: i18n('general.help'), onPress: showHelp}]}
    >
      <View style={styles.camera}>
        {permission.isGranted && (
          <>
            <CodeCamera qrOnly onRead={read} />
            <Image source={Images.background.qrScan} resizeMode="stretch" style={styles.frame} />
          </>
        )}
        <CameraAccess permission={permission} onBack={onBack} />
      </View>
    </ScreenView>
  );
};

/** Scans the QR code with which the bank starts an activation. */
export class QrScannerScreen extends BaseScreen<object, {visits: number}> {
  override state = {visits: 0};

  /** Starts a new scanner when the customer comes back to scan another code. */
  override onShow() {
    // When visits goes from 1 to 2, the key changes and React replaces the Scanner, whose
    // isAnswered is still true, with one that starts at false.
    this.setState(({visits}) => ({visits: visits + 1}));
  }

  override render() {
    return <Scanner key={this.state.visits} onRead={this.goOn} onBack={() => this.navigationPop()} />;
  }

  /**
   * A code that names its type goes straight to the verification; otherwise QrTypeScreen asks for
   * it and adds it to the rest of the content. As an arrow function in a field, this keeps its
   * `this` when passed as onRead.
   */
  private readonly goOn = ({serviceChannelOtpType, ...content}: AnyQrContent) => {
    if (serviceChannelOtpType)
      void openVerification(this, {...content, serviceChannelOtpType}, {selfActivation: false});
    else
      this.navigateTo('kolva-mobileApp.OtpQrTypeScreen', {
        title: i18n('otp.qrTypeScreen.title'),
        passProps: {qrContent: content},
      });
  };
}

const styles = StyleSheet.create({
  camera: {flex: 1, justifyContent: 'center', backgroundColor: Colors.textDark},
  frame: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  help: {...Typography.text, color: Colors.textDark},
});
