import {CustomCameraModalComponent} from '../../components/camera/CustomCameraModalComponent';
import {showModal} from '../../core/overlays/show';
import {vibrate} from '../../util/VibrationUtil';

/**
 * Reads a QR code with the camera, or nothing when the customer closes it. A code stays before the camera for longer
 * than it takes to read it: only the first read counts. The promise ends with the sheet.
 */
export const showQrScannerModal = (onBarcodeRead: (text: string) => void): Promise<void> =>
  new Promise(onClose =>
    showModal({
      fullScreen: true,
      headerVisible: false,
      innerViewPadding: 0,
      draggable: false,
      backgroundColor: '#000000',
      innerView: sheet => (
        <CustomCameraModalComponent
          modalRef={sheet}
          barcodeType="qr"
          onBarCodeRead={({data}) => {
            if (sheet.isClosing()) return;
            vibrate(5);
            sheet.close();
            onBarcodeRead(data);
          }}
        />
      ),
      onClose,
    }),
  );
