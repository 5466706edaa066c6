import {showModal} from '../../core/overlays/show';
import {vibrate} from '../../util/VibrationUtil';
import {CustomCameraModalComponent} from './CustomCameraModalComponent';

/**
 * Reads a QR code with the camera, or nothing when the customer closes it. A code stays before the camera for longer
 * than it takes to read it: only the first read counts. The promise ends with the sheet.
 *
 * `find` gives what is wanted of a code; one that doesn't hold it is passed over.
 */
export const showQrScannerModal = (
  onBarcodeRead: (text: string) => void,
  find: (text: string) => string | undefined = text => text,
): Promise<void> =>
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
            const found = find(data);
            if (found === undefined || sheet.isClosing()) return;
            vibrate(5);
            sheet.close();
            onBarcodeRead(found);
          }}
        />
      ),
      onClose,
    }),
  );
