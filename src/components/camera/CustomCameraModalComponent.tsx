import {useEffect} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {CodeCamera, useCameraPermission} from '../../platform/codeCamera';
import {CameraAccess} from './CameraAccess';
import {ScanMask} from './ScanMask';

interface CustomCameraModalComponentProps {
  /** The sheet that shows this component. Open it on the full screen, without a header and an inner margin. */
  modalRef?: Pick<OpenModal, 'close'>;
  /** Called again and again for the same code until the sheet is closed. */
  onBarCodeRead?: (read: {data: string}) => void;
  /** Only decides the shape of the window: codes of every type are read. */
  barcodeType?: 'qr' | 'other';
}

/** Reads QR codes and barcodes with the camera. */
export const CustomCameraModalComponent = ({
  modalRef,
  onBarCodeRead,
  barcodeType,
}: CustomCameraModalComponentProps) => {
  const permission = useCameraPermission();
  useEffect(() => Keyboard.dismiss(), []);
  const close = () => modalRef?.close();
  return (
    <View style={styles.screen}>
      {permission.isGranted && <CodeCamera onRead={read => onBarCodeRead?.(read)} />}
      <ScanMask target={barcodeType === 'qr' ? 'qr' : 'barcode'} onClose={close} />
      <CameraAccess permission={permission} onBack={close} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center'},
});
