import {showModal} from '../../core/overlays/show';
import {vibrate} from '../../util/VibrationUtil';
import {CustomCameraModalComponent} from './CustomCameraModalComponent';

/**
 * Scans a QR code with the camera and passes on its text, once. If the customer closes the sheet, nothing is passed on.
 * Resolves when the sheet has closed. `find` returns the wanted part of a code; a code for which it returns undefined
 * is ignored.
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
