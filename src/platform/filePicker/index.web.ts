import {toDataAddress} from '../dataAddress';
import type {FilePicker, PickedFile} from './types';

export type {FileRules, PickedFile, Refused} from './types';

const toPicked = (file: File): PickedFile => ({
  name: file.name,
  type: file.type,
  size: file.size,
  read: async () => (await toDataAddress(file)).replace(/^data:.*?,/, ''),
});

/** One file dialog stands in for the phone's document picker, gallery and camera. */
const pick = (accept: string, capture?: string): Promise<PickedFile | undefined> =>
  new Promise(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    if (capture) input.capture = capture;
    input.onchange = () => resolve(input.files?.[0] && toPicked(input.files[0]));
    input.oncancel = () => resolve(undefined);
    input.click();
  });

export const filePicker: FilePicker = {
  pickFile: types => pick(types.join()),
  pickPicture: () => pick('image/*'),
  takePicture: () => pick('image/*', 'environment'),
  // Not needed: the browser asks for the camera permission itself.
  openSettings: () => undefined,
};
