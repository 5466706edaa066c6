import {files} from '../files';
import {saveFile} from '../saveFile';
import type {OpenPdf} from './types';

/** The browser plays the phone's viewer: it saves the document as a download. */
export const openPdf: OpenPdf = async path => {
  await saveFile({name: path.replace(/.*\//, ''), content: await files.read(path)});
};
