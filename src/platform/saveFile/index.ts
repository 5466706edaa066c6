import {Directory, File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';
import Share from 'react-native-share';
import type {SavedFile, SaveFile} from './types';

/** Where Android's choice of a folder begins. It doesn't let the customer choose the downloads folder. */
const DOCUMENTS = 'content://com.android.externalstorage.documents/document/primary%3ADocuments';

/** How the libraries call it when the customer closes their question without an answer. */
const CANCELLED: unknown[] = ['ERR_PICKER_CANCELLED', 'CANCELLED'];

const unlessCancelled = async (save: () => Promise<boolean>): Promise<boolean> => {
  try {
    return await save();
  } catch (error) {
    if (CANCELLED.includes((error as {code?: unknown}).code)) return false;
    throw error;
  }
};

/** Android can't tell the type of a file with a Persian name, so we ask for another one with the same ending. */
const typeOf = (name: string): string =>
  new File(Paths.cache, `file${Paths.extname(name)}`).type || 'application/octet-stream';

const saveOnAndroid = async ({name, content}: SavedFile): Promise<boolean> => {
  const folder = await Directory.pickDirectoryAsync(DOCUMENTS);
  // If there is a file of this name, Android gives the new one a number.
  folder.createFile(name, typeOf(name)).write(content, {encoding: 'base64'});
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

export const saveFile: SaveFile = file =>
  unlessCancelled(() => (Platform.OS === 'android' ? saveOnAndroid(file) : saveOnIphone(file)));
