import {CACHE} from './fileSystem';
import type {PhoneState} from './phoneState';
import {SharedObject} from './sharedObjects';

/** A photograph of 12 megapixels, as the camera makes it. */
const PHOTO = {width: 4000, height: 3000, bytes: 4_000_000};

/** The phone's own windows in which a picture or a file is chosen, and what makes pictures smaller. */
export const choosers = ({files}: PhoneState) => {
  const keep = (uri: string, bytes: number) => {
    files.set(uri, '.'.repeat(bytes));
    return uri;
  };

  class Picture extends SharedObject {
    constructor(private readonly width: number) {
      super();
    }
    saveAsync() {
      const bytes = Math.round(PHOTO.bytes * (this.width / PHOTO.width) ** 2);
      return Promise.resolve({uri: keep(`${CACHE}ImageManipulator/${this.width}.jpg`, bytes)});
    }
  }

  class Context extends SharedObject {
    private width = PHOTO.width;
    resize({width}: {width: number}) {
      this.width = width;
      return this;
    }
    renderAsync() {
      return Promise.resolve(new Picture(this.width));
    }
  }

  return {
    ExponentImagePicker: {
      launchImageLibraryAsync: () =>
        Promise.resolve({
          canceled: false,
          assets: [
            {
              uri: keep(`${CACHE}ImagePicker/1.heic`, PHOTO.bytes),
              fileName: 'IMG_2026.heic',
              mimeType: 'image/heic',
              ...PHOTO,
            },
          ],
        }),
    },
    ExpoImageManipulator: {Context, Image: Picture, manipulate: () => new Context()},
    ExpoDocumentPicker: {
      // Android names files among the downloads by a number alone.
      getDocumentAsync: () =>
        Promise.resolve({
          canceled: false,
          assets: [
            {
              uri: keep('content://com.android.providers.downloads.documents/document/msf%3A1000', 1000),
              name: 'payslip.pdf',
              mimeType: 'application/pdf',
            },
          ],
        }),
    },
  };
};
