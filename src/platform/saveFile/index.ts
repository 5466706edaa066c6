import {File, Paths} from 'expo-file-system';
import {ResultCode, startActivityAsync} from 'expo-intent-launcher';
import {Platform} from 'react-native';
import Share from 'react-native-share';
import type {SavedFile, SaveFile} from './types';

/** Apps may not write to the downloads folder, so Android asks the customer where to save the file. */
const saveOnAndroid = async ({name, content}: SavedFile): Promise<boolean> => {
  const {resultCode, data} = await startActivityAsync('android.intent.action.CREATE_DOCUMENT', {
    type: 'application/octet-stream',
    category: 'android.intent.category.OPENABLE',
    extra: {'android.intent.extra.TITLE': name},
  });
  if (resultCode !== ResultCode.Success || !data) return false;
  new File(data).write(content, {encoding: 'base64'});
  return true;
};

const saveOnIphone = async ({name, content}: SavedFile): Promise<boolean> => {
  const file = new File(Paths.cache, name);
  file.create({overwrite: true});
  file.write(content, {encoding: 'base64'});
  try {
    const {success} = await Share.open({url: file.uri, saveToFiles: true, failOnCancel: false});
    return success;
  } finally {
    file.delete();
  }
};

export const saveFile: SaveFile = Platform.OS === 'android' ? saveOnAndroid : saveOnIphone;
