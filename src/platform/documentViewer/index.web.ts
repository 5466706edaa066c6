import {files} from '../files';
import type {OpenPdf} from './types';

/** The browser plays the phone's viewer: it saves the document as a download. */
export const openPdf: OpenPdf = async path => {
  const link = document.createElement('a');
  link.href = `data:application/pdf;base64,${await files.read(path)}`;
  link.download = path.replace(/.*\//, '');
  link.click();
};
