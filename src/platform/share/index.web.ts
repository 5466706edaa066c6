import {addBackHandler} from '../backButton';
import {download} from '../browserDownload';
import {clipboard} from '../clipboard';
import {inLanguage, panelButton, panelText, showDevicePanel} from '../devicePanel';
import {files} from '../files';
import type {Sharing} from './types';

const preview = (picture: string): HTMLElement => {
  const image = document.createElement('img');
  image.src = picture;
  image.alt = '';
  image.style.cssText = 'max-width:100%; max-height:50vh';
  return image;
};

/** The browser plays the phone's share sheet: a text goes to the clipboard, a picture to the downloads. */
const showSheet = (title: string, text?: string, picture?: string): Promise<void> =>
  new Promise((resolve, reject) => {
    const close = () => {
      backButton.remove();
      panel.remove();
      resolve();
    };
    const backButton = addBackHandler(() => {
      close();
      return true;
    });
    const copy = (message: string) => clipboard.write(message).then(close, reject);
    const save = (address: string) => {
      download(address, 'receipt.jpg');
      close();
    };
    const panel = showDevicePanel(title, [
      panelText(title),
      ...(picture
        ? [
            preview(picture),
            panelButton(inLanguage('ذخیره تصویر', 'Save picture'), 'download', () => save(picture)),
          ]
        : []),
      ...(text
        ? [panelText(text), panelButton(inLanguage('کپی متن', 'Copy text'), 'copy', () => void copy(text))]
        : []),
      panelButton(inLanguage('بستن', 'Close'), 'close', close),
    ]);
  });

export const sharing: Sharing = {
  shareText: (text, title) => showSheet(title, text),
  sharePicture: async ({path, message}, title) => showSheet(title, message, await files.read(path)),
};
