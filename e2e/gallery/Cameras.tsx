/*
 * Opens the camera in a full screen sheet, for a QR code or another barcode, and shows what it has
 * read once the sheet is closed.
 */
import {useState} from 'react';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import {CustomCameraModalComponent} from '../../src/components/camera/CustomCameraModalComponent';
import {showModal} from '../../src/core/overlays/show';

export const Cameras = () => {
  const [code, setCode] = useState('');
  const open = (barcodeType: 'qr' | 'other') =>
    showModal({
      title: barcodeType,
      fullScreen: true,
      headerVisible: false,
      innerViewPadding: 0,
      // The sheet is handed in when its content is drawn, so the camera and the handler below
      // share the same one.
      innerView: sheet => (
        <CustomCameraModalComponent
          modalRef={sheet}
          barcodeType={barcodeType}
          onBarCodeRead={({data}) => {
            // The code is kept by the page and not by the sheet, so it outlives the closing.
            setCode(data);
            sheet.close();
          }}
        />
      ),
    });
  return (
    <>
      <CustomButton title="QR code" onPress={() => open('qr')} />
      <CustomButton title="Barcode" onPress={() => open('other')} />
      <CustomText role="status">{code}</CustomText>
    </>
  );
};
