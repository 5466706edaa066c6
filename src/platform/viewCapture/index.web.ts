import {toJpeg} from 'html-to-image';
import {files} from '../files';
import type {CaptureView} from './types';

/** The browser keeps the picture as a "data:" address. */
export const captureView: CaptureView = async (view, path) => {
  const options = {quality: 0.9, backgroundColor: '#ffffff', pixelRatio: window.devicePixelRatio};
  await files.write(path, await toJpeg(view as unknown as HTMLElement, options));
};
