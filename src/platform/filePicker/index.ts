import {File} from 'expo-file-system';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerResult,
} from 'expo-image-picker';
import {Linking} from 'react-native';
import type {FilePicker, PickedFile} from './types';

export type {PickedFile} from './types';

const toPicked = (file: File, named: Partial<Pick<PickedFile, 'name' | 'type'>> = {}): PickedFile => ({
  name: named.name ?? file.name,
  type: named.type ?? file.type,
  size: file.size,
  read: () => file.base64(),
});

const readPicture = ({assets}: ImagePickerResult): PickedFile | undefined => {
  const [picture] = assets ?? [];
  if (!picture) return undefined;
  const {uri, fileName, mimeType} = picture;
  return toPicked(new File(uri), {name: fileName ?? undefined, type: mimeType});
};

export const filePicker: FilePicker = {
  pickFile: async types => {
    const {canceled, result} = await File.pickFileAsync({mimeTypes: types.length > 0 ? [...types] : '*/*'});
    return canceled ? undefined : toPicked(result);
  },
  pickPicture: async () => readPicture(await launchImageLibraryAsync({mediaTypes: 'images'})),
  takePicture: async () => {
    const {granted} = await requestCameraPermissionsAsync();
    if (!granted) return 'refused';
    return readPicture(await launchCameraAsync({mediaTypes: 'images', allowsEditing: true}));
  },
  openSettings: () => void Linking.openSettings(),
};
