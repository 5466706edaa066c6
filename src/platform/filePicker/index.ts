import {getDocumentAsync} from 'expo-document-picker';
import {File} from 'expo-file-system';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerResult,
} from 'expo-image-picker';
import {Linking, Platform} from 'react-native';
import {inPhoneWindow} from '../presence';
import {fitPicture} from './fitPicture';
import type {FilePicker, FileRules, PickedFile} from './types';

export type {FileRules, PickedFile, Refused} from './types';

/** Android may know neither name nor type. */
const toPicked = (file: File, name?: string | null, type?: string | null): PickedFile => ({
  name: name ?? file.name,
  type: type ?? file.type,
  size: file.size,
  read: () => file.base64(),
});

const readPicture = async (
  {assets}: ImagePickerResult,
  rules: FileRules,
): Promise<PickedFile | undefined> => {
  const [picture] = assets ?? [];
  if (!picture) return undefined;
  const {uri, fileName, mimeType} = picture;
  const file = await fitPicture(picture, rules);
  if (file.uri === uri) return toPicked(file, fileName, mimeType);
  return toPicked(file, fileName?.replace(/(\.\w+)?$/, '.jpg'), 'image/jpeg');
};

export const filePicker: FilePicker = {
  pickFile: async types => {
    const {assets} = await inPhoneWindow(() =>
      getDocumentAsync({
        type: types.length > 0 ? [...types] : '*/*',
        // No copy needed: we read the file where it is.
        copyToCacheDirectory: false,
      }),
    );
    const [document] = assets ?? [];
    return document && toPicked(new File(document.uri), document.name, document.mimeType);
  },
  pickPicture: async rules =>
    readPicture(await inPhoneWindow(() => launchImageLibraryAsync({mediaTypes: 'images'})), rules),
  takePicture: async rules => {
    const {granted} = await inPhoneWindow(requestCameraPermissionsAsync);
    if (!granted) return 'camera refused';
    try {
      const taken = await inPhoneWindow(() =>
        // An iPhone could only cut a square out of the picture.
        launchCameraAsync({mediaTypes: 'images', allowsEditing: Platform.OS === 'android'}),
      );
      return await readPicture(taken, rules);
    } catch (error) {
      // The library asks for the storage itself.
      if ((error as {code?: unknown}).code === 'ERR_USER_REJECTED_PERMISSIONS') return 'storage refused';
      throw error;
    }
  },
  openSettings: () => void Linking.openSettings(),
};
