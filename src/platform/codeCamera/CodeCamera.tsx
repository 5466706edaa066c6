import {CameraView, type BarcodeType} from 'expo-camera';
import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {CodeCameraProps} from './types';

/** All types that can be read. They must be listed: the browser's reader looks only for types that are named. */
const barcodeTypes: BarcodeType[] = [
  'aztec',
  'codabar',
  'code39',
  'code93',
  'code128',
  'datamatrix',
  'ean8',
  'ean13',
  'itf14',
  'pdf417',
  'qr',
  'upc_a',
  'upc_e',
];

/** The picture of the camera at the phone's back, in which QR codes and barcodes are read. */
export const CodeCamera = ({onRead, qrOnly = false, hasLight = false}: CodeCameraProps) => {
  // The browser's reader keeps calling the first function that it was given, so that one calls the latest `onRead`.
  const latest = useRef(onRead);
  useEffect(() => {
    latest.current = onRead;
  });
  return (
    <CameraView
      facing="back"
      enableTorch={hasLight}
      barcodeScannerSettings={{barcodeTypes: qrOnly ? ['qr'] : barcodeTypes}}
      onBarcodeScanned={read => latest.current(read)}
      style={StyleSheet.absoluteFill}
    />
  );
};
