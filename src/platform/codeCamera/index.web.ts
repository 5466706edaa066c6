import {useCameraPermissions} from 'expo-camera';
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm';
import type {UseCameraPermission} from './types';

export {CodeCamera} from './CodeCamera';
export type {CameraPermission} from './types';

// By default the library loads its reader (a WebAssembly file) from another company's server. Use our own copy.
void import('barcode-detector').then(({setZXingModuleOverrides}) =>
  setZXingModuleOverrides({locateFile: () => readerFile}),
);

/** No page can open the browser's settings, but it can ask again. */
export const useCameraPermission: UseCameraPermission = () => {
  const [permission, request] = useCameraPermissions({request: true});
  return {isGranted: permission?.granted, isFinal: true, askAgain: request};
};
