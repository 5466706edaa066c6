import {File} from 'expo-file-system';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';

interface Picture {
  uri: string;
  /** In pixels. */
  width: number;
}

const saveSmaller = async (uri: string, width: number): Promise<File> => {
  const context = ImageManipulator.manipulate(uri).resize({width});
  const picture = await context.renderAsync();
  try {
    return new File((await picture.saveAsync({format: SaveFormat.JPEG, compress: 0.8})).uri);
  } finally {
    picture.release();
    context.release();
  }
};

/** Replaces a picture that has more than `maxSize` bytes by a smaller JPEG. */
export const shrink = async ({uri, width}: Picture, maxSize: number): Promise<File> => {
  let file = new File(uri);
  while (file.size > maxSize && width > 1) {
    // The file's size grows roughly with the picture's area. Aim 10% lower, so that one round is usually enough.
    width = Math.max(1, Math.floor(0.9 * width * Math.sqrt(maxSize / file.size)));
    const smaller = await saveSmaller(file.uri, width);
    file.delete();
    file = smaller;
  }
  return file;
};
