import {getDocumentAsync} from 'expo-document-picker';
import {File} from 'expo-file-system';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerResult,
} from 'expo-image-picker';
import {Linking} from 'react-native';
import {shrink} from './shrink';
import type {FilePicker, PickedFile} from './types';

export type {PickedFile} from './types';

/** Android may know neither name nor type. */
const toPicked = (file: File, name?: string | null, type?: string | null): PickedFile => ({
  name: name ?? file.name,
  type: type ?? file.type,
  size: file.size,
  read: () => file.base64(),
});

const readPicture = async ({assets}: ImagePickerResult, maxSize: number): Promise<PickedFile | undefined> => {
  const [picture] = assets ?? [];
  if (!picture) return undefined;
  const {uri, fileName, mimeType} = picture;
  const file = await shrink(picture, maxSize);
  if (file.uri === uri) return toPicked(file, fileName, mimeType);
  return toPicked(file, fileName?.replace(/(\.\w+)?$/, '.jpg'), 'image/jpeg');
};

export const filePicker: FilePicker = {
  pickFile: async types => {
    const {assets} = await getDocumentAsync({
      type: types.length > 0 ? [...types] : '*/*',
      // No copy needed: we read the file where it is.
      copyToCacheDirectory: false,
    });
    const [document] = assets ?? [];
    return document && toPicked(new File(document.uri), document.name, document.mimeType);
  },
  pickPicture: async maxSize => readPicture(await launchImageLibraryAsync({mediaTypes: 'images'}), maxSize),
  takePicture: async maxSize => {
    const {granted} = await requestCameraPermissionsAsync();
    if (!granted) return 'refused';
    return readPicture(await launchCameraAsync({mediaTypes: 'images', allowsEditing: true}), maxSize);
  },
  openSettings: () => void Linking.openSettings(),
};
