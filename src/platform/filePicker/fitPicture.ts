import {File} from 'expo-file-system';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import type {FileRules} from './types';

interface Picture {
  uri: string;
  /** In pixels. */
  width: number;
  mimeType?: string;
}

const saveAsJpeg = async (uri: string, width: number): Promise<File> => {
  const context = ImageManipulator.manipulate(uri).resize({width});
  const picture = await context.renderAsync();
  try {
    return new File((await picture.saveAsync({format: SaveFormat.JPEG, compress: 0.8})).uri);
  } finally {
    picture.release();
    context.release();
  }
};

/** Replaces a picture by a JPEG if it is too large or of a type that isn't allowed, such as an iPhone's HEIC. */
export const fitPicture = async (
  {uri, width, mimeType = ''}: Picture,
  {types, maxSize}: FileRules,
): Promise<File> => {
  let file = new File(uri);
  let isAllowed = types.length === 0 || types.includes(mimeType);
  while (!isAllowed || (file.size > maxSize && width > 1)) {
    // The file's size grows roughly with the picture's area. Aim 10% lower, so that one round is usually enough.
    if (file.size > maxSize) width = Math.max(1, Math.floor(0.9 * width * Math.sqrt(maxSize / file.size)));
    const jpeg = await saveAsJpeg(file.uri, width);
    file.delete();
    file = jpeg;
    isAllowed = true;
  }
  return file;
};
