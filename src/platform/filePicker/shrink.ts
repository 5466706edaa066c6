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

/** Puts a JPEG picture of no more than so many bytes in the place of a larger one. */
export const shrink = async ({uri, width}: Picture, maxSize: number): Promise<File> => {
  let file = new File(uri);
  while (file.size > maxSize && width > 1) {
    // The size follows the area, more or less: aiming a little lower saves a second round.
    width = Math.max(1, Math.floor(0.9 * width * Math.sqrt(maxSize / file.size)));
    const smaller = await saveSmaller(file.uri, width);
    file.delete();
    file = smaller;
  }
  return file;
};
