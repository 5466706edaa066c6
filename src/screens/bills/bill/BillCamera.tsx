/*
 * Shows a low camera strip with a window for the barcode, and hands the codes that pass
 * newCodesOnly on to the parent. Camera, dimming and buttons are drawn only while the permission
 * is granted. CameraAccess is rendered in every state, with the same permission object and with
 * onClose as its way back.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {CameraAccess} from '../../../components/camera/CameraAccess';
import {i18n} from '../../../i18n/i18n';
import {CodeCamera, useCameraPermission} from '../../../platform/codeCamera';
import {Colors} from '../../../theme/Colors';
import {forText} from '../../../theme/forText';
import {Icons} from '../../../theme/Icons';
import {newCodesOnly} from './barcode';

interface BillCameraProps {
  onBarCodeRead: (code: string) => void;
  onClose: () => void;
}

/**
 * The computed key places the button: side 'left' becomes {left: 0}, which joins the absolute
 * position from styles.button.
 */
const CornerButton = (props: {icon: string; label: string; side: 'left' | 'right'; onPress: () => void}) => (
  <Touchable
    accessibilityLabel={props.label}
    style={[styles.button, {[props.side]: 0}]}
    onPress={props.onPress}
  >
    <Icon icon={props.icon} size={20} color={Colors.white} />
  </Touchable>
);

/** Reads the barcodes of bills, one after the other. */
export const BillCamera = ({onBarCodeRead, onClose}: BillCameraProps) => {
  const permission = useCameraPermission();
  const [hasLight, setLight] = useState(false);
  // Made once, by the initializer, so that one filter serves all renders. It keeps the
  // onBarCodeRead of the first render, so the parent's handler mustn't rely on values that later
  // renders change.
  const [read] = useState(() => newCodesOnly(code => onBarCodeRead(code)));
  return (
    <View style={[styles.panel, permission.isGranted === false && styles.question]}>
      {permission.isGranted && (
        <>
          <CodeCamera hasLight={hasLight} onRead={({data}) => read(data)} />
          <View style={styles.dimmed} />
          <View style={styles.middle}>
            <View style={styles.dimmed} />
            <View style={styles.window}>
              <View style={styles.line} />
              <CornerButton icon={Icons.close} label={i18n('general.close')} side="left" onPress={onClose} />
              <CornerButton
                icon={hasLight ? Icons.lightOn : Icons.lightOff}
                label={i18n('billPaymentScreen.flashlight')}
                side="right"
                onPress={() => setLight(!hasLight)}
              />
            </View>
            <View style={styles.dimmed} />
          </View>
          <View style={styles.dimmed} />
        </>
      )}
      <CameraAccess permission={permission} onBack={onClose} />
    </View>
  );
};

/**
 * Of the panel's 210 the middle row takes 170, so the dimmed strips above and below share 40, that
 * is 20 each. Those beside the window share the width beyond its 300.
 */
const styles = StyleSheet.create({
  panel: {height: 210, overflow: 'hidden', backgroundColor: '#000000'},
  question: {height: forText(210), backgroundColor: Colors.white},
  dimmed: {flex: 1, backgroundColor: '#000000aa'},
  middle: {flexDirection: 'row', height: 170},
  window: {width: 300, justifyContent: 'center', borderWidth: 1, borderColor: Colors.white},
  line: {height: 2, backgroundColor: Colors.failedTextColor},
  button: {
    position: 'absolute',
    top: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000aa',
  },
});
